namespace Cangming.World;

/// <summary>The strongest first: by realm, then age, then strength.</summary>
public sealed class ActorFightComparer : IComparer<GSActor>
{
    public static readonly ActorFightComparer Instance = new();

    public int Compare(GSActor? a, GSActor? b) => throw new NotImplementedException();
}
