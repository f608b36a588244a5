/*
 * Lists five pictures, each with the method that paints it, and holds the layers those methods
 * share. A painting starts with a sky, from DrawAir or its own gradient, adds sun and scenery, and
 * ends with DrawSilk, so that the texture lies over all of it. The helpers paint straight onto the
 * canvas they are given, so the order of calls decides what covers what.
 */
namespace Cangming.Painter.Landscapes;

/// <summary>The large pictures behind whole views. What matters lies in the middle three quarters.</summary>
public sealed partial class Backgrounds : ISubject
{
    /// <summary>
    /// The paintings also write 1280 for the middle and place things by number, so another size
    /// means changing them too.
    /// </summary>
    private const int Width = 2560;
    private const int Height = 1440;

    public IEnumerable<string> Sources => ["islands"];

    public IEnumerable<Work> Works =>
    [
        new Picture("backgrounds/login.png", Width, Height, DrawLogin),
        new Picture("backgrounds/founder.png", Width, Height, DrawFounder),
        new Picture("backgrounds/loading.png", Width, Height, DrawLoading),
        new Picture("backgrounds/battle.png", Width, Height, DrawBattle),
        new Picture("backgrounds/advert.png", Width, Height, DrawAdvert),
    ];

    /// <summary>Sky down to the horizon and water from there.</summary>
    private static void DrawAir(SKCanvas canvas, float horizon, SKColor[] sky, SKColor[] sea, int seed)
    {
        // The sky runs 2 past the horizon and the water is painted over it, so that no bare line
        // shows between them.
        using var above = Shapes.Svg(FormattableString.Invariant($"M0,0 H{Width} V{horizon + 2} H0Z"));
        canvas.FillPlain(above, sky);
        canvas.Roughen(above, Texture.Wash, 0.06f, 5);
        using var below = Shapes.Svg(FormattableString.Invariant($"M0,{horizon} H{Width} V{Height} H0Z"));
        canvas.FillPlain(below, sea);
        canvas.Roughen(below, Texture.Wash, 0.1f, 3);
        canvas.DrawWaves(new(0, horizon + 14, Width, Height + 40), 20, seed, Palette.Foam.Fade(0.42f), 6);
    }

    private static void DrawSun(SKCanvas canvas, SKPoint centre, float radius, SKColor colour)
    {
        canvas.DrawGlow(centre, radius * 3.4f, radius * 3.4f, colour.Light(0.5f).Fade(0.55f));
        using var disc = Shapes.Blob(centre, radius, radius, 0, 1, 24);
        canvas.FillPlain(disc, colour, colour.Light(0.25f));
        canvas.Roughen(disc, Texture.Wash, 0.07f, radius / 100);
    }

    /// <summary>One of the game's own islands, as wide as told, with its middle on the place.</summary>
    private static void DrawIsland(SKCanvas canvas, int number, SKPoint place, float width)
    {
        var layout = Layout.Read(Path.Combine(Folders.Content, "islands", $"{number}.json"));
        var scale = width / layout.Width;
        canvas.Save();
        // Sideways the place is the middle of the island; downwards it lies at 84 % of the scaled
        // height. The shift comes before the scaling because it is counted in picture units.
        canvas.Translate(place.X - width / 2, place.Y - layout.Height * scale * 0.84f);
        canvas.Scale(scale);
        new IslandPainting(layout.FromAfar(0.36f), canvas, scale).Draw(false);
        canvas.Restore();
    }

    private static void DrawSilk(SKCanvas canvas)
    {
        using var all = Shapes.Svg($"M0,0 H{Width} V{Height} H0Z");
        canvas.Roughen(all, Texture.Silk, 0.07f, 2);
    }
}
