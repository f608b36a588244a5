using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Cangming.Engine.Platform;

/// <summary>A sound: Ogg Vorbis, which is decoded while it plays, or WAV.</summary>
public sealed unsafe class AudioClip
{
    private readonly Func<IAudioReader> open;

    public AudioClip(string name, byte[] file)
    {
        Name = name;
        if (file.AsSpan().StartsWith("OggS"u8))
        {
            (open, Length) = Vorbis(() => new MemoryStream(file));
        }
        else
        {
            var (bytes, format) = ReadWav(name, file);
            open = () => new WavAudio(bytes, format);
            Length = (double)bytes.Length / FrameSize(format) / format.freq;
        }
    }

    /// <summary>Ogg Vorbis that is read from its file while it plays.</summary>
    public AudioClip(string name, Func<Stream> file)
    {
        Name = name;
        (open, Length) = Vorbis(file);
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public double Length { get; }

    internal static int FrameSize(SDL_AudioSpec format) => format.channels * ((int)format.format & (int)SDL_AUDIO_MASK_BITSIZE) / 8;

    internal IAudioReader Open() => open();

    private static (Func<IAudioReader> Open, double Length) Vorbis(Func<Stream> file)
    {
        using var reader = new VorbisReader(file(), closeOnDispose: true);
        return (() => new VorbisAudio(new VorbisReader(file(), closeOnDispose: true)), reader.TotalTime.TotalSeconds);
    }

    private static (byte[] Bytes, SDL_AudioSpec Format) ReadWav(string name, byte[] file)
    {
        SDL_AudioSpec format;
        byte* data;
        uint length;
        fixed (byte* start = file)
        {
            if (!SDL_LoadWAV_IO(SDL_IOFromConstMem((nint)start, (nuint)file.Length), true, &format, &data, &length))
            {
                throw new InvalidDataException($"The sound {name} can't be read: {SDL_GetError()}");
            }
        }

        var bytes = new Span<byte>(data, (int)length).ToArray();
        SDL_free(data);
        return (bytes, format);
    }
}
