/*
 * Exercises the updater against a local server that can cut answers off, lose files or damage
 * them. The constructor ships an old game and publishes a newer one; Update then runs a whole
 * update and puts a manifest in force, after which TextOfA tells which version the game sees.
 * Calling bundles.Start stands for a restart, since it renews the global managers but keeps the
 * files on disk. Several tests change bundles.Service or server.CutsOff between runs, and the
 * server follows at once.
 */
using Avalonia.Headless.XUnit;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using SkiaSharp;

namespace Cangming.Game.Tests.Bundles;

public sealed class ABUpdaterTests : IDisposable
{
    private readonly TestBundles bundles = new();
    private readonly SmallServer server;
    private readonly string changed;
    private readonly string added;

    // The shipped game has an old "a"; the service offers a new one, and a "b".
    public ABUpdaterTests()
    {
        bundles.Add("a", null, ("a.txt", "old"));
        // Ship copies everything added so far, so it must come before the new "a" and "b", which
        // are to exist on the service only.
        bundles.Ship();
        changed = bundles.Add("a", null, ("a.txt", "new"));
        added = bundles.Add("b", null, ("b.txt", new string('海', 1000)));
        bundles.Publish();
        // Only the last part of the path counts, and it is looked up at each request. A name that
        // was removed from Service gives null, which the server turns into a 404.
        server = new SmallServer(path => bundles.Service.GetValueOrDefault(path.Split('/')[^1]));
    }

    [AvaloniaFact]
    public async Task What_is_missing_is_fetched_and_is_there_in_the_next_run_without_the_service()
    {
        var failures = 1;
        // The counter falls only when the path matches, so the first request for the new "a" is
        // cut in half and the next one is answered in full.
        server.CutsOff = path => path.EndsWith(changed) && failures-- > 0;
        // These 9 bytes are not the beginning of b's file, so a download that merely carried on
        // after them would end up with wrong content.
        File.WriteAllText(Path.Combine(bundles.Downloads, added + ".tmp"), "left over");
        var updater = await Update();

        Assert.Equal("", updater.errorInfo);
        Assert.Equal("new", TextOfA());
        Assert.Equal(updater.needDownloadTotalBytes, updater.downloadedBytes);
        Assert.Null(ABBackgroundUpdater.Instance);

        // No update runs after this restart. The new text can only come from what the first run
        // left on disk, and asking for the shipped manifest must not override it.
        bundles.Start();
        ABManager.Instance.TryUseStreamingAssetsManifest();
        Assert.Equal("new", TextOfA());
        Assert.Empty(ABManager.Instance.loader.GetMissingFileABList());
    }

    [AvaloniaTheory]
    [InlineData("ver", Fault.Missing)]
    [InlineData("ver", Fault.CutOff)]
    [InlineData("ver", Fault.Damaged)]
    [InlineData("manifest", Fault.Missing)]
    [InlineData("manifest", Fault.CutOff)]
    [InlineData("manifest", Fault.Damaged)]
    [InlineData("bundle", Fault.Missing)]
    [InlineData("bundle", Fault.CutOff)]
    [InlineData("bundle", Fault.Damaged)]
    public async Task A_faulty_service_leaves_everything_as_it_was(string file, Fault fault)
    {
        // Attribute arguments must be constants, so "bundle" stands for the hash that names the
        // new "a".
        var name = file == "bundle" ? changed : file;
        var good = bundles.Service[name];
        // Unlike a single interruption, this cuts off each attempt, so trying again doesn't help.
        server.CutsOff = path => fault == Fault.CutOff && path.EndsWith(name);
        if (fault == Fault.Missing)
        {
            bundles.Service.Remove(name);
        }
        else if (fault == Fault.Damaged)
        {
            // Flipping the lowest bit of two bytes keeps the length, so a check of the size alone
            // would pass. The result is a new array, which leaves "good" whole for the repair
            // below.
            bundles.Service[name] = [.. good[..^3], (byte)(good[^3] ^ 1), (byte)(good[^2] ^ 1), good[^1]];
        }

        var updater = await Update();
        Assert.NotEqual("", updater.errorInfo);
        Assert.Equal("old", TextOfA());
        // Only a bundle that broke off leaves its partial file behind; a missing or damaged one
        // leaves nothing. In no case does the file appear under its final name.
        Assert.Equal(file == "bundle" && fault == Fault.CutOff, File.Exists(Path.Combine(bundles.Downloads, changed + ".tmp")));
        Assert.False(File.Exists(Path.Combine(bundles.Downloads, changed)));
        bundles.Start();
        ABManager.Instance.TryUseStreamingAssetsManifest();
        Assert.Equal("old", TextOfA());

        // With the service whole again, the next start must succeed in spite of what the failed
        // run left, and clear the partial file away.
        bundles.Service[name] = good;
        server.CutsOff = _ => false;
        bundles.Start();
        await Update();
        Assert.Equal("new", TextOfA());
        Assert.DoesNotContain(Directory.GetFiles(bundles.Downloads), path => path.EndsWith(".tmp"));
    }

