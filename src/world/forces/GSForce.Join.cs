namespace Cangming.World;

/// <summary>What a window that joins learns of the world.</summary>
partial class GSForce
{
    /// <summary>Connects to the window and tells it everything it needs; the window connects its own end afterwards.</summary>
    public void AcceptRemoteChannel(CustomChannel client) => throw new NotImplementedException();
    public void DisconnectChannel() => throw new NotImplementedException();

    /// <summary>A full record of the force, for the receiver to keep.</summary>
    public ForceData GetSnapData() => throw new NotImplementedException();
    public void PushInitWorldData() => throw new NotImplementedException();
    public void PushForceData() => throw new NotImplementedException();
    public void PushInitIslandData() => throw new NotImplementedException();
    public void PushInitActorData() => throw new NotImplementedException();
    public void PushInitForceInfo() => throw new NotImplementedException();
    public void PushEntitesData() => throw new NotImplementedException();
}
