/*
 * Queues loose stones, dunes and cold lava in the shared sights list. AddStones chooses what a
 * place needs and then strews stones over it whatever its kind. Positions, sizes and the seeds of
 * stones are drawn from random when a sight is added, but the cracks in the lava only when
 * DrawSights runs the action.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    private void AddStones(Oval oval, string kind)
    {
        if (kind == "dunes")
        {
            AddDunes(oval);
        }
        else if (kind == "lava")
        {
            // Sorted by the back edge of the oval, so that the stones strewn within it are painted
            // on top of the lava.
            sights.Add((oval.Y - oval.RadiusY, () => DrawColdLava(oval)));
        }

        var count = kind switch { "lava" => 10, "dunes" => 3, _ => 12 };
        for (var i = 0; i < count; i++)
        {
            var place = oval.Within(random, 0.85f);
            // The cap of 150 stops wide ovals from growing giant stones: with near at 1, the size
            // stays between 24 and 63.
            var size = Math.Min(oval.RadiusX, 150) * random.Next(0.16f, 0.42f) * MathF.Sqrt(near);
            AddStone(place, size);
        }
    }

    private void AddStone(SKPoint place, float size)
    {
        var seed = random.Next();
        // The seed also picks the rock; Next gives no negative number, so the remainder is a valid
        // index.
        sights.Add((place.Y, () => canvas.DrawStone(place, size, seed, climate.Rocks[seed % climate.Rocks.Length])));
    }

    private void AddDunes(Oval oval)
    {
        for (var i = 0; i < 7; i++)
        {
            var place = oval.Within(random, 0.7f);
            var width = oval.RadiusX * random.Next(0.5f, 0.9f);
            sights.Add((place.Y, () =>
            {
                var height = width * 0.28f;
                // The crest sits right of the middle, which leaves a long slope on the left and a
                // short one on the right. Invariant formatting is needed because a decimal comma
                // would break the numbers of the path.
                using var dune = Shapes.Svg(FormattableString.Invariant($"M{place.X - width / 2},{place.Y} Q{place.X - width * 0.1f},{place.Y - height * 0.9f} {place.X + width * 0.12f},{place.Y - height} Q{place.X + width * 0.2f},{place.Y - height * 0.4f} {place.X + width / 2},{place.Y} Q{place.X},{place.Y + height * 0.4f} {place.X - width / 2},{place.Y}Z"));
                canvas.FillMineral(dune, climate.Sand[0].Light(0.3f), climate.Sand[0], climate.Sand[1]);
                canvas.DrawInk(dune, 2 * near, Palette.Earth.Fade(0.6f));
            }
            ));
        }
    }

    private void DrawColdLava(Oval oval)
    {
        // Shaped by the position alone, so the tongue does not change with the state of random.
        using var tongue = Shapes.Blob(oval.Centre, oval.RadiusX, oval.RadiusY, 0.35f, (int)oval.X, 22);
        canvas.FillMineral(tongue, SKColor.Parse("#4A3E3C"), SKColor.Parse("#39302F"), SKColor.Parse("#544843"));
        using var ink = new Ink();
        for (var i = 0; i < 34; i++)
        {
            var place = oval.Within(random, 0.8f);
            ink.Stroke(new(place.X - 30, place.Y), new(place.X + 30, place.Y + random.Around(8)), -0.3f, 3);
        }

        ink.Draw(canvas, SKColor.Parse("#8C776B").Fade(0.7f));
        // The outline comes last and covers the ends of cracks that run over the edge.
        canvas.DrawInk(tongue, 3 * near, SKColor.Parse("#1A1614"));
    }
}
