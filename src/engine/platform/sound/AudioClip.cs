using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Cangming.Engine.Platform;

/// <summary>A sound as it was read from its file: Ogg Vorbis, which is decoded while it plays, or WAV.</summary>
public sealed unsafe class AudioClip
{
    private readonly byte[] bytes;
    private readonly bool isVorbis;
    private readonly SDL_AudioSpec wavFormat;

    public AudioClip(string name, byte[] file)
    {
        Name = name;
        isVorbis = file.AsSpan().StartsWith("OggS"u8);
        if (isVorbis)
        {
            bytes = file;
            using var reader = OpenVorbis();
            Length = reader.TotalTime.TotalSeconds;
        }
        else
        {
            (bytes, wavFormat) = ReadWav(name, file);
            Length = (double)bytes.Length / FrameSize(wavFormat) / wavFormat.freq;
        }
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public double Length { get; }

    internal static int FrameSize(SDL_AudioSpec format) => format.channels * ((int)format.format & (int)SDL_AUDIO_MASK_BITSIZE) / 8;

    internal IAudioReader Open() => isVorbis ? new VorbisAudio(OpenVorbis()) : new WavAudio(bytes, wavFormat);

    private VorbisReader OpenVorbis() => new(new MemoryStream(bytes), closeOnDispose: true);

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
