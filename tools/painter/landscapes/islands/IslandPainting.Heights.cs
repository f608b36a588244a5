namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    private void AddMountain(Oval oval, float height, int seed, Rock[] rocks, float steepness, int folds) => _sights.Add((oval.Y, () =>
    {
        canvas.DrawShadow(new(oval.X - oval.RadiusX * 0.9f, oval.Y - oval.RadiusY * 0.4f, oval.X + oval.RadiusX * 1.05f, oval.Y + oval.RadiusY * 0.75f), 26, 0.4f);
        new Mountain(oval.Centre, oval.RadiusX * 2, height, seed)
        {
            Rocks = rocks, Steepness = steepness, Folds = folds, Depth = oval.RadiusY / oval.RadiusX * 0.7f,
        }.Draw(canvas);
        if (height > 500)
            canvas.DrawMist(new(oval.X, oval.Y - height * 0.45f), oval.RadiusX * 2.2f, height * 0.07f, seed, 0.75f);
        canvas.DrawMist(new(oval.X, oval.Y - height * 0.06f), oval.RadiusX * 2, height * 0.06f, seed + 1, 0.5f);
    }));

    /// <summary>Peaks in a row that rise and sink like a back.</summary>
    private void AddRidge(Oval oval, float height, int seed)
    {
        const int Peaks = 4;
        for (var i = 0; i < Peaks; i++)
        {
            var t = i / (Peaks - 1f) * 2 - 1;
            var part = new Oval(oval.X + t * oval.RadiusX * 0.66f, oval.Y + oval.RadiusY * 0.25f * MathF.Cos(t * 5 + seed), oval.RadiusX * 0.42f, oval.RadiusY * 0.75f);
            AddMountain(part, height * (1 - 0.38f * MathF.Abs(t - 0.2f)), seed + i, _climate.Rocks, 1.5f, 8);
        }
    }

    /// <summary>A table mountain with woods on top and two waterfalls.</summary>
    private void AddCliff(Oval oval, float height, int seed)
    {
        AddMountain(new(oval.X - oval.RadiusX * 0.82f, oval.Y + 20, oval.RadiusX * 0.36f, oval.RadiusY * 0.7f), height * 0.62f, seed + 1, _climate.Rocks, 1.6f, 8);
        AddMountain(new(oval.X + oval.RadiusX * 0.97f, oval.Y + 30, oval.RadiusX * 0.17f, oval.RadiusY * 0.4f), height * 0.3f, seed + 2, _climate.Rocks, 1.2f, 5);
        _sights.Add((oval.Y, () => DrawCliff(oval, height, seed)));
    }

    private void DrawCliff(Oval oval, float height, int seed)
    {
        var mountain = new TableMountain(oval, height, 1, Rock.Teal with { Colours = [Palette.Azurite, Palette.Malachite, SKColor.Parse("#6FAE86"), Palette.Ochre] }, _climate.Grass, seed);
        mountain.Draw(canvas);
        foreach (var place in Enumerable.Range(0, 90).Select(_ => oval.Within(_random, 0.75f)).OrderBy(place => place.Y))
            canvas.DrawPine(new(place.X, oval.Y - height + oval.RadiusY * 0.85f + (place.Y - oval.Y) * 0.75f), 58 * _near, _random.Next());
        foreach (var (side, width) in new[] { (-0.22f, 40f), (0.44f, 30f) })
            DrawWaterfall(new(oval.X + side * oval.RadiusX, oval.Y - height + oval.RadiusY * 1.45f), height - oval.RadiusY * 0.7f, width);
    }

    private void DrawWaterfall(SKPoint top, float fall, float width)
    {
        using var water = Shapes.Straight(true, new(top.X - width * 0.4f, top.Y), new(top.X + width * 0.4f, top.Y), new(top.X + width * 0.62f, top.Y + fall), new(top.X - width * 0.62f, top.Y + fall));
        canvas.FillPlain(water, SKColor.Parse("#BFE0DA"), Palette.Snow, SKColor.Parse("#D6EBE2"));
        using var ink = new Ink();
        for (var i = 0; i < 9; i++)
        {
            var side = _random.Next(-0.4f, 0.4f) * width;
            var start = _random.Next(0, 0.6f) * fall;
            ink.Stroke(new(top.X + side, top.Y + start), new(top.X + side * 1.4f, top.Y + start + fall * _random.Next(0.2f, 0.4f)), 0.01f, 3.5f);
        }

        ink.Draw(canvas, Palette.Malachite.Fade(0.5f));
        canvas.DrawMist(new(top.X, top.Y + fall), width * 5, width * 0.9f, (int)top.X, 0.95f);
    }
}
