/*
 * Collects the counts, views and faults of one seed and carries them between processes as JSON.
 * The session adds to it and calls Write repeatedly; the parent process calls Read on the same
 * folder and passes the reports to Sum. Faults are grouped by a key that Add makes from their
 * text, within one report and again across all.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Cangming.Monkey;

/// <summary>What came of one seed.</summary>
public sealed partial class Report
{
    private const string FileName = "report.json";

    public int Actions { get; set; }

    public int Periods { get; set; }

    public int Worlds { get; set; }

    public int WaysOut { get; set; }

    public int Saves { get; set; }

    public int SavesLoaded { get; set; }

    /// <summary>Of all that was done: two runs that went alike have the same.</summary>
    public string Fingerprint { get; set; } = "";

    public HashSet<string> Views { get; init; } = [];

    /// <summary>By how they begin, without numbers: one fault seldom comes once.</summary>
    public Dictionary<string, Fault> Faults { get; init; } = [];

    /// <summary>
    /// A process that died before its first Write leaves no file, which gives an empty report
    /// instead of an error.
    /// </summary>
    public static Report Read(string folder) =>
        Path.Combine(folder, FileName) is var file && File.Exists(file) ? JsonSerializer.Deserialize<Report>(File.ReadAllText(file))! : new();

    /// <summary>Prints what all seeds found; true when that is no fault.</summary>
    public static bool Sum(Report[] reports)
    {
        // Groups equal keys from different seeds, so the count is the total and the text shown
        // comes from the first report that has it.
        var faults = reports.SelectMany(it => it.Faults).ToLookup(it => it.Key, it => it.Value);
        foreach (var same in faults)
        {
            Console.WriteLine($"\n{same.Sum(it => it.Count)} times, first at {same.First().Place}:\n{same.First().Text}");
        }

        // Splits the concrete view types into reached and never reached. A lookup gives an empty
        // group for a missing key, so either side may be empty.
        var views = typeof(GameView).Assembly.GetTypes().Where(it => it.IsSubclassOf(typeof(GameView)) && !it.IsAbstract)
            .Select(it => it.Name).Order().ToLookup(name => reports.Any(it => it.Views.Contains(name)));
        Console.WriteLine($"""

            {reports.Sum(it => it.Actions)} actions over {reports.Length} seeds, {reports.Sum(it => it.Periods) / GSWorld.PeriodsOfYear} years, {reports.Sum(it => it.Worlds)} times into a world
            the way out was sought {reports.Sum(it => it.WaysOut)} times
            {reports.Sum(it => it.SavesLoaded)} of {reports.Sum(it => it.Saves)} saves load
            {views[true].Count()} views reached: {string.Join(' ', views[true])}
            {views[false].Count()} never: {string.Join(' ', views[false])}
            {faults.Count} faults
            """);
        return faults.Count == 0;
    }

    /// <summary>True when it is the first of its kind.</summary>
    public bool Add(string text, string place)
    {
        // Takes the first three lines without digits: "Index 12 of 40" and "Index 7 of 9" get the
        // same key, and differences further down a stack trace don't count.
        var key = Digits().Replace(string.Join('\n', text.Split('\n').Take(3)), "");
        // A new fault starts at 0, which is what the return value tests. Later ones raise the
        // count but keep the first text and place.
        var fault = Faults.GetValueOrDefault(key) ?? new Fault(text, place, 0);
        Faults[key] = fault with { Count = fault.Count + 1 };
        return fault.Count == 0;
    }

    /// <summary>
    /// Replaces the whole file, so it can be called at any point of the play.
    /// </summary>
    public void Write(string folder) => File.WriteAllText(Path.Combine(folder, FileName), JsonSerializer.Serialize(this));

    public override string ToString() =>
        $"{Actions} actions, {Periods / GSWorld.PeriodsOfYear} years, {Views.Count} views, {SavesLoaded} of {Saves} saves load, {Faults.Count} faults, fingerprint {Fingerprint}";

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();

    public sealed record Fault(string Text, string Place, int Count);
}
