/*
 * Keeps the numbers in a concurrent dictionary, so threads can share it without a lock, and Save
 * has nothing to write.
 */
using System.Collections.Concurrent;

namespace tovu.CoreModule;

/// <summary>Settings that last as long as the object.</summary>
public sealed class MemorySettingsStore : ISettingsStore
{
    private readonly ConcurrentDictionary<string, int> values = new();

    public int GetInt(string key, int defaultValue = 0) => values.GetValueOrDefault(key, defaultValue);

    public void SetInt(string key, int value) => values[key] = value;

    public bool HasKey(string key) => values.ContainsKey(key);

    /// <summary>
    /// A missing key is ignored, as the result is dropped.
    /// </summary>
    public void DeleteKey(string key) => values.TryRemove(key, out _);

    public void Save()
    {
    }
}