    [AvaloniaFact]
    public async Task A_small_file_that_holds_a_huge_picture_is_not_kept()
    {
        using var picture = new SKBitmap(8, 8);
        var jpeg = picture.Encode(SKEncodedImageFormat.Jpeg, 100).ToArray();
        // In a JPEG the marker FF C0 opens the frame header. After its 2 bytes come 2 of length
        // and 1 of precision, so height and width begin 5 bytes in. Both are overwritten with
        // 0x4E20, which is 20000, while the file stays as small as an 8 by 8 picture.
        var size = jpeg.AsSpan().IndexOf((ReadOnlySpan<byte>)[0xFF, 0xC0]) + 5;
        new byte[] { 0x4E, 0x20, 0x4E, 0x20 }.CopyTo(jpeg, size);
        Assert.Equal(20000, SKBitmap.DecodeBounds(jpeg).Width);

        var bomb = bundles.Add("a", null, [("a.atlas", "{}"u8.ToArray()), ("a.sheet", jpeg)]);
        bundles.Publish();
        Assert.NotEqual("", (await Update()).errorInfo);
        Assert.Equal("old", TextOfA());
        Assert.False(File.Exists(Path.Combine(bundles.Downloads, bomb)));
        Assert.Throws<InvalidDataException>(() => Texture.Load(jpeg));
    }

    [AvaloniaFact]
    public async Task What_the_game_can_do_without_comes_while_it_is_played()
    {
        // Blank lines and spaces around the name are ignored, so "b" alone is nonessential.
        ABFileSetting.Instance.LoadNonessentialConfig("\n b \n");
        var updater = new ABUpdater();
        // The callback starts the download itself and limits it to the essential files; Update
        // passes null and the updater goes on unasked.
        updater.Init(server.Url, () => updater.StartDownloading(isOnlyDownloadBasisFiles: true));
        await Frames.Until(() => updater.IsFinised || updater.IsError);
        Assert.Equal(bundles.Service[changed].Length, updater.needDownloadBytes);
        Assert.Equal(["b"], ABManager.Instance.loader.GetMissingFileABList());

        // Instance becomes null once the background work is done, so the object is held here to
        // read its failures afterwards.
        var background = ABBackgroundUpdater.Instance!;
        Assert.Equal(0, background.GetDownloadingProgress("b"));
        background.EnableAutoDownload();
        await Frames.Until(() => ABBackgroundUpdater.Instance is null);
        Assert.True(ABManager.Instance.ExistABFile("b"));
        Assert.Empty(background.downloadFaileds);
    }

    [AvaloniaFact]
    public async Task A_question_that_cannot_be_put_ends_the_update()
    {
        var updater = new ABUpdater();
        // An exception from the callback must end the update with its message as the error;
        // otherwise the wait below would never finish.
        updater.Init(server.Url, () => throw new FormatException("a broken text"));
        await Frames.Until(() => updater.IsError);
        ABManager.Instance.TryUseStreamingAssetsManifest();
        Assert.Equal(("a broken text", "old"), (updater.errorInfo, TextOfA()));
    }

    public void Dispose()
    {
        server.Dispose();
        bundles.Dispose();
    }

    private static string? TextOfA() => ABManager.Instance.Load("a")?.LoadText("a")?.Text;

    /// <summary>
    /// Returns after success and failure alike, so callers check errorInfo. The shipped manifest
    /// takes effect only where the update brought no newer one.
    /// </summary>
    private async Task<ABUpdater> Update()
    {
        var updater = new ABUpdater();
        updater.Init(server.Url, null);
        await Frames.Until(() => updater.IsFinised || updater.IsError);
        ABManager.Instance.TryUseStreamingAssetsManifest();
        return updater;
    }

    public enum Fault
    {
        Missing,
        CutOff,
        Damaged,
    }
}
