/*
 * Describes five alchemy buildings as pairs of a number and a drawing routine, which Family turns
 * into pictures. The number names the PNG and is passed on as the Plot's seed, so changing it
 * changes both. At three cells a side, Family makes the canvas 432 wide and 980 high, with the
 * building's origin at (216, 490). Inside each routine the calls run in painting order, ground
 * first, and what comes later covers what it overlaps.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Red roofs behind a bronze cauldron that grows with the art.</summary>
public sealed class AlchemyRooms() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (5001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.3f, -0.4f, 1.3f, 0.95f);
            // Copies the wood style and swaps in the red tiles; everything else stays as in
            // Style.Wood.
            plot.Hall(-0.3f, -0.4f, 1.3f, 0.95f, 0, Style.Wood with { Tiles = Style.Red.Tiles }, 1, 0.5f);
            plot.Jar(-1.05f, 0.75f, 0.4f, SKColor.Parse("#8A5A3C"));
            plot.Jar(-0.75f, 0.95f, 0.34f, SKColor.Parse("#4F7A72"));
            // Smoke goes before the cauldron at the same spot, so the vessel is painted over it.
            plot.Smoke(0.55f, 0.85f, 0.8f, 1.4f);
            plot.Cauldron(0.55f, 0.85f, 0, 0.5f);
        }),
        (5002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#CDBB8C"));
            plot.Paving(0, 0.1f, 2.5f, 2.4f, SKColor.Parse("#C9BDA0"));
            plot.Hall(-0.25f, -0.5f, 1.8f, 1.2f, 0, Style.Red, 2, 0.56f);
            plot.Lantern(-1.1f, 0.6f);
            plot.Jar(-0.75f, 0.95f, 0.36f, SKColor.Parse("#4F7A72"));
            plot.Drum(0.6f, 0.6f, 0, 0.5f, 0.12f, SKColor.Parse("#A9A38C"));
            plot.Smoke(0.6f, 0.6f, 1.3f, 1.7f);
            // Stands on the drum, whose base at 0 and height of 0.12 give the 0.12 here.
            plot.Cauldron(0.6f, 0.6f, 0.12f, 0.8f);
        }),
        (5003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#C4AE84"));
            // The returned level is handed to whatever stands on the terrace, while the smoke
            // keeps its own fixed 1.4.
            var floor = plot.Terrace(0, -0.1f, 2.6f, 2.5f, 0.24f, SKColor.Parse("#8C6A58"), 0);
            plot.Hall(-0.25f, -0.45f, 1.9f, 1.3f, floor, Style.Red, 3, 0.48f, 0.76f);
            plot.Brazier(-1.05f, 0.9f, floor);
            plot.Brazier(1.1f, -0.1f, floor);
            plot.Smoke(0.55f, 0.8f, 1.4f, 2, SKColor.Parse("#F0DDB8"));
            plot.Cauldron(0.55f, 0.8f, floor, 0.8f, SKColor.Parse("#F0662F"));
        }),
        (5004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#C4AE84"));
            var floor = plot.Terrace(0, 0, 2.75f, 2.75f, 0.3f, null, 0);
            plot.Tower(-0.4f, -0.4f, 0.8f, floor, Style.Red, 4, 0.46f);
            plot.Tower(1, -0.85f, 0.28f, floor, Style.Red, 1);
            plot.Tower(-0.85f, 1, 0.28f, floor, Style.Red, 1);
            plot.Ring(0.65f, 0.65f, 0.6f, Palette.Gold, floor, 9);
            plot.Smoke(0.65f, 0.65f, 1.6f, 2, SKColor.Parse("#F0DDB8"));
            plot.Cauldron(0.65f, 0.65f, floor, 0.9f, SKColor.Parse("#F0662F"));
        }),
        (5005, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#C4AE84"));
            plot.Halo(2.6f, Palette.Blossom);
            var floor = plot.Terrace(0, 0, 2.75f, 2.75f, 0.36f, SKColor.Parse("#C9C6D2"), 0);
            plot.Tower(-0.35f, -0.35f, 0.92f, floor, Style.Gold, 5, 0.48f);
            plot.Tower(1, -0.9f, 0.28f, floor, Style.Red, 2);
            plot.Tower(-0.9f, 1, 0.28f, floor, Style.Red, 2);
            plot.Cloud(-0.7f, 0.4f, 2.6f, 1.5f);
            plot.Cloud(0.6f, -0.4f, 3.4f, 1.2f);
            plot.Smoke(0.7f, 0.7f, 1.8f, 2.4f, Palette.Blossom);
            plot.Cauldron(0.7f, 0.7f, floor, 1, SKColor.Parse("#E8579A"));
        }),
    ];
}
