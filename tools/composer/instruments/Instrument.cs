using Cangming.Composer.Scores;

namespace Cangming.Composer.Instruments;

/// <summary>Turns notes into sound.</summary>
abstract class Instrument
{
    private static readonly Dictionary<string, Instrument> all = new()
    {
        ["zheng"] = new PluckedStrings { Ring = 7, HighRing = 1.1, PluckedAt = 0.14, Brightness = 2600, Body = Bodies.Zheng },
        ["ruan"] = new PluckedStrings { Ring = 2.6, HighRing = 0.35, PluckedAt = 0.2, Brightness = 1700, Body = Bodies.Ruan },
        ["qin"] = new PluckedStrings { Ring = 5, HighRing = 0.5, PluckedAt = 0.24, Brightness = 1100, Body = Bodies.Qin },
        ["xiao"] = new Flute { Breath = 0.3, Brightness = 1900 },
        ["dizi"] = new Flute { Breath = 0.05, Brightness = 3600, HasMembrane = true },
    };

    public static Instrument Find(string name) => all.GetValueOrDefault(name) ?? throw new FormatException($"There is no instrument {name}.");

    /// <summary>Plays the notes into a sound of that length. What still rings at the end of a loop goes on at its start.</summary>
    public abstract float[] Play(Score score, IReadOnlyList<Note> notes, Random random);

    /// <summary>Adds a sound from that place on.</summary>
    protected static void Add(float[] target, float[] sound, int start, bool loops)
    {
        for (var i = 0; i < sound.Length; i++)
        {
            var place = start + i;
            if (place >= target.Length && !loops)
            {
                return;
            }

            target[place % target.Length] += sound[i];
        }
    }
}
