using System.Globalization;
using Cangming.Bench;

const string Usage = """
    bench-world saves             what creating, saving and loading a world of 5000 people costs
    bench-world periods [YEARS]   what its periods cost while a window listens
    bench-world kills [TIMES]     kills the game again and again while it saves, and loads what is left
    """;

Logger.SetErrorHandler(Console.Error.WriteLine);
GameTables.Load(new FolderFileProvider("content"));
var count = args.Length > 1 && int.TryParse(args[1], CultureInfo.InvariantCulture, out var given) ? given : 0;
switch (args.FirstOrDefault())
{
    case "saves":
        SaveBenchmark.Run();
        return 0;
    case "periods":
        PeriodBenchmark.Run(count > 0 ? count : 30);
        return 0;
    case "kills":
        return KilledSaves.Run(count > 0 ? count : 200) ? 0 : 1;
    case KilledSaves.Loop:
        KilledSaves.SaveForEver(args[1]);
        return 1;
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}
