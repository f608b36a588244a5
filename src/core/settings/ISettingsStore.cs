namespace tovu.CoreModule;

/// <summary>Small values that outlast the game's run. A key that is missing or holds another type gives the default.</summary>
public interface ISettingsStore
{
    int GetInt(string key, int defaultValue = 0);

    void SetInt(string key, int value);

    float GetFloat(string key, float defaultValue = 0);

    void SetFloat(string key, float value);

    string GetString(string key, string defaultValue = "");

    void SetString(string key, string value);

    bool HasKey(string key);

    void DeleteKey(string key);

    /// <summary>Until then a change may be lost with the process.</summary>
    void Save();
}
