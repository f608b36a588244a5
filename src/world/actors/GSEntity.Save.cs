namespace Cangming.World;

/// <summary>The entity's block in a save.</summary>
partial class GSEntity
{
    public void SaveData(IWritableBuffer bw) => throw new NotImplementedException();

    /// <summary>Null when its kind is no longer in the game.</summary>
    public static GSEntity? LoadData(IReadableBuffer br, GSWorld world, int dataVersion) => throw new NotImplementedException();
}
