/*
 * Paints roofs as curved slopes laid over a footprint. Roof and RoundRoof choose the eaves, ridge
 * and shade of each side and pack the shape into a Pitch, which works out places on the curved
 * surface; Slope turns these into canvas points through At and paints body, lines and eaves. Depth
 * comes only from the order of painting, so far slopes must go before near ones, and the Ridge or
 * Knob last, over the seams. Both roof methods give back z + height, which leaves out the knob and
 * the horns.
 */
namespace Cangming.Painter.Buildings;

public sealed partial class Plot
{
    private const float Overhang = 0.26f;

    /// <summary>
    /// Compares whole colours, so a shaded copy of these tiles no longer counts as straw; ask
    /// before darkening.
    /// </summary>
    private static bool IsStraw(SKColor tiles) => tiles == Style.Hut.Tiles || tiles == Style.Bamboo.Tiles;

    /// <summary>A roof of tiles or straw over a rectangle; gives the height of its top.</summary>
    public float Roof(float u, float v, float width, float depth, float z, float height, SKColor tiles, RoofForm form = RoofForm.Hip, float overhang = Overhang)
    {
        // A gable roof has no overhang at the back, so v0 is also the back wall's line and serves
        // as a corner of the gable below.
        var behind = form == RoofForm.Gable ? 0 : overhang;
        var (u0, u1, v0, v1) = (u - width / 2 - overhang, u + width / 2 + overhang, v - depth / 2 - behind, v + depth / 2 + overhang);
        // Half the ridge's length. A hip roof of width 2 and depth 1 gets 1 - 0.32 = 0.68; a
        // narrow, deep one stops at 0.06 instead of going negative. A gable's ridge runs the full
        // length of the eaves, and a point has none.
        var ridge = form switch { RoofForm.Gable => width / 2 + overhang, RoofForm.Point => 0, _ => Math.Max(0.06f, width / 2 - depth * 0.32f) };
        (float U, float V) left = (u - ridge, v), right = (u + ridge, v);
        var straw = IsStraw(tiles);
        var lift = form == RoofForm.Gable ? 0.03f : 0.13f;
        Slope(new((u1, v0), (u0, v0), right, left, z, height, lift, straw), tiles.Dark(0.1f));
        // The open end is painted after the back slope and before the front one, so that the front
        // slope covers its near edge.
        if (form == RoofForm.Gable)
        {
            using var gable = Face((u + width / 2, v1 - overhang, z), (u + width / 2, v0, z), (u + width / 2, v, z + height * 0.86f));
            Canvas.FillPlain(gable, SKColor.Parse("#D9C7A0"), SKColor.Parse("#BFA97E"));
            Outline(gable, 1.2f, Palette.Earth);
            using var underside = Face((u + width / 2, v, z + height * 0.94f), (u1, v, z + height * 0.98f), (u1, v0, z), (u + width / 2, v0, z));
            Canvas.FillPlain(underside, SKColor.Parse("#5A3E26"));
            Rod((u1, v0, z), (u1, v, z + height * 0.98f), 5, SKColor.Parse("#7C5733"));
        }
        else
        {
            Slope(new((u0, v0), (u0, v1), left, left, z, height, lift, straw), tiles);
            Slope(new((u1, v1), (u1, v0), right, right, z, height, lift, straw), tiles.Dark(0.3f));
        }

        Slope(new((u0, v1), (u1, v1), left, right, z, height, lift, straw), tiles);
        if (form == RoofForm.Gable)
        {
            Rod((u1, v1, z), (u1, v, z + height * 0.98f), 5, SKColor.Parse("#7C5733"));
        }

        var top = z + height;
        if (form == RoofForm.Point)
        {
            Knob(u, v, top);
        }
        else
        {
            Ridge((left.U, v, top), (right.U, v, top), tiles);
        }

        return top;
    }

    /// <summary>A round roof of many slopes, for towers.</summary>
    public float RoundRoof(float u, float v, float radius, float z, float height, SKColor tiles, int sides = 8)
    {
        (float U, float V) Corner(int i)
        {
            // The half step turns a side, not a corner, to the viewer: with 8 sides, side 0 lies
            // between 22.5 and 67.5 degrees. Corner(sides) falls on Corner(0) again, so the last
            // side closes the ring without wrapping the index.
            var angle = (i + 0.5f) * MathF.Tau / sides;
            return (u + MathF.Cos(angle) * (radius + Overhang), v + MathF.Sin(angle) * (radius + Overhang));
        }

        // U + V grows towards the viewer, so the far sides are painted first and the near ones
        // cover them.
        foreach (var i in Enumerable.Range(0, sides).OrderBy(i => Corner(i).U + Corner(i).V + Corner(i + 1).U + Corner(i + 1).V))
        {
            var (a, b) = (Corner(i), Corner(i + 1));
            // What looks to the right lies in shadow.
            var turn = ((a.U + b.U) / 2 - u - (a.V + b.V) / 2 + v) / radius;
            // Both ridge ends are the centre, which makes the slope a triangle. At radius 1 with 8
            // sides the front side has turn 0 and shade 0.14, the rightmost about 1.65 and 0.32,
            // and the leftmost would fall below 0 and is clamped.
            Slope(new(b, a, (u, v), (u, v), z, height, 0.1f, false), tiles.Dark(Math.Clamp(0.14f + 0.11f * turn, 0, 0.4f)));
        }

        Knob(u, v, z + height);
        return z + height;
    }

