using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cangming.Engine.Bundles;

public sealed class ABObjectCacheSetting
{
    public ABObjectCacheRule[]? rules { get; private set; }

    /// <summary>Reads the rules. A text that can't be read leaves them as they were.</summary>
    public void LoadConfig(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            return;
        }

        try
        {
            rules = JsonSerializer.Deserialize(text, CacheRulesJson.Default.CacheRules)?.rules ?? rules;
        }
        catch (JsonException error)
        {
            Log.Error(error);
        }
    }

    /// <summary>The first rule that matches.</summary>
    public ABObjectCacheRule GetRule(string abName) =>
        rules?.FirstOrDefault(rule => rule.IsMatch(abName)) ?? ABObjectCacheRule.Default;
}

internal sealed record CacheRules(ABObjectCacheRule[]? rules);

[JsonSerializable(typeof(CacheRules))]
internal sealed partial class CacheRulesJson : JsonSerializerContext;
