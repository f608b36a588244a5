/*
 * Keeps the player's settings as one JSON text in StoredSettings. Load takes the stored text, or
 * the shipped default when that gives nothing. The setters go through Change, which applies the
 * new value, raises a counter and calls Save, and Save writes the whole object only when the
 * counter is ahead. Loading sets the properties directly, so it neither raises the counter nor
 * writes back.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Cangming.Game.Display;

namespace Cangming.Game.Client;

/// <summary>What the player chose for good: volumes, the map's zoom, the line of the quest.</summary>
/// <remarks>Whatever has <see cref="JsonIncludeAttribute"/> is kept.</remarks>
public sealed partial class PlayerSetting
{
    public const string kSaveDataKey = "kCustomPlayerSetting";

    private const string DefaultFile = "DefaultPlayerSetting";

    public readonly record struct Variable(string name, int value);

    [JsonSerializable(typeof(PlayerSetting))]
    [JsonSerializable(typeof(Dictionary<string, JsonElement>))]
    [JsonSourceGenerationOptions(IncludeFields = true)]
    private sealed partial class Json : JsonSerializerContext;

    private readonly Dictionary<string, int> variables = [];

    public static PlayerSetting Instance { get; } = new();

    [JsonIgnore] public int currDataVersion { get; private set; }

    [JsonIgnore] public int saveDataVersion { get; private set; }

    /// <summary>
    /// The property's name is its key in the text, so renaming it loses the stored choice. The
    /// initial value stays when a text lacks the key.
    /// </summary>
    [JsonInclude] public byte fov { get; private set; } = 35;

    [JsonInclude] public bool freeCamera { get; private set; }

    [JsonInclude] public byte musicEffectVolume { get; private set; } = 60;

    [JsonInclude] public byte audioEffectVolume { get; private set; } = 60;

    [JsonInclude] public bool showQuest { get; private set; } = true;

    [JsonInclude]
    public List<Variable> variablesList
    {
        // A new list each time: adding to it changes no variable.
        get => [.. variables.Select(it => new Variable(it.Key, it.Value))];
        private set
        {
            variables.Clear();
            // A null list leaves no variables. Of two entries with the same name the later wins.
            foreach (var (name, number) in value ?? [])
            {
                variables[name ?? ""] = number;
            }
        }
    }

    public void ChangeMusicEffectVolume(byte v) => Change(musicEffectVolume != v, () =>
    {
        musicEffectVolume = v;
        GameScene.Current?.SetBackgroundMusicVolume();
    });

    public void ChangeAudioEffectVolume(byte v) => Change(audioEffectVolume != v, () => audioEffectVolume = v);

    public void ChangeFov(byte v) => Change(fov != v, () => fov = v);

    public void ChangeShowQuest(bool show) => Change(showQuest != show, () => showQuest = show);

    public void ChangeFreeCamera(bool isFree) => Change(freeCamera != isFree, () => freeCamera = isFree);

    public int GetVariable(string key, int defaultValue) => variables.GetValueOrDefault(key, defaultValue);

    /// <summary>
    /// Passes true, so it writes to the store even when the value is the same.
    /// </summary>
    public void SetVariable(string key, int value) => Change(true, () => variables[key] = value);

    public void AddCurrentDataVersion() => currDataVersion++;

    /// <summary>Takes the stored choices, else those that the game ships with.</summary>
    public void Load()
    {
        if (!LoadConfig(StoredSettings.Instance.GetString(kSaveDataKey)))
        {
            // The result is not looked at: if this text fails too, the values stay as they were.
            LoadConfig(ConfigsLoader.Instance.fileProvider.GetJsonFile(DefaultFile));
        }
    }

    /// <summary>True when the text held settings.</summary>
    public bool LoadConfig(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            return false;
        }

        try
        {
            if (JsonSerializer.Deserialize(text, Json.Default.DictionaryStringJsonElement) is not { } stored)
            {
                return false;
            }

            // All is read before anything changes.
            var choices = (
                from property in Json.Default.PlayerSetting.Properties
                let value = stored.GetValueOrDefault(property.Name)
                where property.Set is not null && value.ValueKind is not (JsonValueKind.Undefined or JsonValueKind.Null)
                select (property.Set, Value: value.Deserialize(Json.Default.GetTypeInfo(property.PropertyType)!))).ToList();
            // Variables go even when the text has no list of them, while other missing keys keep
            // their current value: {"fov":40} sets fov to 40, leaves the volumes and empties the
            // variables.
            variables.Clear();
            choices.ForEach(it => it.Set(this, it.Value));
            return true;
        }
        catch (JsonException error)
        {
            Log.Error(error);
            return false;
        }
    }

    /// <summary>Every change does it by itself.</summary>
    public void Save()
    {
        // With saveDataVersion at 0, a change lifts currDataVersion to 1, so the text is written
        // and the counter returns to 0. Another Save without a change then writes nothing.
        if (currDataVersion > saveDataVersion)
        {
            currDataVersion = saveDataVersion;
            StoredSettings.Instance.SetString(kSaveDataKey, JsonSerializer.Serialize(this, Json.Default.PlayerSetting));
        }
    }

    private void Change(bool isNew, Action change)
    {
        if (isNew)
        {
            // Has to run first, since Save writes the object as it stands. If it throws, nothing
            // is counted or stored.
            change();
            AddCurrentDataVersion();
            Save();
        }
    }
}
