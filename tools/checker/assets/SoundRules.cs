namespace Cangming.Checker.Assets;

/// <summary>Each sound is there, and music that plays together keeps time.</summary>
static class SoundRules
{
    private const double LongestEffect = 0.5;

    public static void Check(Content content, PackedContent packed)
    {
        PackedSound? first = null;
        foreach (var (music, sound) in Find(content, packed, Sounds.Music))
        {
            first ??= sound;
            if (sound.SampleRate != first.SampleRate || sound.Samples != first.Samples)
            {
                content.Report(music, $"must be exactly as long as {Sounds.SeaMusic}, {first.Seconds} s, not {sound.Seconds} s, or they drift apart");
            }
        }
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
