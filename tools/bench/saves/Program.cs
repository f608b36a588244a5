using System.Globalization;
using Cangming.World;

const string Usage = """
    bench-saves [STEPS]   tries the game's saving on a disk in memory: deaths, refusals, held and damaged files, other
                          families and renamed islands, in every order of so many steps (5 take half a minute, 6 some)
    """;

if (args.Length > 1 || !int.TryParse(args.FirstOrDefault("5"), CultureInfo.InvariantCulture, out var steps))
{
    Console.Error.WriteLine(Usage);
    return 2;
}

var exploration = new Exploration();
exploration.Explore(steps);
exploration.SaveOntoAnything();
return exploration.Tell() ? 0 : 1;
