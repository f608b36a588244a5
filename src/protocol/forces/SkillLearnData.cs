namespace vrel.game;

/// <summary>One group of the scripture pavilion: skills, and who may learn them.</summary>
[Record]
public sealed partial class SkillLearnData
{
    public partial int lvLimit { get; set; }        // 0 any realm, 1 to 5 one band of realms
    public partial byte statusLimit { get; set; }   // 0 anyone, 1 clan members, 2 guest disciples
    public partial byte rootLimit { get; set; }     // number of spirit-root elements, 0 any
    public partial byte positionLimit { get; set; } // office as in ActorData.position, 0 any
    public partial List<int> skills { get; }        // SkillInfo ids, at most 10
}
