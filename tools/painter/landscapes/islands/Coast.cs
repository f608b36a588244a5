namespace Cangming.Painter.Landscapes;

/// <summary>
/// How far each point lies within the grass and within the beach. The grass covers at least the land of the layout,
/// so that every place to build on lies on it.
/// </summary>
public sealed class Coast
{
    /// <summary>How far a river bends to either side.</summary>
    private const float Sway = 20;

    private readonly int seed;
    private readonly Oval[] land;
    private readonly List<Water> waters = [];

    private sealed record Water(Oval[] Parts, float Rim, bool Winds)
    {
        public float Depth(float x, float y) => Melted(Parts, Winds ? x + Bend(Parts[0], y) : x, y, 24);

        /// <summary>A river bends less towards its ends, and so stays on the ground that it may take.</summary>
        private static float Bend(Oval river, float y)
        {
            var end = (y - river.Y) / river.RadiusY;
            return Sway * MathF.Sin(y / 75) * MathF.Sqrt(Math.Max(0, 1 - end * end));
        }
    }

    public Coast(Layout layout)
    {
        seed = layout.StaticRes;
        land = [.. layout.Land.Select(layout.OvalOf)];
        foreach (var place in layout.Blocked.Where(place => RimOf(place.Kind) > 0))
        {
            var (oval, winds) = (layout.OvalOf(place.Area), place.Kind == "river");
            waters.Add(new([winds ? oval with { RadiusX = oval.RadiusX - Sway } : oval, .. Mouths(oval)], RimOf(place.Kind), winds));
        }
    }

    /// <summary>How far the nearest water within the land is.</summary>
    public float ToWater(float x, float y) => waters.Select(water => -water.Depth(x, y)).DefaultIfEmpty(float.MaxValue).Min();

    /// <summary>Depth within the grass; negative on beaches and water.</summary>
    public float Grass(float x, float y)
    {
        var depth = Land(x, y) + 12 + 10 * Noise.Layered(x / 90, y / 60, 2, seed);
        foreach (var water in waters)
        {
            depth = Math.Min(depth, 5 - water.Depth(x, y) + 5 * Noise.At(x / 40, y / 30, 3));
        }

        return depth;
    }

    /// <summary>Depth within what the sea does not cover; negative in water.</summary>
    public float Dry(float x, float y)
    {
        var wide = 58 + 46 * Noise.Layered(x / 260, y / 200, 3, seed + 50);
        var depth = Land(x, y) + Math.Max(26, wide);
        foreach (var water in waters)
        {
            depth = Math.Min(depth, water.Rim * (1 + 0.35f * Noise.Layered(x / 70, y / 50, 2, 7)) - water.Depth(x, y));
        }

        return depth;
    }

    /// <summary>A water that reaches the coast opens to the sea.</summary>
    private IEnumerable<Oval> Mouths(Oval water)
    {
        foreach (var (x, y) in new[] { (0, -1), (0, 1), (1, 0), (-1, 0) })
        {
            var edge = new SKPoint(water.X + x * water.RadiusX, water.Y + y * water.RadiusY);
            var (wide, deep) = (Math.Min(water.RadiusX, water.RadiusY) * 0.75f + 20, 80 + Math.Min(water.RadiusX, water.RadiusY) * 0.6f);
            if (Land(edge.X, edge.Y) < 10)
            {
                yield return new(edge.X + x * 80, edge.Y + y * 80, x == 0 ? wide : deep, x == 0 ? deep : wide);
            }
        }
    }

    private float Land(float x, float y) => Melted(land, x, y, 90);

    /// <summary>Depth within ovals that flow together where they meet, the further the longer the reach.</summary>
    private static float Melted(Oval[] ovals, float x, float y, float reach)
    {
        var depth = float.MinValue;
        foreach (var oval in ovals)
        {
            var other = oval.Depth(x, y);
            var near = Math.Max(0, reach - MathF.Abs(depth - other)) / reach;
            depth = Math.Max(depth, other) + near * near * reach / 4;
        }

        return depth;
    }

    /// <summary>How wide the sand around a water is; 0 for what is no water.</summary>
    private static float RimOf(string kind) => kind switch
    {
        "water" or "lake" or "river" => 16,
        "bay" or "lagoon" => 56,
        _ => 0,
    };
}
