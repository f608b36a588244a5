namespace vrel.game;

/// <summary>A study could not start.</summary>
[Record]
public sealed partial class S2C_LearnSkill
{
    public partial int error { get; set; } // 1 to 10, with the text "Skill_" + error
}
