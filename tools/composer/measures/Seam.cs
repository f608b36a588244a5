using Cangming.Composer.Scores;

namespace Cangming.Composer.Measures;

/// <summary>How a loop joins its own start.</summary>
static class Seam
{
    private const int Near = Score.SampleRate / 500;

    /// <summary>So smooth is silence, whatever is left in its last digits.</summary>
    private const double Silence = 1e-6;

    /// <summary>
    /// How much rougher the sound is across the seam than in the second around it; a click makes it many times as rough.
    /// </summary>
    public static double Roughness(float[] sound)
    {
        double Rough(int from, int to)
        {
            var sum = 0.0;
            for (var i = from; i < to; i++)
            {
                double At(int place) => sound[(place + sound.Length) % sound.Length];
                var bend = At(i - 1) - 2 * At(i) + At(i + 1);
                sum += bend * bend;
            }

            return Math.Sqrt(sum / (to - from));
        }

        return Rough(-Near / 2, Near / 2) / Math.Max(Silence, Rough(-Score.SampleRate / 2, Score.SampleRate / 2));
    }
}
