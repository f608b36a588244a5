namespace Cangming.World;

/// <summary>One award group: items, and who gets one of each when.</summary>
public sealed class GSItemAward
{
    public byte lvLimit;        // realm, 0 any
    public byte rootLimit;      // number of spirit roots, 0 any
    public byte positionLimit;  // office, 0 any
    public byte timeLimit;      // 0 on a new realm, otherwise place in GSForce.autoItemAwardTime
    public byte itemType;       // the kind that the player picks from
    public readonly List<int> items = [];

    public bool IsFor(GSActor actor) =>
        (lvLimit == 0 || lvLimit == actor.realm)
        && (rootLimit == 0 || rootLimit == actor.GetRootAttrCount())
        && (positionLimit == 0 || positionLimit == actor.position);
}
