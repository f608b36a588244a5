namespace vrel.game;

/// <summary>Adds a book's skill to a group of the scripture pavilion.</summary>
[Record]
public sealed partial class C2S_AddSkillLearn
{
    public partial int group { get; set; }  // index in ForceData.skillLearnData
    public partial int itemId { get; set; } // the book, which stays in the warehouse
}
