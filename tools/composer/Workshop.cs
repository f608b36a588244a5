using Cangming.Composer.Scores;
using Cangming.Composer.Sounds;

namespace Cangming.Composer;

/// <summary>Makes the game's sounds from their scores. Folders count from the project's.</summary>
static class Workshop
{
    private const string Source = "content/audio";
    private const string Target = "artifacts/audio";
    private const string Home = "tools/composer";

    public static IReadOnlyList<Score> Scores(IReadOnlyCollection<string> names) =>
    [
        .. from file in Directory.GetFiles(Source, "*.score").Order(StringComparer.Ordinal)
           where names.Count == 0 || names.Contains(Path.GetFileNameWithoutExtension(file))
           select ScoreReader.Read(file),
    ];

    public static string FileOf(Score score) => Path.Combine(Target, score.Name + ".ogg");

    /// <summary>Whether score or composer changed since the sound was made.</summary>
    public static bool IsStale(Score score)
    {
        var made = File.GetLastWriteTimeUtc(FileOf(score));
        return Directory.EnumerateFiles(Home, "*", SearchOption.AllDirectories)
            .Append(Path.Combine(Source, score.Name + ".score"))
            .Any(source => File.GetLastWriteTimeUtc(source) >= made);
    }

    public static void Compose(Score score)
    {
        var started = DateTime.UtcNow;
        Directory.CreateDirectory(Target);
        var unfinished = FileOf(score) + ".new";
        VorbisFile.Write(unfinished, Orchestra.Play(score), score.Loops);

        // What is changed meanwhile must be heard as well.
        File.SetLastWriteTimeUtc(unfinished, started);
        File.Move(unfinished, FileOf(score), overwrite: true);
    }
}
