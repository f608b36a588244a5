/*
 * Draws the icons of beast pearls, all built around a shaded ball. The base class takes the number
 * of an entry for the file name and the grade, paints the aura, and then runs the entry's action
 * on the same icon. Within an action, what comes before the ball lies behind it and what comes
 * after lies on it.
 */
namespace Cangming.Painter.Items;

/// <summary>Pearls that beasts have grown within themselves.</summary>
public sealed class Cores : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (100411, icon =>
        {
            icon.Ball(0, 2, 42, SKColor.Parse("#7F7050"), 0.5f);
            icon.Line("M-26,12 C-14,2 -6,20 8,10 C18,4 24,14 32,8 M-18,26 C-8,18 4,32 18,24", 5, SKColor.Parse("#4A3F2C").Fade(0.6f));
        }),
        (100421, icon =>
        {
            icon.Ball(0, 2, 44, SKColor.Parse("#6FC0B4"), 0.9f);
            icon.Form("M-22,8 C-12,-8 8,-8 16,4 L28,-6 V18 L16,10 C8,20 -12,20 -22,8Z", SKColor.Parse("#E8703C"), 0.6f);
            // A stroke 1 long and 4 wide is just a dot: the eye of the fish, whose tail points
            // right.
            icon.Line("M-13,4 v1", 4, Palette.Ink);
        }),
        (100431, icon =>
        {
            icon.Ball(0, 0, 46, SKColor.Parse("#E0A838"), 0.9f);
            icon.Glow(0, 2, 34, SKColor.Parse("#FFF0B0"));
            icon.Form("M0,-34 C14,-10 14,14 0,38 C-14,14 -14,-10 0,-34Z", SKColor.Parse("#5A3A1C"), 0.3f);
            icon.Shine(-22, -24, 10, 6);
        }),
        (100441, icon =>
        {
            icon.Ball(0, -2, 46, SKColor.Parse("#2F4A78"), 0.8f);
            icon.Sign(Signs.Snow, 0, -4, 24, SKColor.Parse("#CFEAF8"), 1.9f);
            // The crystals come after the ball, so that they stand in front of its lower edge.
            icon.Crystal(-30, 54, 30, 14, -18, SKColor.Parse("#A9DCEE"));
            icon.Crystal(30, 54, 34, 14, 16, SKColor.Parse("#A9DCEE"));
            icon.Crystal(0, 58, 24, 14, 0, SKColor.Parse("#A9DCEE"));
        }),
        (100451, icon =>
        {
            icon.Glow(0, -4, 60, SKColor.Parse("#F4F0D0"));
            icon.Ball(0, -6, 42, SKColor.Parse("#E8E4C8"), 0.8f);
            foreach (var (x, y, size) in new[] { (10f, -20f, 9f), (-14f, 2f, 7f), (18f, 8f, 6f), (-4f, -24f, 4f) })
            {
                icon.Canvas.DrawCircle(x, y, size, SKColor.Parse("#B8B48C").Fade(0.6f).Fill());
            }

            // The cloud is drawn last to hide the foot of the moon, and its spots have to be on
            // the ball before that.
            icon.Form("M-54,40 A12,12 0 0 1 -34,26 A18,18 0 0 1 -2,24 A15,15 0 0 1 24,30 A12,12 0 0 1 40,44 C20,50 -40,50 -54,40Z", SKColor.Parse("#B9CFE4"), 0.8f);
        }),
        (100461, icon =>
        {
            var fire = SKColor.Parse("#E8603C");
            foreach (var (x, y, turn, height) in new[] { (-34f, 12f, -52f, 34f), (34f, 12f, 52f, 34f), (-24f, -16f, -24f, 36f), (24f, -16f, 24f, 36f), (0f, -24f, 0f, 34f) })
            {
                // Places are drawn in towards the middle and lowered by 6: (-34, 12) becomes
                // (-27.2, 15.6). That is within 40 of (0, 12), so the ball painted next hides
                // where the flames start.
                icon.Put(x * 0.8f, y * 0.8f + 6, 1, turn, () => icon.Flame(0, 0, height, fire));
            }

            icon.Ball(0, 12, 40, SKColor.Parse("#3FA8C0"), 1);
            icon.Sign(Signs.Wave, 2, 14, 22, SKColor.Parse("#E8FBFF"), 2);
            icon.Shine(-18, -6, 10, 6);
        }),
    ];
}
