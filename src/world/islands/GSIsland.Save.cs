namespace Cangming.World;

/// <summary>The island's blocks in a save.</summary>
partial class GSIsland
{
    public void SaveStableData(IWritableBuffer bw) => throw new NotImplementedException();
    public void SaveVolatileData(IWritableBuffer bw) => throw new NotImplementedException();
    public static GSIsland LoadStableData(IReadableBuffer br, GSWorld world) => throw new NotImplementedException();
    public void LoadVolatileData(IReadableBuffer br, int dataVersion) => throw new NotImplementedException();
    public void OnLoadFinish() => throw new NotImplementedException();
}
