namespace Cangming.World;

/// <summary>The force's blocks in a save.</summary>
partial class GSForce
{
    public void SaveStableData(IWritableBuffer bw) => throw new NotImplementedException();
    public static GSForce LoadStableData(IReadableBuffer br, GSWorld world) => throw new NotImplementedException();
    public void SaveVolatileData(IWritableBuffer bw) => throw new NotImplementedException();
    public void LoadVolatileData(IReadableBuffer br, int dataVersion) => throw new NotImplementedException();

    /// <summary>Ties the force to what was read after it.</summary>
    public void OnLoadFinish() => throw new NotImplementedException();
}
