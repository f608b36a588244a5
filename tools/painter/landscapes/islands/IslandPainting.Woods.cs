/*
 * Plants trees as entries in the shared sights list. AddWood fills an oval and AddRim follows the
 * outline of the grass; both leave the choice of drawing to AddTree, and TallnessOf supplies the
 * usual height of a kind. Each tree is sorted on its own, so woods mix correctly with rocks and
 * roofs nearby.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    /// <summary>Trees that cover an oval; where it has a height, they climb a hill.</summary>
    private void AddWood(Oval oval, string kind, float height)
    {
        if (height > 0)
        {
            // Sorted by the back edge of the oval, so the hill is painted before the trees that
            // climb it.
            sights.Add((oval.Y - oval.RadiusY, () => new Mountain(oval.Centre, oval.RadiusX * 2, height, (int)oval.X) { Rocks = [Rock.Green], Steepness = 0.7f, Folds = 5, Depth = 0.2f }.Draw(canvas)));
        }

        // How far the middle of the wood is raised. A hill of 200 lifts it by 160; without a hill,
        // reeds and palms stay flat and other woods bulge a little.
        var dome = height > 0 ? height * 0.8f : kind is "reeds" or "palms" ? 0 : oval.RadiusY * 0.45f;
        var tall = TallnessOf(kind) * near;
        // Fewer trees as they grow taller. Pines at 68 in an oval of 200 by 100 come to 90. The
        // kind must be known to TallnessOf, as a height of 0 would make the count infinite.
        var count = oval.RadiusX * oval.RadiusY * 3.1f / (tall * tall * (kind == "palms" ? 0.5f : 0.15f));
        for (var i = 0; i < count; i++)
        {
            var place = oval.Within(random, 0.97f);
            var (across, down) = ((place.X - oval.X) / oval.RadiusX, (place.Y - oval.Y) / oval.RadiusY);
            // Full in the middle and zero at the left and right tips, but still 0.4 of the dome at
            // the front and back edges.
            var lift = dome * MathF.Max(0, 1 - across * across - down * down * 0.6f);
            // Sorted by the y on the ground, not the raised one, or trees high on the hill would
            // fall behind those at its back.
            AddTree(kind, new(place.X, place.Y - lift), tall * random.Next(0.75f, 1.15f), place.Y);
        }

        if (kind == "forest")
        {
            // Lies in front of most of the wood, yet the trees nearest to the viewer are sorted
            // after it and stay clear.
            sights.Add((oval.Y + oval.RadiusY * 0.35f, () => canvas.DrawMist(new(oval.X, oval.Y - dome * 0.3f), oval.RadiusX * 2.2f, oval.RadiusY * 0.4f, (int)oval.Y, 0.8f)));
        }
    }

    private void AddTree(string kind, SKPoint foot, float height, float front)
    {
        // Taken when the tree is added, so its shape does not depend on the order of drawing.
        var seed = random.Next();
        sights.Add((front, kind switch
        {
            "firs" => () => canvas.DrawFir(foot, height, seed),
            "forest" => () => canvas.DrawLeafTree(foot, height, seed),
            "bamboo" => () => canvas.DrawBamboo(foot, height, seed),
            "palms" => () => canvas.DrawPalm(foot, height, seed),
            "bush" => () => canvas.DrawBush(foot, height, seed),
            "reeds" => () => canvas.DrawReeds(foot, height, seed),
            _ => () => canvas.DrawPine(foot, height, seed),
        }));
    }

    /// <summary>Groves and bushes on the rim of the grass, where nobody builds: high ones behind, low ones in front.</summary>
    private void AddRim(List<SKPoint[]> rim)
    {
        // The rim takes the first kind of wood found on the island, or pines if there is none.
        var kind = layout.Blocked.Select(place => place.Kind).FirstOrDefault(kind => TallnessOf(kind) > 0, "pines");
        foreach (var line in rim)
        {
            for (var i = 0; i < line.Length; i += 2)
            {
                var place = line[i];
                // The noise opens long gaps between groves, and the random test thins out what is
                // left.
                if (Noise.At(place.X / 150, place.Y / 100, layout.StaticRes + 9) < 0.1f || random.NextSingle() < 0.35f)
                {
                    continue;
                }

                // The grass lies to the left of its outline: a line that runs left has it in front.
                var behind = line[(i + 3) % line.Length].X < place.X;
                // Moves trees at the back down and bushes at the front up, so both stand on the
                // grass.
                var inwards = behind ? 8 : -6;
                var tall = (behind ? 66 : 26) * near * random.Next(0.7f, 1.2f);
                // Reeds stay reeds in front as well, at the height of a bush.
                AddTree(behind || kind == "reeds" ? kind : "bush", new(place.X + random.Around(26), place.Y + inwards + random.Around(7)), tall, place.Y + inwards);
            }
        }
    }

    /// <summary>
    /// Also serves as the test for a wood, as in DrawWilds and Beyond: a new kind of tree needs a
    /// height here, a case in AddTree and one in Add.
    /// </summary>
    private static float TallnessOf(string kind) => kind switch
    {
        "pines" => 68,
        "firs" => 62,
        "forest" => 76,
        "bamboo" => 82,
        "palms" => 92,
        "reeds" => 34,
        _ => 0,
    };
}
