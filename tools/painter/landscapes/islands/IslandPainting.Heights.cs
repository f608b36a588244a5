/*
 * Queues the high ground in the shared sights list: single mountains, ridges made of several, and
 * a cliff with its side peaks. Nothing is painted here at once; each entry holds a y to sort by
 * and an action that DrawSights runs later, from back to front.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    private void AddMountain(Oval oval, float height, int seed, Rock[] rocks, float steepness, int folds) => sights.Add((oval.Y, () =>
    {
        canvas.DrawShadow(new(oval.X - oval.RadiusX * 0.9f, oval.Y - oval.RadiusY * 0.4f, oval.X + oval.RadiusX * 1.05f, oval.Y + oval.RadiusY * 0.75f), 26, 0.4f);
        new Mountain(oval.Centre, oval.RadiusX * 2, height, seed)
        {
            Rocks = rocks,
            Steepness = steepness,
            Folds = folds,
            Depth = oval.RadiusY / oval.RadiusX * 0.7f,
        }.Draw(canvas);
        // Only a high mountain gets a band of mist across its flank: at 600 it hangs 270 above the
        // centre of the oval. The thin mist at the foot comes last and hides the base.
        if (height > 500)
        {
            canvas.DrawMist(new(oval.X, oval.Y - height * 0.45f), oval.RadiusX * 2.2f, height * 0.07f, seed, 0.75f);
        }

        canvas.DrawMist(new(oval.X, oval.Y - height * 0.06f), oval.RadiusX * 2, height * 0.06f, seed + 1, 0.5f);
    }
    ));

    /// <summary>Peaks in a row that rise and sink like a back.</summary>
    private void AddRidge(Oval oval, float height, int seed)
    {
        const int Peaks = 5;
        for (var i = 0; i < Peaks; i++)
        {
            // Runs over -1, -0.5, 0, 0.5 and 1. The factor for the height is largest at t = 0,
            // 0.924, and falls to 0.544 on the left and 0.696 on the right.
            var t = i / (Peaks - 1f) * 2 - 1;
            var part = new Oval(oval.X + t * oval.RadiusX * 0.85f, oval.Y + oval.RadiusY * 0.3f * MathF.Cos(oval.X / 300 + t * 3), oval.RadiusX * 0.46f, oval.RadiusY * 0.7f);
            AddMountain(part, height * (1 - 0.38f * MathF.Abs(t - 0.2f)), seed + i, climate.Rocks, 1.1f, 7);
        }
    }

    /// <summary>A table mountain with woods on top and two waterfalls.</summary>
    private void AddCliff(Oval oval, float height, int seed)
    {
        // The side peaks lie 20 and 30 lower than the cliff, so they sort after it and overlap its
        // flanks.
        AddMountain(new(oval.X - oval.RadiusX * 0.82f, oval.Y + 20, oval.RadiusX * 0.36f, oval.RadiusY * 0.7f), height * 0.62f, seed + 1, climate.Rocks, 1.6f, 8);
        AddMountain(new(oval.X + oval.RadiusX * 0.97f, oval.Y + 30, oval.RadiusX * 0.17f, oval.RadiusY * 0.4f), height * 0.3f, seed + 2, climate.Rocks, 1.2f, 5);
        sights.Add((oval.Y, () => DrawCliff(oval, height, seed)));
    }

    private void DrawCliff(Oval oval, float height, int seed)
    {
        var rock = new Rock(Palette.GreenInk, Palette.Azurite, Palette.Malachite, SKColor.Parse("#6FAE86"), Palette.Ochre);
        new TableMountain(oval, height, 1, rock, climate.Grass, seed) { Falls = [(-0.22f, 40), (0.44f, 30)] }.Draw(canvas);
        // Sorted so that nearer pines cover those behind. The sort reads all the places from
        // random before the first pine takes its seed.
        foreach (var place in Enumerable.Range(0, 110).Select(_ => oval.Within(random, 0.8f)).OrderBy(place => place.Y))
        {
            // Moves a place from the ground oval up to the table top and flattens its spread in
            // depth to three quarters.
            canvas.DrawPine(new(place.X, oval.Y - height + oval.RadiusY * 0.95f + (place.Y - oval.Y) * 0.75f), 58 * near, random.Next());
        }
    }
}
