namespace vrel.game.evt;

/// <summary>Something happened to an actor: a line for the message log. World to client on "GS.ShowActorEvent".</summary>
[Record]
public partial struct ActorEventData
{
    public int eventId;          // EventTmpl, 0 for a free text
    public int actorId;          // 0 for a free text
    public string? overrideDesc; // the finished text; empty: the template's own
}
