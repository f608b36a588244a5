/*
 * Builds the answers of an update service whose contents are bad, as maps from path to bytes.
 * RuinousProgram packs rubbish as a program, TablesWithoutGoods cuts down a table of a real game,
 * and MixedUpBundles swaps two hashes in its manifest. The digests are reckoned from the altered
 * contents, so a check of digests alone lets them pass; only RuinousProgram can be told to give
 * one that does not match.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;
using Cangming.Packer;

namespace Cangming.UpdateCheck;

/// <summary>What a service offers on a bad day, though every digest is right. Each answer stands behind its path.</summary>
static class Faults
{
    /// <summary>A program of which nothing may stay.</summary>
    public static Dictionary<string, byte[]> RuinousProgram(string version, string lastEntry, bool isDigestRight)
    {
        var package = Package.Of(new[] { "cangming", "bin/cangming.dll", lastEntry }.Select(entry => (entry, "rubbish"u8.ToArray())));
        return new() { [$"/{version}/pc.bin"] = package, [$"/{version}/pc.md5"] = Encoding.UTF8.GetBytes(Package.DigestOf(isDigestRight ? package : [])) };
    }

    /// <summary>The tables of a game, without the goods that a family may have.</summary>
    public static Dictionary<string, byte[]> TablesWithoutGoods(string game, string content)
    {
        var package = Package.Of(Directory.GetFiles(Path.Combine(game, "configs")).Select(file => (Path.GetFileName(file), Read(file))));
        return new() { [content + "/config.bin"] = package, [content + "/config.md5"] = Encoding.UTF8.GetBytes(Package.DigestOf(package)) };

        static byte[] Read(string file)
        {
            var bytes = File.ReadAllBytes(file);
            if (Path.GetFileName(file) != "ItemTmpl.json")
            {
                return bytes;
            }

            var table = JsonNode.Parse(bytes)!;
            var rows = table["data"]!.AsArray();
            // Keeps the first row alone: of 40 rows, 39 go, from index 1 on. The table needs at
            // least one row, since a negative count throws.
            rows.RemoveRange(1, rows.Count - 1);
            return Encoding.UTF8.GetBytes(table.ToJsonString());
        }
    }

    /// <summary>The manifest of a game, in which two bundles have each other's files.</summary>
    public static Dictionary<string, byte[]> MixedUpBundles(string game, string content)
    {
        using var shipped = ZipFile.OpenRead(Path.Combine(game, "ab/windows/windows"));
        using var list = shipped.Entries[0].Open();
        var json = JsonNode.Parse(list)!;
        // The hashes are taken out as strings before either is written, because a JSON node has
        // one parent and cannot be hung into a second place.
        var (one, other) = (json["Bundles"]!["ui/appgui"]!, json["Bundles"]!["sea"]!);
        (one["Hash"], other["Hash"]) = ((string)other["Hash"]!, (string)one["Hash"]!);

        using var manifest = new MemoryStream();
        // The zip is complete only once the archive is disposed, so this block has to end before
        // the bytes are digested.
        using (var zip = new ZipArchive(manifest, ZipArchiveMode.Create, leaveOpen: true))
        using (var entry = zip.CreateEntry(shipped.Entries[0].Name).Open())
        {
            entry.Write(Encoding.UTF8.GetBytes(json.ToJsonString()));
        }

        using var version = new MemoryStream();
        using (var writer = new BinaryWriter(version, Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(Package.DigestOf(manifest.ToArray()));
        }

        return new() { [content + "/ab/windows/windows"] = manifest.ToArray(), [content + "/ab/windows/ver"] = Package.Compress(version.ToArray()) };
    }
}
