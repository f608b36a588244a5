/*
 * Paints the parts of a backdrop on a canvas of 320 by 400, as extension methods that scenes call
 * from back to front. FillSilk covers the whole canvas and so has to come first; the motifs
 * follow, and Veil then pales everything painted up to that point. Methods that take a seed make
 * their own Random from it, so the same arguments give the same choices each time. No state is
 * kept between calls.
 */
namespace Cangming.Painter.People;

/// <summary>What stands behind a person: silk, and something far and pale on it.</summary>
public static class Ground
{
    public static void FillSilk(this SKCanvas canvas, string top, string foot)
    {
        // The rectangle is the full canvas, so whatever was painted earlier is covered by the
        // wash.
        using var silk = Shapes.Svg("M0,0 H320 V400 H0Z");
        canvas.FillWash(silk, SKColor.Parse(top), SKColor.Parse(foot));
        canvas.Roughen(silk, Texture.Silk, 0.16f);
    }

    /// <summary>Moves what was painted into the distance, and gives the head some light to stand before.</summary>
    public static void Veil(this SKCanvas canvas, string colour, float strength = 0.3f)
    {
        using var air = SKColor.Parse(colour).Fade(strength).Fill();
        // Covers the full canvas, so all that was painted before is paled alike, and only what is
        // painted afterwards keeps its full colour. The higher the strength, the less of the
        // backdrop is left.
        canvas.DrawRect(0, 0, 320, 400, air);
        canvas.DrawGlow(new(162, 170), 150, 170, SKColor.Parse(colour).Light(0.4f).Fade(0.55f));
    }

    public static void DrawDisc(this SKCanvas canvas, SKPoint centre, float radius, SKColor colour)
    {
        // The glow goes beneath the disc and reaches 1.6 times as far, leaving a halo around the
        // edge: a radius of 40 gives a glow out to 64.
        canvas.DrawGlow(centre, radius * 1.6f, radius * 1.6f, colour.Fade(0.5f));
        using var disc = Shapes.Blob(centre, radius, radius, 0.01f, 1, 24);
        canvas.FillWash(disc, colour.Light(0.35f), colour);
    }

    /// <summary>A twig with its smaller twigs, and flowers on them.</summary>
    public static void DrawBranch(this SKCanvas canvas, SKColor blossom, int seed, params SKPoint[] spine)
    {
        // Every random number below comes from this one sequence, so an added, removed or moved
        // draw changes all twigs and flowers after it, even with the same seed.
        var random = new Random(seed);
        using var wood = new Ink();
        wood.Stroke(Spline.Trace(spine, 40), 7, Pressure.Falling);
        var tips = new List<SKPoint>();
        for (var i = 1; i < 9; i++)
        {
            var root = Spline.At(spine, i / 9f);
            // The direction is read from a point a little further along the spine. For the last
            // twig, i = 8, that is 0.89 + 0.1 = 0.99, still short of the end.
            var way = Spline.At(spine, i / 9f + 0.1f) - root;
            // Even twigs turn to one side and odd ones to the other, by 0.5 to 1.1 radians.
            var turn = (i % 2 == 0 ? 1 : -1) * random.Next(0.5f, 1.1f);
            // Dividing by the length of way makes the next line's product a true length, with
            // Math.Max keeping a very short way from blowing it up. The factor falls along the
            // branch: the first twig is about 27 to 53 long, the last about 15 to 30.
            var length = random.Next(24, 48) * (1.2f - i * 0.07f) / Math.Max(1, way.Length);
            // Rotates way by turn, scales it and sets it on the root.
            var tip = new SKPoint(root.X + (way.X * MathF.Cos(turn) - way.Y * MathF.Sin(turn)) * length, root.Y + (way.X * MathF.Sin(turn) + way.Y * MathF.Cos(turn)) * length);
            wood.Stroke(root, tip, random.Around(0.15f), 3, Pressure.Falling);
            // Each twig offers three places for a flower, its tip, middle and root, which makes 24
            // for the eight twigs.
            tips.Add(tip);
            tips.Add(Shapes.Middle(root, tip));
            tips.Add(root);
        }

        // All the wood is drawn at once and before the flowers, so no twig crosses a flower.
        wood.Draw(canvas, SKColor.Parse("#5A4232"));
        foreach (var tip in tips)
        {
            var place = new SKPoint(tip.X + random.Around(6), tip.Y + random.Around(6));
            // About one place in four gets a small gem in place of a flower.
            if (random.Next(4) == 0)
            {
                canvas.DrawGem(place, 2.4f, blossom);
            }
            else
            {
                canvas.DrawFlower(place, random.Next(5, 9), blossom);
            }
        }
    }

