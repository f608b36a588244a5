/*
 * Holds one array of samples for each ear, which Add and Scale change in place, so whoever shares
 * the arrays hears the change.
 */
namespace Cangming.Composer.Sounds;

/// <summary>A sound for two ears.</summary>
sealed record Stereo(float[] Left, float[] Right)
{
    public Stereo(int samples)
        : this(new float[samples], new float[samples])
    {
    }

    public int Length => Left.Length;

    /// <summary>
    /// The sound may be shorter than the channels, but a longer one runs past their end and throws.
    /// </summary>
    public void Add(float[] sound, double left, double right)
    {
        for (var i = 0; i < sound.Length; i++)
        {
            Left[i] += (float)(left * sound[i]);
            Right[i] += (float)(right * sound[i]);
        }
    }

    public void Scale(double factor)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= (float)factor;
            Right[i] *= (float)factor;
        }
    }
}
