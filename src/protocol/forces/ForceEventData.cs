namespace vrel.game.evt;

/// <summary>Something happened to a force: a line for the message log. World to client on "GS.ShowForceEvent".</summary>
[Record]
public partial struct ForceEventData
{
    public int eventId;          // EventTmpl, 0 none
    public int forceId;
    public string? overrideDesc; // the finished text; empty: the template's own
}
