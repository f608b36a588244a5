/*
 * Lays out and paints the footpaths. Routes joins the sites into chains of stops, Meander turns
 * each chain into a smooth line of points, and Bank derives the two edges from that line.
 * DrawPaths then paints in layers across all paths: soft verge, inked edges, beds, and at last
 * stepping stones and bridges.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    /// <summary>Footpaths that pass the places where buildings may stand from the start, and lead on into hills and woods.</summary>
    private void DrawPaths()
    {
        // The list is built once, since the verges, banks, flags and bridges all have to follow
        // the same points.
        var paths = Routes().Select(Meander).ToList();
        var earth = climate.IsCold ? climate.Sand[2] : climate.Sand[1].Mix(Palette.Ochre, 0.4f).Mix(climate.Grass[2], 0.2f);
        using var worn = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        using var verge = earth.Mix(climate.Grass[2], 0.5f).Fade(0.5f).Line(30);
        verge.MaskFilter = worn;
        foreach (var path in paths)
        {
            using var line = Shapes.Soft(false, path);
            canvas.DrawPath(line, verge);
        }

        var banks = paths.Select(path => (Left: Bank(path, -1), Right: Bank(path, 1))).ToList();
        using var ink = new Ink();
        foreach (var (left, right) in banks)
        {
            Break(ink, left, 0.75f, 3.4f * near);
            Break(ink, right, 0.75f, 3.4f * near);
        }

        ink.Draw(canvas, earth.Dark(0.5f).Fade(0.7f));
        // Beds are filled after the ink of all banks, so where two paths meet the fill covers the
        // edge lines inside the junction.
        foreach (var (left, right) in banks)
        {
            // One edge runs forward and the other backward, which makes the outline go round the
            // bed instead of crossing it.
            using var bed = Shapes.Straight(true, [.. left, .. right.Reverse()]);
            canvas.FillMineral(bed, earth.Light(0.05f));
            canvas.Roughen(bed, Texture.Wash, 0.3f, 0.4f);
        }

        foreach (var path in paths)
        {
            if (scale == 1)
            {
                DrawFlags(path, earth);
            }

            // Bridges come after all beds, which would otherwise cover the planks.
            DrawBridges(path);
        }
    }

    /// <summary>Each place is joined to the nearest that is joined already; a route runs on for as long as it can.</summary>
    private List<List<SKPoint>> Routes()
    {
        var places = layout.Sites.Where(site => site.Type < 3).Select(site => layout.PointOf(site.Centre)).ToList();
        // With no site there is nothing to join, and a single site also leaves the list of routes
        // empty, so no path is drawn.
        var joined = places.Take(1).ToList();
        var routes = new List<List<SKPoint>>();
        while (joined.Count < places.Count)
        {
            // Picks the shortest link between any joined place and any place still left out, so
            // each round joins exactly one more.
            var (from, to) = joined.SelectMany(from => places.Except(joined).Select(to => (from, to))).MinBy(pair => (pair.to - pair.from).Length);
            // A link from the last stop of a route extends it; any other starts a branch. If A
            // leads to B and B to C, the route is A, B, C, and a later link from B to D becomes B,
            // D.
            if (routes.Find(route => route[^1] == from) is { } onwards)
            {
                onwards.Add(to);
            }
            else
            {
                routes.Add([from, to]);
            }

            joined.Add(to);
        }

        // A place that occurs once is a loose end. With A, B, C and B, D these are A, C and D, so
        // the branch is not led on from B.
        var ends = places.Where(place => routes.Sum(route => route.Count(stop => stop == place)) == 1).ToList();
        foreach (var route in routes)
        {
            // Beyond yields null when nothing suitable lies ahead, thanks to its cast to a
            // nullable point, and the route then starts at the site. Otherwise the new stop lies
            // three quarters of the way from the site to the centre of the hill or wood.
            if (ends.Contains(route[0]) && Beyond(route[0], route[1]) is { } first)
            {
                route.Insert(0, first);
            }

            // Needs no test for a loose end: a link from a last stop extends the route, so no
            // branch can start there.
            if (Beyond(route[^1], route[^2]) is { } last)
            {
                route.Add(last);
            }
        }

        return routes;
    }

    /// <summary>The nearest hill or wood ahead of a path's end, if one is near.</summary>
    private SKPoint? Beyond(SKPoint end, SKPoint before) => layout.Blocked
        .Where(place => place.Height > 0 || TallnessOf(place.Kind) > 0 || place.Kind is "rocks" or "dunes")
        .Select(place => layout.OvalOf(place.Area))
        .Where(oval => oval.Depth(end.X, end.Y) > -280 && (oval.Centre - before).Length > (oval.Centre - end).Length)
        .OrderByDescending(oval => oval.Depth(end.X, end.Y))
        .Select(oval => (SKPoint?)Shapes.Middle(oval.Centre, Shapes.Middle(oval.Centre, end))).FirstOrDefault();

    private SKPoint[] Meander(List<SKPoint> route)
    {
        // Each leg starts where the one before it ended, so its first point is dropped to avoid
        // doubles.
        SKPoint[] points = [route[0], .. route.Zip(route.Skip(1), Wander).SelectMany(leg => leg.Skip(1))];
        // Feet cut corners.
        for (var round = 0; round < 3; round++)
        {
            for (var i = 1; i < points.Length - 1; i++)
            {
                // Moves a point halfway to the middle of its neighbours: 0, 8, 0 becomes 0, 4, 0.
                // The first and last points stay, so the path still reaches its stops.
                points[i] = Shapes.Middle(points[i], Shapes.Middle(points[i - 1], points[i + 1]));
            }
        }

        using var line = Shapes.Soft(false, points);
        // Bank and DrawFlags count in these traced points, not in stops, so a change here also
        // changes their taper and spacing.
        return Shapes.Trace(line, 6).First();
    }

    /// <summary>One edge of a path. Seen at a slant, a path is narrower where it runs across.</summary>
    private SKPoint[] Bank(SKPoint[] path, int side) => [.. path.Select((place, i) =>
    {
        var way = SKPoint.Normalize(path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)]);
        // Starts at 9/14 of the full width and reaches it at the sixth point; at the far end it
        // shrinks to 2/14, so the path runs out almost to a tip.
        var end = Math.Min(1, Math.Min(i + 9, path.Length + 1 - i) / 14f);
        var half = side * end * MathF.Sqrt(near) * (13 + 8 * Noise.Layered(place.X / 46, place.Y / 30, 3, 40 + side));
        // Steps sideways from the path, with the vertical part cut to 0.62: a half width of 13
        // stays 13 on a path that runs downwards and becomes about 8 on one that runs across.
        return new SKPoint(place.X - way.Y * half, place.Y + way.X * half * 0.62f);
    })];

    /// <summary>Stepping stones in stretches, and grass that leans in from the sides.</summary>
    private void DrawFlags(SKPoint[] path, SKColor earth)
    {
        using var grass = new Ink();
        for (var i = 2; i < path.Length - 2; i += 3)
        {
            var place = path[i] + new SKPoint(random.Around(5), random.Around(3));
            if (coast.Grass(place.X, place.Y) < 12)
            {
                continue;
            }

            // Only the stones depend on this noise; the tufts below grow along the bare stretches
            // too.
            if (Noise.At(place.X / 110, place.Y / 70, 44) > -0.12f)
            {
                using var flag = Shapes.Blob(place, random.Next(6f, 10f), random.Next(3.6f, 5.4f), 0.4f, random.Next(), 7);
                canvas.FillPlain(flag, Palette.Parchment.Mix(earth, 0.2f), SKColor.Parse("#A9B5A0"));
                canvas.DrawInk(flag, 1.2f, earth.Dark(0.6f).Fade(0.75f));
            }

            var tuft = place + new SKPoint(random.Pick(-1, 1) * random.Next(12f, 22f), random.Pick(-9, 13));
            for (var blade = -2; blade <= 2; blade++)
            {
                grass.Stroke(tuft, new(tuft.X + blade * 3.4f + random.Around(2), tuft.Y - random.Next(6f, 13f)), blade * 0.08f, 2, Pressure.Falling);
            }
        }

        grass.Draw(canvas, climate.Grass[0].Dark(0.2f).Fade(0.85f));
    }
}
