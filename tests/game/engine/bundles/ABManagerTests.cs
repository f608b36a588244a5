/*
 * Exercises the bundle manager: answering loads, coping with lost or broken files, releasing idle
 * bundles and choosing between shipped and downloaded files. A test adds bundles to a TestBundles,
 * calls Ship, which writes them to disk and starts a fresh global manager, and then loads through
 * that manager. Answers to asynchronous loads arrive as frames pass, so the tests wait with
 * Frames.Until. The manager is static state, and disposing of the TestBundles resets it for the
 * next test.
 */
using Avalonia.Headless.XUnit;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Bundles;

public class ABManagerTests
{
    [AvaloniaFact]
    public async Task Requests_for_the_same_asset_share_one_load_and_are_all_answered()
    {
        using var bundles = new TestBundles();
        bundles.Add("texts/a", ["texts/b"], ("a.txt", "潮生"));
        bundles.Add("texts/b");
        var manager = bundles.Ship();
        List<string> answers = [];

        // The number given as the parameter comes back in the answer and tells the requests apart.
        // The second request throws in its callback and must not cost the others their answers,
        // the third loads the same asset again from inside its callback, and the fourth asks by
        // the name "A" though the file is a.txt.
        manager.Load("texts/a", ABLoadType.Text, Answer, 1);
        manager.Load("texts/a", ABLoadType.Text, (_, _) => throw new InvalidOperationException("on purpose"));
        manager.Load("texts/a", ABLoadType.Text, (_, _) => manager.Load("texts/a", ABLoadType.Text, Answer, 3));
        manager.Load("texts/a", "A", ABLoadType.Text, Answer, 2);
        // No callback runs inside Load here, even for a bundle that lies on disk; answers need
        // frames to pass.
        Assert.Empty(answers);
        await Frames.Until(() => answers.Count == 3);

        // Two assets are read side by side; what was asked for in an answer comes after it.
        Assert.Equal(["1 潮生", "2 潮生", "3 潮生"], answers.Order());
        Assert.True(answers.IndexOf("1 潮生") < answers.IndexOf("3 潮生"));
        // Nobody asked for "texts/b"; it is loaded because "texts/a" names it as a dependency.
        Assert.NotNull(manager.TryGet("texts/b"));

        void Answer(AssetBundleRequest? request, object? param) => answers.Add($"{param} {((TextAsset)request!.asset!).Text}");
    }

    [AvaloniaFact]
    public async Task Every_request_is_answered_whatever_became_of_the_file()
    {
        using var bundles = new TestBundles();
        var missing = bundles.Add("missing", null, ("missing.txt", "1"));
        var damaged = bundles.Add("damaged", null, ("damaged.txt", "2"));
        bundles.Add("needy", ["missing"], ("needy.txt", "3"));
        bundles.Add("picture", null, ("picture.atlas", "{}"), ("picture.sheet", "no picture"));
        var manager = bundles.Ship();
        // Both files stay in the manifest, but one is gone from disk and the other loses its last
        // 20 bytes. Those belong to the zip's closing record, which takes 22 bytes plus the 7 of
        // the comment "damaged", so the archive has no complete end.
        File.Delete(Path.Combine(bundles.Shipped, missing));
        File.WriteAllBytes(Path.Combine(bundles.Shipped, damaged), bundles.Service[damaged][..^20]);
        Dictionary<string, string?> answers = [];

        Ask("unlisted");
        // A name that the manifest doesn't list is answered within the call, before any frame
        // passes.
        Assert.Equal(["unlisted"], answers.Keys);
        Ask("missing");
        Ask("damaged");
        Ask("needy");
        manager.Load("picture", ABLoadType.SpriteAtlas, (request, _) => answers["picture"] = request?.asset?.ToString());
        await Frames.Until(() => answers.Count == 5);

        // A lost dependency doesn't stop "needy" from giving its text, while the other four
        // requests are answered with null.
        Assert.Equal(["needy"], answers.Where(answer => answer.Value is not null).Select(answer => answer.Key));
        Assert.Null(manager.Load("missing"));

        void Ask(string name) => manager.Load(name, ABLoadType.Text, (request, _) => answers[name] = (request?.asset as TextAsset)?.Text);
    }

