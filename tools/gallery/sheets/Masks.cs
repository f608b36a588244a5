/*
 * Shows two kinds of mask over the same buttons and, below them, shadows, a trail and health bars
 * in a NodeView. The drawers of the map are fed at once in the constructor, between their own
 * begin and end calls. The masks get their openings only when the sheet is loaded, and each set of
 * pushes is closed by Finish.
 */
using Avalonia.Media;
using Cangming.Game.Display;
using Cangming.Game.UI;

namespace Cangming.Gallery.Sheets;

/// <summary>Both masks over some buttons, and what the drawers of the map draw.</summary>
sealed class Masks : Sheet
{
    public Masks()
    {
        var (round, sliced) = (new UIAreaMask { IsVisible = false }, new UIAreaMaskImage());
        Line("遮罩", Over(round), Over(sliced));
        Loaded += (_, _) =>
        {
            round.Begin();
            round.Push(60, 200, 46);
            round.Push(300, 60, 40);
            round.Push(360, 90, 40);
            round.Finish();
            sliced.Push(-60, 80, 56);
            sliced.Finish();
        };

        var view = new NodeView { Width = 980, Height = 260, Camera = { OrthographicSize = 1.3 } };
        var shadows = view.Root.Add(new SimpleShadowDrawer());
        shadows.BegainDraw();
        shadows.Draw(new Point(-4, -0.4), 0.3);
        shadows.Draw(new Point(-3, 0.4), 0.6);
        shadows.EndDraw();

        var trail = view.Root.Add(new SpriteShadowPool { spriteShadowDissipateSpeed = 0.2 });
        var sign = view.Root.Add(new PictureNode(new GameWorldResources().Find("war")) { Size = new Size(1, 1) });
        // Runs five times, from -1.5 to 0.9. The clock moves on between the steps, so that the
        // shadows of the trail differ in age.
        for (var x = -1.5; x < 1; x += 0.6)
        {
            // The assignment is an argument, so the sign already stands at the new place when
            // PushShadow runs.
            trail.PushShadow(sign, sign.Position = new Point(x, 0));
            FrameClock.Advance(0.02);
        }

        foreach (var (kind, bar) in view.Root.Add(new HpBarDrawer()).sprites.Index())
        {
            view.Root.Add(new PictureNode(bar) { Size = new Size(1.1, 0.12), Position = new Point(3.5, 0.6 - 0.4 * kind) });
        }

        Line("影子、血条", new Border { Background = new SolidColorBrush(Color.Parse("#5E9C97")), Child = view });
    }

    private static Panel Over(Control mask)
    {
        // Four cells of 120 fill the width of 480 and three rows of 80 the height of 240, so
        // twelve buttons cover the whole panel.
        var buttons = new WrapPanel { ItemWidth = 120, ItemHeight = 80 };
        buttons.Children.AddRange(Enumerable.Range(1, 12).Select(i => new Frame { Kind = "slot", Margin = new Thickness(20), Padding = new Thickness(8), Content = $"第{i}项" }));
        return new Panel { Width = 480, Height = 240, Children = { buttons, mask } };
    }
}
