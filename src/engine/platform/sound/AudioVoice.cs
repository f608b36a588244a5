using SDL;
using static SDL.SDL3;

namespace Cangming.Engine.Platform;

/// <summary>One playing sound. The device keeps it fed; every access goes through the device's lock.</summary>
internal sealed unsafe class AudioVoice
{
    /// <summary>Seconds of sound that wait ready, so that a busy moment is not heard.</summary>
    private const double Ahead = 0.6;

    /// <summary>Milliseconds that a short sound may be late. A device that stood still would play all that waited at once.</summary>
    private const int Late = 500;

    private readonly long begun = Environment.TickCount64;
    private readonly AudioClip clip;
    private readonly bool isLooping;
    private readonly IAudioReader reader;
    private readonly SDL_AudioStream* stream;
    private readonly double bytesPerSecond;
    private readonly byte[] buffer;
    private double fed;
    private bool isRead;

    public AudioVoice(SDL_AudioDeviceID device, AudioClip clip, bool isLooping, double volume, double from)
    {
        (this.clip, this.isLooping, reader, fed) = (clip, isLooping, clip.Open(), from);
        var format = reader.Format;
        bytesPerSecond = AudioClip.FrameSize(format) * format.freq;
        buffer = new byte[AudioClip.FrameSize(format) * format.freq / 10];
        if (from > 0)
        {
            // Not needless: in a file of one page, NVorbis misses the beginning when it is sent there.
            reader.Seek(from);
        }

        stream = SDL_CreateAudioStream(&format, &format);
        SDL_SetAudioStreamGain(stream, (float)volume);
        Bind(device);
        Feed();
    }

    public bool IsOver => (isRead && SDL_GetAudioStreamAvailable(stream) == 0)
        || (!isLooping && Environment.TickCount64 - begun > clip.Length * 1000 + Late);

    /// <summary>Seconds into the clip.</summary>
    public double Position => clip.Length > 0 ? Math.Max(0, fed - Queued) % clip.Length : 0;

    private double Queued => SDL_GetAudioStreamQueued(stream) / bytesPerSecond;

    /// <summary>Lets it be heard there. Until then it waits.</summary>
    public void Bind(SDL_AudioDeviceID device) => SDL_BindAudioStream(device, stream);

    public void SetVolume(double volume) => SDL_SetAudioStreamGain(stream, (float)volume);

    public void Feed()
    {
        try
        {
            Fill();
        }
        catch (IOException error)
        {
            // The disk with the music may be gone. The game goes on without it.
            Log.Warning($"The sound {clip.Name} can't be read on: {error.Message}");
            isRead = true;
        }
    }

    public void End()
    {
        SDL_DestroyAudioStream(stream);
        reader.Dispose();
    }

    private void Fill()
    {
        var isFresh = false;
        while (!isRead && Queued < Ahead)
        {
            var count = reader.Read(buffer);
            if (count > 0)
            {
                fixed (byte* start = buffer)
                {
                    isRead = !SDL_PutAudioStreamData(stream, (nint)start, count);
                }

                fed += count / bytesPerSecond;
                isFresh = false;
            }
            else if (isLooping && !isFresh)
            {
                reader.Seek(0);
                isFresh = true;
            }
            else
            {
                isRead = true;
                SDL_FlushAudioStream(stream);
            }
        }
    }
}
