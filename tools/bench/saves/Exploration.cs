using System.Text;

namespace Cangming.World;

/// <summary>Where saves can stand: what lies on the disk, and who plays.</summary>
/// <param name="World">The running one, or null on the start screen.</param>
/// <param name="Latest">Time of the newest save there ever was.</param>
/// <param name="Story">How it came to this.</param>
sealed record Situation(Dictionary<string, byte[]> Files, SmallWorld? World, int Latest, int Steps, string Story);

/// <summary>Lets everything happen to the saves of a slot, in every order, and tells what a player would lose.</summary>
sealed class Exploration
{
    private const string Stable = $"{SmallWorld.Folder}/stable0.data";
    private const string Volatile = $"{SmallWorld.Folder}/volatile0.data";

    private static readonly string[] files = [.. from place in new[] { "", ".old", ".new", ".tmp" } from file in new[] { Stable, Volatile } select file + place];

    private readonly Dictionary<string, (int Count, string First)> losses = [];

    public long Saves { get; private set; }

    /// <summary>Begins with a new family, and takes so many steps in every direction.</summary>
    public void Explore(int steps)
    {
        var queue = new Queue<Situation>([new Situation([], new SmallWorld('A', 1), 0, 0, "found A")]);
        var known = new HashSet<string>();
        while (queue.TryDequeue(out var now))
        {
            foreach (var next in Continue(now))
            {
                if (next.Steps < steps && known.Add(Signature(next)))
                {
                    queue.Enqueue(next);
                }
            }
        }
    }

    /// <summary>Saves onto every combination of whole, old, foreign, cut and missing files.</summary>
    public void SaveOntoAnything()
    {
        byte[]?[][] contents = [[null, [1, 2, 3, 4, 5]], [null, [1, 2, 3, 4, 5]]];
        foreach (var world in new[] { new SmallWorld('A', 1), new SmallWorld('A', 2, Names: 1), new SmallWorld('B', 50) })
        {
            var (stable, changing) = world.Sealed();
            contents = [[.. contents[0], stable], [.. contents[1], changing]];
        }

        IEnumerable<Dictionary<string, byte[]>> disks = [[]];
        for (var i = 0; i < 6; i++)
        {
            var (file, choices) = (files[i], contents[i % 2]);
            disks = disks.SelectMany(disk => choices.Select(it => it == null ? disk : new Dictionary<string, byte[]>(disk) { [file] = it }));
        }

        foreach (var disk in disks)
        {
            Disk.Insert(disk);
            var now = new Situation(disk, new SmallWorld('A', 3, Names: 1, new SaveSlot(SmallWorld.Folder, 0).Newest), 3, 0, "any files");
            Save(now, out var steps);
            for (var i = 0; i < steps; i++)
            {
                Save(now, out _, Fault.Kill, i);
            }
        }
    }

    /// <summary>Prints what was found; false when there is anything.</summary>
    public bool Tell()
    {
        Console.WriteLine($"{Saves} saves, {losses.Count} ways to lose something");
        foreach (var (loss, (count, first)) in losses.OrderByDescending(static it => it.Value.Count))
        {
            Console.WriteLine($"\n{count} times: {loss}\n{first}");
        }

        return losses.Count == 0;
    }

    private IEnumerable<Situation> Continue(Situation now) => now.World is { } world
        ? [.. Save(now), .. Meddle(now), .. Rename(now, world), now with { World = null, Steps = now.Steps + 1, Story = $"{now.Story}, leave" }]
        : [.. Start(now), .. Meddle(now), .. Clear(now)];

    private static IEnumerable<Situation> Rename(Situation now, SmallWorld world) => world.Names < 2
        ? [now with { World = world with { Names = world.Names + 1 }, Steps = now.Steps + 1, Story = $"{now.Story}, rename" }]
        : [];

    /// <summary>The newest save is opened, or else the one before; or a family is founded where the slot looked empty before.</summary>
    private static IEnumerable<Situation> Start(Situation now)
    {
        Disk.Insert(now.Files);
        var next = now with { Steps = now.Steps + 1 };
        if ((SmallWorld.Open() ?? SmallWorld.Open(isPrevious: true)) is { } found)
        {
            yield return next with
            {
                World = new SmallWorld(found.Family, Math.Max(now.Latest, found.Time) + 1, Known: new SaveSlot(SmallWorld.Folder, 0).Newest),
                Story = $"{now.Story}, open {found}",
            };
        }

        yield return next with { World = new SmallWorld('C', now.Latest + 1), Story = $"{now.Story}, found C" };
    }

