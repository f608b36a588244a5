using System.Runtime.InteropServices;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Cangming.Engine.Platform;

internal sealed class VorbisAudio(VorbisReader reader) : IAudioReader
{
    public SDL_AudioSpec Format => new() { format = SDL_AUDIO_F32, channels = reader.Channels, freq = reader.SampleRate };

    public int Read(Span<byte> buffer) =>
        reader.ReadSamples(MemoryMarshal.Cast<byte, float>(buffer)) * sizeof(float);

    public void Seek(double seconds) => reader.SeekTo(Math.Min((long)(seconds * reader.SampleRate), reader.TotalSamples));

    public void Dispose() => reader.Dispose();
}
