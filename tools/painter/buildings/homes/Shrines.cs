/*
 * Paints twelve buildings in three groups, numbered from 34001, 21001 and 24001: halls with
 * tablets and incense, halls with a box or a mirror, and places with banners, pale flames and
 * rings of light. Each is a recipe that runs when its Draw is called with a Plot. Within a recipe
 * the order of calls is the order of depth, because nothing painted later goes behind what is
 * already there. Terrace gives the height on which halls, towers and banners stand, while things
 * before the terrace stay at z 0.
 */
namespace Cangming.Painter.Buildings;

/// <summary>For the dead, for good deeds, and for those who come back.</summary>
public sealed class Shrines() : Family(3)
{
    /// <summary>
    /// One pale colour for the smoke of three shrines, so that they change together.
    /// </summary>
    private static readonly SKColor Incense = SKColor.Parse("#E9E2D0");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (34001, plot =>
        {
            plot.Yard(1.35f, SKColor.Parse("#BDB48E"));
            plot.Pine(0.8f, -0.8f, 1.3f);
            plot.Hall(-0.3f, -0.4f, 1, 0.7f, 0, Style.Hut, 1, 0.46f);
            plot.Tablet(-0.4f, 0.6f, 0.4f, SKColor.Parse("#8A4432"));
            plot.Tablet(0, 0.6f, 0.5f, SKColor.Parse("#8A4432"));
            plot.Drum(0.1f, 1, 0, 0.12f, 0.2f, Palette.DeepGold);
            // The smoke starts at 0.2, the top of the drum it rises from, at the same u and v.
            plot.Smoke(0.1f, 1, 0.2f, 1, Incense);
        }),
        (34002, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#BDB48E"));
            var floor = plot.Terrace(-0.1f, -0.3f, 2, 1.6f, 0.14f);
            plot.Hall(-0.1f, -0.4f, 1.5f, 1, floor, Style.Grey with { Post = Palette.Cinnabar });
            // Three tablets at u -0.5, -0.1 and 0.3; the middle one is 0.54 high and the others
            // 0.4.
            for (var i = 0; i < 3; i++)
            {
                plot.Tablet(-0.5f + i * 0.4f, 0.75f, 0.4f + (i == 1 ? 0.14f : 0), SKColor.Parse("#8A4432"));
            }

            plot.Drum(0.1f, 1.12f, 0, 0.12f, 0.2f, Palette.DeepGold);
            plot.Smoke(0.1f, 1.12f, 0.2f, 1, Incense);
        }),
        (34003, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#C4BCA0"));
            plot.Paving(0, 0.6f, 1.2f, 1.5f, SKColor.Parse("#C9C2AC"));
            // Passing null keeps the terrace's default stone, so that only the width of the steps
            // is set.
            var floor = plot.Terrace(0, -0.45f, 2.6f, 1.6f, 0.26f, null, 0.6f);
            plot.Hall(0, -0.5f, 2.1f, 1.1f, floor, Style.Grey with { Tiles = SKColor.Parse("#4A5560"), Post = Palette.Cinnabar }, 2, 0.56f, 0.82f);
            plot.Pine(-1.15f, 0.75f, 1.3f);
            plot.Pine(1.15f, 0.65f, 1.3f);
            // The smoke goes before the cauldron, which then covers its lower end.
            plot.Smoke(0.1f, 0.95f, 0.5f, 1.5f, Incense);
            plot.Cauldron(0.1f, 0.95f, 0, 0.5f, SKColor.Parse("#E8A04F"));
        }),
        (34004, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#C4BCA0"));
            var floor = plot.Terrace(0, -0.2f, 2.7f, 2.3f, 0.34f, null, 0.7f);
            // With a shrink of 0.8 the three storeys are 2.1, 1.68 and about 1.34 wide.
            plot.Hall(0, -0.5f, 2.1f, 1.3f, floor, Style.Blue with { Post = Palette.DeepGold }, 3, 0.56f, 0.8f);
            plot.Banner(-1.2f, 0.75f, 1.7f, Palette.Gold, floor);
            plot.Banner(1.2f, 0.75f, 1.7f, Palette.Gold, floor);
            // Gate takes no height and builds from the ground, so it stands before the terrace,
            // whose front edge is at v = -0.2 + 2.3 / 2 = 0.95.
            plot.Gate(0, 1.25f, 1.1f, 1, Style.Red);
            plot.Brazier(-0.9f, 1.25f, 0);
            plot.Brazier(0.9f, 1.25f, 0);
        }),
        (34005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#9FAE94"));
            plot.Halo(2.3f, Palette.Gold);
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.3f, SKColor.Parse("#C9D2C2"), 0.7f);
            // Tablets get lower towards the viewer so that the near ones leave the tower in sight:
            // with u and v both 0.78 the height is about 0.8, with both -0.78 about 2.2. The tower
            // is handed over as a callback, so Circle decides when it is painted among the
            // tablets.
            plot.Circle(12, 1.1f, (u, v) => plot.Tablet(u, v, 1.5f - 0.45f * (u + v), SKColor.Parse("#5F8A84"), floor), () => plot.Tower(0, 0, 0.62f, floor, Style.Gold, 5, 0.5f, 0.86f));
            plot.Cloud(1.1f, 0.8f, 0, 1.4f);
            plot.Cloud(-1, 0.9f, 0, 1.4f);
        }),
        (21001, plot =>
        {
            plot.Yard(1.3f, SKColor.Parse("#D3C392"));
            plot.LeafTree(-0.7f, -0.7f, 1.5f, SKColor.Parse("#D9B050"));
            plot.Hall(0.1f, -0.2f, 0.7f, 0.6f, 0, Style.Wood with { Roof = RoofForm.Point }, 1, 0.5f);
            plot.Block(0.25f, 0.7f, 0.55f, 0.4f, 0, 0.36f, SKColor.Parse("#8A4432"));
            // A dark line at 0.37, a hair above the box's top of 0.36, reads as a slot. It runs
            // 0.15 to each side of the box's middle, so move it with the box.
            plot.Rod((0.1f, 0.7f, 0.37f), (0.4f, 0.7f, 0.37f), 4, Palette.Ink);
            plot.Lantern(-0.6f, 0.7f);
        }),
        (21002, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#D3C392"));
            plot.Shadow(-0.1f, -0.35f, 1.6f, 1.3f);
            plot.Hall(-0.1f, -0.35f, 1.6f, 1.3f, 0, Style.Gold with { Tiles = SKColor.Parse("#A9783A") });
            plot.Block(0.25f, 0.9f, 0.42f, 0.32f, 0, 0.3f, SKColor.Parse("#8A4432"));
            // The same slot for a smaller box: 0.31 over a top of 0.3, and 0.12 to each side.
            plot.Rod((0.13f, 0.9f, 0.31f), (0.37f, 0.9f, 0.31f), 4, Palette.Ink);
            plot.Lantern(-0.9f, 0.75f);
            plot.Lantern(1.05f, 0.55f);
        }),
        (21003, plot =>
        {
            plot.Yard(1.43f, SKColor.Parse("#D3C392"));
            var floor = plot.Terrace(0, -0.1f, 2.3f, 2.2f, 0.16f);
            plot.Hall(-0.1f, -0.25f, 1.6f, 1.4f, floor, Style.Gold with { Tiles = SKColor.Parse("#A9783A") }, 2, 0.54f);
            plot.LeafTree(1.1f, 0.5f, 1.3f, SKColor.Parse("#E59AA0"));
            // This box stands on the ground, not on floor, because its middle lies past the
            // terrace's front edge at v = 1.
            plot.Block(0.65f, 1.15f, 0.42f, 0.32f, 0, 0.3f, SKColor.Parse("#8A4432"));
            plot.Lantern(-1, 1.15f);
        }),
        (21004, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#D9CCA4"));
            plot.Halo(2, Palette.Gold);
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.3f, SKColor.Parse("#E0D6BC"), 0.8f);
            plot.Hall(-0.05f, -0.15f, 2, 1.7f, floor, Style.Gold, 3, 0.6f, 0.76f);
            // A screen point at height 1.05 before the hall. Glow, glass and gold rim share it as
            // their centre, and the glow goes first so that it shines out from behind the glass.
            var mirror = plot.At(0, 0.95f, 1.05f);
            plot.Canvas.DrawGlow(mirror, 80, 80, SKColor.Parse("#FFF3C8"));
            using var glass = Shapes.Blob(mirror, 24, 27, 0, 1);
            plot.Canvas.FillPlain(glass, Palette.Snow, SKColor.Parse("#A9D3D6"));
            plot.Canvas.DrawGold(glass, 5);
            plot.Cloud(-0.95f, 0.95f, 0.15f, 1.5f);
            plot.Cloud(1.1f, 0.85f, 0.1f, 1.5f);
        }),
        (24001, plot =>
        {
            plot.Yard(1.35f, SKColor.Parse("#9A9E96"));
            plot.Ring(0, 0, 0.8f, Palette.Plum);
            plot.Stone(-0.8f, -0.3f, 0.34f);
            plot.Stone(0.4f, -0.8f, 0.3f);
            plot.Banner(0, 0, 1.9f, SKColor.Parse("#E9E6DC"));
            plot.Flame(-0.5f, 0.5f, 0.3f, 0.16f, SKColor.Parse("#6FB8E0"));
            plot.Flame(0.7f, 0.2f, 0.5f, 0.16f, SKColor.Parse("#6FB8E0"));
        }),
        (24002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#9A9E96"));
            plot.Ring(0, 0, 1.1f, Palette.Plum, 0, 12);
            // Only the back corner and the two side corners come now; the nearest banner waits
            // until the drum and the beam are painted, as it must cover them.
            foreach (var (u, v) in new[] { (-0.95f, -0.95f), (0.95f, -0.95f), (-0.95f, 0.95f) })
            {
                plot.Banner(u, v, 2.1f, SKColor.Parse("#E9E6DC"));
            }

            // The drum is a basin 0.34 high; ripples and beam start at that height, and the
            // ripples' radius of 0.36 keeps them inside its 0.46.
            plot.Drum(0, 0, 0, 0.46f, 0.34f, SKColor.Parse("#6F7A86"), 0, SKColor.Parse("#7F6FC4"));
            plot.Ripples(0, 0, 0.34f, 0.36f);
            plot.Beam(0, 0, 0.34f, 0.24f, 3, SKColor.Parse("#A99AE0"));
            plot.Banner(0.95f, 0.95f, 2.1f, SKColor.Parse("#E9E6DC"));
            // The flames rise around the beam at three heights and follow it, so that its light
            // does not wash over them.
            foreach (var (u, v, z) in new[] { (-0.4f, 0.3f, 1.1f), (0.45f, 0.1f, 1.6f), (0, 0.4f, 2.2f) })
            {
                plot.Flame(u, v, z, 0.16f, SKColor.Parse("#6FB8E0"));
            }
        }),
        (24003, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#9A9E96"));
            plot.Halo(2.2f, SKColor.Parse("#A99AE0"));
            // The floor is 0.36 + 0.05 = 0.41, and with the drum's 0.4 the tower starts at 0.81.
            var floor = plot.Terrace(0, 0, 2.6f, 2.6f, 0.36f, SKColor.Parse("#8F8AA6"), 0.7f);
            plot.Ring(0, 0, 1.15f, Palette.Gold, floor, 12);
            plot.Banner(1.1f, -1.1f, 2.3f, SKColor.Parse("#E9E6DC"), floor);
            plot.Banner(-1.1f, 1.1f, 2.3f, SKColor.Parse("#E9E6DC"), floor);
            plot.Drum(0, 0, floor, 0.78f, 0.4f, SKColor.Parse("#6F6A8C"), 0, SKColor.Parse("#B4A8D8"));
            plot.Tower(0, 0, 0.55f, floor + 0.4f, Style.Purple with { Post = Palette.Snow }, 3);
            // Starts just over the tower: its last walls end near 2.47 and its last roof is about
            // 0.43 high. Raise this z if the tower grows.
            plot.Beam(0, 0, 3, 0.16f, 2, SKColor.Parse("#A99AE0"));
            plot.Brazier(-0.2f, 1.15f, floor, SKColor.Parse("#6FB8E0"));
            plot.Brazier(1.15f, -0.2f, floor, SKColor.Parse("#6FB8E0"));
            plot.Brazier(1.1f, 1.1f, floor, SKColor.Parse("#6FB8E0"));
        }),
    ];
}