    /// <summary>One side of a roof, from its eaves to its ridge.</summary>
    private readonly record struct Pitch((float U, float V) From, (float U, float V) To, (float U, float V) RidgeFrom, (float U, float V) RidgeTo, float Z, float Height, float Lift, bool Straw)
    {
        /// <summary>The place so far along the eaves (0 to 1) and so far up (0 to 1): hollow like a hanging cloth, its corners swept up.</summary>
        public (float U, float V, float Z) At(float along, float up)
        {
            // This is 1 at both ends of the eaves and 0 in their middle; at a quarter of the way
            // it is only 0.5^5, about 0.03. It fades to 0 at the ridge, so the lift never moves
            // the top.
            var corner = MathF.Pow(MathF.Abs(along * 2 - 1), 5) * (1 - up) * (1 - up);
            var (eaveU, eaveV) = (From.U + (To.U - From.U) * along, From.V + (To.V - From.V) * along);
            var (ridgeU, ridgeV) = (RidgeFrom.U + (RidgeTo.U - RidgeFrom.U) * along, RidgeFrom.V + (RidgeTo.V - RidgeFrom.V) * along);
            // Halfway up gives 0.36 of the height, which makes the hollow; the weights add up to 1
            // so that the slope still ends at the full height.
            var rise = 0.45f * up + 0.55f * up * up;
            return (eaveU + (ridgeU - eaveU) * up, eaveV + (ridgeV - eaveV) * up, Z + Height * rise + Lift * corner);
        }
    }

    private void Slope(Pitch pitch, SKColor tiles)
    {
        SKPoint Point(float along, float up)
        {
            var (u, v, z) = pitch.At(along, up);
            return At(u, v, z);
        }

        const int Steps = 12;
        var eaves = Enumerable.Range(0, Steps + 1).Select(i => Point(i / (float)Steps, 0)).ToArray();
        var sides = Enumerable.Range(0, Steps + 1).Select(i => i / (float)Steps).ToArray();
        // Runs along the eaves, up the far end and back down the near end. The ridge needs no
        // points of its own, as it is the straight line between the two ends.
        using var slope = Shapes.Straight(true, [.. eaves, .. sides.Select(up => Point(1, up)), .. sides.Reverse().Select(up => Point(0, up))]);
        Canvas.FillMineral(slope, tiles.Light(0.16f), tiles, tiles.Dark(0.18f));

        var straw = pitch.Straw;
        var length = (eaves[^1] - eaves[0]).Length;
        using var ink = new Ink();
        Canvas.Save();
        Canvas.ClipPath(slope, SKClipOperation.Intersect, true);
        // Spacing is in pixels: tiled eaves 132 long give 12 gaps and 11 lines. The least is 4
        // gaps, so small slopes still show 3 lines.
        var lines = Math.Max(4, (int)(length / (straw ? 7 : 11)));
        for (var i = 1; i < lines; i++)
        {
            var along = i / (float)lines;
            ink.Stroke([.. sides.Where((_, step) => step % 2 == 0).Select(up => Point(along + (straw ? 0.02f * Noise.At(i, up * 5) : 0), up * (straw ? Random.Next(0.6f, 1) : 1)))], 1.5f, Pressure.Even);
        }

        ink.Draw(Canvas, tiles.Dark(0.6f).Fade(straw ? 0.35f : 0.42f));
        Canvas.Restore();
        Outline(slope, 1.3f, tiles);

        // The eaves have thickness: shadow below, a row of gilded tile ends, or a fringe of straw.
        using var edge = Shapes.Straight(false, eaves);
        using var dark = tiles.Dark(0.7f).Line(5);
        using var trim = (straw ? tiles.Dark(0.25f) : Palette.Gold).Line(2.6f);
        Canvas.Save();
        // The wide dark line is moved down so that it shows below the narrow trim and hardly above
        // it.
        Canvas.Translate(0, 1.6f);
        Canvas.DrawPath(edge, dark);
        Canvas.Restore();
        Canvas.DrawPath(edge, trim);
    }

    private void Ridge((float U, float V, float Z) from, (float U, float V, float Z) to, SKColor tiles)
    {
        var straw = IsStraw(tiles);
        var (a, b) = (At(from.U, from.V, from.Z), At(to.U, to.V, to.Z));
        // Straw gets no horns: with 0 the first and last strokes shrink to nothing.
        var horn = straw ? 0 : 7;
        // Invariant formatting keeps the decimal point in every culture; a decimal comma would be
        // read as a separator in the path.
        using var ridge = Shapes.Svg(FormattableString.Invariant($"M{a.X - horn},{a.Y - horn} L{a.X},{a.Y} L{b.X},{b.Y} L{b.X + horn},{b.Y - horn}"));
        using var dark = tiles.Dark(0.7f).Line(8);
        using var trim = (straw ? tiles.Dark(0.3f) : Palette.Gold).Line(4.6f);
        Canvas.DrawPath(ridge, dark);
        Canvas.DrawPath(ridge, trim);
    }

    /// <summary>
    /// Three ovals in fixed pixels, from the lowest up, each overlapping the one below, so the knob
    /// does not grow with the roof.
    /// </summary>
    private void Knob(float u, float v, float z)
    {
        var top = At(u, v, z);
        using var gold = Palette.Gold.Fill();
        using var dark = Palette.DeepGold.Dark(0.5f).Line(1.4f);
        foreach (var (y, radius) in new[] { (0f, 7f), (-9f, 5f), (-16f, 3f) })
        {
            Canvas.DrawOval(top.X, top.Y + y, radius, radius * 0.9f, gold);
            Canvas.DrawOval(top.X, top.Y + y, radius, radius * 0.9f, dark);
        }
    }
}
