using Cangming.Composer.Scores;
using NWaves.Filters.Base;
using NWaves.Filters.BiQuad;
using NWaves.Operations;
using NWaves.Signals;

namespace Cangming.Composer.Sounds;

/// <summary>A wide wooden hall: what comes back from its walls.</summary>
static class Room
{
    private const double Seconds = 3.2;
    private const double FirstWall = 0.022;
    private const int Window = 1 << 19;

    /// <summary>Parts of the echo by pitch, each with the time in which it fades to a thousandth.</summary>
    private static readonly (double From, double To, double Fade, double Gain)[] bands =
    [
        (90, 500, 2.6, 0.9), (500, 2000, 2.1, 1), (2000, 5500, 1.2, 0.7),
    ];

    private static readonly Stereo echo = new(Echo(1), Echo(2));

    /// <summary>The hall's answer. That to the end of a loop sounds at its start.</summary>
    public static Stereo Answer(Stereo sound, bool loops)
    {
        var left = Task.Run(() => Answer(sound.Left, echo.Left, loops));
        return new Stereo(Right: Answer(sound.Right, echo.Right, loops), Left: left.Result);
    }

    private static float[] Answer(float[] sound, float[] echo, bool loops)
    {
        var answer = Operation.BlockConvolve(new DiscreteSignal(Score.SampleRate, sound), new DiscreteSignal(Score.SampleRate, echo), Window, FilteringMethod.OverlapAdd).Samples;
        var result = new float[sound.Length];
        for (var i = 0; i < answer.Length && (loops || i < result.Length); i++)
        {
            result[i % result.Length] += answer[i];
        }

        return result;
    }

    /// <summary>So many walls that their echoes become a soft rush.</summary>
    private static float[] Echo(int seed)
    {
        var random = new Random(seed);
        var echo = new float[(int)(Seconds * Score.SampleRate)];
        foreach (var (from, to, fade, gain) in bands)
        {
            var high = new HighPassFilter(from / Score.SampleRate);
            var low = new LowPassFilter(to / Score.SampleRate);
            for (var i = 0; i < echo.Length; i++)
            {
                var time = (double)i / Score.SampleRate;
                var rush = low.Process(high.Process((float)(random.NextDouble() * 2 - 1)));
                var rise = Math.Clamp((time - FirstWall) / 0.04, 0, 1);
                echo[i] += (float)(rush * gain * rise * Math.Pow(10, -3 * time / fade) * Math.Min(1, (Seconds - time) * 5));
            }
        }

        var power = Math.Sqrt(echo.Sum(sample => (double)sample * sample));
        return [.. echo.Select(sample => (float)(sample / power))];
    }
}
