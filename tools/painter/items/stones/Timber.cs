/*
 * Paints woods and other growing things, one delegate for each item number in the list that
 * `Family` reads. Shades of one bark or stem colour hold a picture together, and loops repeat
 * tubes and leaves from small tables of coordinates. Bands, blossoms and openings follow the wood
 * they lie on, so the calls in a delegate must keep their order.
 */
namespace Cangming.Painter.Items;

public sealed class Timber : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (100211, icon =>
        {
            var bark = SKColor.Parse("#8A9A5E");
            icon.Log(-16, 2, 46, 18, bark);
            icon.Log(-40, 36, 56, 18, bark.Dark(0.08f));
            icon.Log(-2, 38, 46, 18, bark.Light(0.08f));
        }),
        (100221, icon =>
        {
            var bamboo = SKColor.Parse("#6FA858");
            // Here x is the middle of a tube and its walls stand half a width to each side. The
            // first runs from -36 to -16 and the last from -12 to 12, which leaves a gap of 4
            // between them.
            foreach (var (x, top, width) in new[] { (-26f, -38f, 20f), (26f, -30f, 20f), (0f, -52f, 24f) })
            {
                // The path depends on the tuple, so each pass makes its own and releases it at the
                // end of that pass.
                using var tube = Icon.Shape($"M{x - width / 2},{top} V50 Q{x},56 {x + width / 2},50 V{top} Q{x},{top - 6} {x - width / 2},{top}Z");
                icon.Form(tube, bamboo, 0.9f);
                // The invariant format keeps a point as the decimal mark; a comma would be read as
                // a separator between coordinates. The joints lie 34 and 66 below the top, so the
                // tube that starts at -52 has them at -18 and 14.
                icon.Line(FormattableString.Invariant($"M{x - width / 2},{top + 34} h{width} M{x - width / 2},{top + 66} h{width}"), 3, SKColor.Parse("#D8E0A0"));
                // The dark oval is the open end, painted over the tube. It is 2 narrower than the
                // tube on each side, which leaves a rim.
                icon.Canvas.DrawOval(x, top, width / 2 - 2, 3.5f, SKColor.Parse("#2F5A34").Fill());
            }

            // The cord reaches from -38 to 38, just past the outer walls at -36 and 36, and
            // follows the loop so that it binds all three tubes.
            icon.Rod("M-38,14 C-20,22 20,22 38,14", 6, Palette.Cinnabar);
            icon.Leaf(10, -40, 46, -52, -0.1f, 10, bamboo);
            icon.Leaf(10, -40, 48, -36, 0.1f, 9, bamboo);
        }),
        (100231, icon =>
        {
            icon.Form("M-22,-48 C-26,-10 -22,20 -28,50 C-10,58 12,58 26,50 C22,20 24,-10 20,-46 C8,-56 -12,-56 -22,-48Z", SKColor.Parse("#A8623C"));
            icon.Ball(-1, -47, 21, 8, SKColor.Parse("#E8B88C"), 0);
            icon.Line("M4,-34 L-10,-8 L6,-4 L-8,22 L8,26 L0,46", 5, SKColor.Parse("#FFD75E"));
            icon.Petals(30, -6, 5, 17, 13, Palette.Blossom);
            icon.Ball(30, -6, 3.4f, Palette.Gold, 0);
            icon.Petals(-32, 24, 5, 14, 11, Palette.Blossom);
        }),
        (100241, icon =>
        {
            var coral = SKColor.Parse("#D8604C");
            icon.Rod("M-2,18 C-4,-8 -22,-16 -24,-46 M-14,-14 C-26,-16 -36,-20 -40,-34 M8,14 C12,-10 24,-18 24,-50 M18,-16 C30,-18 38,-26 44,-38 M4,10 V-36", 8, coral);
            // The branches start at y 10 to 18, inside this rock's outline, so the rock must
            // follow them to bury their roots.
            icon.Form("M-56,24 C-40,8 -14,14 4,8 C26,4 44,8 56,20 C58,34 46,40 30,38 C10,48 -30,50 -48,42 C-56,38 -60,30 -56,24Z", SKColor.Parse("#6A4E42"));
            icon.Line("M-44,26 C-24,18 0,26 18,18 M-36,36 C-14,30 14,34 34,28", 2.4f, SKColor.Parse("#3A2A24"));
        }),
        (100251, icon =>
        {
            icon.Glow(4, -12, 50, SKColor.Parse("#FFB84A").Fade(0.9f));
            icon.Ball(6, -14, 22, SKColor.Parse("#F8A53C"), 0.6f);
            icon.Rod("M-50,50 C-26,36 -18,10 4,10 C28,8 40,-10 50,-34 M-14,18 C-24,0 -36,-10 -44,-24", 9, SKColor.Parse("#8A4A30"));
            // Each row holds where a leaf starts, then where its tip points. Two rows start at
            // (50, -32), so two leaves spring from the same twig end.
            foreach (var (x, y, toX, toY) in new[] { (-44f, -22f, -54f, -48f), (-40f, -18f, -22f, -44f), (-30f, -4f, -56f, -4f), (50f, -32f, 34f, -54f), (50f, -32f, 57f, -56f), (40f, -12f, 58f, 4f), (20f, 6f, 34f, 34f), (-6f, 12f, 4f, 40f) })
            {
                icon.Leaf(x, y, toX, toY, 0.08f, 15, SKColor.Parse("#E0703A"));
            }
        }),
    ];
}
