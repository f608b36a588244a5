/*
 * Paints a stairway up a mountain to a pavilion, with a gate across it. DrawFounder layers the
 * scene from far to near, with mist and cloud over the lower slopes, and calls DrawStairs and then
 * DrawGate over the middle mountain. Pavilion, stairs and gate share the middle line x = 1280, and
 * their heights are plain numbers that fit one another, so move them together.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class Backgrounds
{
    /// <summary>Steps that lead up to a gate in the clouds: here a family begins.</summary>
    private static void DrawFounder(SKCanvas canvas)
    {
        using var all = Shapes.Svg($"M0,0 H{Width} V{Height} H0Z");
        canvas.FillPlain(all, Colours("#EBD9AE", "#F1E8CC", "#D9E5CF", "#A9CFC0", "#7FB4AC"));
        canvas.Roughen(all, Texture.Wash, 0.06f, 5);
        DrawSun(canvas, new(1280, 330), 150, SKColor.Parse("#E8B85A"));
        canvas.DrawRange(new(0, 260, Width, 900), 0.65f, 21, SKColor.Parse("#A9C9BC"));
        canvas.DrawMist(new(1280, 860), 2900, 110, 3, 0.9f);

        new Mountain(new(420, 1180), 1100, 940, 31) { Folds = 19, Depth = 0.2f, Steepness = 2.2f }.Draw(canvas);
        new Mountain(new(2160, 1180), 1100, 860, 44) { Folds = 19, Depth = 0.2f, Steepness = 2.2f }.Draw(canvas);
        canvas.DrawMist(new(420, 820), 1300, 60, 8, 0.8f);
        canvas.DrawMist(new(2160, 780), 1200, 60, 9, 0.8f);
        new Mountain(new(1280, 1080), 1000, 440, 57) { Folds = 13, Depth = 0.16f, Steepness = 1.1f, Rocks = [Rock.Green, Rock.Teal] }.Draw(canvas);

        foreach (var side in new[] { -1, 1 })
        {
            new Mountain(new(1280 + side * 380, 1340), 760, 290, 60 + side) { Folds = 8, Depth = 0.2f, Steepness = 0.8f, Rocks = [Rock.Green, Rock.Teal] }.Draw(canvas);
        }

        // The same 668 is the head of the stairs below, so the steps end at the pavilion's place.
        canvas.DrawPavilion(new(1280, 668), 300, 3);
        canvas.DrawPavilion(new(1010, 800), 170, 2, SKColor.Parse("#2F7A68"));
        canvas.DrawPavilion(new(1550, 800), 170, 2, SKColor.Parse("#2F7A68"));
        DrawStairs(canvas, new(1280, 668), new(1280, Height + 30), 70, 560);
        // Drawn after the stairs so that it stands in front of them. Its outer posts are 165 from
        // the middle, where the side walls reach from about 140 to 176 at this height.
        DrawGate(canvas, new(1280, 1010), 330);
        foreach (var (x, y, height) in new[] { (1040f, 1040f, 190f), (1520f, 1040f, 190f), (900f, 1190f, 260f), (1660f, 1190f, 260f) })
        {
            canvas.DrawPine(new(x, y), height, (int)x);
        }

        foreach (var (x, y, width) in new[] { (240f, 1270f, 900f), (2330f, 1270f, 900f), (760f, 1390f, 820f), (1830f, 1390f, 820f) })
        {
            canvas.DrawMist(new(x, y), width * 1.4f, 120, (int)x, 0.95f);
        }

        foreach (var (x, y, width) in new[] { (330f, 1250f, 620f), (2250f, 1270f, 640f), (700f, 1420f, 520f), (1900f, 1420f, 520f), (620f, 620f, 300f), (1980f, 560f, 280f), (1010f, 830f, 260f), (1550f, 830f, 260f) })
        {
            canvas.DrawCloud(new(x, y), width, (int)x);
        }

        canvas.DrawCrane(new(1010, 470), 120, false, 0.8f);
        canvas.DrawCrane(new(900, 530), 88, false, 0.3f);
        DrawSilk(canvas);
    }

    /// <summary>Steps that widen towards the viewer.</summary>
    private static void DrawStairs(SKCanvas canvas, SKPoint top, SKPoint foot, float narrow, float wide)
    {
        // The steps take their middle from top.X alone, the walls from top.X and foot.X, so both
        // points need the same X.
        const int Steps = 46;
        for (var i = 0; i < Steps; i++)
        {
            // The cast avoids a whole-number division, which would give 0 up to the last step.
            // With the power, the first of 46 steps takes 0.15 % of the height and the last 3.7 %:
            // about 1 and 29 of 802.
            float Eased(int step) => MathF.Pow(step / (float)Steps, 1.7f);
            var (from, to) = (Eased(i), Eased(i + 1));
            var (y0, y1) = (top.Y + (foot.Y - top.Y) * from, top.Y + (foot.Y - top.Y) * to);
            // Widths follow the same eased share as heights, so the corners of the steps lie on
            // straight lines, along which the walls below run.
            var (w0, w1) = ((narrow + (wide - narrow) * from) / 2, (narrow + (wide - narrow) * to) / 2);
            using var step = Shapes.Straight(true, new(top.X - w0, y0), new(top.X + w0, y0), new(top.X + w1, y1), new(top.X - w1, y1));
            canvas.FillPlain(step, SKColor.Parse("#EFE3C4"), SKColor.Parse("#D3C29A"), SKColor.Parse("#A8946C"));
            canvas.DrawInk(step, 1 + from * 2, Palette.Earth.Fade(0.7f));
        }

        foreach (var side in new[] { -1, 1 })
        {
            using var wall = Shapes.Straight(true, new(top.X + side * narrow / 2, top.Y - 5), new(top.X + side * (narrow / 2 + 10), top.Y - 5), new(foot.X + side * (wide / 2 + 70), foot.Y), new(foot.X + side * wide / 2, foot.Y));
            canvas.FillMineral(wall, SKColor.Parse("#C9C2A4"), SKColor.Parse("#9FA68C"));
            canvas.DrawInk(wall, 3, Palette.Earth.Dark(0.4f).Fade(0.8f));
        }
    }

    /// <summary>A gate of three bays seen from the front.</summary>
    private static void DrawGate(SKCanvas canvas, SKPoint foot, float width)
    {
        // Posts, plinths and strokes are measured in this unit, so they grow with the gate.
        var line = width / 90;
        // Places and heights are shares of the width. Each height is that of the beam it carries
        // plus 0.08: 0.42 and 0.58 give 0.5 and 0.66, where the roofs are placed.
        foreach (var (side, height) in new[] { (-0.5f, 0.5f), (-0.2f, 0.66f), (0.2f, 0.66f), (0.5f, 0.5f) })
        {
            // Path data needs a point as decimal sign; in a culture with a decimal comma, plain
            // formatting would break the numbers apart.
            using var post = Shapes.Svg(FormattableString.Invariant($"M{foot.X + side * width - line * 3},{foot.Y} v{-height * width} h{line * 6} v{height * width}Z"));
            canvas.FillMineral(post, Palette.Cinnabar.Light(0.1f), Palette.Cinnabar.Dark(0.1f));
            canvas.DrawInk(post, line * 0.8f, Palette.Ink);
            using var plinth = Shapes.Svg(FormattableString.Invariant($"M{foot.X + side * width - line * 6},{foot.Y + line * 3} v{-line * 9} h{line * 12} v{line * 9}Z"));
            canvas.FillMineral(plinth, Palette.Sand, Palette.Earth.Light(0.3f));
            canvas.DrawInk(plinth, line * 0.8f, Palette.Ink);
        }

        // Each beam overhangs its posts by 0.03: the side ones reach from 0.17 to 0.53 around
        // posts at 0.2 and 0.5.
        foreach (var (x, y, span) in new[] { (-0.35f, 0.42f, 0.36f), (0.35f, 0.42f, 0.36f), (0f, 0.58f, 0.46f) })
        {
            using var beam = Shapes.Svg(FormattableString.Invariant($"M{foot.X + (x - span / 2) * width},{foot.Y - y * width} h{span * width} v{-width * 0.07f} h{-span * width}Z"));
            canvas.FillMineral(beam, Palette.Jade.Light(0.15f), Palette.Jade);
            canvas.DrawGold(beam, line);
            canvas.DrawRoof(new(foot.X + x * width, foot.Y - (y + 0.08f) * width), span * width * 1.35f, span * width * 0.8f, width * 0.13f, SKColor.Parse("#2F5F7A"), line);
        }
    }
}