    [AvaloniaFact]
    public async Task Idle_bundles_are_released_one_by_one_but_for_the_lasting_ones()
    {
        using var bundles = new TestBundles();
        string[] names = ["a", "b", "d_4/a", "d_5/a", "global/a", "used"];
        foreach (var name in names)
        {
            // "d_5/a" needs "used", so "used" has to stay for as long as "d_5/a" does.
            bundles.Add(name, name == "d_5/a" ? ["used"] : null, ("a.txt", name));
        }

        var manager = bundles.Ship();
        manager.SetUnloadInterval(3);
        var loaded = 0;
        foreach (var name in names)
        {
            manager.Load(name, ABLoadType.None, (_, _) => loaded++);
        }

        await Frames.Until(() => loaded == names.Length);
        // With an interval of 3 seconds nothing goes by 2.9. One bundle is gone at 3.2 seconds and
        // a second at 3.9, so they don't all leave in the same frame.
        Pass(2.9);
        Assert.Equal(6, manager.loader.LoadedCount);
        Pass(0.3);
        Assert.Equal(5, manager.loader.LoadedCount);
        Pass(0.7);
        Assert.Equal(4, manager.loader.LoadedCount);
        Pass(10);
        // The further 10 seconds take the third and last idle bundle. "a", "b" and "d_4/a" are
        // gone, and "used" survives through its dependant.
        Assert.Equal(["d_5/a", "global/a", "used"], names.Where(name => manager.TryGet(name) is not null));

        static void Pass(double seconds)
        {
            // Time passes in frames of 0.1 seconds, so 2.9 seconds become 29 of them.
            for (var i = 0; i < Math.Round(seconds / 0.1); i++)
            {
                FrameClock.Advance(0.1);
            }
        }
    }

    [AvaloniaFact]
    public async Task A_manifest_that_mixes_up_shipped_files_takes_nothing_away()
    {
        using var bundles = new TestBundles();
        bundles.Add("a", null, ("a.txt", "1"));
        bundles.Add("b", null, ("b.txt", "2"));
        var manager = bundles.Ship();
        // From here the manifest gives "a" the file of "b" and the reverse. Pack writes the
        // bundle's name into the archive as its comment, so a file still tells which bundle it
        // holds.
        bundles.Mix("a", "b");
        bundles.Publish();
        manager.loader.ReloadManifest(bundles.Service["manifest"]);

        var (isAnswered, b) = (false, "");
        manager.Load("b", ABLoadType.Text, (request, _) => (isAnswered, b) = (true, (request?.asset as TextAsset)?.Text));
        await Frames.Until(() => isAnswered);
        // "b" was loaded asynchronously and "a" is loaded directly, so both ways must arrive at
        // the right content.
        Assert.Equal(("1", "2"), (manager.Load("a", it => it.LoadText("a"))?.Text, b));
        Assert.Null(manager.Load("a", it => it.LoadText("c")));
    }

    [AvaloniaFact]
    public void The_shipped_file_is_used_while_it_is_current_and_downloads_for_the_rest()
    {
        using var bundles = new TestBundles();
        var old = bundles.Add("a", null, ("a.txt", "old"));
        bundles.Ship();
        var current = bundles.Add("a", null, ("a.txt", "new"));
        bundles.Add("b", null, ("b.txt", "new"));
        bundles.Publish();
        // Ship replaces the global manager, so the loader is fetched only after it.
        var loader = ABManager.Instance.loader;

        // The new "a" is on the service only. Until its manifest is loaded, the path leads to the
        // old shipped file; afterwards "a" counts as missing like "b", because its hash, and with
        // it its file name, has changed.
        Assert.Equal(Path.Combine(bundles.Shipped, old), loader.GetABFilePath("a"), ignoreCase: false);
        loader.ReloadManifest(bundles.Service["manifest"]);
        Assert.Equal(["a", "b"], loader.GetMissingFileABList());
        // Placing the file under its hash in the download folder is enough to make "a" present;
        // the manifest isn't loaded again.
        File.WriteAllBytes(Path.Combine(bundles.Downloads, current), bundles.Service[current]);
        Assert.Equal(["b"], loader.GetMissingFileABList());
        Assert.Equal("new", ABManager.Instance.Load("a")!.LoadText("a")!.Text);
    }
}
