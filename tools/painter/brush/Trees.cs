/*
 * Paints pines, leaf trees and bamboo upwards from a foot, with sizes in proportion to the height.
 * Wood is drawn before foliage, so the leaves cover the ends of branches. DrawPine plans its
 * clouds first and then hands each to DrawNeedles with a seed taken from its own Random. Pines and
 * leaf trees gain detail above certain heights. Adding or moving a random call reshapes trees that
 * keep their seed.
 */
namespace Cangming.Painter.Brush;

/// <summary>Trees that stand on a point, as high as told; the seed gives each its own shape.</summary>
public static class Trees
{
    /// <summary>A crooked trunk that carries flat clouds of needles.</summary>
    public static void DrawPine(this SKCanvas canvas, SKPoint foot, float height, int seed)
    {
        var random = new Random(seed);
        var lean = random.Around(0.22f) * height;
        var top = new SKPoint(foot.X + lean, foot.Y - height * 0.86f);
        using var ink = new Ink();
        // The trunk first swings against its lean and then back: a lean of 20 puts the points at
        // −10, +18 and +20 from the foot. The soft curve only passes near the two middle ones.
        SKPoint[] trunk = [foot, new(foot.X - lean * 0.5f, foot.Y - height * 0.3f), new(foot.X + lean * 0.9f, foot.Y - height * 0.6f), top];
        using var bark = Shapes.Soft(false, trunk);
        ink.Stroke(bark, height * 0.085f, Pressure.Falling);
        var layers = height > 30 ? 5 : 4;
        var needles = new List<(SKPoint Centre, float Radius)>();
        for (var i = 0; i < layers; i++)
        {
            var t = i / (layers - 1f);
            var reach = height * (0.34f - 0.18f * t);
            // The top cloud stays in line with the trunk, while those below alternate, the lowest
            // to the right. At height 100 that one has a radius of 34 and lies about 15 to 29 to
            // the side.
            var side = i == layers - 1 ? 0 : (i % 2 == 0 ? 1 : -1) * reach * random.Next(0.45f, 0.85f);
            var level = foot.Y - height * (0.42f + 0.5f * t);
            var centre = new SKPoint(foot.X + lean * (0.4f + 0.6f * t) + side, level);
            // The branch starts a tenth of the height below its cloud and rises into the centre,
            // where the needles will hide its end.
            ink.Stroke(new(foot.X + lean * t * 0.8f, level + height * 0.1f), centre, 0.1f, height * 0.035f, Pressure.Falling);
            needles.Add((centre, reach));
        }

        ink.Draw(canvas, SKColor.Parse("#4A3420"));
        // The clouds waited in the list until all the bark was drawn; painting them in the first
        // loop would put branches over needles.
        foreach (var (centre, radius) in needles)
        {
            DrawNeedles(canvas, centre, radius, random.Next(), height);
        }
    }

    /// <summary>A round crown of leaf clumps, lit from above.</summary>
    public static void DrawLeafTree(this SKCanvas canvas, SKPoint foot, float height, int seed, SKColor? leaves = null)
    {
        var random = new Random(seed);
        var colour = leaves ?? random.Pick(SKColor.Parse("#2F7A5A"), SKColor.Parse("#3F8A63"), SKColor.Parse("#5A9560"));
        using var ink = new Ink();
        ink.Stroke(foot, new(foot.X + height * random.Around(0.06f), foot.Y - height * 0.6f), random.Around(0.08f), height * 0.08f, Pressure.Falling);
        ink.Draw(canvas, SKColor.Parse("#4A3420"));
        var clumps = height > 30 ? 9 : 5;
        // Clumps go from low to high, and the higher ones are lighter, so the lit top overlaps the
        // shaded part below.
        for (var i = 0; i < clumps; i++)
        {
            var t = i / (clumps - 1f);
            // The sine runs from 0.25π to 0.85π, so the greatest sideways shift is about 0.18 of
            // the height at the bottom, 0.26 a little below the middle and 0.12 at the top.
            var wide = MathF.Sin(MathF.PI * (0.25f + 0.6f * t)) * 0.26f * height;
            var centre = new SKPoint(foot.X + random.Next(-wide, wide), foot.Y - height * (0.42f + 0.42f * t));
            var radius = height * random.Next(0.13f, 0.19f);
            using var clump = Shapes.Blob(centre, radius * 1.15f, radius * 0.85f, 0.35f, random.Next(), 9);
            canvas.FillPlain(clump, colour.Light(0.16f + 0.2f * t), colour, colour.Dark(0.28f));
            if (height > 24)
            {
                canvas.DrawInk(clump, height * 0.012f, Palette.GreenInk.Fade(0.45f));
            }
        }
    }

