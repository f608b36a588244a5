namespace Cangming.World;

/// <summary>A disaster that kills people all over the world until it ends.</summary>
public sealed class GSDisaster(DisasterTmpl tmpl, int endTime)
{
    public readonly DisasterTmpl tmpl = tmpl;
    public readonly int endTime = endTime;

    /// <summary>Lets the disaster try itself on an actor; true when the actor dies.</summary>
    public bool TryKill(GSActor actor) => throw new NotImplementedException();
}
