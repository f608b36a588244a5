namespace Cangming.World;

/// <summary>The quickest in a fight first, then the highest realm, then the strongest.</summary>
public sealed class ActorSpeedComparer : IComparer<GSActor>
{
    public static readonly ActorSpeedComparer Instance = new();

    public int Compare(GSActor? a, GSActor? b) =>
        (b!.attValue[AttrShowType.attr_fight_speed], b.realm, b.attValue[AttrShowType.attr_wuli])
            .CompareTo((a!.attValue[AttrShowType.attr_fight_speed], a.realm, a.attValue[AttrShowType.attr_wuli]));
}
