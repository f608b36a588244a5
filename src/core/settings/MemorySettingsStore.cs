using System.Collections.Concurrent;

namespace tovu.CoreModule;

/// <summary>Settings that last as long as the object.</summary>
public sealed class MemorySettingsStore : ISettingsStore
{
    private readonly ConcurrentDictionary<string, object> values = new();

    public int GetInt(string key, int defaultValue = 0) => Get(key, defaultValue);

    public void SetInt(string key, int value) => values[key] = value;

    public float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);

    public void SetFloat(string key, float value) => values[key] = value;

    public string GetString(string key, string defaultValue = "") => Get(key, defaultValue);

    public void SetString(string key, string value) => values[key] = value;

    public bool HasKey(string key) => values.ContainsKey(key);

    public void DeleteKey(string key) => values.TryRemove(key, out _);

    public void Save()
    {
    }

    private T Get<T>(string key, T defaultValue) =>
        values.TryGetValue(key, out object? value) && value is T typed ? typed : defaultValue;
}
