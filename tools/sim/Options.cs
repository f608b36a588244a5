using System.Globalization;

namespace Cangming.Sim;

/// <summary>What the command line asks for.</summary>
sealed record Options(int Years, long Seed, byte Difficulty, string Player, bool EventsWait, bool Check, bool IsCheckQuick, bool Brief, string? Save, string? Chronicle, string Content)
{
    public const string Usage = """
        sim [--years 300] [--seed 1] [--difficulty 0|1|2|3] [--player scripted|thrifty|careful|rubbish|none] [--events now|wait] [--check no|yes|quick] [--brief no|yes] [--save DIR] [--chronicle FILE] [--content DIR]
        --player thrifty: sells all it can and buys next to nothing, as people do; its purse shows what there is too much of.
        --player careful: feeds, seats and teaches the head before anybody else; it shows how soon the last realms can be reached.
        --events wait: time passes as in the game at 10×, where events wait for their turn, some for most of a year.
        --check yes: after every period the window's copy must equal the world, every year the world must be sound, and at random periods it is saved and loaded.
        --check quick: the same three times as fast, with one look a year at the window's copy.
        --brief yes: one line a world, for comparing many (tools/sim/many).
        """;

    public static Options Parse(string[] args)
    {
        var given = new Dictionary<string, string>();
        for (var i = 0; i < args.Length; i += 2)
        {
            if (!args[i].StartsWith("--") || i + 1 == args.Length)
            {
                throw new FormatException(Usage);
            }

            given[args[i][2..]] = args[i + 1];
        }

        string Take(string name, string otherwise) => given.Remove(name, out var value) ? value : otherwise;

        FormatException Refuse(string name, string value) => new($"--{name} {value}? {Usage}");

        T Number<T>(string name, string otherwise) where T : IParsable<T> =>
            Take(name, otherwise) is var value && T.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : throw Refuse(name, value);

        // The first is the usual one.
        string Choose(string name, params string[] choices) =>
            Take(name, choices[0]) is var choice && choices.Contains(choice) ? choice : throw Refuse(name, choice);

        var check = Choose("check", "no", "yes", "quick");
        var options = new Options(
            Number<int>("years", "300"),
            Number<long>("seed", "1"),
            byte.Parse(Choose("difficulty", "0", "1", "2", "3"), CultureInfo.InvariantCulture),
            Choose("player", "scripted", "thrifty", "careful", "rubbish", "none"),
            Choose("events", "now", "wait") == "wait",
            check != "no",
            check == "quick",
            Choose("brief", "no", "yes") == "yes",
            Take("save", "") is { Length: > 0 } save ? save : null,
            Take("chronicle", "") is { Length: > 0 } chronicle ? chronicle : null,
            Take("content", "content"));
        return given.Count == 0 ? options : throw new FormatException($"Unknown: {string.Join(", ", given.Keys)}. {Usage}");
    }
}
