/*
 * Checks how pictures are chosen from an atlas by number, for icons, for state images and through
 * the atlas manager itself. The constructor ships a bundle with one atlas holding the sprites 0,
 * 12 and 13, and Dispose takes it away; xUnit builds a new instance for each test, so none
 * inherits another's bundle. The tests tell sprites apart by name, where "columns" is the picture
 * a control had before it got a number.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;
using Cangming.Game.Tests.Bundles;

namespace Cangming.Game.Tests.UIKit;

public sealed class IconTests : IDisposable
{
    private readonly TestBundles bundles = new();

    public IconTests()
    {
        bundles.AddPictures("icons_atlas_item", "icons_atlas_item", ("0", Colors.Transparent), ("12", Colors.Red), ("13", Colors.Lime));
        bundles.Ship();
    }

    [AvaloniaFact]
    public void An_icon_shows_the_sprite_of_its_number()
    {
        var first = TestPictures.Columns(8, 8, Colors.Blue);
        var icon = new IconImage { Sprite = first, iconId = 12, iconType = "item" };
        Assert.Equal("12", icon.Sprite?.Name);

        // The ids run in this order on one icon. 0 brings back the first picture although the
        // atlas has a sprite "0"; -1, the unknown 99 and the unknown type "missing" leave none.
        Assert.Equal(["13", null, "columns", null, null], new[] { 13, -1, 0, 99, 12 }.Select(Show));

        string? Show(int id)
        {
            icon.SetIcon(id == 12 ? "missing" : "item", id);
            return icon.Sprite?.Name;
        }
    }

    [AvaloniaFact]
    public void A_state_has_its_own_sprite_or_none()
    {
        var image = new StateImage { Sprite = TestPictures.Columns(8, 8, Colors.Blue), IconType = "item" };
        // A config beats the atlas even when its sprite is null, so state 13 shows nothing
        // although the atlas has a "13".
        image.configs.Add(new StateConfig(13, null));
        // State 12 comes from the atlas, 5 is in neither place, and -1 returns to the picture set
        // at the start.
        Assert.Equal(["12", null, null, "columns"], new[] { 12, 13, 5, -1 }.Select(state =>
        {
            image.SetState(state);
            return image.Sprite?.Name;
        }));
    }

    [AvaloniaFact]
    public async Task A_missing_atlas_is_asked_for_once_and_a_preloaded_one_is_there()
    {
        List<string> errors = [];
        // Log.Written is static, so the handler has to come off again or it would go on collecting
        // lines from later tests.
        Log.Written += Hear;
        var manager = SpriteAtlasMgr.InitInstance();
        manager.PreloadSpriteAtlas("icons_atlas_item");
        Assert.Null(manager.GetSprite("icons_atlas_none", 1));
        Assert.Null(manager.GetSprite("icons_atlas_none", 2));
        // Preloading ends some time later and is known only by its log line; asking for sprite 13
        // before that could come too early.
        await Frames.Until(() => errors.Exists(text => text.Contains("load OK")));
        Log.Written -= Hear;

        // Two sprites were requested from the missing atlas, yet one line names it: the failure is
        // remembered.
        Assert.Single(errors, text => text.Contains("icons_atlas_none"));
        Assert.Equal("13", manager.GetSprite("icons_atlas_item", 13)?.Name);

        void Hear(LogLevel level, string text) => errors.Add(text);
    }

    public void Dispose() => bundles.Dispose();
}
