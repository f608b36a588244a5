namespace Cangming.World;

/// <summary>A group of the scripture pavilion: skills on offer, and who may take them up. 0 sets no condition.</summary>
public sealed class GSSkillLearn
{
    private const int BornIntoFamily = 1;
    private const int FromOutside = 2;

    public int lvLimit;         // tier of realms
    public byte statusLimit;    // 1 born into the family, 2 from outside
    public byte rootLimit;      // number of spirit roots
    public byte positionLimit;  // office
    public readonly List<int> skills = [];

    public bool AppliesTo(GSActor actor)
    {
        var tiers = GSConstants.RealmStatrLevels;
        if (lvLimit >= 1 && lvLimit < tiers.Length && (actor.realm < tiers[lvLimit - 1] || actor.realm >= tiers[lvLimit]))
        {
            return false;
        }

        return (statusLimit != BornIntoFamily || actor.generation != 0)
            && (statusLimit != FromOutside || actor.generation == 0)
            && (rootLimit == 0 || rootLimit == actor.rootAttr.Count)
            && (positionLimit == 0 || positionLimit == actor.position);
    }

    public void PutInto(SkillLearnData data)
    {
        data.lvLimit = lvLimit;
        data.statusLimit = statusLimit;
        data.rootLimit = rootLimit;
        data.positionLimit = positionLimit;
        data.GetSkills(true).AddRange(skills);
    }
}
