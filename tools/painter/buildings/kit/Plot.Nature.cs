/*
 * Paints what grows, flows or shines around the buildings: trees, stones, water, crystals, light
 * and animals. The short methods turn a plot position into a screen point with At, scale the size
 * and hand over to a painter on the canvas. The longer ones build their shapes here, in screen
 * units around that point. Many take numbers from the plot's shared Random, so adding, removing or
 * moving such a call changes how later things look. Light and shadow come first within a method,
 * solid parts after them.
 */
namespace Cangming.Painter.Buildings;

public sealed partial class Plot
{
    private static readonly SKColor Water = SKColor.Parse("#5FA8A8");

    /// <summary>
    /// Takes one number from Random for its shape, even for the smallest stone; Rock.Teal stands in
    /// when no rock is named.
    /// </summary>
    public void Stone(float u, float v, float size, Rock? rock = null, float z = 0) => Canvas.DrawStone(At(u, v, z), size * 90, Random.Next(), rock ?? Rock.Teal);

    /// <summary>
    /// Rise turns a height on the plot into screen units, so trees and buildings keep the same
    /// scale.
    /// </summary>
    public void Pine(float u, float v, float height, float z = 0) => Canvas.DrawPine(At(u, v, z), height * Rise, Random.Next());

    public void LeafTree(float u, float v, float height, SKColor? leaves = null) => Canvas.DrawLeafTree(At(u, v), height * Rise, Random.Next(), leaves);

    public void Bamboo(float u, float v, float height) => Canvas.DrawBamboo(At(u, v), height * Rise, Random.Next());

    public void Bush(float u, float v, float height) => Canvas.DrawBush(At(u, v), height * Rise, Random.Next());

    /// <summary>A crag of overlapping folds that stands on a point.</summary>
    public void Crag(float u, float v, float width, float height, Rock[]? rocks = null, int folds = 7) =>
        new Mountain(At(u, v), width * Cell * 1.4f, height * Rise, Random.Next()) { Folds = folds, Rocks = rocks ?? [Rock.Blue, Rock.Green, Rock.Teal], Depth = 0.16f }.Draw(Canvas);

    /// <summary>Round water with a rim of stones.</summary>
    public void Pool(float u, float v, float radius, SKColor? water = null, SKColor? rim = null, float z = 0)
    {
        var colour = water ?? Water;
        // The rim is a larger disc under the water: only the outer 12 percent of the radius stays
        // visible.
        using var edge = Disc(u, v, z, radius * 1.12f);
        using var surface = Disc(u, v, z, radius);
        var stone = rim ?? SKColor.Parse("#A9B5A2");
        Canvas.FillMineral(edge, stone.Light(0.2f), stone.Dark(0.15f));
        Outline(edge, 1.8f, stone);
        Canvas.FillPlain(surface, colour.Dark(0.25f), colour, colour.Light(0.35f));
        Outline(surface, 1.4f, colour);
        Ripples(u, v, z, radius);
    }

    /// <summary>
    /// Scatters short strokes over a round surface. Their number grows with the radius, 6 for 0.36,
    /// and a radius of zero gives none.
    /// </summary>
    public void Ripples(float u, float v, float z, float radius)
    {
        var centre = At(u, v, z);
        using var ink = new Ink();
        for (var i = 0; i < radius * 16; i++)
        {
            // The square root spreads the strokes evenly over the area, where a plain random
            // number would crowd them at the centre. The factor 0.75 keeps their middles away from
            // the rim.
            var (angle, reach) = (Random.NextSingle() * MathF.Tau, MathF.Sqrt(Random.NextSingle()) * 0.75f);
            // The ground is seen at a slant, so the reach downwards, 45, is half of the reach
            // sideways, 90.
            var place = new SKPoint(centre.X + MathF.Cos(angle) * reach * radius * 90, centre.Y + MathF.Sin(angle) * reach * radius * 45);
            ink.Stroke(new(place.X - 9, place.Y), new(place.X + 9, place.Y), -0.16f, 2);
        }

        ink.Draw(Canvas, Palette.Foam.Fade(0.8f));
    }

