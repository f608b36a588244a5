namespace Cangming.World;

/// <summary>The quickest in a fight first.</summary>
public sealed class ActorSpeedComparer : IComparer<GSActor>
{
    public static readonly ActorSpeedComparer Instance = new();

    public int Compare(GSActor? a, GSActor? b) => throw new NotImplementedException();
}
