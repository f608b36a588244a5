/*
 * Holds the game's sounds against the list in Sounds. One Check needs only the content and finds
 * scores that the list doesn't name; the other needs the packed sounds and judges lengths. The
 * latter gets its sounds from Find, which reports those that are missing or in a wrong format and
 * passes on the rest.
 */
namespace Cangming.Checker.Assets;

/// <summary>Each sound is there, and music that plays together keeps time.</summary>
static class SoundRules
{
    private const double LongestEffect = 0.5;

    /// <summary>Only what is listed comes into the game.</summary>
    public static void Check(Content content)
    {
        foreach (var score in content.Files.Keys.Where(file => file.EndsWith(".score", StringComparison.Ordinal)))
        {
            // The comparison is exact, also in upper and lower case.
            if (Sounds.All.All(sound => sound.Name != Path.GetFileNameWithoutExtension(score)))
            {
                content.Report(score, 0, "is composed, but not in the game: tools/checker/assets/Sounds.cs must name it");
            }
        }
    }

    public static void Check(Content content, PackedContent packed)
    {
        PackedSound? first = null;
        foreach (var (music, sound) in Find(content, packed, Sounds.Music))
        {
            // The first music that Find lets through sets the measure for what follows.
            first ??= sound;
            // Rate and sample count must both match: 10 s at 44100 Hz and 10 s at 48000 Hz are
            // reported although they last equally long.
            if (sound.SampleRate != first.SampleRate || sound.Samples != first.Samples)
            {
                content.Report(music, $"must be exactly as long as {Sounds.SeaMusic}, {first.Seconds} s, not {sound.Seconds} s, or they drift apart");
            }
        }
        // Exactly 0.5 s is already too long.
        foreach (var (effect, sound) in Find(content, packed, Sounds.Effects).Where(found => found.Sound.Seconds >= LongestEffect))
        {
            content.Report(effect, $"must be shorter than {LongestEffect} s, not {sound.Seconds} s");
        }
    }

    private static IEnumerable<(Asset Asset, PackedSound Sound)> Find(Content content, PackedContent packed, IEnumerable<Asset> assets)
    {
        foreach (var asset in assets)
        {
            if (packed.Find(asset.Bundle)?.Sounds.GetValueOrDefault(asset.Name) is not { } sound)
            {
                content.Report(asset, "has no sound");
            }
            else if (sound.SampleRate is not (44100 or 48000) || sound.Channels is not (1 or 2))
            {
                content.Report(asset, $"must have 44100 or 48000 Hz and one or two channels, not {sound.SampleRate} Hz and {sound.Channels}");
            }
            else
            {
                yield return (asset, sound);
            }
        }
    }
}
