/*
 * Builds five array grounds on Family's three-cell canvas, each from a yard, a ring and upright
 * pieces around the centre. The three highest levels stack drums as steps. Their heights are
 * written out as numbers, so a step's height and the level of all that rests on it must change
 * together. These levels also leave the outer stones and the centrepiece to Stones, which passes
 * both to Plot.Circle in one call.
 */
namespace Cangming.Painter.Buildings;

/// <summary>No walls: a ring of light, and what stands around it.</summary>
public sealed class ArrayGrounds() : Family(3)
{
    private static readonly SKColor Light = SKColor.Parse("#5FD0C0");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (9001, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#B9B48C"));
            plot.Ring(0, 0, 1, Light);
            plot.Banner(-0.95f, -0.95f, 1.2f, Palette.Azurite);
            plot.Stone(-1, 0.1f, 0.3f);
            plot.Banner(0.95f, -0.6f, 1.2f, Palette.Cinnabar);
            plot.Stone(0, 0, 0.42f);
            plot.Banner(-0.6f, 0.95f, 1.2f, Palette.LightMalachite);
            plot.Stone(1.05f, 0.5f, 0.28f);
            plot.Banner(0.95f, 0.95f, 1.2f, Palette.Gold);
        }),
        (9002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#B9B48C"));
            plot.Drum(0, 0, 0, 1.2f, 0.16f, SKColor.Parse("#A9B5A8"), 0, SKColor.Parse("#CBD2C2"));
            plot.Ring(0, 0, 1, Light, 0.16f, 5);
            // Listed by rising u + v, from -1.4 to 1.1, so that nearer pillars are painted over
            // farther ones. Each block runs from 0.16, the top of the drum, to 0.66, and its orb
            // floats at 0.85.
            foreach (var (u, v, colour) in new[] { (-0.7f, -0.7f, Palette.Gold), (0.45f, -0.9f, Palette.LightMalachite), (-0.9f, 0.45f, Palette.Azurite), (0.95f, 0.15f, Palette.Cinnabar), (0.15f, 0.95f, Palette.Earth) })
            {
                plot.Block(u, v, 0.24f, 0.24f, 0.16f, 0.5f, SKColor.Parse("#8DA6A4"));
                plot.Orb(u, v, 0.85f, 13, colour);
            }
        }),
        (9003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#B9B48C"));
            plot.Drum(0, 0, 0, 1.3f, 0.2f, SKColor.Parse("#A9B5A8"), 0, SKColor.Parse("#CBD2C2"));
            plot.Drum(0, 0, 0.2f, 0.95f, 0.22f, SKColor.Parse("#97A69C"), 0, SKColor.Parse("#D6DBCB"));
            plot.Ring(0, 0, 0.85f, Light, 0.42f);
            // The stones stand on the rim that the upper drum leaves free, between radius 0.95 and
            // 1.3.
            Stones(plot, 8, 1.1f, 0.2f, 1, SKColor.Parse("#8DA6A4"), () => plot.Crystals(0, 0, 1.6f, Light, 3, 0.42f));
            plot.Stars(14, 2.4f);
        }),
        (9004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#B9B48C"));
            plot.Drum(0, 0, 0, 1.34f, 0.22f, SKColor.Parse("#7F9AA0"), 0, SKColor.Parse("#BFCDC6"));
            plot.Drum(0, 0, 0.22f, 0.95f, 0.22f, SKColor.Parse("#6F8A94"), 0, SKColor.Parse("#CFDAD0"));
            plot.Ring(0, 0, 1.2f, Light, 0.22f, 12);
            Stones(plot, 8, 1.15f, 0.22f, 0.9f, SKColor.Parse("#6F8A94"), () => plot.Tower(0, 0, 0.58f, 0.44f, Style.Blue, 3));
        }),
        (9005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#A9B0A0"));
            plot.Halo(2.8f, Light);
            plot.Drum(0, 0, 0, 1.36f, 0.26f, SKColor.Parse("#5F7F8C"), 0, SKColor.Parse("#9FB8BA"));
            plot.Drum(0, 0, 0.26f, 1.05f, 0.26f, SKColor.Parse("#4F7284"), 0, SKColor.Parse("#AFC6C4"));
            plot.Drum(0, 0, 0.52f, 0.7f, 0.26f, SKColor.Parse("#3F6480"), 0, SKColor.Parse("#C4D8D2"));
            plot.Ring(0, 0, 1.2f, Palette.Gold, 0.26f, 12);
            // Rises from the top step: three drums of 0.26 reach 0.78.
            plot.Beam(0, 0, 0.78f, 0.42f, 4.6f, Light);
            Stones(plot, 8, 1.15f, 0.26f, 1.7f, SKColor.Parse("#54707C"), () => plot.Sphere(0, 0, 3.1f, 0.95f));
            plot.Stars(20, 4.4f);
        }),
    ];

    /// <summary>
    /// Takes the centrepiece as a callback, because it belongs between the far and the near stones;
    /// drawn before or after this call, it would lie wholly behind or in front of them.
    /// </summary>
    private static void Stones(Plot plot, int count, float radius, float z, float height, SKColor colour, Action middle) =>
        plot.Circle(count, radius, (u, v) => plot.Tablet(u, v, height, colour, z), middle);
}
