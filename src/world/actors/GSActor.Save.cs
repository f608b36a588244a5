namespace Cangming.World;

/// <summary>The actor's block in a save.</summary>
partial class GSActor
{
    public void SaveData(IWritableBuffer bw) => throw new NotImplementedException();

    /// <summary>The next saved actor, in its force and on its island; null for an empty block.</summary>
    public static GSActor? LoadData(IReadableBuffer br, GSWorld world, int dataVersion) => throw new NotImplementedException();
    public void OnLoadFinish() => throw new NotImplementedException();
}
