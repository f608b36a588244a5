namespace vrel.game;

/// <summary>An actor is to study a skill book.</summary>
[Record]
public sealed partial class C2S_LearnSkill
{
    public partial int actorId { get; set; }
    public partial int itemId { get; set; } // the book, in the actor's bag or the family's warehouse
}