    /// <summary>Somebody puts files there, takes them away or damages them.</summary>
    private static IEnumerable<Situation> Meddle(Situation now)
    {
        foreach (var other in new[] { new SmallWorld('B', 50), new SmallWorld('A', 0), new SmallWorld('A', 60) })
        {
            Disk.Insert([]);
            var (stable, changing) = other.Sealed();
            yield return With($"put {other.Family}{other.Time}", files => (files[Stable], files[Volatile]) = (stable, changing));
            yield return With($"put stable of {other.Family}{other.Time}", files => files[Stable] = stable);
            yield return With($"put volatile of {other.Family}{other.Time}", files => files[Volatile] = changing);
        }

        foreach (var file in files.Where(now.Files.ContainsKey))
        {
            yield return With($"delete {Short(file)}", files => files.Remove(file));
            if (now.Files[file].Length > 0)
            {
                yield return With($"damage {Short(file)}", files => files[file] = [.. files[file][..^1], 0]);
            }
        }

        Situation With(string what, Action<Dictionary<string, byte[]>> change)
        {
            var files = new Dictionary<string, byte[]>(now.Files);
            change(files);
            return now with { Files = files, Steps = now.Steps + 1, Story = $"{now.Story}, {what}" };
        }
    }

    /// <summary>Empties the slot, also in part.</summary>
    private IEnumerable<Situation> Clear(Situation now)
    {
        yield return Clear(Fault.None, 0);
        var steps = Disk.Steps;
        if (Disk.Files.Count > 0)
        {
            Lose("cleared, but something is left", now, "clear");
        }

        for (var i = 0; i < steps; i++)
        {
            yield return Clear(Fault.Kill, i);
        }

        Situation Clear(Fault fault, int step)
        {
            Disk.Insert(now.Files, fault, step);
            try
            {
                new SaveSlot(SmallWorld.Folder, 0).Clear();
            }
            catch (KilledException)
            {
            }

            return now with { Files = Disk.Files, Steps = now.Steps + 1, Story = $"{now.Story}, clear{Describe(fault, step)}" };
        }
    }

    /// <summary>Saves, also while everything goes wrong that can.</summary>
    private IEnumerable<Situation> Save(Situation now)
    {
        var tries = new List<Situation?> { Save(now, out var steps) };
        for (var i = 0; i < steps; i++)
        {
            foreach (var fault in new[] { Fault.Kill, Fault.Refuse, Fault.RefuseFrom })
            {
                tries.Add(Save(now, out _, fault, i));
            }
        }

        foreach (var file in files.Where(now.Files.ContainsKey))
        {
            tries.Add(Save(now, out _, block: Block.Closed, file: file));
            tries.Add(Save(now, out _, block: Block.Unreadable, file: file));
            tries.Add(Save(now, out steps, block: Block.Stuck, file: file));
            for (var i = 0; i < steps; i++)
            {
                tries.Add(Save(now, out _, Fault.Kill, i, Block.Stuck, file));
            }
        }

        return tries.OfType<Situation>();
    }

