/*
 * Opens the manifest archive, which bears the name of its own folder, then the archive of each
 * bundle, found by its hash, several in parallel. The extension of an entry decides whether it
 * goes to the pictures, the model, the sounds or the plain files of its bundle.
 */
using System.IO.Compression;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using NVorbis;
using SkiaSharp;

namespace Cangming.Packer;

/// <summary>Reads finished bundles for the checker.</summary>
static class PackedReader
{
    public static PackedContent Read(string folder, string font)
    {
        // Not disposed here, as HasGlyph goes on asking it after the return.
        var glyphs = new SKFont(SKTypeface.FromFile(font));
        // For the folder "ab/windows" this opens "ab/windows/windows", so the path must not end in
        // a separator.
        using var manifest = ZipFile.OpenRead(Path.Combine(folder, Path.GetFileName(folder)));
        var bundles = AssetBundleManifest.Read(Bytes(manifest.Entries[0])).Bundles;
        return new PackedContent(bundles.AsParallel().Select(bundle => (bundle.Key, ReadBundle(Path.Combine(folder, bundle.Value.Hash)))).ToDictionary())
        {
            HasGlyph = rune => glyphs.ContainsGlyph(rune.Value),
        };
    }

    private static PackedBundle ReadBundle(string file)
    {
        using var archive = ZipFile.OpenRead(file);
        var bundle = new PackedBundle();
        foreach (var entry in archive.Entries)
        {
            var name = Path.GetFileNameWithoutExtension(entry.Name);
            switch (Path.GetExtension(entry.Name))
            {
                case ".atlas":
                    foreach (var (sprite, place) in AtlasFile.Read(Bytes(entry)).Sprites)
                    {
                        bundle.Pictures[sprite] = new PackedPicture(place.CanvasWidth, place.CanvasHeight);
                    }

                    break;
                case ".model":
                    // The copy takes over the collections filled so far, so the model may stand
                    // anywhere among the entries.
                    bundle = bundle with { Model = ReadModel(Bytes(entry)) };
                    break;
                case ".ogg":
                    using (var sound = new VorbisReader(new MemoryStream(Bytes(entry)), closeOnDispose: true))
                    {
                        bundle.Sounds[name] = new PackedSound(sound.SampleRate, sound.Channels, sound.TotalSamples);
                    }

                    break;
                // Without this case they would land among the plain files.
                case ".sheet" or ".class":
                    break;
                default:
                    bundle.Files[name] = Bytes(entry);
                    break;
            }
        }

        return bundle;
    }

    private static PackedModel ReadModel(byte[] json)
    {
        var model = Model.Read(json);
        return new PackedModel(
            [.. model.Parts.Select(part => part.Picture).OfType<string>()],
            model.Animations.ToDictionary(animation => animation.Key, animation => animation.Value.Length),
            model.Duration, model.BindTargetTime);
    }

    private static byte[] Bytes(ZipArchiveEntry entry)
    {
        using var stream = entry.Open();
        // Length is the unpacked size. A single read may give less than asked, so ReadExactly goes
        // on until the array is full, and throws if the stream ends early.
        var bytes = new byte[entry.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
