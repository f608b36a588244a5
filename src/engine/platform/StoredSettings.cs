using System.Diagnostics;
using System.Text.Json;

namespace Cangming.Engine.Platform;

/// <summary>The settings that outlast a run, in one file. Changes reach it within a second, or with <see cref="Save"/>.</summary>
public sealed class StoredSettings : ISettingsStore
{
    private const int SecondsBetweenWrites = 1;
    private const int SecondsBetweenTries = 3;

    private readonly Lock gate = new();
    private readonly string path;
    private readonly Dictionary<string, object> values = [];
    private bool isChanged;
    private long lastTry;

    public StoredSettings(string path)
    {
        this.path = path;
        Load();
    }

    /// <summary>The player's.</summary>
    public static StoredSettings Instance => field ??= Open();

    /// <summary>The file was gone or could not be read; a damaged one was kept beside it.</summary>
    public bool WasDamaged { get; private set; }

    /// <summary>After damage: the values are those before the last change, not the first ones again.</summary>
    public bool WasRestored { get; private set; }

    /// <summary>The file is locked or closed to this user. It may be whole, so nothing is written over it in this run.</summary>
    public bool IsUnreadable { get; private set; }

    /// <summary>The last change could not be written, so far. It is tried again every few seconds.</summary>
    public bool IsBehind { get; private set; }

    private string Previous => path + ".old";

    public int GetInt(string key, int defaultValue = 0) => Get(key, defaultValue);

    public void SetInt(string key, int value) => Set(key, value);

    public float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);

    public void SetFloat(string key, float value) => Set(key, value);

    public string GetString(string key, string defaultValue = "") => Get(key, defaultValue);

    public void SetString(string key, string value) => Set(key, value);

    public bool HasKey(string key)
    {
        lock (gate)
        {
            return values.ContainsKey(key);
        }
    }

    public void DeleteKey(string key)
    {
        lock (gate)
        {
            isChanged |= values.Remove(key);
        }
    }

    /// <summary>Writes what has changed, and everything when the file has vanished. What can't be written now is kept, and tried again.</summary>
    public void Save()
    {
        lock (gate)
        {
            if (IsUnreadable || (!isChanged && (values.Count == 0 || File.Exists(path))))
            {
                return;
            }

            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                if (File.Exists(path))
                {
                    SafeFile.Write(Previous, File.ReadAllBytes(path));
                }

                SafeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(SettingsFile.Of(values), SettingsJson.Default.SettingsFile));
                (isChanged, IsBehind) = (false, false);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (!IsBehind)
                {
                    Log.Error(error);
                }

                // Also what was unchanged, but had vanished, is tried again.
                (isChanged, IsBehind) = (true, true);
            }

            lastTry = Stopwatch.GetTimestamp();
        }
    }

    /// <summary>For every frame: a slider changes something in each, and a disk that refuses is not asked so often.</summary>
    public void SaveInFrame()
    {
        if (isChanged && Stopwatch.GetElapsedTime(lastTry).TotalSeconds > (IsBehind ? SecondsBetweenTries : SecondsBetweenWrites))
        {
            Save();
        }
    }

    private static StoredSettings Open()
    {
        var settings = new StoredSettings(Path.Combine(Folders.Data, "settings.json"));
        FrameClock.LateUpdate += settings.SaveInFrame;
        return settings;
    }

    private void Load()
    {
        try
        {
            if (!TryRead(path))
            {
                WasRestored = TryRead(Previous);
                WasDamaged |= WasRestored;
                isChanged = WasRestored;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            (IsUnreadable, WasDamaged) = (true, false);
        }
    }

    private bool TryRead(string file)
    {
        try
        {
            if (!File.Exists(file))
            {
                return false;
            }

            JsonSerializer.Deserialize(File.ReadAllBytes(file), SettingsJson.Default.SettingsFile)!.CopyTo(values);
            return true;
        }
        catch (Exception error) when (error is JsonException or NullReferenceException)
        {
            Log.Error(error);
            WasDamaged = true;
            File.Move(file, file + ".damaged", overwrite: true);
            return false;
        }
    }

    private T Get<T>(string key, T defaultValue)
    {
        lock (gate)
        {
            return values.GetValueOrDefault(key) is T value ? value : defaultValue;
        }
    }

    private void Set(string key, object value)
    {
        lock (gate)
        {
            isChanged |= !value.Equals(values.GetValueOrDefault(key));
            values[key] = value;
        }
    }
}