    /// <summary>Crystals that grow from one place, clear and glowing.</summary>
    public void Crystals(float u, float v, float height, SKColor colour, int count = 5, float z = 0)
    {
        var foot = At(u, v, z);
        Canvas.DrawGlow(new(foot.X, foot.Y - height * Rise * 0.45f), height * Rise * 0.8f, height * Rise * 0.75f, colour.Light(0.5f).Fade(0.55f));
        // Odd numbers come first, then even ones, each from high to low: five crystals are painted
        // as 3, 1, 4, 2, 0. Neighbours therefore overlap in turn and not like a row of tiles.
        foreach (var i in Enumerable.Range(0, count).OrderByDescending(i => i % 2 * 10 + i))
        {
            // Places the crystals from -1 at the left to 1 at the right. A single one stands in
            // the middle, which also avoids a division by zero.
            var side = count == 1 ? 0 : i / (count - 1f) * 2 - 1;
            // The outermost crystals are half as tall as the middle one, before a random change of
            // 15 percent down to 5 percent up.
            var tall = height * Rise * (1 - 0.5f * MathF.Abs(side)) * Random.Next(0.85f, 1.05f);
            var wide = tall * 0.15f + 3;
            // Crystals lean outwards, and the feet of the outer ones lie up to 6 higher, as if set
            // around a curve.
            var (x, y, lean) = (foot.X + side * height * Rise * 0.3f, foot.Y + 5 - MathF.Abs(side) * 6, side * tall * 0.32f);
            // Both halves share the edge from the foot to the tip; the lighter left half and the
            // darker right half make it look like a ridge.
            using var left = Shapes.Straight(true, new(x - wide, y), new(x, y + 4), new(x + lean, y - tall), new(x + lean * 0.8f - wide, y - tall * 0.8f));
            using var right = Shapes.Straight(true, new(x, y + 4), new(x + wide, y), new(x + lean * 0.8f + wide, y - tall * 0.75f), new(x + lean, y - tall));
            Canvas.FillPlain(left, colour.Light(0.75f), colour.Light(0.25f));
            Canvas.FillPlain(right, colour.Light(0.3f), colour.Dark(0.15f));
            Outline(left, 1.1f, colour.Dark(0.1f));
            Outline(right, 1.1f, colour.Dark(0.1f));
        }
    }

    /// <summary>A ring of light on the ground with signs in it.</summary>
    public void Ring(float u, float v, float radius, SKColor colour, float z = 0, int signs = 8)
    {
        using var halo = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        // Each circle is painted twice, a wide blurred line and then a thin clear one on top, so
        // that it seems to glow. The signs fit between the circles at 0.5 and 0.84.
        foreach (var part in new[] { 1f, 0.84f, 0.5f })
        {
            using var ring = Disc(u, v, z, radius * part);
            using var glow = colour.Light(0.3f).Fade(0.7f).Line(8);
            glow.MaskFilter = halo;
            using var line = colour.Light(0.7f).Line(part == 1 ? 3 : 1.8f);
            Canvas.DrawPath(ring, glow);
            Canvas.DrawPath(ring, line);
        }

        for (var i = 0; i < signs; i++)
        {
            // Three strokes, whole or broken: each sign reads otherwise.
            var angle = i * MathF.Tau / signs;
            for (var stroke = 0; stroke < 3; stroke++)
            {
                // The three strokes lie at 0.58, 0.66 and 0.74 of the radius.
                var reach = radius * (0.58f + stroke * 0.08f);
                var half = 0.14f;
                // The bits of i choose the strokes: sign 5 is binary 101, so the inner and outer
                // strokes are whole and the middle one is broken. Three bits give eight signs;
                // with 12, the last four repeat the first four.
                var broken = (i >> stroke & 1) == 0;
                // The ends are angles in radians. A broken stroke leaves out the middle quarter,
                // from -0.035 to 0.035.
                foreach (var (from, to) in broken ? new[] { (-half, -half * 0.25f), (half * 0.25f, half) } : [(-half, half)])
                {
                    Rod((u + MathF.Cos(angle + from) * reach, v + MathF.Sin(angle + from) * reach, z), (u + MathF.Cos(angle + to) * reach, v + MathF.Sin(angle + to) * reach, z), 2.4f, colour.Light(0.6f));
                }
            }
        }
    }

