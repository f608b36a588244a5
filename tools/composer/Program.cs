using Cangming.Composer;

// composer [--look FILE] [NAME...]: composes what changed; with names only those. With --look it also tells how these
// sound and draws them into FILE.
var names = new List<string>(args);
string? picture = null;
if (names is ["--look", var file, ..])
{
    picture = file;
    names.RemoveRange(0, 2);
}

try
{
    var scores = Workshop.Scores(names);

    // One after the other: a long piece takes a gigabyte, and its instruments play side by side anyway.
    foreach (var score in scores.Where(Workshop.IsStale))
    {
        Console.WriteLine($"Composing {score.Name}");
        Workshop.Compose(score);
    }

    if (picture != null)
    {
        Listener.Tell(scores, picture);
    }

    return 0;
}
catch (AggregateException faults) when (faults.Flatten().InnerException is FormatException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
catch (FormatException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
