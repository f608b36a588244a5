/*
 * Brings a folder of zipped bundles up to date with a list of them. Write compares each bundle's
 * key with the one in Memory, and zips only those whose key or file is missing or different. Then
 * it writes the manifest, which maps bundle names to files, and "ver", which holds the manifest's
 * digest and the size of each file. Files that neither names are deleted last. New entries go into
 * Memory, but saving it is left to the caller.
 */
using System.IO.Compression;
using System.Text;
using Cangming.Engine.Bundles;

namespace Cangming.Packer;

/// <summary>The folder of finished bundles, their manifest and their version file. It can serve updates as it is.</summary>
sealed class BundleFolder(string folder, Memory memory, Digests digests)
{
    /// <summary>Another packer makes other bundles.</summary>
    private static readonly string version = typeof(BundleFolder).Module.ModuleVersionId.ToString();

    /// <summary>Makes the bundles that changed and drops those that are gone. Gives the number of new ones.</summary>
    public int Write(IReadOnlyList<Bundle> bundles)
    {
        Directory.CreateDirectory(folder);
        var made = 0;
        var files = new Memory.Entry[bundles.Count];
        // Each turn writes only its own slot of files, so files[i] belongs to bundles[i] whatever
        // order the threads finish in.
        Parallel.For(0, bundles.Count, i =>
        {
            var key = KeyOf(bundles[i]);
            // The key alone isn't enough: a bundle whose file was deleted has to be made again.
            if (memory.Find(bundles[i].Name, key) is { } before && File.Exists(Path.Combine(folder, before.File)))
            {
                files[i] = before;
                return;
            }

            var bytes = Zip(bundles[i].Name, bundles[i].Parts.SelectMany(part => part.Make()));
            // The file is named by the digest of its bytes, so changed content gets a new name and
            // the old file stays until the end.
            files[i] = new Memory.Entry(key, Digests.Of(bytes), bytes.Length);
            File.WriteAllBytes(Path.Combine(folder, files[i].File), bytes);
            memory.Keep(bundles[i].Name, files[i]);
            Interlocked.Increment(ref made);
        });

        // The manifest is named after the folder, whose path must therefore not end in a
        // separator.
        var platform = Path.GetFileName(folder);
        var manifest = Manifest(bundles, files);
        // The order matters: the bundles are there before the manifest that names them, and old
        // ones go only after it has been replaced.
        Replace(platform, manifest);
        Replace("ver", Version(manifest, files));
        var current = files.Select(file => file.File).Append(platform).Append("ver").ToHashSet();
        foreach (var old in Directory.EnumerateFiles(folder).Where(file => !current.Contains(Path.GetFileName(file))))
        {
            File.Delete(old);
        }

        return made;
    }

    private static byte[] Manifest(IReadOnlyList<Bundle> bundles, Memory.Entry[] files)
    {
        var entries = bundles.Select((bundle, i) => (bundle.Name, new AssetBundleManifest.Entry(files[i].File, bundle.Dependencies)));
        return Zip("", [new PackedFile($"{nameof(AssetBundleManifest)}.json", new AssetBundleManifest(entries.ToDictionary()).Write())]);
    }

    private static byte[] Version(byte[] manifest, Memory.Entry[] files)
    {
        using var content = new MemoryStream();
        using (var writer = new BinaryWriter(content, Encoding.UTF8, leaveOpen: true))
        {
            // Strings carry their length, and no count is written, so a reader goes on to the end.
            // A digest of 32 characters takes 33 bytes and a size 4: ten files make 33 + 10 * 37 =
            // 403 bytes before compression.
            writer.Write(Digests.Of(manifest));
            foreach (var file in files.DistinctBy(file => file.File))
            {
                writer.Write(file.File);
                writer.Write(file.Size);
            }
        }

        return Package.Compress(content.ToArray());
    }

    private static byte[] Zip(string name, IEnumerable<PackedFile> files)
    {
        using var stream = new MemoryStream();
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Create, leaveOpen: true))
        {
            // The name makes bundles with equal content differ, such as the scenes, which have no
            // parts at all.
            archive.Comment = name;
            foreach (var file in files)
            {
                // Sheets and sounds are compressed already.
                var isPacked = Path.GetExtension(file.Name) is ".sheet" or ".ogg";
                var entry = archive.CreateEntry(file.Name, isPacked ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
                // The same content makes the same file.
                entry.LastWriteTime = new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var target = entry.Open();
                target.Write(file.Bytes);
            }
        }

        // The archive writes its directory when it is disposed, so the bytes are complete only
        // after the block above.
        return stream.ToArray();
    }

    /// <summary>
    /// Each recipe is followed by the digests of its part's sources. Dependencies are left out,
    /// because they stand only in the manifest, which is written anew each time.
    /// </summary>
    private string KeyOf(Bundle bundle) => Digests.Of(
        [version, .. bundle.Parts.SelectMany(part => part.Sources.Select(digests.OfFile).Prepend(part.Recipe))]);

    /// <summary>In one step: a game that starts meanwhile finds the old file or the new one.</summary>
    private void Replace(string name, byte[] bytes)
    {
        var file = Path.Combine(folder, name);
        File.WriteAllBytes(file + ".tmp", bytes);
        File.Move(file + ".tmp", file, overwrite: true);
    }
}