    /// <summary>Light that stands on a place like a pillar.</summary>
    public void Beam(float u, float v, float z, float radius, float height, SKColor colour)
    {
        var (foot, top) = (At(u, v, z), At(u, v, z + height));
        var half = radius * Cell * 1.414f;
        // Three pillars inside one another, each narrower and stronger, so that the light is
        // brightest along the middle. Their tops are 0.8 as wide as their feet.
        foreach (var (part, strength) in new[] { (1f, 0.35f), (0.55f, 0.5f), (0.2f, 0.8f) })
        {
            using var beam = Shapes.Straight(true, new(foot.X - half * part, foot.Y), new(foot.X + half * part, foot.Y), new(top.X + half * part * 0.8f, top.Y), new(top.X - half * part * 0.8f, top.Y));
            Canvas.FillPlain(beam, colour.Light(0.6f).Fade(0), colour.Light(0.55f).Fade(strength), colour.Light(0.4f).Fade(strength));
        }
    }

    public void Cloud(float u, float v, float z, float width, SKColor? colour = null) => Canvas.DrawCloud(At(u, v, z), width * Cell, Random.Next(), colour);

    /// <summary>An animal of the herd that looks to the left or to the right.</summary>
    public void Beast(float u, float v, float size, SKColor coat, bool left = true, SKColor? horns = null)
    {
        var foot = At(u, v);
        // From here to Restore the origin is the animal's foot, and numbers are in its own units.
        // Without Restore, whatever is painted next would be shifted and scaled too.
        Canvas.Save();
        Canvas.Translate(foot.X, foot.Y);
        // A negative width mirrors the drawing, so one set of shapes, drawn looking left, serves
        // both directions.
        Canvas.Scale(size * (left ? 1 : -1), size);
        Canvas.DrawShadow(new(-24, -5, 26, 7), 4);
        using var ink = new Ink();
        // The legs come before the body, which covers their upper ends.
        foreach (var x in new[] { -13f, -6f, 10f, 17f })
        {
            ink.Stroke(new(x, -14), new(x - 1, 1), 0, 5, Pressure.Falling);
        }

        ink.Draw(Canvas, coat.Dark(0.5f));
        using var body = Shapes.Svg("M-20,-22 C-24,-36 -4,-38 6,-36 C20,-37 26,-28 22,-16 C18,-8 -12,-8 -17,-13 Z");
        using var head = Shapes.Svg("M-16,-34 C-22,-42 -30,-36 -36,-28 C-38,-23 -32,-20 -26,-23 C-20,-24 -15,-26 -16,-34Z");
        // The head follows the body so that it lies over the shoulder.
        foreach (var part in new[] { body, head })
        {
            Canvas.FillPlain(part, coat.Light(0.35f), coat, coat.Dark(0.2f));
            Outline(part, 1.5f, coat);
        }

        ink.Stroke(new(-19, -37), new(-25, -47), 0.3f, 4, Pressure.Falling).Stroke(new(-16, -37), new(-12, -48), -0.3f, 4, Pressure.Falling).Draw(Canvas, horns ?? Palette.Gold);
        ink.Dot(new(-28, -30), 1.6f, 1.8f).Stroke(new(22, -26), new(30, -14), -0.2f, 3).Draw(Canvas, Palette.Ink);
        Canvas.Restore();
    }
}