    /// <summary>Long leaves on hanging twigs.</summary>
    public static void DrawWillow(this SKCanvas canvas, float left, float right, int seed, SKColor? colour = null)
    {
        var random = new Random(seed);
        using var twigs = new Ink();
        using var leaves = new Ink();
        for (var i = 0; i < 9; i++)
        {
            // The width is cut into nine strips with one twig somewhere in each, so twigs are
            // uneven but leave no wide gap. From 0 to 96 a strip is about 10.7 wide.
            var x = left + (right - left) * (i + random.NextSingle()) / 9;
            var length = random.Next(110, 300);
            // The twig begins above the upper edge, at -10, so its start is not seen.
            SKPoint[] twig = [new(x, -10), new(x + 4, length * 0.5f), new(x - 6, length)];
            twigs.Flow(1.4f, twig);
            // The step shrinks as the twig grows, which keeps leaves roughly 9 apart: a twig of
            // 110 gets 11 leaves, one of 299 gets 29. The first 0.15 stays bare.
            for (var t = 0.15f; t < 1; t += 9f / length)
            {
                var root = Spline.At(twig, t);
                var out_ = random.Next(2) == 0 ? -1 : 1;
                leaves.Stroke(root, new(root.X + out_ * random.Next(4, 8), root.Y + random.Next(9, 14)), out_ * 0.15f, 3.2f);
            }
        }

        twigs.Draw(canvas, SKColor.Parse("#6F7F4A"));
        leaves.Draw(canvas, colour ?? SKColor.Parse("#7FAF78"));
    }

    /// <summary>Reeds in flower.</summary>
    public static void DrawPlumes(this SKCanvas canvas, SKPoint foot, int seed)
    {
        var random = new Random(seed);
        using var stalks = new Ink();
        using var plumes = new Ink();
        for (var i = 0; i < 11; i++)
        {
            var root = new SKPoint(foot.X + random.Around(60), foot.Y);
            // Tops always lie to the right of their roots, by 10 to 49, so the whole clump leans
            // one way.
            var top = new SKPoint(root.X + random.Next(10, 50), foot.Y - random.Next(150, 320));
            stalks.Stroke(root, top, 0.06f, 3).Stroke(root, new(root.X + random.Around(70), foot.Y - random.Next(70, 190)), random.Around(0.14f), 6, Pressure.Falling);
            for (var hair = 0; hair < 26; hair++)
            {
                // Runs from 0 to 25/26, placing the hairs from the top of the stalk down to about
                // 44 below it and slightly to the left.
                var t = hair / 26f;
                plumes.Stroke(new(top.X - t * 7, top.Y + t * 46), new(top.X + 12 - t * 3 + random.Around(8), top.Y + t * 46 + random.Next(8, 20)), -0.2f, 1.8f);
            }
        }

        stalks.Draw(canvas, SKColor.Parse("#7FA078"));
        plumes.Draw(canvas, SKColor.Parse("#C9A98C"));
    }

    /// <summary>Lotus leaves and flowers on their stalks.</summary>
    public static void DrawLotusPond(this SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (40f, 250f, 54f), (286f, 214f, 60f), (272f, 300f, 46f), (10f, 320f, 50f) })
        {
            using var stalk = new Ink();
            stalk.Stroke(new(x, y), new(x + 12, 410), 0.05f, 4, Pressure.Even).Draw(canvas, SKColor.Parse("#5E9272"));
            // The leaf is painted over the upper end of its stalk, so the stalk has to be drawn
            // first.
            using var leaf = Shapes.Blob(new(x, y), size, size * 0.42f, 0.22f, (int)x, 12);
            canvas.FillPlain(leaf, SKColor.Parse("#9CC8A4"), SKColor.Parse("#4F9478"));
            for (var i = 0; i < 11; i++)
            {
                // The step of 0.57 is close to a full turn divided by 11, so the veins spread
                // evenly. They end short of the rim: 0.85 of the half width and 0.33 against the
                // leaf's 0.42 in height. They go into the ink that held the stalk, which is drawn
                // again over the leaf.
                stalk.Stroke(new(x, y), new(x + MathF.Cos(i * 0.57f) * size * 0.85f, y + MathF.Sin(i * 0.57f) * size * 0.33f), 0.03f, 1.5f, Pressure.Falling);
            }

            stalk.Draw(canvas, Palette.GreenInk.Fade(0.4f));
        }

        foreach (var (x, y, size) in new[] { (50f, 130f, 1f), (284f, 110f, 0.8f) })
        {
            using var stalk = new Ink();
            stalk.Stroke(new(x, y), new(x - 8, 300), 0.04f, 3.4f, Pressure.Even).Draw(canvas, SKColor.Parse("#5E9272"));
            // Outer petals come first and the upright one last, so each pair overlaps the one
            // outside it. All turn about the foot of the flower, since the canvas is moved there
            // before it is rotated.
            foreach (var turn in new[] { -62, 62, -36, 36, 0 })
            {
                canvas.Save();
                canvas.Translate(x, y);
                canvas.RotateDegrees(turn);
                canvas.Scale(size);
                using var petal = Shapes.Svg("M0,4 C-16,-8 -14,-30 0,-46 C14,-30 16,-8 0,4Z");
                canvas.FillPlain(petal, SKColor.Parse("#E79A9A"), SKColor.Parse("#F8E4DC"));
                canvas.DrawInk(petal, 1.2f, SKColor.Parse("#B05A58"));
                canvas.Restore();
            }
        }
    }

    public static void DrawStars(this SKCanvas canvas, int seed)
    {
        var random = new Random(seed);
        using var stars = new Ink();
        for (var i = 0; i < 60; i++)
        {
            var size = random.Next(0.6f, 1.8f);
            // Whole-number places from 0 to 319 across and 0 to 299 down, so the lowest quarter of
            // the canvas has no stars.
            stars.Dot(new(random.Next(0, 320), random.Next(0, 300)), size, size);
        }

        stars.Draw(canvas, Palette.Mist.Fade(0.85f));
    }
}
