using System.IO.Compression;
using System.Text;
using Cangming.Game.Client;

namespace Cangming.Packer;

/// <summary>Lays the content beside a published program, and writes what an update service serves for it and what players fetch.</summary>
sealed class Release(Places places, string version)
{
    public void Write(string program, string service, string archive)
    {
        var bundles = Path.GetRelativePath(places.Game, places.Bundles);
        Copy(places.Bundles, Path.Combine(program, bundles));
        Copy(places.Configs, Path.Combine(program, Path.GetRelativePath(places.Game, places.Configs)));
        WriteNotices(program);

        var content = Path.Combine(service, GameVersion.loginAppName, version);
        Copy(places.Bundles, Path.Combine(content, bundles));
        Package.Write(Path.Combine(content, "config"), PackageOf(places.Configs));
        Package.Write(Path.Combine(service, version, "pc"), PackageOf(program));
        Zip(program, archive);
    }

    private void WriteNotices(string program)
    {
        var packages = Environment.GetEnvironmentVariable("NUGET_PACKAGES")
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".nuget/packages");
        var notices = new Notices(packages, Path.Combine(places.Root, "tools/release/notices")).Of(Path.Combine(program, "bin"));

        // So marked and ended, every editor can show it.
        File.WriteAllText(Path.Combine(program, "第三方许可.txt"), notices.ReplaceLineEndings("\r\n"), new UTF8Encoding(true));
    }

    /// <summary>In one folder, named as the game: some programs unpack into the middle of whatever lies around.</summary>
    private static void Zip(string program, string archive)
    {
        File.Delete(archive);
        using var zip = ZipFile.Open(archive, ZipArchiveMode.Create);
        foreach (var file in Directory.EnumerateFiles(program, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            zip.CreateEntryFromFile(file, $"沧溟世家/{Path.GetRelativePath(program, file).Replace('\\', '/')}");
        }
    }

    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in Directory.EnumerateFiles(from))
        {
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)), overwrite: true);
        }
    }

    private byte[] PackageOf(string folder)
    {
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();
        var entries = new (string Name, byte[] Bytes)[files.Length];
        Parallel.For(0, files.Length, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, i =>
            entries[i] = (Path.GetRelativePath(folder, files[i]).Replace('\\', '/'), Compress(File.ReadAllBytes(files[i]))));
        return Package.OfCompressed(entries);
    }

    /// <summary>Takes minutes for a whole program, and most of that is the same in the next version.</summary>
    private byte[] Compress(byte[] bytes)
    {
        var kept = Path.Combine(Directory.CreateDirectory(Path.Combine(places.Memory, "compressed")).FullName, Digests.Of(bytes));
        if (!File.Exists(kept))
        {
            var temporary = $"{kept}.{Guid.NewGuid():N}.tmp";
            File.WriteAllBytes(temporary, Package.Compress(bytes));
            File.Move(temporary, kept, overwrite: true);
        }

        return File.ReadAllBytes(kept);
    }
}
