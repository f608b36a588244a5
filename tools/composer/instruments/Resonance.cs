using Cangming.Composer.Scores;

namespace Cangming.Composer.Instruments;

/// <summary>A tone at which a body swings along.</summary>
/// <param name="Seconds">How long it goes on by itself.</param>
sealed record Resonance(double Frequency, double Seconds, double Gain)
{
    /// <summary>The strings with the body that they sit on.</summary>
    public static float[] Apply(Resonance[] body, float[] strings, bool loops)
    {
        var sound = strings.Select(sample => 0.5f * sample).ToArray();
        foreach (var mode in body)
        {
            var radius = Math.Exp(-1 / (mode.Seconds * Score.SampleRate));
            var turn = 2 * Math.PI * mode.Frequency / Score.SampleRate;
            var (first, second) = (2 * radius * Math.Cos(turn), -radius * radius);
            var gain = mode.Gain * (1 - radius);
            double last = 0, beforeLast = 0;
            var beforePush = (Last: 0f, Earlier: 0f);

            // In a loop the body still swings from the end when the start comes round again.
            for (var i = loops ? -Math.Min(sound.Length, Score.SampleRate) : 0; i < sound.Length; i++)
            {
                var push = strings[i < 0 ? i + strings.Length : i];
                var value = gain * (push - beforePush.Earlier) + first * last + second * beforeLast;
                beforePush = (push, beforePush.Last);
                (last, beforeLast) = (value, last);
                if (i >= 0)
                {
                    sound[i] += (float)value;
                }
            }
        }

        return sound;
    }
}
