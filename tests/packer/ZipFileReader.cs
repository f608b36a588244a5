/*
 * Reads whole entries out of a packed bundle, which is a zip archive held open until Dispose; a
 * missing entry name throws.
 */
using System.IO.Compression;

namespace Cangming.Packer.Tests;

sealed class ZipFileReader(string file) : IDisposable
{
    private readonly ZipArchive archive = ZipFile.OpenRead(file);

    public byte[] Read(string name)
    {
        using var copy = new MemoryStream();
        using var entry = archive.GetEntry(name)!.Open();
        entry.CopyTo(copy);
        return copy.ToArray();
    }

    public void Dispose() => archive.Dispose();
}