    /// <summary>Slender canes that bend one way, with sprays of hanging leaves.</summary>
    public static void DrawBamboo(this SKCanvas canvas, SKPoint foot, float height, int seed)
    {
        var random = new Random(seed);
        // One Ink for each colour: strokes from all canes mix freely here, yet are painted as
        // canes, then dark leaves, then light ones.
        using var canes = new Ink();
        using var shade = new Ink();
        using var light = new Ink();
        for (var cane = 0; cane < 5; cane++)
        {
            var start = new SKPoint(foot.X + (cane - 2) * 0.085f * height + random.Around(0.04f) * height, foot.Y + random.Around(0.04f) * height);
            var tall = height * random.Next(0.7f, 1);
            var bend = tall * random.Next(0.14f, 0.3f);
            // The square keeps the cane upright at the ground and bends it more as it rises:
            // halfway up it has only a quarter of its bend.
            SKPoint At(float t) => new(start.X + bend * t * t, start.Y - tall * t);
            canes.Stroke([At(0), At(0.25f), At(0.5f), At(0.75f), At(1)], Math.Max(1, height * 0.022f), Pressure.Falling);
            // Sprays sit at 0.36, 0.49, 0.62, 0.75 and 0.88 of the cane; the next step, 1.01, is
            // past the tip.
            for (var t = 0.36f; t <= 1; t += 0.13f)
            {
                // The sideways scatter narrows towards the tip, its factor falling from 0.94 at
                // the lowest spray to 0.42 at the highest.
                var spray = At(t) + new SKPoint(random.Around(0.13f) * height * (1.3f - t), random.Around(0.03f) * height);
                for (var leaf = -2; leaf <= 2; leaf++)
                {
                    // The five leaves end between 0.59 of their length to the left and 1.09 to the
                    // right. The middle one hangs lowest, by 0.9 of its length against 0.46 for
                    // the outer ones.
                    var length = height * random.Next(0.08f, 0.13f);
                    (random.Next(2) == 0 ? shade : light).Stroke(spray, new(spray.X + length * (0.25f + leaf * 0.42f), spray.Y + length * (0.9f - 0.22f * Math.Abs(leaf))), leaf * 0.06f, Math.Max(1, height * 0.026f));
                }
            }
        }

        canes.Draw(canvas, SKColor.Parse("#6F8F48"));
        shade.Draw(canvas, random.Pick(SKColor.Parse("#3F8458"), SKColor.Parse("#4A8C50")));
        light.Draw(canvas, random.Pick(SKColor.Parse("#7DB36A"), SKColor.Parse("#8FBF72")));
    }

    /// <summary>A flat cloud of needles; a great tree shows them one by one.</summary>
    private static void DrawNeedles(SKCanvas canvas, SKPoint centre, float radius, int seed, float height)
    {
        var random = new Random(seed);
        // A small tree gets one plain blob for each cloud; a height of exactly 30 already gets
        // fans.
        if (height < 30)
        {
            using var tuft = Shapes.Blob(centre, radius, radius * 0.42f, 0.3f, seed, 11);
            canvas.FillPlain(tuft, SKColor.Parse("#5FA67F"), SKColor.Parse("#2F7A5C"), Palette.Moss);
            return;
        }

        // Fans of needles side by side, the nearer ones lower and lighter.
        var fans = Math.Clamp((int)(height / 28), 3, 8);
        for (var i = 0; i < fans; i++)
        {
            // Spaces the fans evenly inside −1 to 1: four of them stand at −0.75, −0.25, 0.25 and
            // 0.75. The next lines use this to make the outer fans lower and smaller.
            var side = (i + 0.5f) / fans * 2 - 1;
            var place = new SKPoint(centre.X + side * radius * 0.68f, centre.Y - (1 - side * side) * radius * 0.16f + random.Around(0.05f) * radius);
            var size = radius * (0.62f - 0.16f * MathF.Abs(side)) * random.Next(0.85f, 1.1f);
            using var fan = Shapes.Blob(place, size, size * 0.48f, 0.35f, random.Next(), 11);
            canvas.FillPlain(fan, SKColor.Parse("#63A983"), SKColor.Parse("#2F7A5C"), Palette.Moss.Dark(0.1f));
            using var ink = new Ink();
            // From just past π to 2π is the upper half of the oval, as Y grows downwards, so the
            // needles point up and outwards.
            for (var angle = MathF.PI * 1.02f; angle < MathF.Tau; angle += 0.3f)
            {
                var from = new SKPoint(place.X + MathF.Cos(angle) * size * 0.25f, place.Y + size * 0.2f);
                ink.Stroke(from, new(place.X + MathF.Cos(angle) * size, place.Y + MathF.Sin(angle) * size * 0.5f), random.Around(0.05f), Math.Max(0.8f, height * 0.008f));
            }

            // Inked fan by fan, so that the next fan covers the needles it overlaps.
            ink.Draw(canvas, Palette.GreenInk.Fade(0.45f));
        }
    }
}
