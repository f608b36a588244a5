/*
 * Supplies the `Family` base with numbered drawings of stones, each a delegate that paints on the
 * `Icon` it is given. Several of them take their glow or crystal colour from the shared `Breath`,
 * and the others name their own colours. Most depth comes from order alone: a glow painted first
 * lies behind a thing, one painted later seems to shine from within it, and a front wall hides the
 * foot of what stands behind it. Two drawings use loops to set marks or pearls evenly around a
 * middle.
 */
namespace Cangming.Painter.Items;

/// <summary>Stones that hold the breath of the world, and those that wake the spirits of things.</summary>
public sealed class SpiritStones : Family
{
    /// <summary>
    /// Changing this colour changes more than one stone, because the drawings lighten or fade it
    /// for their own use.
    /// </summary>
    private static readonly SKColor Breath = SKColor.Parse("#4FC0A4");

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (100611, icon =>
        {
            icon.Rock(0, 6, 1, SKColor.Parse("#9AA898"));
            icon.Glow(-2, 4, 34, Breath.Light(0.3f));
            icon.Sign(Signs.Spiral, -2, 4, 20, SKColor.Parse("#1F7A6C"), 3);
        }),
        (100621, icon =>
        {
            // Each circle is made of two half arcs, because an SVG arc that ends where it starts
            // draws nothing. The outer circle, radius 50, and the inner one, radius 16, run in
            // opposite directions, so the fill leaves a hole in the middle. The path is released
            // when the delegate ends, after `Form` has used it.
            using var disc = Shapes.Svg("M50,0 A50,50 0 1 1 -50,0 A50,50 0 1 1 50,0Z M16,0 A16,16 0 1 0 -16,0 A16,16 0 1 0 16,0Z");
            icon.Form(disc, SKColor.Parse("#7CC8A0"), 1);
            for (var turn = 0; turn < 8; turn++)
            {
                // Eight turns of 45 degrees close the full circle. The spiral sits 33 from the
                // middle, halfway between the hole at 16 and the rim at 50.
                icon.Put(0, 0, 1, turn * 45, () => icon.Sign(Signs.Spiral, 0, -33, 9, SKColor.Parse("#2F7A5E"), 3));
            }

            // The size matches the hole's radius of 16, so the light fills the hole.
            icon.Glow(0, 0, 16, Breath.Light(0.7f));
        }),
        (100631, icon =>
        {
            icon.Glow(0, 0, 58, Breath.Fade(0.7f));
            icon.Cluster(Breath, (-32, 56, 18, -34), (34, 52, 18, 36), (-14, 84, 24, -10), (16, 90, 26, 10));
            icon.Spark(18, -30, 12);
        }),
        (100641, icon =>
        {
            icon.Glow(0, -6, 48, SKColor.Parse("#8FF0D0"));
            icon.Form("M-46,-8 L-38,-42 H38 L46,-8Z", SKColor.Parse("#C98A5A"));
            icon.Form("M-34,6 C-36,-18 -14,-16 -10,-28 C-6,-40 8,-40 10,-28 C14,-14 36,-20 34,6Z", SKColor.Parse("#7FE8C4"), 1);
            // The front wall starts at y 0 while the green flame reaches down to 6. Painting the
            // wall after the flame hides the flame's foot and makes it rise from inside the
            // vessel.
            icon.Form("M-50,0 H50 L44,44 C20,50 -20,50 -44,44Z", SKColor.Parse("#D8A878"));
            icon.Form("M-52,-6 H52 V6 H-52Z", SKColor.Parse("#E8C49A"), 0.8f);
            icon.Sign(Signs.Drop, 0, 26, 13, Palette.Cinnabar, 2.4f);
        }),
        (100651, icon =>
        {
            icon.Glow(0, 0, 62, SKColor.Parse("#6FF0C8").Fade(0.7f));
            icon.Form("M0,50 C-62,4 -52,-44 -24,-42 C-10,-42 0,-30 0,-22 C0,-30 10,-42 24,-42 C52,-44 62,4 0,50Z", SKColor.Parse("#3FB89A"), 1);
            icon.Line("M0,-20 L-10,0 L4,12 L-4,34 M-10,0 L-32,-8 M4,12 L28,-2 M-32,-8 L-36,-22 M28,-2 L34,-18", 3, SKColor.Parse("#FFF0B0"));
            icon.Shine(-28, -26, 9, 5);
        }),
        (100711, icon =>
        {
            icon.Heap(SKColor.Parse("#C88A4A"));
            icon.Line("M-26,-22 C-20,-30 -20,-38 -26,-46 M0,-26 C6,-34 6,-44 0,-52 M26,-22 C32,-30 32,-38 26,-46", 4, SKColor.Parse("#D8703C"));
        }),
        (100721, icon =>
        {
            icon.Pebble(SKColor.Parse("#6E7F96"), SKColor.Parse("#C8E4FF").Fade(0.6f));
            icon.Sign(Signs.Moon, -16, 4, 13, Palette.Snow, 2.6f);
            icon.Sign(Signs.Moon, 18, 10, 9, Palette.Snow, 2.8f);
        }),
        (100731, icon =>
        {
            icon.Crystal(0, 54, 110, 62, 0, SKColor.Parse("#9AB4E8"));
            // Crystal, light, small flame and eyes are painted in this order, so that each stays
            // visible over the one before and the flame seems shut inside.
            icon.Glow(0, 8, 28, SKColor.Parse("#FFFBE8"));
            icon.Form("M4,-20 C10,-8 18,2 16,16 C14,30 -14,30 -16,16 C-17,6 -10,2 -8,-8 C-4,-4 -2,-2 0,0 C4,-6 6,-12 4,-20Z", Palette.Snow, 0.4f);
            icon.Line("M-5,13 v3 M6,13 v3", 3.4f, Palette.Ink);
        }),
        (100741, icon =>
        {
            // The stem ends at y -30, below the top of the body at -34, and is painted first so
            // that the body covers its end.
            icon.Rod("M0,-30 C-10,-44 -4,-56 0,-56 C4,-56 10,-44 0,-30", 4, Palette.Cinnabar);
            icon.Form("M0,-34 C10,-28 40,-30 42,-2 C44,24 18,38 0,46 C-18,38 -44,24 -42,-2 C-40,-30 -10,-28 0,-34Z", SKColor.Parse("#E8F0DC"), 1);
            icon.Sign(Signs.Eye, 0, 4, 25, SKColor.Parse("#3F8A6A"), 1.7f);
            icon.Spark(28, -26, 10);
        }),
        (100751, icon =>
        {
            icon.Ball(0, 0, 50, SKColor.Parse("#E88A6A").Fade(0.95f), 1);
            icon.Glow(0, 4, 40, SKColor.Parse("#FFF0C8"));
            icon.Ball(0, -14, 9, SKColor.Parse("#FFF6E0"), 0);
            icon.Form("M0,-4 C12,-2 14,12 24,20 C14,30 -14,30 -24,20 C-14,12 -12,-2 0,-4Z", SKColor.Parse("#FFF6E0"), 0.4f);
            icon.Shine(-24, -28, 10, 6);
        }),
        (100911, icon =>
        {
            icon.Form("M-44,28 C-34,0 -16,-26 0,-32 C16,-26 34,0 44,28Z", Palette.Snow, 0.6f);
            icon.Sign(Signs.Snow, 2, 2, 12, SKColor.Parse("#9CC0D0"), 2.2f);
            // The snow reaches down to y 28 and the tray begins at 22. The tray must follow the
            // snow to hide its lower edge.
            icon.Form("M-56,22 H56 L46,46 H-46Z", SKColor.Parse("#B98A58"));
            icon.Sparks((-28, -18, 8), (26, -24, 6));
        }),
        (100921, icon =>
        {
            var pink = SKColor.Parse("#EDB6B0");
            for (var pearl = 0; pearl < 14; pearl++)
            {
                // The angle starts at the top and goes clockwise: sine gives x, and minus cosine
                // gives y because y grows downward. Pearl 0 lies at (0, -36) and pearl 7, half a
                // turn on, at (0, 36). The wider reach of 42 sideways makes the string an oval.
                var angle = pearl * MathF.Tau / 14;
                icon.Ball(MathF.Sin(angle) * 42, -MathF.Cos(angle) * 36, 10, pink, 0.9f);
            }
        }),
        (100931, icon =>
        {
            icon.Glow(0, -8, 58, SKColor.Parse("#D8F4C0"));
            icon.Form("M-30,26 C-20,36 20,36 30,26 L24,42 L36,54 H-36 L-24,42Z", SKColor.Parse("#7A4A30"));
            // The ball reaches down to y 30, past the upper corners of the stand at 26, so
            // painting it second seats it in the stand.
            icon.Ball(0, -6, 36, SKColor.Parse("#DDF0D4"), 1);
            icon.Sparks((-42, -36, 8), (44, -24, 6));
        }),
    ];
}
