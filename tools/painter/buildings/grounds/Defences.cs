/*
 * Draws a wooden lookout, a stone watchtower and three towers set among pillars of light. Those
 * three go through Curtains, which receives the tower as a callback and calls it once the far
 * curtains and the far pillar are done. Family supplies the two-cell canvas and the Plot for each
 * routine. Heights are stacked by hand, so a part that grows has to push up the numbers of what
 * rests on it.
 */
namespace Cangming.Painter.Buildings;

/// <summary>A lookout, then pillars that hold curtains of light against the sea.</summary>
public sealed class Defences() : Family(2)
{
    private static readonly SKColor Tide = SKColor.Parse("#4FA8D0");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (35001, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#BDB48E"));
            plot.Stone(-0.6f, -0.1f, 0.5f);
            plot.Stone(0.6f, -0.35f, 0.44f);
            foreach (var (u, v) in new[] { (-0.34f, -0.34f), (0.34f, -0.34f), (-0.34f, 0.34f), (0.34f, 0.34f) })
            {
                // The feet are spread to 1.3 times the top position, 0.442 against 0.34, so the
                // legs lean inwards. They end at 1.5, inside the platform that spans 1.45 to 1.53
                // and is painted over them.
                plot.Rod((u * 1.3f, v * 1.3f, 0), (u, v, 1.5f), 7, SKColor.Parse("#7A5C38"));
            }

            // Two tiers of braces on the two near sides, rising from 0.4 to 0.8 and from 0.9 to
            // 1.3.
            foreach (var z in new[] { 0.4f, 0.9f })
            {
                plot.Rod((-0.42f, 0.42f, z), (0.38f, 0.38f, z + 0.4f), 4, SKColor.Parse("#8A6238"));
                plot.Rod((0.42f, 0.42f, z), (0.38f, -0.38f, z + 0.4f), 4, SKColor.Parse("#7A5430"));
            }

            plot.Block(0, 0, 0.95f, 0.95f, 1.45f, 0.08f, SKColor.Parse("#9A7444"));
            plot.Hall(0, 0, 0.6f, 0.6f, 1.53f, Style.Wood with { Roof = RoofForm.Point }, 1, 0.4f);
            plot.Banner(0.44f, 0.44f, 1, Palette.Cinnabar, 1.5f);
            plot.Stone(0.1f, 0.75f, 0.36f);
        }),
        (35002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A9B4A0"));
            plot.Ring(0, 0, 0.82f, Tide);
            plot.Banner(0.6f, -0.6f, 1.3f, Palette.Azurite);
            plot.Banner(-0.6f, 0.6f, 1.3f, Palette.Azurite);
            plot.Block(0, 0, 0.75f, 0.75f, 0, 1.5f, SKColor.Parse("#9FA6A0"));
            plot.Courses(0, 0, 0.75f, 0, 1.5f, SKColor.Parse("#9FA6A0"));
            plot.Block(0, 0, 0.95f, 0.95f, 1.5f, 0.1f, SKColor.Parse("#B9BFA9"));
            plot.Hall(0, 0, 0.62f, 0.62f, 1.6f, Style.Blue with { Roof = RoofForm.Point }, 1, 0.42f);
            plot.Crystals(0.62f, 0.62f, 0.4f, Tide, 3);
        }),
        (35003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#A9B4A0"));
            plot.Ring(0, 0, 0.82f, Tide);
            Curtains(plot, 0.66f, 1.1f, () => plot.Tower(0, 0, 0.36f, 0, Style.Blue, 4, 0.46f, 0.88f));
        }),
        (35004, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#A9B4A0"));
            plot.Drum(0, 0, 0, 0.9f, 0.14f, SKColor.Parse("#7F9AA0"), 0, SKColor.Parse("#BFCDC6"));
            Curtains(plot, 0.64f, 1.9f, () => plot.Tower(0, 0, 0.36f, 0.14f, Style.Jade, 5, 0.44f, 0.88f));
            plot.Orb(-0.64f, 0.64f, 2.2f, 16, Palette.LightMalachite);
            plot.Orb(0.64f, -0.64f, 2.2f, 16, Palette.Cinnabar);
            plot.Orb(0.64f, 0.64f, 2.2f, 16, Palette.Snow);
        }),
        (35005, plot =>
        {
            plot.Yard(0.97f, SKColor.Parse("#93A8A8"));
            plot.Halo(2.4f, Tide, 145);
            plot.Drum(0, 0, 0, 0.92f, 0.26f, SKColor.Parse("#54707C"), 0, SKColor.Parse("#A9C4C4"));
            plot.Ring(0, 0, 0.84f, Palette.Gold, 0.26f, 12);
            Curtains(plot, 0.62f, 2.5f, () => plot.Tower(0, 0, 0.42f, 0.26f, Style.Gold, 6, 0.44f, 0.9f));
            plot.Cloud(-0.35f, 0.55f, 0.1f, 1.2f);
            plot.Cloud(0.7f, 0.1f, 0.05f, 1.2f);
        }),
    ];

    /// <summary>Four pillars with light hung between them; what they guard is drawn behind the near curtains.</summary>
    private static void Curtains(Plot plot, float reach, float height, Action guarded)
    {
        (float U, float V)[] corners = [(-reach, reach), (-reach, -reach), (reach, -reach), (reach, reach)];
        // Corners 0 and 2 lie at the sides, 1 is the far one and 3 the near one; the painting
        // order below relies on this.
        void Pillar(int i)
        {
            plot.Block(corners[i].U, corners[i].V, 0.18f, 0.18f, 0, height, SKColor.Parse("#6F8A94"));
            plot.Crystals(corners[i].U, corners[i].V, 0.3f, Tide, 1, height);
        }

        // Names its corners in ring order, along the foot at 0.1 and back along the top at 95% of
        // the height, which keeps the quad from crossing itself. For a height of 1.1 the top is at
        // 1.045.
        void Curtain(int from, int to)
        {
            var (a, b) = (corners[from], corners[to]);
            using var light = plot.Face((a.U, a.V, 0.1f), (b.U, b.V, 0.1f), (b.U, b.V, height * 0.95f), (a.U, a.V, height * 0.95f));
            plot.Canvas.FillWash(light, Tide.Light(0.6f).Fade(0.5f), Tide.Light(0.2f).Fade(0.28f), Tide.Light(0.5f).Fade(0.55f));
        }

        // From here on the order runs from far to near and ends with the near pillar. The near
        // curtains are faded washes, so the tower shows through them only if it is already
        // painted.
        Curtain(0, 1);
        Curtain(1, 2);
        Pillar(1);
        guarded();
        Pillar(0);
        Pillar(2);
        Curtain(0, 3);
        Curtain(3, 2);
        Pillar(3);
    }
}
