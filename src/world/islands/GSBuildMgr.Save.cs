/*
 * Gives GSBuildMgr paired signatures for writing and reading buildings, with dataVersion passed
 * only when reading; each body throws NotImplementedException.
 */
namespace Cangming.World;

/// <summary>The buildings within the island's block of a save.</summary>
partial class GSBuildMgr
{
    public void EncodeAllBuild(IWritableBuffer bw) => throw new NotImplementedException();
    public void EncodeBuild(IWritableBuffer bw, GSBuild build) => throw new NotImplementedException();
    public void DecodeAllBuild(IReadableBuffer br, int dataVersion) => throw new NotImplementedException();
    public void DecodeBuild(IReadableBuffer br, int dataVersion, GSBuild build) => throw new NotImplementedException();
}
