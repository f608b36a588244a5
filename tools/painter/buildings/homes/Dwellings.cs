/*
 * Paints five homes, 32001 to 32005, from huts around a washing line to halls on a high terrace.
 * Each scene lays its ground, then sets houses and trees roughly from the far corner to the near
 * one, so that near roofs cover what lies behind. Where there is a terrace, the height it returns
 * is passed on to the buildings it carries, and a building given 0 stands on the ground.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Where disciples live: huts, a court of houses, roofs above the clouds.</summary>
public sealed class Dwellings() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (32001, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#C3B886"));
            plot.Bamboo(-1.05f, -1, 1.5f);
            plot.Hall(-0.1f, -0.75f, 1.1f, 0.75f, 0, Style.Bamboo, 1, 0.46f);
            plot.Hall(-0.75f, 0.35f, 0.75f, 0.65f, 0, Style.Hut, 1, 0.42f);
            plot.Hall(0.75f, 0.4f, 0.75f, 0.65f, 0, Style.Hut, 1, 0.42f);
            plot.Rod((-0.2f, 1.05f, 0), (-0.2f, 1.05f, 0.5f), 3, SKColor.Parse("#8A6238"));
            plot.Rod((0.75f, 1.05f, 0), (0.75f, 1.05f, 0.5f), 3, SKColor.Parse("#8A6238"));
            // The rail joins the poles at 0.48, just under their tops at 0.5. The robes hang from
            // that same height, so both must move together.
            plot.Rod((-0.2f, 1.05f, 0.48f), (0.75f, 1.05f, 0.48f), 1.6f, SKColor.Parse("#8A6238"));
            // Robes start 0.24 apart and are 0.18 wide at the rail, which leaves gaps of 0.06. The
            // hem is 0.02 wider on each side, so the gap there is only 0.02; a wider robe needs
            // more space between them.
            foreach (var (u, colour) in new[] { (-0.02f, Palette.Snow), (0.22f, Palette.Malachite), (0.46f, Palette.Parchment) })
            {
                using var robe = plot.Face((u, 1.05f, 0.48f), (u + 0.18f, 1.05f, 0.48f), (u + 0.2f, 1.05f, 0.14f), (u - 0.02f, 1.05f, 0.14f));
                plot.Canvas.FillPlain(robe, colour, colour.Dark(0.15f));
                plot.Outline(robe, 1, colour);
            }
        }),
        (32002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#B9B886"));
            plot.Bamboo(-1.05f, -1, 2.2f);
            plot.Bamboo(1, -1, 1.8f);
            var floor = plot.Terrace(-0.1f, -0.5f, 1.6f, 1.2f, 0.2f, SKColor.Parse("#A98A5A"), 0.4f);
            // Only this hall stands on the terrace, and it has green tiles on a copy of the bamboo
            // style. The two side houses keep the plain style and stand on the ground.
            plot.Hall(-0.1f, -0.55f, 1.25f, 0.85f, floor, Style.Bamboo with { Tiles = SKColor.Parse("#7F9A5A") }, 2, 0.5f);
            plot.Hall(-0.85f, 0.65f, 0.7f, 0.6f, 0, Style.Bamboo, 1, 0.44f);
            plot.Hall(0.85f, 0.6f, 0.7f, 0.6f, 0, Style.Bamboo, 1, 0.44f);
            plot.Lantern(0.2f, 1.05f);
        }),
        (32003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#CDBB98"));
            plot.Paving(0, 0, 2.5f, 2.5f, SKColor.Parse("#D0C6AA"));
            plot.Hall(0, -0.85f, 1.9f, 0.7f, 0, Style.Grey, 2, 0.52f);
            plot.Hall(-0.9f, 0.2f, 0.6f, 1.1f, 0, Style.Grey, 1, 0.44f);
            // The tree stands in the court, so it follows the left house and comes before the
            // right one and the gate, which may cover it.
            plot.LeafTree(0.05f, 0.1f, 1.1f, SKColor.Parse("#E59AA0"));
            plot.Hall(0.95f, 0.2f, 0.6f, 1.1f, 0, Style.Grey, 1, 0.44f);
            plot.Gate(0, 1.15f, 0.8f, 0.7f, Style.Grey);
        }),
        (32004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#CDBB98"));
            var floor = plot.Terrace(0, 0, 2.65f, 2.65f, 0.16f);
            plot.Hall(0, -0.75f, 1.8f, 0.85f, floor, Style.Green, 3, 0.48f);
            plot.Hall(-0.9f, 0.4f, 0.6f, 1, floor, Style.Green, 1, 0.46f);
            // The null holds the place of the optional second colour, so that floor can be given
            // by position after it.
            plot.Pool(0.35f, 0.55f, 0.55f, SKColor.Parse("#5FA8B8"), null, floor);
            plot.Tower(1, 0.05f, 0.26f, floor, Style.Green, 2, 0.44f);
            plot.Pine(-0.3f, 1.1f, 0.9f, floor);
        }),
        (32005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#B9C4A8"));
            // Follows the yard but precedes the terrace, so the light lies on the ground and
            // behind the houses.
            plot.Halo(2.4f, Palette.Mist);
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.34f, SKColor.Parse("#C9D2C8"), 0.7f);
            plot.Tower(-0.8f, -0.8f, 0.48f, floor, Style.Blue, 6, 0.46f, 0.88f);
            plot.Hall(0.45f, -0.8f, 1.3f, 0.75f, floor, Style.Blue, 3, 0.48f);
            plot.Hall(-0.85f, 0.4f, 0.7f, 1.1f, floor, Style.Blue, 2, 0.46f);
            // Drawn between the far halls and the near one, in step with its place in the court.
            plot.Pine(0.05f, 0.15f, 1.2f, floor);
            plot.Hall(0.95f, 0.4f, 0.6f, 1, floor, Style.Blue, 1, 0.46f);
            plot.Gate(0, 1.2f, 0.9f, 1.15f, Style.Gold);
            // The clouds come last and low, at 0.05 and 0, to veil the near corners so that the
            // terrace seems to float.
            plot.Cloud(-1, 1, 0.05f, 1.6f);
            plot.Cloud(1.2f, 0.95f, 0, 1.8f);
        }),
    ];
}
