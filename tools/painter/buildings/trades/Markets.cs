/*
 * Pairs five numbers with actions that each paint one market on the Plot they are given. Reading
 * Buildings paints nothing, it only makes a fresh list; the work happens when an action runs.
 * Inside an action the order of calls is the order of layers: the yard goes down first, then what
 * stands on it, and later shapes cover earlier ones.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Striped awnings, then a gate, then a house with the flags of its ships.</summary>
public sealed class Markets() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (17001, plot =>
        {
            plot.Yard(1.3f, SKColor.Parse("#D3C08F"));
            plot.Stall(-0.1f, -0.1f, 1.1f, 0.75f, Palette.Malachite);
            plot.Crate(-0.7f, 0.7f, 0.3f);
            plot.Jar(0.8f, 0.5f, 0.3f, SKColor.Parse("#8A5A3C"));
        }),
        (17002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#D3C08F"));
            plot.Stall(-0.55f, -0.65f, 1, 0.7f, Palette.Malachite);
            plot.Stall(0.75f, -0.55f, 0.9f, 0.7f, Palette.Cinnabar);
            plot.Crate(-0.95f, 0.55f, 0.3f);
            plot.Stall(0.15f, 0.65f, 1, 0.7f, Palette.Azurite);
            plot.Jar(1.1f, 0.7f, 0.3f, SKColor.Parse("#8A5A3C"));
        }),
        (17003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#CDBB98"));
            // Paving rounds 2.6 / 0.36 and 2.4 / 0.36 both to 7, so this ground gets seven by
            // seven flags.
            plot.Paving(0, 0.1f, 2.6f, 2.4f, SKColor.Parse("#C9BDA0"));
            plot.Hall(-0.3f, -0.8f, 1.9f, 0.85f, 0, Style.Blue, 2, 0.5f, 0.76f);
            plot.Stall(-0.85f, 0.25f, 0.75f, 0.6f, Palette.Cinnabar);
            plot.Stall(0.95f, -0.1f, 0.7f, 0.75f, Palette.Plum);
            plot.Banner(0.3f, 0.2f, 1.2f, Palette.Gold);
            plot.Gate(0.1f, 1.05f, 1.25f, 1, Style.Red);
            // Same u as the gate but 0.03 cells nearer the viewer, so it has to come after the
            // gate to hang in front of it.
            plot.Lantern(0.1f, 1.08f, 0.62f);
        }),
        (17004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#CDBB98"));
            // What Terrace returns goes to the hall and the banner as their base; a hall on bare
            // ground passes 0 in that place.
            var floor = plot.Terrace(0, -0.25f, 2.5f, 2.1f, 0.18f);
            plot.Hall(-0.1f, -0.4f, 1.7f, 1.3f, floor, Style.Red, 3, 0.5f, 0.78f);
            plot.Banner(1.15f, -0.2f, 1.8f, Palette.Gold, floor);
            plot.Stall(-0.85f, 1.05f, 0.7f, 0.5f, Palette.Cinnabar);
            plot.Stall(0.85f, 1.05f, 0.7f, 0.5f, Palette.Plum);
            plot.Lantern(0, 1.2f);
        }),
        (17005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#C9BDA0"));
            plot.Halo(2.5f, Palette.Gold);
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.22f, SKColor.Parse("#C3B594"), 0.8f);
            plot.Hall(-0.85f, -0.15f, 0.7f, 1.7f, floor, Style.Green, 2, 0.5f);
            plot.Hall(0.2f, -0.35f, 1.6f, 1.5f, floor, Style.Blue with { Post = Palette.DeepGold }, 5, 0.48f, 0.82f);
            // Listed from back to front: u + v rises from -0.1 through 0.7 and 1.95 to 2, so a
            // nearer flag covers a farther one.
            foreach (var (u, v, colour) in new[] { (-1.2f, 1.1f, Palette.Cinnabar), (-0.5f, 1.2f, Palette.Gold), (0.75f, 1.2f, Palette.Azurite), (1.2f, 0.8f, Palette.Malachite) })
            {
                plot.Banner(u, v, 1.5f, colour, floor);
            }

            plot.Lantern(0.1f, 1.2f, 0.8f);
        }),
    ];
}
