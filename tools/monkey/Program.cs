/*
 * Plays two roles, told apart by the arguments. As the parent it saves the families that the seeds
 * need, starts itself once per seed, reads each report from the seed's folder and exits with 1 if
 * there was a fault. As a child, called with the word "alone", it plays a single Session and
 * leaves its report in that folder.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Cangming.Monkey;

// monkey FOLDER [ACTIONS] [SEED...]: plays each seed in a process of its own, and sums up what they report.
const string Alone = "alone";
const int AtOnce = 3;

var folder = Path.GetFullPath(args[0]);
if (args is [_, Alone, var count, var only])
{
    var seed = int.Parse(only);
    new Session(seed, FolderOf(seed), SavesOf(FamilyOf(seed))).Play(int.Parse(count));
    return 0;
}

var actions = args.Length > 1 ? int.Parse(args[1]) : 10_000;
int[] seeds = args.Length > 2 ? [.. args[2..].Select(int.Parse).Distinct()] : [.. Enumerable.Range(1, 10)];
Photo.Start();
// Done before the children start, because several of them copy from the same saves at once. A
// family's folder that exists is used again.
foreach (var family in seeds.Select(FamilyOf).Distinct().Where(it => !Directory.Exists(SavesOf(it))))
{
    family.Save(SavesOf(family));
}

var reports = new Report[seeds.Length];
// Without buffering a worker takes one seed at a time, so none waits behind a long one.
var turns = Partitioner.Create(seeds.Index(), EnumerablePartitionerOptions.NoBuffering);
Parallel.ForEach(turns, new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, turn =>
{
    var report = reports[turn.Index] = Play(turn.Item);
    Console.WriteLine($"seed {turn.Item}, {FamilyOf(turn.Item).Name}: {report}");
});
return Report.Sum(reports) ? 0 : 1;

Report Play(int seed)
{
    // Otherwise a child that dies early would leave an older report to be read as its own.
    if (Directory.Exists(FolderOf(seed)))
    {
        Directory.Delete(FolderOf(seed), recursive: true);
    }

    using var process = Process.Start(Environment.ProcessPath!, [folder, Alone, $"{actions}", $"{seed}"]);
    process.WaitForExit();
    var report = Report.Read(FolderOf(seed));
    if (process.ExitCode != 0)
    {
        report.Add($"The process died with code {process.ExitCode}.", $"seed {seed}");
    }

    return report;
}

PlayedFamily FamilyOf(int seed) => seed % 2 == 1 ? PlayedFamily.Young : PlayedFamily.Great;

string FolderOf(int seed) => Path.Combine(folder, $"{seed}");

string SavesOf(PlayedFamily family) => Path.Combine(folder, "families", family.Name);
