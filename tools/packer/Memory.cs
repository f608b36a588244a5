/*
 * Remembers each bundle's key, file and size from one run to the next. The entries are read on
 * construction, and Keep changes them only in memory until Save writes them.
 */
using System.Text.Json;

namespace Cangming.Packer;

/// <summary>The bundles that were made before, by name.</summary>
sealed class Memory(string file)
{
    private readonly Dictionary<string, Entry> entries = Read(file);

    public Entry? Find(string name, string key) => entries.GetValueOrDefault(name) is { } entry && entry.Key == key ? entry : null;

    /// <summary>
    /// BundleFolder calls this from several threads, and a Dictionary can't take two writers at
    /// once.
    /// </summary>
    public void Keep(string name, Entry entry)
    {
        lock (entries)
        {
            entries[name] = entry;
        }
    }

    public void Save() => File.WriteAllText(file, JsonSerializer.Serialize(entries));

    private static Dictionary<string, Entry> Read(string file)
    {
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<Dictionary<string, Entry>>(File.ReadAllText(file)) ?? [] : [];
        }
        catch (JsonException)
        {
            // An unreadable memory counts as empty, so all bundles are made again.
            return [];
        }
    }

    /// <param name="Key">Changes with everything that the bundle is made from.</param>
    public sealed record Entry(string Key, string File, int Size);
}
