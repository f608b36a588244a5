namespace vrel.game.evt;

/// <summary>Something happened in the world: a line for the message log. World to client on "GS.ShowWorldEvent".</summary>
[Record]
public partial struct WorldEventData
{
    public int eventId;          // EventTmpl
    public string? overrideDesc; // the finished text; empty: the template's own
}
