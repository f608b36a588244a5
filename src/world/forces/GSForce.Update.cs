namespace Cangming.World;

/// <summary>The force's part of a period.</summary>
partial class GSForce
{
    public void Update(bool passYear) => throw new NotImplementedException();

    /// <summary>Ends the force; for the player that is the end of the run.</summary>
    public void OnDead() => throw new NotImplementedException();
}
