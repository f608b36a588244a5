/*
 * Paints five baths, 33001 to 33005, on yards of less than 1, from a pool with stones to three
 * basins in steps. Water in a raised basin takes the height of the drum's top, and the steam is
 * drawn after the water it rises from. In the first four scenes Smoke repeats the place and height
 * of a pool, so moving that pool means moving its steam as well.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Warm water for tired bones.</summary>
public sealed class HotSprings() : Family(2)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (33001, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#B59A70"));
            plot.Stall(-0.5f, -0.6f, 0.6f, 0.4f, Palette.Ochre, 0.6f);
            plot.Pool(0.1f, 0.1f, 0.52f, SKColor.Parse("#9FB58A"), SKColor.Parse("#9A8462"));
            // The stones stand just outside the water: the first is about 0.67 from the pool's
            // centre, against a radius of 0.52.
            foreach (var (u, v) in new[] { (-0.55f, 0.25f), (0.75f, -0.2f), (0.25f, 0.75f), (0.72f, 0.4f) })
            {
                plot.Stone(u, v, 0.2f);
            }

            plot.Smoke(0.1f, 0.1f, 0, 1.2f);
        }),
        (33002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#BDB48E"));
            plot.Paving(0, 0, 1.7f, 1.7f, SKColor.Parse("#BFC2B4"));
            plot.Hall(-0.4f, -0.55f, 0.75f, 0.45f, 0, Style.Wood, 1, 0.5f);
            plot.Drum(0.2f, 0.25f, 0, 0.56f, 0.16f, SKColor.Parse("#A9B5A8"));
            // Lies on the drum's top at 0.16. Its radius is 0.08 smaller, and that difference is
            // the stone rim.
            plot.Pool(0.2f, 0.25f, 0.48f, SKColor.Parse("#7FB8AC"), null, 0.16f);
            plot.Smoke(0.2f, 0.25f, 0.16f, 1.2f);
            plot.Lantern(-0.65f, 0.6f);
        }),
        (33003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#B5C0A0"));
            plot.Crag(-0.55f, -0.6f, 0.9f, 1, [Rock.Teal, Rock.Green], 5);
            plot.Pool(0.05f, 0.1f, 0.62f, SKColor.Parse("#6FC4B4"), SKColor.Parse("#B9D0BC"));
            plot.Tower(0.55f, -0.5f, 0.24f, 0, Style.Jade, 1, 0.5f);
            plot.Bamboo(-0.75f, 0.35f, 0.9f);
            plot.Smoke(0.05f, 0.1f, 0, 1.3f);
            plot.Lantern(0.7f, 0.55f);
        }),
        (33004, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#B5C0A0"));
            plot.Crag(-0.5f, -0.5f, 1.2f, 1.9f, [Rock.Teal, Rock.Blue], 6);
            plot.Tower(0.5f, -0.5f, 0.27f, 0, Style.Jade, 2);
            plot.Drum(-0.3f, 0.1f, 0, 0.44f, 0.3f, SKColor.Parse("#8FB4B0"));
            // The upper bath, at the height of its drum. The lower one is nearer, so it is drawn
            // next and may cover the drum's foot.
            plot.Pool(-0.3f, 0.1f, 0.38f, SKColor.Parse("#6FC4B4"), null, 0.3f);
            plot.Pool(0.35f, 0.4f, 0.48f, SKColor.Parse("#6FC4B4"), Palette.Gold);
            plot.Smoke(0.35f, 0.4f, 0, 1.4f);
            plot.Lantern(-0.55f, 0.75f);
            plot.Lantern(0.85f, 0.05f);
        }),
        (33005, plot =>
        {
            plot.Yard(0.97f, SKColor.Parse("#A9BFB4"));
            plot.Halo(1.7f, Palette.Shallows, 140);
            // The basins step down from 0.6 to 0.02 as they come nearer. This order lets each
            // lower basin cover the foot of the one behind it.
            foreach (var (u, v, radius, z) in new[] { (-0.4f, -0.4f, 0.42f, 0.6f), (0.05f, -0.05f, 0.46f, 0.3f), (0.35f, 0.35f, 0.48f, 0.02f) })
            {
                // The drum goes from the ground to z + 0.02, exactly where the water is laid. For
                // the first basin that is 0.62, with a radius of about 0.47 around water of 0.42.
                plot.Drum(u, v, 0, radius * 1.12f, z + 0.02f, SKColor.Parse("#8FB4B0"), 0, SKColor.Parse("#CFE0D6"));
                plot.Pool(u, v, radius, SKColor.Parse("#4FA4C4"), SKColor.Parse("#E4D9B0"), z + 0.02f);
            }

            // Stands on the highest basin, so its 0.62 must follow the first row of the table
            // above.
            plot.Tower(-0.45f, -0.45f, 0.34f, 0.62f, Style.Gold, 3, 0.5f);
            plot.Smoke(0.3f, 0.3f, 0.1f, 1.5f);
            // Clouds come last, low on both sides, and leave the steps in the middle clear.
            plot.Cloud(0.75f, -0.15f, 0.1f, 1);
            plot.Cloud(-0.65f, 0.55f, 0.05f, 1);
        }),
    ];
}
