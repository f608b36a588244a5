namespace Cangming.World;

/// <summary>The offices of the player's family.</summary>
partial class GSForce
{
    public void ChangePositionName(int index, string? name) => throw new NotImplementedException();
    public void ChangePositionProduce(int index, PositionData data) => throw new NotImplementedException();
    public void PushForcePositionData() => throw new NotImplementedException();

    /// <summary>Gives a member without an office the first one that its best skills earn.</summary>
    public void AutoSetPosition(GSActor actor) => throw new NotImplementedException();
}
