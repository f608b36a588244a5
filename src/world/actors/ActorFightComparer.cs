namespace Cangming.World;

/// <summary>The strongest first: by realm, then age, then strength.</summary>
public sealed class ActorFightComparer : IComparer<GSActor>
{
    public static readonly ActorFightComparer Instance = new();

    public int Compare(GSActor? a, GSActor? b) =>
        (b!.realm, b.age, b.attValue[AttrShowType.attr_wuli])
            .CompareTo((a!.realm, a.age, a.attValue[AttrShowType.attr_wuli]));
}
