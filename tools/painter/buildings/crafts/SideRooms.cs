/*
 * Draws fifteen small workplaces, three levels for each of five kinds, told apart by the thousands
 * of their numbers. With two cells a side, Family gives them a canvas 304 wide and 760 high with
 * the origin at (152, 380), so the yards stay below 1 against about 1.4 in the three-cell
 * families. The routines share no state; two of the water places call a helper, Channel, for their
 * stream. Things are painted in the order written, so ground and water come before whatever stands
 * over them.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Small places whose master helps a craft: herbs, bellows, water, ink and stars.</summary>
public sealed class SideRooms() : Family(2)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (1001, plot =>
        {
            plot.Yard(0.92f, SKColor.Parse("#CDBB8C"));
            plot.DryingRack(-0.1f, -0.45f, 0.8f, SKColor.Parse("#C9A04E"));
            plot.DryingRack(0.4f, 0.1f, 0.6f, SKColor.Parse("#6F9A4E"));
            plot.DryingRack(0.05f, 0.62f, 0.7f, SKColor.Parse("#B5503A"), 2);
            plot.Jar(-0.65f, 0.4f, 0.26f, SKColor.Parse("#4F7A72"));
        }),
        (1002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.3f, -0.35f, 0.95f, 0.8f);
            plot.Hall(-0.3f, -0.35f, 0.95f, 0.8f, 0, Style.Hut, 1, 0.46f);
            plot.DryingRack(0.55f, 0.1f, 0.6f, SKColor.Parse("#6F9A4E"));
            plot.DryingRack(0.05f, 0.62f, 0.7f, SKColor.Parse("#B5503A"), 2);
            plot.Jar(-0.7f, 0.55f, 0.26f, SKColor.Parse("#4F7A72"));
        }),
        (1003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#CDBB98"));
            var floor = plot.Terrace(-0.15f, -0.2f, 1.5f, 1.3f, 0.14f, null, 0);
            plot.Hall(-0.2f, -0.25f, 1.05f, 0.9f, floor, Style.Green, 2, 0.46f);
            plot.Banner(0.8f, -0.45f, 1.5f, Palette.LightMalachite);
            plot.DryingRack(0.4f, 0.72f, 0.6f, SKColor.Parse("#B5503A"), 2);
            plot.Jar(-0.6f, 0.72f, 0.3f, SKColor.Parse("#4F7A72"));
            plot.Jar(-0.3f, 0.78f, 0.24f, Palette.Azurite);
        }),
        (2001, plot =>
        {
            plot.Yard(0.92f, SKColor.Parse("#A9967C"));
            plot.Stall(-0.25f, -0.35f, 0.8f, 0.5f, Palette.Earth, 0.55f);
            plot.Block(0.35f, 0.35f, 0.5f, 0.34f, 0.08f, 0.26f, SKColor.Parse("#9A6B42"));
            // The handle of the bellows: the block ends at u = 0.35 + 0.25 = 0.6, and the rod
            // starts just outside at 0.62 and rises outwards.
            plot.Rod((0.62f, 0.35f, 0.22f), (0.88f, 0.35f, 0.3f), 5, SKColor.Parse("#5F4328"));
            plot.Brazier(-0.35f, 0.5f, 0);
        }),
        (2002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A9967C"));
            plot.Furnace(-0.25f, -0.4f, 0.56f, SKColor.Parse("#8C5B45"), null, 1.3f);
            plot.Block(0.45f, -0.3f, 0.5f, 0.34f, 0.08f, 0.3f, SKColor.Parse("#9A6B42"));
            plot.Rod((0.72f, -0.3f, 0.25f), (0.98f, -0.3f, 0.34f), 5, SKColor.Parse("#5F4328"));
            plot.Pool(0.35f, 0.5f, 0.28f, SKColor.Parse("#4FB3C9"));
            // Sits at the pool's own spot with height 0, so that it rises from the water like
            // steam.
            plot.Smoke(0.35f, 0.5f, 0, 0.9f);
            plot.Anvil(-0.4f, 0.5f, 0.9f);
        }),
        (2003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#7C6E62"));
            plot.Crag(-0.3f, -0.3f, 1.6f, 2.1f, [Rock.Red, Rock.Ash], 7);
            plot.Flame(-0.3f, -0.3f, 1.8f, 0.55f);
            plot.CaveMouth(0.1f, 0.1f, 0.6f, SKColor.Parse("#5D6E78"), SKColor.Parse("#F0662F"));
            plot.Pool(0.45f, 0.45f, 0.36f, SKColor.Parse("#F0802F"), SKColor.Parse("#54484A"));
            plot.Brazier(-0.55f, 0.7f, 0);
            plot.Brazier(0.7f, -0.55f, 0);
        }),
        (3001, plot =>
        {
            plot.Yard(0.92f, SKColor.Parse("#A5B37A"));
            plot.Bamboo(-0.5f, -0.5f, 0.8f);
            Channel(plot, -0.85f, 0.85f, 0.1f);
            // A footbridge: its 0.55 across the stream is more than the 0.32 from bank edge to
            // bank edge, and it comes after Channel to lie over the water.
            plot.Plank(0.2f, 0.1f, 0.24f, 0.55f, 0.1f);
            plot.Bush(-0.5f, 0.6f, 0.16f);
            plot.Stone(0.5f, -0.5f, 0.24f);
            plot.Jar(0.45f, 0.6f, 0.22f, SKColor.Parse("#8A6238"));
        }),
        (3002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A5B37A"));
            Channel(plot, -0.95f, 0.95f, 0.3f);
            plot.Hall(-0.35f, -0.45f, 0.8f, 0.6f, 0, Style.Wood, 1, 0.42f);
            // At v = 0.22 the wheel stands in the water, which runs from 0.2 to 0.4 around the
            // channel's middle at 0.3.
            plot.WaterWheel(0.35f, 0.22f, 0.5f);
            plot.Bush(-0.75f, 0.65f, 0.16f);
            plot.Stone(0.6f, 0.72f, 0.2f);
        }),
        (3003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#A5B9A0"));
            plot.Pool(0, 0, 0.82f, SKColor.Parse("#4F9AA0"));
            plot.Drum(0, 0, 0, 0.55f, 0.26f, SKColor.Parse("#8FA29E"), 0, SKColor.Parse("#C6D0C2"));
            // The tower stands on the drum, whose top is at 0.26, and the drum's radius of 0.55
            // leaves a ring of the 0.82 pool open around it.
            plot.Tower(0, 0, 0.36f, 0.26f, Style.Blue, 2);
            foreach (var u in new[] { -0.85f, -0.65f, -0.45f, 0.45f, 0.65f, 0.85f })
            {
                // Rain: each streak falls from 1.9 to 0.9 and drifts 0.1 along u. Starting at (u,
                // -u) keeps them in a line across the view, three to each side of the tower.
                plot.Rod((u, -u, 1.9f), (u - 0.1f, -u, 0.9f), 2, Palette.Foam);
            }

            // The clouds come after the rain to cover the upper ends of the streaks.
            plot.Cloud(-0.55f, 0.55f, 1.9f, 1.1f);
            plot.Cloud(0.55f, -0.55f, 2, 1.1f);
        }),
        (4001, plot =>
        {
            plot.Yard(0.92f, SKColor.Parse("#CDBB8C"));
            plot.Stall(-0.2f, -0.3f, 0.8f, 0.55f, SKColor.Parse("#5C6A70"), 0.58f);
            plot.Block(0.35f, 0.45f, 0.44f, 0.34f, 0, 0.16f, SKColor.Parse("#4A4F55"));
            plot.Rod((0.36f, 0.45f, 0.18f), (0.42f, 0.4f, 0.5f), 6, Palette.Ink);
            plot.Jar(-0.5f, 0.55f, 0.26f, SKColor.Parse("#4A4F55"));
        }),
        (4002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.2f, -0.4f, 1.1f, 0.75f);
            plot.Hall(-0.2f, -0.4f, 1.1f, 0.75f, 0, Style.Grey, 1, 0.46f);
            plot.Block(0.3f, 0.5f, 0.44f, 0.34f, 0, 0.16f, SKColor.Parse("#4A4F55"));
            // A using block rather than a declaration, so the path is released as soon as the ink
            // is filled. At 0.17 the disc lies just above the stone's top of 0.16.
            using (var ink = plot.Disc(0.3f, 0.5f, 0.17f, 0.12f))
            {
                plot.Canvas.FillPlain(ink, SKColor.Parse("#1A1C22"));
            }

            plot.Rod((0.36f, 0.48f, 0.18f), (0.42f, 0.42f, 0.5f), 6, SKColor.Parse("#2B2016"));
            // Three sheets, with bases at 0.02, 0.07 and 0.12; each is 0.04 thick, so a gap of
            // 0.01 stays between them.
            for (var sheet = 0; sheet < 3; sheet++)
            {
                plot.Block(-0.55f, 0.55f, 0.42f, 0.34f, 0.02f + sheet * 0.05f, 0.04f, Palette.Parchment);
            }

            plot.Bamboo(0.8f, -0.1f, 0.8f);
        }),
        (4003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#CDBB98"));
            plot.Bamboo(0.6f, -0.7f, 1.5f);
            var floor = plot.Terrace(-0.15f, -0.2f, 1.45f, 1.25f, 0.14f, null, 0);
            plot.Hall(-0.2f, -0.25f, 1, 0.85f, floor, Style.Purple, 2, 0.46f);
            plot.Pool(0.5f, 0.62f, 0.26f, SKColor.Parse("#2A2D3A"), Palette.Gold);
            plot.Scroll(-0.35f, 0.7f, 0.7f, 0.6f, 0.42f);
        }),
        (16001, plot =>
        {
            plot.Yard(0.92f, SKColor.Parse("#A9B48E"));
            plot.Pine(-0.55f, -0.3f, 1);
            plot.Stone(0.05f, 0, 1.05f);
            plot.Tablet(0.6f, 0.45f, 0.45f);
            plot.Stone(-0.3f, 0.6f, 0.28f);
        }),
        (16002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A9B48E"));
            plot.Shadow(0, 0, 1.3f, 1.3f);
            plot.Drum(0, 0, 0, 0.72f, 0.3f, SKColor.Parse("#8FA29E"), 0, SKColor.Parse("#C6D0C2"));
            plot.Ring(0, 0, 0.6f, Palette.Azurite, 0.3f, 8);
            plot.Drum(0, 0, 0.3f, 0.16f, 0.24f, SKColor.Parse("#6F8A8C"));
            plot.Sphere(0, 0, 1, 0.42f);
            plot.Pine(-0.85f, 0.35f, 0.8f);
        }),
        (16003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#A9B48E"));
            plot.Halo(2, Palette.Azurite, 140);
            plot.Drum(0, 0, 0, 0.84f, 0.3f, SKColor.Parse("#5F7F8C"), 0, SKColor.Parse("#AFC6C4"));
            plot.Ring(0, 0, 0.76f, Palette.Gold, 0.3f, 12);
            plot.Drum(0, 0, 0.3f, 0.55f, 0.4f, SKColor.Parse("#4F7284"), 0, SKColor.Parse("#C4D8D2"));
            // Completes the column: 0.3 + 0.4 puts its base at 0.7, and its height of 0.5 takes it
            // to 1.2, below the sphere's 1.95.
            plot.Drum(0, 0, 0.7f, 0.2f, 0.5f, Palette.DeepGold);
            plot.Sphere(0, 0, 1.95f, 0.78f);
            plot.Stars(12, 3, 0.8f);
        }),
    ];

    /// <summary>Water between stones, along the u axis.</summary>
    private static void Channel(Plot plot, float from, float to, float v)
    {
        using var bank = plot.Face((from, v - 0.16f, 0), (to, v - 0.16f, 0), (to, v + 0.16f, 0), (from, v + 0.16f, 0));
        // Lies 0.06 inside the bank on both long sides, which leaves the stone rim; the ends are
        // flush.
        using var water = plot.Face((from, v - 0.1f, 0), (to, v - 0.1f, 0), (to, v + 0.1f, 0), (from, v + 0.1f, 0));
        plot.Canvas.FillMineral(bank, SKColor.Parse("#B9BFA9"), SKColor.Parse("#8F9A86"));
        plot.Outline(bank, 1.4f, SKColor.Parse("#8F9A86"));
        plot.Canvas.FillPlain(water, SKColor.Parse("#4F9AA0"), SKColor.Parse("#8FD0C4"));
        // Foam strokes 0.14 long start every 0.27. From -0.85 to 0.85 they begin at -0.7, -0.43,
        // -0.16, 0.11, 0.38 and 0.65, six in all, since the next at 0.92 is past the limit of
        // 0.75.
        for (var u = from + 0.15f; u < to - 0.1f; u += 0.27f)
        {
            plot.Rod((u, v, 0), (u + 0.14f, v, 0), 2, Palette.Foam);
        }
    }
}
