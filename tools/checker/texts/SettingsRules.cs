/*
 * Tests the settings: the first row of GAMECFG and the JSON files under texts/. Check has Parse
 * read each such file, which reports broken JSON itself, and hands the two files with known
 * contents to CheckAppConfig and CheckCacheRules. These read single values through Text and
 * IsBetween, which answer null or false for a missing or wrong kind of value instead of throwing.
 */
using System.Text.Json;

namespace Cangming.Checker.Texts;

/// <summary>The settings files beside the tables.</summary>
static class SettingsRules
{
    private const string AppConfig = "texts/resource/appConfig.json";
    private const string CacheRules = "texts/ABOCRCFG.json";

    public static void Check(Content content)
    {
        CheckGameSettings(content);
        foreach (var file in content.Files.Keys.Where(file => file.StartsWith("texts/", StringComparison.Ordinal) && file.EndsWith(".json", StringComparison.Ordinal)))
        {
            // Each file is parsed, even if no rule looks into it, so that broken JSON is found.
            // Null means that Parse has reported the fault already.
            if (Parse(content, file) is not { } settings)
            {
                continue;
            }

            if (file == AppConfig)
            {
                CheckAppConfig(content, settings);
            }
            else if (file == CacheRules)
            {
                CheckCacheRules(content, settings);
            }
        }
        // The loop sees only files that exist, so a missing one has to be looked for here.
        if (!content.Files.ContainsKey(AppConfig))
        {
            content.Report(AppConfig, 0, "the file is missing");
        }
    }

    private static void CheckGameSettings(Content content)
    {
        if (content.Rows<GAMECFG>().FirstOrDefault() is not { } settings)
        {
            return;
        }

        foreach (var places in new[] { nameof(settings.fightPosX1), nameof(settings.fightPosY1), nameof(settings.fightPosX2), nameof(settings.fightPosY2) })
        {
            if (!content.IsWritten(settings, places))
            {
                content.Report(settings, places, "must be written: the places of ten fighters");
            }
        }
        if (settings.onePeriodTimeLength <= 0)
        {
            content.Report(settings, nameof(settings.onePeriodTimeLength), "must be above 0");
        }

        if (settings.debugShowMapGrid != 0)
        {
            content.Report(settings, nameof(settings.debugShowMapGrid), "must be written as 0, or the map shows its cells");
        }
    }

    private static JsonElement? Parse(Content content, string file)
    {
        try
        {
            using var document = JsonDocument.Parse(content.Files[file]);
            // The using disposes the document on return, and its elements can't be read after
            // that; the clone lives on without it.
            return document.RootElement.Clone();
        }
        catch (JsonException e)
        {
            content.Report(file, (int)(e.LineNumber ?? 0) + 1, "is no JSON from here on");
            return null;
        }
    }

    private static void CheckAppConfig(Content content, JsonElement settings)
    {
        // Text gives null for a missing name, and null differs from "", so only an empty text that
        // is really written passes.
        foreach (var name in new[] { "LoginAddr", "UpdateConfigURL", "UpdateABURL" }.Where(name => Text(settings, name) != ""))
        {
            content.Report(AppConfig, 0, $"{name} must be \"\": the game plays without a service");
        }

        // Here an empty text passes; only a name that is missing or holds something else is
        // reported.
        foreach (var name in new[] { "GameWebSite", "PrivacyPolicySite", "ABPath", "ConfigsPath", "HotFixPath" }.Where(name => Text(settings, name) is null))
        {
            content.Report(AppConfig, 0, $"{name} must be a text");
        }
    }

    private static void CheckCacheRules(Content content, JsonElement settings)
    {
        // The order matters: TryGetProperty throws on anything but an object, and EnumerateArray
        // below on anything but an array.
        if (settings.ValueKind != JsonValueKind.Object || !settings.TryGetProperty("rules", out var rules) || rules.ValueKind != JsonValueKind.Array)
        {
            content.Report(CacheRules, 0, "must read {\"rules\":[…]}");
            return;
        }
        foreach (var (index, rule) in rules.EnumerateArray().Index())
        {
            // A rule that is no object fails in Text and is reported like one with a missing
            // value. The message counts rules from 1, while index starts at 0.
            if (Text(rule, "abNameMatch") is not { } prefix || !IsBetween(rule, "priority", int.MinValue, int.MaxValue) || !IsBetween(rule, "cacheSize", 0, ushort.MaxValue))
            {
                content.Report(CacheRules, 0, $"rule {index + 1} must have abNameMatch, priority and a cacheSize of 0 to {ushort.MaxValue}");
            }
            else if (prefix == "" && index < rules.GetArrayLength() - 1)
            {
                // An empty prefix passes only at the end: of 3 rules the one with index 2 may have
                // it, those with 0 and 1 may not.
                content.Report(CacheRules, 0, $"rule {index + 1} fits everything, so it must be the last");
            }
        }
    }

    private static string? Text(JsonElement settings, string name) =>
        settings.ValueKind == JsonValueKind.Object && settings.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.String
            ? value.GetString()
            : null;

    /// <summary>
    /// Both ends belong to the range, so a cacheSize of 0 or 65535 passes. TryGetInt32 is false for
    /// a fraction such as 1.5 and for numbers beyond an int, but throws on other kinds of value, so
    /// the kind is tested first.
    /// </summary>
    private static bool IsBetween(JsonElement settings, string name, int least, int most) =>
        settings.ValueKind == JsonValueKind.Object && settings.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.Number
        && value.TryGetInt32(out var number) && number >= least && number <= most;
}
