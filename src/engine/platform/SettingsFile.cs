using System.Text.Json.Serialization;

namespace Cangming.Engine.Platform;

/// <summary>What the settings' file holds. Apart by type, since 1 and 1.0 look alike in JSON.</summary>
internal sealed record SettingsFile(Dictionary<string, int> Numbers, Dictionary<string, float> Fractions, Dictionary<string, string> Texts)
{
    public static SettingsFile Of(Dictionary<string, object> values) => new(Pick<int>(values), Pick<float>(values), Pick<string>(values));

    public void CopyTo(Dictionary<string, object> values)
    {
        foreach (var (key, value) in Numbers)
        {
            values[key] = value;
        }

        foreach (var (key, value) in Fractions)
        {
            values[key] = value;
        }

        foreach (var (key, value) in Texts)
        {
            values[key] = value;
        }
    }

    private static Dictionary<string, T> Pick<T>(Dictionary<string, object> values) =>
        values.Where(pair => pair.Value is T).ToDictionary(pair => pair.Key, pair => (T)pair.Value);
}

[JsonSerializable(typeof(SettingsFile))]
[JsonSourceGenerationOptions(WriteIndented = true, NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
internal sealed partial class SettingsJson : JsonSerializerContext;
