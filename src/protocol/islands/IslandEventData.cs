namespace vrel.game.evt;

/// <summary>An event that befell an island. World to client on "GS.ShowIslandEvent".</summary>
[Record]
public partial struct IslandEventData
{
    public int eventId;             // EventTmpl id
    public int islandId;
    public string? overrideDesc;    // text to show; without one, the event's own description
}