    /// <summary>Null when the family took another slot: there it begins like any other.</summary>
    private Situation? Save(Situation now, out int steps, Fault fault = Fault.None, int step = 0, Block block = Block.None, string? file = null)
    {
        Saves++;
        var world = now.World!;

        // What has a bad sector is lost already. What is held isn't, but may not open just now.
        Disk.Insert(now.Files, block: block == Block.Unreadable ? block : Block.None, file: file);
        var (newest, before) = (SmallWorld.Open(), SmallWorld.Open(isPrevious: true));
        var isFree = new SaveSlot(SmallWorld.Folder, 0) is { HasStable: false, HasVolatile: false };
        var isOwn = world.KnowsSlot;
        Disk.Insert(now.Files, block: block, file: file);
        var couldOpen = SmallWorld.Open(isPrevious: true) != null || !now.Files.ContainsKey(Volatile + ".new") && SmallWorld.Open() != null;

        Disk.Insert(now.Files, fault, step, block, file);
        int? slot = null;
        var isKilled = false;
        try
        {
            slot = world.Save();
        }
        catch (KilledException)
        {
            isKilled = true;
        }

        steps = Disk.Steps;
        Disk.Insert(Disk.Files);
        var what = $"save {world.Family}{world.Time}{Describe(fault, step)}{(block == Block.None ? "" : $" while {Short(file!)} is {block}")}";
        var isElsewhere = Disk.Files.Keys.Except(files).Any();
        var isTouched = files.Any(it => now.Files.GetValueOrDefault(it) != Disk.Files.GetValueOrDefault(it));
        if ((isElsewhere ? FindLossElsewhere() : FindLoss()) is { } loss)
        {
            Lose(loss, now, what);
        }

        return isElsewhere ? null : now with
        {
            Files = Disk.Files,
            World = isKilled ? null : slot != null ? world.Saved() : world with { Time = world.Time + 1 },
            Latest = Math.Max(now.Latest, world.Time),
            Steps = now.Steps + 1,
            Story = $"{now.Story}, {what}{(isKilled ? "" : slot != null ? " (done)" : " (failed)")}",
        };

        string? FindLossElsewhere() =>
            isTouched ? "saved in another slot, but this one was touched"
            : world.IsSaved && isOwn && now.Files.Values.All(it => SmallWorld.Identify(it).Family is var owner && (owner == world.Family || owner == SmallWorld.Broken))
                ? "a family left its own slot"
            : slot is { } other && SmallWorld.Open(slot: other) != world.AsFound ? "saved in another slot, but doesn't open there"
            : null;

        string? FindLoss()
        {
            var (newestNow, beforeNow, mine) = (SmallWorld.Open(), SmallWorld.Open(isPrevious: true), world.AsFound);
            var (isDone, isFailed) = (slot != null, slot == null && !isKilled);
            var isDisturbed = fault is Fault.Refuse or Fault.RefuseFrom || block != Block.None;
            if (newestNow?.Family == Found.Mixture || beforeNow?.Family == Found.Mixture)
            {
                return "files of two families open as one";
            }

            if (!world.IsSaved && !isFree)
            {
                return isTouched ? "a new family took a slot that wasn't free" : null;
            }

            if (newest is { } other && (other.Family != world.Family || !isOwn))
            {
                // While it can't be read nobody knows whose it is. What lies in its place stays there, and the next save knows it again.
                var isThere = !isDone && (newestNow, beforeNow) == (newest, before)
                    || block != Block.None && (beforeNow?.Family == other.Family || now.Files.ContainsKey(Volatile + ".new"))
                    || block == Block.Closed && other.Family == world.Family;
                return isThere ? null : other.Family != world.Family ? "another family was replaced" : "what the family did elsewhere was replaced";
            }

            if (isFailed && fault == Fault.None && world.IsSaved && files.AsSpan(0, 4).Contains(file))
            {
                return "a file that is held holds up a save";
            }

            if (isDone && !IsSame(newestNow, mine))
            {
                return "told as saved, but the newest is another";
            }

            if (isDone || IsSame(newestNow, mine) && !IsSame(newest, mine))
            {
                // The new save may bring back what the newest one lacked; on a disturbed disk an older one is better than none.
                var last = newest ?? before;
                var isKept = last == null || IsSame(beforeNow, last) || newest == null && beforeNow?.Family == world.Family
                    || isDisturbed && (beforeNow != null || !couldOpen);
                return isFailed ? "told as failed, but saved" : isKept ? null : $"saved, but the one before is {(beforeNow == null ? "gone" : "another")}";
            }

            if (newest is { } old)
            {
                // Its names may lie in the file that is held.
                return IsSame(newestNow, old) || block == Block.Closed && IsSame(newestNow, old with { HasOwnNames = false })
                    ? null : $"not saved, and the newest is gone; {(newestNow ?? beforeNow)?.ToString() ?? "nothing"} opens";
            }

            return before == null || newestNow != null || IsSame(beforeNow, before) || beforeNow?.Family == world.Family
                ? null : "not saved, and the one before is gone";
        }
    }

    /// <summary>Names may not lag behind, but where a save's own were taken away any of the family do.</summary>
    private static bool IsSame(Found? now, Found? then) =>
        now == then || now is { } a && then is { } b && (a.Family, a.Time) == (b.Family, b.Time) && (a.HasOwnNames || !b.HasOwnNames);

    private void Lose(string loss, Situation now, string what)
    {
        var (count, first) = losses.GetValueOrDefault(loss);
        losses[loss] = (count + 1, first ?? $"""
              {now.Story}
              before: {Describe(now.Files)}
              {what}
              after:  {Describe(Disk.Files)}
            """);
    }

    /// <summary>Situations that differ only in how late it is are the same.</summary>
    private static string Signature(Situation now)
    {
        var labels = files.Select(it => now.Files.TryGetValue(it, out var bytes) ? SmallWorld.Identify(bytes) : null).ToArray();
        var times = labels.Select(static it => it?.Time ?? 0).Append(now.World?.Time ?? 0).Distinct().Order().ToList();
        var text = new StringBuilder();
        foreach (var label in labels)
        {
            text.Append(label is { } it ? $"{it.Family}{times.IndexOf(it.Time)}{it.Names}" : "-").Append(' ');
        }

        if (now.World is not { } world)
        {
            return text.ToString();
        }

        Disk.Insert(now.Files);
        return $"{text}{world with { Time = times.IndexOf(world.Time) }}{world.IsSaved}{world.KnowsSlot}";
    }

    private static string Describe(Fault fault, int step) => fault == Fault.None ? "" : $" with {fault} at {step}";

    private static string Describe(Dictionary<string, byte[]> disk) =>
        string.Join(' ', disk.OrderBy(static it => it.Key).Select(static it => $"{Short(it.Key)}={SmallWorld.Identify(it.Value)}"));

    private static string Short(string file) => file[(SmallWorld.Folder.Length + 1)..].Replace("0.data", "");
}
