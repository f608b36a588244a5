/*
 * Plays sounds through SDL's dummy driver to check looping, fading, starting in step and the loss
 * of the file being read. Playback runs in real time, so the tests wait for a state instead of
 * counting frames. The clips come from Wav, which builds a short silent sound, or from Music,
 * which takes a real track out of its bundle. Muting is a static switch that the constructor turns
 * off and Dispose turns on again.
 */
using System.IO.Compression;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using static SDL.SDL3;

namespace Cangming.Game.Tests.Platform;

public sealed class AudioSourceTests : IDisposable
{
    // A device that takes sound at the right pace and makes none.
    public AudioSourceTests()
    {
        // SDL reads this hint when its audio starts, so it has to be set before a device is
        // opened.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        AudioDevice.IsMuted = false;
    }

    [AvaloniaFact]
    public async Task A_loop_goes_on_where_a_short_sound_ends()
    {
        var clip = new AudioClip("beep", Wav(seconds: 0.2));
        Assert.Equal(0.2, clip.Length, 1e-3);
        var (loop, once) = (new AudioSource { Clip = clip, IsLooping = true }, new AudioSource { Clip = clip });
        loop.Play();
        // Starting at 0.1 of 0.2 seconds leaves 0.1 to play, after which this source ends by
        // itself and the looping one must still run.
        once.Play(from: 0.1);
        Assert.True(loop.IsPlaying && once.IsPlaying);

        await Frames.Until(() => !once.IsPlaying);
        Assert.True(loop.IsPlaying);
        Assert.InRange(loop.Position, 0, 0.2);

        loop.FadeTo(0.25, seconds: 0.1);
        // The fade has to land exactly on its target, which can be compared directly because 0.25
        // has an exact binary form.
        await Frames.Until(() => loop.Volume == 0.25);
        loop.Stop();
        Assert.False(loop.IsPlaying);
    }

    [AvaloniaFact]
    public async Task Themes_that_begin_in_time_stay_together()
    {
        // Meanwhile a device would go on.
        var music = Music();
        // Opening the stream takes 200 ms, so the second source starts slowly enough for any drift
        // from the first to show.
        var clip = new AudioClip("music", () =>
        {
            Thread.Sleep(200);
            return new MemoryStream(music);
        });
        var (first, second) = (new AudioSource { Clip = clip, IsLooping = true }, new AudioSource { Clip = clip, IsLooping = true });
        first.Play();
        await Frames.Until(() => first.Position > 0);
        // The position is read and the second source started inside one InTime call, so the first
        // can't move on in between. The comparison below needs the same hold, as its two readings
        // must belong to one moment within 1 ms.
        AudioSource.InTime(() => second.Play(first.Position));
        AudioSource.InTime(() => Assert.Equal(first.Position, second.Position, 1e-3));
        first.Stop();
        second.Stop();
    }

    [AvaloniaFact]
    public async Task Where_the_disk_is_gone_only_the_music_ends()
    {
        var disk = new Disk(Music());
        var source = new AudioSource { Clip = new AudioClip("music", () => disk), IsLooping = true };
        source.Play();
        Assert.True(source.IsPlaying);
        // The source loops, so it wouldn't end by itself; it stops because the next read throws,
        // and the error must not reach the test.
        disk.IsGone = true;
        await Frames.Until(() => !source.IsPlaying);
    }

    [AvaloniaFact]
    public void What_is_no_sound_is_refused_when_it_is_read() =>
        Assert.Throws<InvalidDataException>(() => new AudioClip("broken", [1, 2, 3]));

    public void Dispose() => AudioDevice.IsMuted = true;

    private sealed class Disk(byte[] file) : MemoryStream(file)
    {
        public bool IsGone { get; set; }

        /// <summary>
        /// Reads into a span arrive here too, because MemoryStream passes them on to this overload
        /// in derived classes.
        /// </summary>
        public override int Read(byte[] buffer, int offset, int count) => IsGone ? throw new IOException("gone") : base.Read(buffer, offset, count);

        // Each reader closes it.
        protected override void Dispose(bool disposing) => Position = 0;
    }

    private static byte[] Music()
    {
        var loader = new ABLoader("", "", Path.Combine(Folders.Program, "ab/windows"), Path.Combine(Folders.Program, "ab/windows/windows"));
        loader.TryUseStreamingAssetsManifest();
        // Opens the bundle as a plain zip to get the file's raw bytes. Single requires the bundle
        // to hold exactly one file.
        using var bundle = ZipFile.OpenRead(loader.GetABFilePath("audio/music_sea")!.Replace('\\', '/'));
        using var music = new MemoryStream();
        bundle.Entries.Single().Open().CopyTo(music);
        return music.ToArray();
    }

    private static byte[] Wav(double seconds)
    {
        const int Rate = 8000;
        var samples = new byte[(int)(seconds * Rate) * sizeof(short)];
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write("RIFF"u8);
        // The RIFF size leaves out the first 8 bytes of the 44-byte header, hence 36 plus the
        // data. For 0.2 seconds that is 1600 samples, 3200 bytes and a size of 3236.
        writer.Write(36 + samples.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        // Format 1 is plain PCM, followed by one channel; the samples are 16-bit zeros, which is
        // silence.
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(Rate);
        writer.Write(Rate * sizeof(short));
        writer.Write((short)sizeof(short));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length);
        writer.Write(samples);
        return stream.ToArray();
    }
}
