namespace tovu.CoreModule;

/// <summary>Numbers that outlast the game's run. A key that is missing gives the default.</summary>
public interface ISettingsStore
{
    int GetInt(string key, int defaultValue = 0);

    void SetInt(string key, int value);

    bool HasKey(string key);

    void DeleteKey(string key);

    /// <summary>Until then a change may be lost with the process.</summary>
    void Save();
}
