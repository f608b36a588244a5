/*
 * Paints eight small retreats, five built rooms and three caves, as numbered recipes that run when
 * their Draw is called with a Plot. Each recipe paints from back to front, since later calls cover
 * earlier ones. Some heights are passed on from Terrace, others are written out as numbers that
 * must agree between calls. Two recipes also paint their own shapes straight onto the plot's
 * Canvas, at screen points they get from At.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Small places to sit still in: a stone cell, a cold pavilion, one that floats; and the cell of those who shut the world out.</summary>
public sealed class QuietRooms() : Family(2)
{
    private static readonly SKColor Cold = SKColor.Parse("#8FD0E0");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (20001, plot =>
        {
            plot.Yard(0.9f, SKColor.Parse("#B5B98C"));
            plot.Shadow(-0.1f, -0.15f, 0.8f, 0.7f);
            plot.Hall(-0.1f, -0.15f, 0.7f, 0.6f, 0, Style.Hut, 1, 0.4f);
            plot.Drum(0.45f, 0.55f, 0, 0.14f, 0.06f, Palette.DeepGold, 0, Palette.Ochre);
            plot.Stone(-0.55f, 0.5f, 0.22f);
        }),
        (20002, plot =>
        {
            plot.Yard(0.94f, SKColor.Parse("#B5B98C"));
            plot.Pine(-0.6f, -0.65f, 1.5f);
            plot.Shadow(0, -0.05f, 1, 1);
            // The pointed roof shows because Hall gives the style's own roof to the last storey,
            // and here the first storey is the last.
            plot.Hall(0, -0.1f, 0.9f, 0.9f, 0, Style.Grey with { Wall = SKColor.Parse("#B9C0B0"), Roof = RoofForm.Point }, 1, 0.46f);
            plot.Drum(0.55f, 0.65f, 0, 0.14f, 0.06f, Palette.DeepGold, 0, Palette.Ochre);
            plot.Stone(-0.65f, 0.5f, 0.24f);
        }),
        (20003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#B9CBC4"));
            // The drum is 0.2 high, and the crystals and the tower below start at z 0.2. Change
            // these numbers together, or they sink in or hover.
            plot.Drum(0, 0, 0, 0.8f, 0.2f, SKColor.Parse("#8FB4C0"), 0, SKColor.Parse("#D6EBEC"));
            plot.Crystals(-0.5f, -0.35f, 0.9f, Cold, 3, 0.2f);
            plot.Tower(0, -0.05f, 0.42f, 0.2f, new Style(SKColor.Parse("#3F7FA8"), SKColor.Parse("#E4F1F0"), Palette.DeepAzurite), 2, 0.5f);
            // These crystals have the larger u + v and come after the tower, so they stand before
            // it, while the first group stands behind.
            plot.Crystals(0.6f, 0.15f, 0.5f, Cold, 3, 0.2f);
            plot.Smoke(-0.1f, 0.6f, 0.2f, 0.7f, Palette.Snow);
        }),
        (20004, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#8A96B0"));
            plot.Halo(1.6f, Palette.DeepAzurite, 140);
            plot.Drum(0, 0, 0, 0.84f, 0.28f, SKColor.Parse("#3F5480"), 0, SKColor.Parse("#5F78A8"));
            // Ring, tower and drum top share the height 0.28.
            plot.Ring(0, 0, 0.74f, Palette.Gold, 0.28f, 12);
            plot.Tower(0, 0, 0.44f, 0.28f, Style.Blue with { Tiles = Palette.DeepAzurite, Post = Palette.DeepGold }, 3, 0.48f);
            plot.Orb(0.55f, -0.55f, 2.5f, 14, Palette.Gold);
            plot.Stars(16, 3, 0.8f);
        }),
        (20005, plot =>
        {
            plot.Halo(2.3f, Palette.Gold, 140);
            plot.Ring(0, 0, 0.9f, Palette.Azurite);
            // The beam rises from the ground to 1.4, past the rock at 1.15, and is painted first
            // so that the rock and the tower cover its middle.
            plot.Beam(0, 0, 0, 0.3f, 1.4f, Cold);
            var foot = plot.At(0, 0, 1.15f);
            // The rock is a polygon in screen units around foot: flat on top, 176 wide, and
            // tapering to a point 74 below.
            using (var rock = Shapes.Straight(true, new(foot.X - 88, foot.Y), new(foot.X + 88, foot.Y), new(foot.X + 44, foot.Y + 44), new(foot.X + 8, foot.Y + 74), new(foot.X - 34, foot.Y + 48)))
            {
                plot.Canvas.FillMineral(rock, Palette.Malachite, Palette.Azurite, Palette.DeepAzurite);
                plot.Canvas.DrawGold(rock, 2);
            }

            // The drum starts at 1.08, just under the rock's flat top, and hides that edge; 1.08 +
            // 0.08 gives the 1.16 on which the tower stands.
            plot.Drum(0, 0, 1.08f, 0.68f, 0.08f, SKColor.Parse("#6F9A8A"), 0, SKColor.Parse("#A5C48C"));
            plot.Tower(0, 0, 0.42f, 1.16f, Style.Purple with { Post = Palette.DeepGold }, 3, 0.5f);
            plot.Cloud(-0.5f, 0.35f, 0.95f, 1.2f);
            plot.Cloud(0.55f, 0.15f, 0.8f, 1);
        }),
        (22001, plot =>
        {
            plot.Yard(0.9f, SKColor.Parse("#A9B090"));
            plot.Stone(-0.1f, -0.1f, 1.3f);
            plot.CaveMouth(0.2f, 0.2f, 0.42f, SKColor.Parse("#8FA29E"));
            plot.Stone(0.7f, 0.1f, 0.24f);
            plot.Bush(-0.4f, 0.6f, 0.16f);
        }),
        (22002, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A9B090"));
            plot.Crag(-0.15f, -0.1f, 1.7f, 1.7f, [Rock.Teal, Rock.Green, Rock.Blue], 8);
            plot.CaveMouth(0.25f, 0.4f, 0.6f, SKColor.Parse("#8FA29E"));
            // The same ground point as the cave mouth, so the slab sits in the middle of the
            // opening. Move both together.
            var door = plot.At(0.25f, 0.4f);
            // The slab is 40 wide in an opening of 0.6 * 90 = 54, which leaves 7 of darkness on
            // each side. Invariant formatting keeps the decimal point, as a decimal comma would
            // split one SVG number into two.
            using (var slab = Shapes.Svg(FormattableString.Invariant($"M{door.X - 20},{door.Y} v-30 q20,-18 40,0 v30Z")))
            {
                plot.Canvas.FillMineral(slab, SKColor.Parse("#B9C4B8"), SKColor.Parse("#8A9A92"));
                plot.Outline(slab, 1.8f, SKColor.Parse("#8A9A92"));
            }

            // At 32 above the ground the charm lies on the slab, whose arch peaks at 30 + 18 / 2 =
            // 39, and it must follow the slab to be seen.
            plot.Charm(new(door.X, door.Y - 32), 10, 0);
            plot.Pine(-0.75f, 0.5f, 0.7f);
            plot.Stone(0.75f, 0.3f, 0.2f);
        }),
        (22003, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#9FAE9A"));
            plot.Halo(1.6f, Cold, 140);
            plot.Crag(-0.25f, -0.25f, 1.8f, 2.9f, [Rock.Blue, Rock.Teal], 9);
            // The terrace returns 0.2 + 0.05 = 0.25, the level on which the hall is built.
            var floor = plot.Terrace(0.2f, 0.25f, 1.1f, 0.9f, 0.2f, SKColor.Parse("#8FA29E"), 0.4f);
            plot.Hall(0.2f, 0.2f, 0.8f, 0.55f, floor, Style.Purple with { Post = Palette.DeepGold }, 2, 0.48f);
            plot.Cloud(-0.45f, 0.25f, 1.7f, 1.2f);
            plot.Brazier(-0.6f, 0.75f, 0, Cold);
            plot.Brazier(0.85f, -0.4f, 0, Cold);
        }),
    ];
}
