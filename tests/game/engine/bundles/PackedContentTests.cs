/*
 * Checks the real packed content rather than bundles made for a test. Its loader reads the shipped
 * folder directly, without the global manager, and needs the shipped manifest before it can find a
 * bundle by name.
 */
using Avalonia.Headless.XUnit;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Bundles;

/// <summary>The game with its real content.</summary>
public class PackedContentTests
{
    private readonly ABLoader loader = new("", "", Path.Combine(Folders.Program, "ab/windows"), Path.Combine(Folders.Program, "ab/windows/windows"));

    public PackedContentTests() => loader.TryUseStreamingAssetsManifest();

    [AvaloniaFact]
    public void Music_is_read_to_its_last_sample()
    {
        var clip = loader.Load("audio/music_sea")!.LoadClip("music_sea")!;
        using var reader = clip.Open();
        var buffer = new byte[100_000];
        long size = 0;
        for (int count; (count = reader.Read(buffer)) > 0;)
        {
            Assert.InRange(count, 1, buffer.Length);
            size += count;
        }

        // Bytes divided by frame size and then by frequency give seconds: at 4 bytes a frame and
        // 44100 Hz, 176400 bytes are 1 second.
        Assert.Equal(clip.Length, (double)size / AudioClip.FrameSize(reader.Format) / reader.Format.freq, 6);
    }

    [AvaloniaFact]
    public void An_island_has_its_picture_and_its_cells()
    {
        var atlas = loader.Load("islandbackground/0")!.LoadAtlas("0")!;
        var cells = loader.Load("tilemapdata/0")!.LoadText("0")!.Bytes;
        // The cell data begins with two 16-bit counts. The picture must be 64 pixels wide for each
        // of the first and 16 high for each of the second, so 10 and 20 would mean 640 by 320.
        Assert.Equal((64 * BitConverter.ToInt16(cells, 0), 16 * BitConverter.ToInt16(cells, 2)), ((int)atlas.GetSprite("0")!.Size.Width, (int)atlas.GetSprite("0")!.Size.Height));
    }
}
