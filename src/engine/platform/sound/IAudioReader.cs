using SDL;

namespace Cangming.Engine.Platform;

internal interface IAudioReader : IDisposable
{
    SDL_AudioSpec Format { get; }

    /// <summary>The next bytes of the sound; 0 at its end.</summary>
    int Read(Span<byte> buffer);

    void Seek(double seconds);
}
