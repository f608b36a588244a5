/*
 * Stacks the sounds one below another in a single PNG, each stretched or squeezed to the full
 * width. A column is the spectrum of the stretch of sound around its moment, a row the loudest bin
 * within a narrow range of pitch, found through Bin. Louder is lighter, and anything at Quietest
 * or below is as dark as silence.
 */
using Cangming.Composer.Scores;
using NWaves.Transforms;
using SkiaSharp;

namespace Cangming.Composer.Measures;

/// <summary>A picture of a sound: time to the right, pitch upwards, an octave between two lines.</summary>
static class Spectrogram
{
    private const int Width = 1600;
    private const int Height = 480;
    private const int Lowest = 28;
    private const int Octaves = 8;
    private const int Window = 8192;
    private const double Quietest = -90;

    public static void Draw(string file, params IReadOnlyList<float[]> sounds)
    {
        using var picture = new SKBitmap(Width, Height * sounds.Count);
        for (var i = 0; i < sounds.Count; i++)
        {
            Draw(picture, sounds[i], i * Height);
        }

        using var target = File.Create(file);
        picture.Encode(target, SKEncodedImageFormat.Png, 100);
    }

    private static void Draw(SKBitmap picture, float[] sound, int top)
    {
        var fft = new RealFft(Window);
        var (part, power) = (new float[Window], new float[Window / 2 + 1]);
        for (var x = 0; x < Width; x++)
        {
            // The window is centred on the column's moment. In int the product would overflow from
            // about 1.3 million samples, or 28 seconds.
            var start = (int)((long)x * sound.Length / Width) - Window / 2;
            for (var i = 0; i < Window; i++)
            {
                var place = start + i;
                part[i] = place < 0 || place >= sound.Length ? 0 : (float)(sound[place] * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / Window)));
            }

            fft.PowerSpectrum(part, power, false);
            for (var y = 0; y < Height; y++)
            {
                var (from, to) = (Bin(Height - y - 1), Bin(Height - y));
                var loudest = 0f;
                // Both ends count, so that low rows, narrower than a bin, still get one: the
                // lowest runs from 4.78 to 4.83 and shows bin 4.
                for (var bin = (int)from; bin <= (int)to; bin++)
                {
                    loudest = Math.Max(loudest, power[Math.Min(bin, Window / 2)]);
                }

                // A full sine peaks at Window / 4 after the fading at both ends, so this factor
                // puts it at 0 decibels. The tiny addend keeps the logarithm of silence finite.
                var decibels = 10 * Math.Log10(loudest / Window / Window * 16 + 1e-12);
                var light = Math.Clamp(1 - decibels / Quietest, 0, 1);
                var isLine = (Height - y) % (Height / Octaves) == 0;
                picture.SetPixel(x, top + y, new SKColor(
                    (byte)(255 * Math.Pow(light, 1.5)), (byte)(255 * light * light + (isLine ? 40 : 0) * (1 - light)), (byte)(90 * Math.Sin(Math.PI * light) + 40 * light)));
            }
        }
    }

    private static double Bin(int row) => Lowest * Math.Pow(2, (double)row * Octaves / Height) * Window / Score.SampleRate;
}
