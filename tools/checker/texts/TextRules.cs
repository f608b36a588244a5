/*
 * Compares the text tables with what the game asks for and reports each mismatch to the Content.
 * Without the package's file, Check reports just that and stops. Otherwise it goes from the asked
 * keys to their lines, looking for missing texts and wrong places, then from the lines back,
 * looking for malformed, forbidden and repeated keys. Both ways use TextTable.Lines rather than
 * Find, which knows one line per key and would hide repeated ones.
 */
using System.Text.RegularExpressions;
using Cangming.Checker.Columns;

namespace Cangming.Checker.Texts;

/// <summary>The text tables: which texts the game asks for, and with which places.</summary>
static partial class TextRules
{
    /// <summary>Texts by the places that the game fills in them. "Tip_2-8" stands for Tip_2 to Tip_8.</summary>
    private static readonly (string Places, string Keys)[] asked =
    [
        ("", "OK Cancel Update_1-3 Update_5 Update_9 Update_11-14 Update_17 Update_19-20 Update_22-24 Update_28 Update_31-32 Tip_2-8 Tip_10-14 Tip_17"),
        ("", "Build_1-8 Plant_1 Recruit_1 Skill_1-10 Item_7-9 Item_20-25 Expedition_1 Expedition_100-103 Expedition_105-106"),
        ("", "State_0 State_100-102"),
        ("{0}", "Update_0 Update_6-7 Update_10 Update_15 Update_25-27 E_Client_34-35 Tip_1 Tip_9 Making_3-4 Making_8 Expedition_2 Expedition_104"),
        ("{0}{1}", "Update_21 Tip_15"),
        ("{0:F1}{1:F1}", "Update_8"),
    ];

    /// <summary>The game shows nothing for these, unless there is a text.</summary>
    private static readonly string[] forbidden = ["Item_0", "Recruit_0", "Skill_0"];

    /// <summary>The texts that the game asks for by their whole keys, and those of its numbered answers.</summary>
    internal static IEnumerable<string> Asked => asked.SelectMany(texts => texts.Keys.Split(' ')).SelectMany(Expand);

    public static void Check(Content content)
    {
        var texts = content.Texts;
        // IsRead speaks of the package's file alone. If only the built-in one is missing, the
        // check goes on and CheckAsked reports the start screen's texts one by one.
        if (!texts.IsRead)
        {
            content.Report(TextTable.Package, 0, "the file is missing");
            return;
        }

        foreach (var (places, keys) in asked)
        {
            foreach (var key in keys.Split(' ').SelectMany(Expand))
            {
                CheckAsked(content, key, places);
            }
        }
        // Buildings may share a kind; without Distinct a missing text would be reported for each
        // of them.
        foreach (var kind in content.Rows<BuildingInfo>().Select(building => BuildingKind.Of(building.id)).Distinct())
        {
            CheckAsked(content, $"State_{kind}", "");
        }

        foreach (var line in texts.Lines)
        {
            CheckLine(content, line);
        }

        // Built-in lines come first in Lines, so of a loading tip in both files the package's line
        // is reported.
        foreach (var line in texts.Lines.GroupBy(line => line.Key).Where(lines => lines.Count() > 1).SelectMany(Repeated))
        {
            content.Report(line.File, line.Line, $"{line.Key} is there already");
        }
    }

    /// <summary>
    /// Turns "Update_11-14" into Update_11 to Update_14, as 14 - 11 + 1 = 4 numbers. A key without
    /// a range, such as "OK" or "Plant_1", comes back as it is.
    /// </summary>
    private static IEnumerable<string> Expand(string keys)
    {
        var range = Range.Match(keys);
        return range.Success
            ? Enumerable.Range(int.Parse(range.Groups[2].Value), int.Parse(range.Groups[3].Value) - int.Parse(range.Groups[2].Value) + 1)
                .Select(number => range.Groups[1].Value + number)
            : [keys];
    }

    private static void CheckAsked(Content content, string key, string places)
    {
        var lines = content.Texts.Lines.Where(line => line.Key == key).ToList();
        if (lines.Count == 0)
        {
            content.Report(TextTable.Package, 0, $"the text {key} is missing");
        }
        // The start screen needs these before the package is read.
        else if ((key is "OK" or "Cancel" || key.StartsWith("Update_", StringComparison.Ordinal)) && lines.All(line => line.File != TextTable.BuiltIn))
        {
            content.Report(TextTable.BuiltIn, 0, $"the text {key} is missing: the start screen needs it before the other texts are read");
        }

        foreach (var line in lines)
        {
            // Repeats count once and their order in the text doesn't matter: "{1} of {0}, {1}"
            // gives "{0}{1}". The entries of asked must therefore list their places in ordinal
            // order. The format belongs to the place, so "{0}" doesn't pass for "{0:F1}".
            var found = string.Concat(Place.Matches(line.Text).Select(place => place.Value).Distinct().Order(StringComparer.Ordinal));
            if (found != places)
            {
                content.Report(line.File, line.Line, $"{key} must have {(places == "" ? "no places" : $"the places {places}")}, {(found == "" ? "and has none" : $"not {found}")}");
            }
            else if (places != "" && TextValue.PlacesFault(line.Text, 2) is { } fault)
            {
                content.Report(line.File, line.Line, $"{key} {fault}");
            }
        }
    }

    /// <summary>
    /// Tells at most one fault for a line, the first that applies. An empty key means no colon or
    /// one at the very start. Making_ texts above 100 are tested here because asked has no entry
    /// for them: Making_101 is, Making_100 isn't.
    /// </summary>
    private static void CheckLine(Content content, TextLine line)
    {
        if (line.Key.Length == 0)
        {
            content.Report(line.File, line.Line, "must read key:text");
        }
        else if (line.Key.Trim() != line.Key)
        {
            content.Report(line.File, line.Line, $"the key \"{line.Key}\" has blanks at its ends, and nobody asks for it like that");
        }
        else if (forbidden.Contains(line.Key))
        {
            content.Report(line.File, line.Line, $"{line.Key} must not be defined");
        }
        else if (line.Key.StartsWith("Making_", StringComparison.Ordinal) && int.TryParse(line.Key[7..], out var number) && number > 100
            && TextValue.PlacesFault(line.Text, 2) is { } fault)
        {
            content.Report(line.File, line.Line, $"{line.Key} {fault}");
        }
    }

    /// <summary>Lines that repeat a key of their file. A loading tip may not be in both files either: it would come twice as often.</summary>
    private static IEnumerable<TextLine> Repeated(IGrouping<string, TextLine> lines) =>
        lines.Key.StartsWith("LoadingTip_", StringComparison.Ordinal)
            ? lines.Skip(1)
            : lines.GroupBy(line => line.File).SelectMany(file => file.Skip(1));

    [GeneratedRegex(@"^(\w+_)(\d+)-(\d+)$")]
    private static partial Regex Range { get; }

    /// <summary>
    /// Finds "{0}" and "{1:F1}", but not "{}" or "{name}".
    /// </summary>
    [GeneratedRegex(@"\{\d+(:[^{}]*)?\}")]
    private static partial Regex Place { get; }
}
