namespace Cangming.World;

/// <summary>People who move between the island and the home island of its host.</summary>
partial class GSIsland
{
    public void ChangeAutoDispatch(bool auto) => throw new NotImplementedException();
    public void ChangeAutoDispatchLv(int index, short num) => throw new NotImplementedException();
    public void ChangeAutoDispatchRoot(int index, bool auto) => throw new NotImplementedException();
    public void ChangeAutoDispatchNum(byte value) => throw new NotImplementedException();
    public void PushForceAutoDispatchData() => throw new NotImplementedException();
    public void TryAutoDispatch() => throw new NotImplementedException();
    public void DefaultAutoDispatch() => throw new NotImplementedException();
    public bool MoveActorFromCenterIsland(int minLevel, int maxLevel, int num) => throw new NotImplementedException();
    public bool MoveActorToCenterIsland(int minLevel, int maxLevel, int num) => throw new NotImplementedException();
}
