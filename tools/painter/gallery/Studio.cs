using System.IO.Enumeration;

namespace Cangming.Painter.Gallery;

/// <summary>Knows every work, and writes those that are older than what they are made from.</summary>
public static class Studio
{
    private static readonly string Home = Path.Combine(Folders.Root, "tools", "painter");

    public static IEnumerable<Work> Works => Commissions().Select(commission => commission.Work);

    private sealed record Commission(Work Work, DateTime LastChange);

    /// <summary>The works whose names begin with one of these (* stands for anything); without names, all but the samples.</summary>
    public static IReadOnlyList<Work> Paint(IReadOnlyCollection<string> names, out int painted)
    {
        var started = DateTime.UtcNow;
        var chosen = Commissions().Where(commission => Wanted(commission.Work.Name, names)).ToList();
        var stale = chosen.Where(IsStale).OrderByDescending(commission => commission.Work.Effort).ToList();
        // One at a time: the great ones come first, and must not lie together in one worker's share.
        var queue = System.Collections.Concurrent.Partitioner.Create(stale, System.Collections.Concurrent.EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(queue, commission => Write(commission.Work, started));
        painted = stale.Count;
        return [.. chosen.Select(commission => commission.Work)];
    }

    private static IEnumerable<Commission> Commissions()
    {
        var brush = new[] { "brush", "gallery" }.Max(folder => Folders.LastChange(Path.Combine(Home, folder)));
        foreach (var type in typeof(ISubject).Assembly.GetTypes().Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(ISubject))))
        {
            var subject = (ISubject)Activator.CreateInstance(type)!;
            var folder = type.Namespace!.Split('.')[^1].ToLowerInvariant();
            var change = subject.Sources.Select(source => Path.Combine(Folders.Content, source))
                .Append(Path.Combine(Home, folder)).Max(Folders.LastChange);
            foreach (var work in subject.Works)
            {
                yield return new Commission(work, change > brush ? change : brush);
            }
        }
    }

    private static bool Wanted(string work, IReadOnlyCollection<string> names) => names.Count == 0
        ? !work.StartsWith("samples/", StringComparison.Ordinal)
        : names.Any(name => FileSystemName.MatchesSimpleExpression(name + "*", work));

    private static bool IsStale(Commission commission)
    {
        var file = new FileInfo(Path.Combine(Folders.Art, commission.Work.Name));
        return !file.Exists || file.LastWriteTimeUtc <= commission.LastChange;
    }

    private static void Write(Work work, DateTime started)
    {
        var path = Path.Combine(Folders.Art, work.Name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = File.Create(path + ".new"))
        {
            work.Write(file);
        }

        // What is changed while the work is painted must paint it again.
        File.SetLastWriteTimeUtc(path + ".new", started);
        File.Move(path + ".new", path, true);
    }
}
