namespace Cangming.World;

/// <summary>What the window learns of an actor: everything at once, then what changes.</summary>
partial class GSActor
{
    /// <summary>The full record, the receiver's own.</summary>
    public ActorData GetSnapData() => throw new NotImplementedException();
    public void SendSyncActorData() => throw new NotImplementedException();
    public void Send(string route, DataObject? record) => throw new NotImplementedException();

    /// <summary>Puts the attributes into the change record.</summary>
    internal void RecordAttributes() => throw new NotImplementedException();
}
