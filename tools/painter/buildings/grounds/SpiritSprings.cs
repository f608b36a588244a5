/*
 * Paints ten springs, 18001 to 18010, and three wells, 15001 to 15003. The first four springs are
 * put together by hand; from 18005 on, Falls lays the ground, peak, tower, pool and water, and the
 * scene adds its own wonders on top. Falls covers whatever is already there, so only a halo goes
 * before it. Fall draws the water for springs and for the last well, and Dragon needs a pool
 * already painted, since it rises from a fixed spot.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Where the island breathes: a cleft, a pool, a fall with a pillar of light. And wells that feed the fields.</summary>
public sealed class SpiritSprings() : Family(3)
{
    /// <summary>
    /// Shared by pools, crystals, rings and the falling water, so a new colour here changes springs
    /// throughout the set. The pale smoke has its own colour and would not follow.
    /// </summary>
    private static readonly SKColor Breath = SKColor.Parse("#6FD8C8");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (18001, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#A5B98A"));
            plot.Crag(-0.5f, -0.55f, 1.1f, 0.95f, [Rock.Teal, Rock.Green], 5);
            plot.Pool(0.1f, 0.1f, 0.42f, Breath);
            plot.Smoke(0.1f, 0.1f, 0, 1.5f, SKColor.Parse("#D6FFF4"));
            plot.Stone(0.7f, -0.2f, 0.36f);
            plot.Stone(-0.45f, 0.65f, 0.32f);
            plot.Bush(0.75f, 0.75f, 0.18f);
        }),
        (18002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#A5B98A"));
            plot.Crag(-0.55f, -0.55f, 1.4f, 1.35f, [Rock.Teal, Rock.Green], 6);
            plot.Pool(0.15f, 0.15f, 0.62f, Breath);
            // The pool comes first so that the water lands on it. The foot at (-0.15, -0.15) is
            // about 0.42 from the pool's centre, well inside its radius of 0.62.
            Fall(plot, -0.15f, -0.15f, 0.7f);
            plot.Smoke(0.2f, 0.2f, 0, 1.5f, SKColor.Parse("#D6FFF4"));
            plot.Pine(-0.9f, 0.55f, 1);
            plot.Stone(0.9f, -0.3f, 0.4f);
            plot.Bush(0.85f, 0.85f, 0.18f);
        }),
        (18003, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#A0BA92"));
            plot.Crag(-0.65f, -0.65f, 1.5f, 1.6f);
            plot.Tower(0.8f, -0.7f, 0.28f, 0, Style.Green, 1);
            plot.Pool(0.1f, 0.15f, 0.78f, Breath, SKColor.Parse("#BFCDB8"));
            Fall(plot, -0.25f, -0.25f, 0.9f);
            plot.Crystals(0.2f, 0.25f, 0.5f, Breath, 3);
            plot.Pine(-1, 0.55f, 1.1f);
            plot.Lantern(1.05f, 0.6f);
        }),
        (18004, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#A0BA92"));
            plot.Crag(-0.75f, -0.7f, 1.6f, 2);
            plot.Crag(-0.95f, 0.55f, 0.9f, 1.1f, [Rock.Teal, Rock.Blue], 5);
            plot.Tower(0.85f, -0.75f, 0.3f, 0, Style.Jade, 2);
            plot.Pool(0.1f, 0.1f, 0.88f, Breath, SKColor.Parse("#BFCDB8"));
            plot.Crystals(0.1f, 0.1f, 1.3f, Breath, 5);
            plot.Smoke(0.2f, 0.2f, 0.1f, 1.3f, SKColor.Parse("#D6FFF4"));
            plot.Stone(0.95f, 0.75f, 0.3f);
        }),
        (18005, plot =>
        {
            // A peak of 2.5 makes a crag 2.05 wide and puts the lip of the water at 1.7.
            Falls(plot, 2.5f, 2, Style.Jade);
            plot.Crystals(-0.85f, 0.85f, 0.7f, Breath, 3);
            plot.Cloud(0.1f, 0.2f, 0.05f, 1.2f);
        }),
        (18006, plot =>
        {
            Falls(plot, 2.9f, 3, Style.Jade);
            plot.Crystals(-0.85f, 0.85f, 0.9f, Breath, 3);
            // The first two clouds cross the peak, which is 2.9 high; the last two lie at its
            // foot.
            plot.Cloud(-0.8f, 0.2f, 1.6f, 1.8f);
            plot.Cloud(0.2f, -0.7f, 2.6f, 1.6f);
            plot.Cloud(0.8f, 0.8f, 0.05f, 1.9f);
            plot.Cloud(-0.6f, 0.9f, 0.05f, 1.5f);
        }),
        (18007, plot =>
        {
            Falls(plot, 3.2f, 3, Style.Blue);
            plot.Tower(-0.85f, 0.9f, 0.28f, 0, Style.Blue, 2);
            Dragon(plot, Palette.Malachite);
            plot.Cloud(-0.7f, 0, 2.2f, 1.5f);
        }),
        (18008, plot =>
        {
            Falls(plot, 3.5f, 4, Style.Blue);
            // Laid over the pool from Falls at the same centre, and slightly wider, 0.95 against
            // 0.92, so the gold rim moves outward with the new water. The ring and the dragon must
            // come after it.
            plot.Pool(0.25f, 0.25f, 0.95f, Palette.Azurite, Palette.Gold);
            plot.Ring(0.25f, 0.25f, 0.7f, Breath);
            plot.Tower(-0.85f, 0.9f, 0.3f, 0, Style.Blue, 3);
            Dragon(plot, Palette.Azurite);
            plot.Orb(0.85f, 0.25f, 2.2f, 20, Breath);
            plot.Cloud(-0.7f, 0, 2.5f, 1.5f);
        }),
        (18009, plot =>
        {
            // Drawn before Falls so that the light stays behind the peak.
            plot.Halo(2.6f, Breath);
            Falls(plot, 3.9f, 4, Style.Purple);
            plot.Tower(-0.85f, 0.9f, 0.3f, 0, Style.Purple, 4);
            plot.Beam(0.25f, 0.25f, 0, 0.5f, 5.6f, Breath);
            // The rings share the beam's centre and follow it in the drawing, so they seem to
            // climb around the light.
            foreach (var z in new[] { 1.2f, 2.4f, 3.6f })
            {
                plot.Ring(0.25f, 0.25f, 0.62f, Breath, z);
            }

            plot.Crystals(0.25f, 0.25f, 1.2f, Breath, 5);
            plot.Cloud(0.8f, 0.8f, 0.05f, 1.5f);
        }),
        (18010, plot =>
        {
            plot.Halo(3, Palette.Gold);
            Falls(plot, 4.2f, 5, Style.Gold);
            plot.Tower(-0.85f, 0.9f, 0.3f, 0, Style.Gold, 5);
            plot.Beam(0.25f, 0.25f, 0, 0.5f, 5.6f, Palette.Gold);
            plot.Ring(0.25f, 0.25f, 0.8f, Palette.Gold, 0, 12);
            Dragon(plot, Palette.DeepGold);
            // Orb and sphere share one centre and must be moved together. They come after the
            // dragon, and so lie in front of it.
            plot.Orb(0.25f, 0.25f, 3.7f, 36, Palette.Gold);
            plot.Sphere(0.25f, 0.25f, 3.7f, 0.8f);
            plot.Stars(18, 4.6f);
        }),
        (15001, plot =>
        {
            plot.Yard(1.35f, SKColor.Parse("#A9BC84"));
            plot.Crag(-0.45f, -0.45f, 1.1f, 0.8f, [Rock.Green], 4);
            plot.Pool(0.15f, 0.15f, 0.4f, SKColor.Parse("#5FA8A8"));
            plot.Drum(0.85f, 0.3f, 0, 0.12f, 0.2f, SKColor.Parse("#8A6238"), 0, SKColor.Parse("#7FD0C8"));
            plot.Bamboo(-0.8f, 0.5f, 0.9f);
            plot.Bush(0.4f, 0.9f, 0.18f);
        }),
        (15002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#A9BC84"));
            plot.Crag(-0.8f, -0.8f, 1, 0.9f, [Rock.Green, Rock.Teal], 4);
            plot.Shadow(0, 0, 1.1f, 1.1f);
            plot.Drum(0, 0, 0, 0.44f, 0.32f, SKColor.Parse("#A9B5A8"), 0, SKColor.Parse("#3F8FA8"));
            plot.Ripples(0, 0, 0.32f, 0.36f);
            // Gives posts at (-0.46, 0.46) and (0.46, -0.46), one on each side of the well at
            // equal depth.
            foreach (var side in new[] { -1, 1 })
            {
                plot.Rod((side * 0.46f, -side * 0.46f, 0), (side * 0.46f, -side * 0.46f, 1.05f), 7, Palette.Cinnabar);
            }

            plot.Rod((-0.46f, 0.46f, 0.86f), (0.46f, -0.46f, 0.86f), 6, SKColor.Parse("#8A6238"));
            // The rope hangs from the crossbar at 0.86 and stops at 0.44, a little above the
            // well's rim at 0.32.
            plot.Rod((0, 0, 0.86f), (0, 0, 0.44f), 2, SKColor.Parse("#D8BE8E"));
            // Starts at 1.02 and is painted last of the frame, so it hides the post tops at 1.05.
            plot.Roof(0, 0, 0.62f, 0.62f, 1.02f, 0.5f, Style.Blue.Tiles, RoofForm.Point);
            plot.Drum(0.75f, 0.5f, 0, 0.12f, 0.2f, SKColor.Parse("#8A6238"), 0, SKColor.Parse("#7FD0C8"));
            foreach (var v in new[] { 0.75f, 1f })
            {
                using var ditch = plot.Face((-1.1f, v, 0), (0.5f, v, 0), (0.5f, v + 0.1f, 0), (-1.1f, v + 0.1f, 0));
                plot.Canvas.FillPlain(ditch, SKColor.Parse("#5FA8A8"));
                plot.Outline(ditch, 1.2f, Palette.Earth);
            }

            plot.Bush(1, -0.3f, 0.2f);
        }),
        (15003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#A0BA92"));
            var floor = plot.Terrace(0, 0, 2.5f, 2.5f, 0.16f, SKColor.Parse("#B5C0B5"));
            plot.Tower(-0.6f, -0.6f, 0.5f, floor, Style.Blue, 3);
            plot.Pool(0.35f, 0.35f, 0.75f, SKColor.Parse("#4FA4C4"), Palette.Gold, floor);
            // There is no crag here: the cloud that follows, at 3.3, covers the lip at 3.4, and
            // the water seems to pour from the sky.
            Fall(plot, 0.35f, 0.35f, 3.4f);
            plot.Cloud(0.35f, 0.35f, 3.3f, 1.7f);
            plot.Cloud(0.5f, 0.6f, 0.2f, 1.1f);
            plot.Stars(12, 3);
        }),
    ];

    /// <summary>What the great springs share: a peak, its fall, the pool and a tower beside it.</summary>
    private static void Falls(Plot plot, float height, int storeys, Style style)
    {
        plot.Yard(1.46f, SKColor.Parse("#8FB59A"));
        // The crag widens as it rises, from 2.05 at height 2.5 to 2.56 at height 4.2, so tall
        // peaks don't turn into needles.
        plot.Crag(-0.55f, -0.55f, 1.3f + height * 0.3f, height, null, 11);
        plot.Tower(0.9f, -0.85f, 0.3f, 0, style, storeys, 0.5f, 0.88f);
        plot.Pool(0.25f, 0.25f, 0.92f, Breath, Palette.Gold);
        // The lip sits at about two thirds of the peak, which leaves rock showing above the water.
        // A height of 4.2 puts it at about 2.86.
        Fall(plot, -0.15f, -0.15f, height * 0.68f);
    }

    /// <summary>
    /// Lip and foot share u and v, so the water drops straight down to ground level. Call it after
    /// the rock and the pool it belongs to.
    /// </summary>
    private static void Fall(Plot plot, float u, float v, float height)
    {
        var (lip, foot) = (plot.At(u, v, height), plot.At(u, v));
        // Higher falls are wider: 0.7 gives a half width of 10.9 at the foot, and 3.4 gives 29.8.
        // The lip keeps 0.4 of that.
        var half = 6 + height * 7;
        using var fall = Shapes.Straight(true, new(lip.X - half * 0.4f, lip.Y), new(lip.X + half * 0.4f, lip.Y), new(foot.X + half, foot.Y), new(foot.X - half, foot.Y));
        plot.Canvas.FillPlain(fall, Breath.Light(0.4f).Fade(0.5f), Palette.Snow, SKColor.Parse("#DDF8F0"));
        using var ink = new Ink();
        // Four threads, at -0.6, -0.2, 0.2 and 0.6. The limit lies between the last thread and the
        // next step, so rounding in the float sum can't drop or add one.
        for (var thread = -0.6f; thread < 0.7f; thread += 0.4f)
        {
            ink.Stroke(new(lip.X + thread * half * 0.4f, lip.Y), new(foot.X + thread * half, foot.Y), 0, 2);
        }

        ink.Draw(plot.Canvas, Palette.Shallows);
        // Painted last so that the spray softens the hard lower edge of the water.
        plot.Canvas.DrawGlow(foot, half * 2, half * 0.8f, Palette.Snow);
    }

    /// <summary>Rises from the pool in two coils.</summary>
    private static void Dragon(Plot plot, SKColor scales)
    {
        var pool = plot.At(0.45f, 0.45f);
        // From here to Restore, (0, 0) is the point on the pool, and the paths below are written
        // around it. Without the Restore, whatever is drawn next would be shifted too.
        plot.Canvas.Save();
        plot.Canvas.Translate(pool.X, pool.Y);
        // The second M lifts the pen: one coil ends at (-28, 0) and the next begins at (4, 10), so
        // the body seems to dip under water between them. It ends at (22, -134), just below the
        // head, so the two paths must be changed together.
        using var body = Shapes.Svg("M-72,4 C-72,-46 -28,-46 -28,0 M4,10 C70,0 70,-50 20,-66 C-34,-84 -24,-136 22,-134");
        using var head = Shapes.Svg("M10,-146 Q30,-156 42,-144 L66,-142 L68,-133 L44,-131 L60,-122 L54,-117 L14,-122Z");
        using var horns = Shapes.Svg("M22,-148 L8,-166 L-8,-170 M8,-166 L8,-178 M32,-149 L26,-172 M64,-138 Q84,-150 80,-166");
        using var crest = Palette.Gold.Line(29);
        using var spikes = SKPathEffect.CreateDash([4, 7], 0);
        (crest.PathEffect, crest.StrokeCap) = (spikes, SKStrokeCap.Butt);
        plot.Canvas.DrawPath(body, crest);
        // Widest first: the dark line is left as an edge of 1.5, and the narrow light one makes a
        // shine along the middle.
        foreach (var (colour, width) in new[] { (scales.Dark(0.65f), 22f), (scales, 19f), (scales.Light(0.45f), 6f) })
        {
            using var paint = colour.Line(width);
            plot.Canvas.DrawPath(body, paint);
        }

        // The horns go before the head, which then covers their roots.
        plot.Canvas.DrawGold(horns, 3);
        plot.Canvas.FillMineral(head, scales.Light(0.3f), scales);
        plot.Outline(head, 1.8f, scales);
        using var eye = new Ink();
        eye.Dot(new(36, -141), 3.4f, 2.8f).Draw(plot.Canvas, Palette.Mist);
        plot.Canvas.Restore();
    }
}
