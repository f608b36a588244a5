namespace Cangming.World;

/// <summary>A group of the scripture pavilion: skills on offer, and who may take them up. 0 sets no condition.</summary>
public sealed class GSSkillLearn
{
    public int lvLimit;         // tier of realms
    public byte statusLimit;    // 1 born into the family, 2 from outside
    public byte rootLimit;      // number of spirit roots
    public byte positionLimit;  // office
    public readonly List<int> skills = [];
}
