using SDL;

namespace Cangming.Engine.Platform;

internal sealed class WavAudio(byte[] bytes, SDL_AudioSpec format) : IAudioReader
{
    private int position;

    public SDL_AudioSpec Format => format;

    public int Read(Span<byte> buffer)
    {
        var rest = bytes.AsSpan(position);
        rest = rest[..Math.Min(rest.Length, buffer.Length)];
        rest.CopyTo(buffer);
        position += rest.Length;
        return rest.Length;
    }

    public void Seek(double seconds) => position = Math.Min(bytes.Length, (int)(seconds * format.freq) * AudioClip.FrameSize(format));

    public void Dispose()
    {
    }
}
