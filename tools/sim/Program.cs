using System.Diagnostics;
using Cangming.Sim;

const int YearsBetweenLines = 50;

Options options;
try
{
    options = Options.Parse(args);
}
catch (FormatException e)
{
    Console.Error.WriteLine(e.Message);
    return 2;
}

var errors = 0;
Logger.SetErrorHandler(text =>
{
    if (options.EventsWait && text.StartsWith("已阻塞"))
    {
        return;     // a year that ends later, as it should
    }

    errors++;
    Console.Error.WriteLine(text);
});

GameTables.Load(new FolderFileProvider(options.Content));
Roll.Seed(options.Seed);
var world = GSWorld.Create(SceneTmpl.Find(1)!, 0, Founder.Draw(options.Difficulty));
using var chronicle = options.Chronicle is { } path ? new Chronicle(path) : null;
using var reloads = options.Check ? new Reloads(options.Seed, options.Player == "rubbish") : null;
var story = new Story(world);
var cost = new Cost();
var family = Join();

for (var year = 1; year <= options.Years; year++)
{
    for (var period = 0; period < GSWorld.PeriodsOfYear; period++)
    {
        var start = Stopwatch.GetTimestamp();
        if (options.EventsWait)
        {
            Haste.PassPeriod(world);
        }
        else
        {
            world.PassPeriodWithEvents();
        }

        cost.Add(Stopwatch.GetElapsedTime(start));
        if ((family.Play() ?? Reload()) is { } fault)
        {
            Console.Error.WriteLine($"difficulty {options.Difficulty} seed {options.Seed}, year {world.nowWorldTimeYear}, period {world.nowWorldTime}: {fault}");
            return 1;
        }
    }

    story.Look();
    if (!options.Brief && (year % YearsBetweenLines == 0 || year == options.Years))
    {
        Console.WriteLine(Report.Line(world));
        Console.WriteLine(cost.Line());
    }
}

if (options.Brief)
{
    Console.WriteLine($"difficulty {options.Difficulty} seed {options.Seed}: {Report.Line(world)}; {story.Judge()}; {(reloads != null ? $"{reloads.Count} loads; " : "")}{errors} errors");
    return errors == 0 ? 0 : 1;
}

Console.WriteLine(Report.Summary(world));
Console.WriteLine(story.Tell());
if (options.Save is { } folder && !world.Save(folder))
{
    Console.Error.WriteLine($"Could not save to {folder}.");
    return 1;
}

Console.WriteLine(errors == 0 ? "no errors" : $"{errors} errors");
return errors == 0 ? 0 : 1;

Family Join()
{
    var joined = new Family(world, options);
    story.Watch(world, joined.Window);
    chronicle?.Watch(world, joined.Window);
    return joined;
}

string? Reload()
{
    if (reloads?.IsDue(world) != true)
    {
        return null;
    }

    var fault = reloads.Reload(ref world);
    family = Join();
    return fault;
}
