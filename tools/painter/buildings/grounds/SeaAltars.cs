/*
 * Paints three altars to the sea, 28001 to 28003, from a plain table to a round platform with a
 * tower. The first two build a table and then call Offerings, which works at fixed places around
 * (0.1, 0.15), so the table has to stand there and be drawn before it. Lanterns are split into
 * those behind the middle and those before it, because later paint covers earlier paint.
 */
namespace Cangming.Painter.Buildings;

/// <summary>A table laid for the sea, with lanterns that show the way home.</summary>
public sealed class SeaAltars() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (28001, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#E3D0A0"));
            plot.Stone(-0.8f, -0.6f, 0.5f);
            plot.Banner(0.6f, -0.8f, 1.4f, Palette.Azurite);
            plot.Lantern(-0.8f, 0.4f);
            plot.Block(0.1f, 0.15f, 0.95f, 0.4f, 0, 0.66f, SKColor.Parse("#9A7444"));
            Offerings(plot);
            // Starts at 0.95, partway up the incense sticks that Offerings has just set between
            // 0.84 and 1.08.
            plot.Smoke(0.1f, 0.15f, 0.95f, 1.2f);
            plot.Lantern(1, 0.6f);
        }),
        (28002, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#E3D0A0"));
            plot.Shadow(0, 0, 2.1f, 2.1f);
            plot.Drum(0, 0, 0, 1.2f, 0.16f, SKColor.Parse("#7FA8AC"), 0, SKColor.Parse("#5FA8B0"));
            plot.Ripples(0, 0, 0.16f, 1.15f);
            // Stands on the water drum's top at 0.16 and ends at 0.36, the height at which the
            // table below begins.
            plot.Drum(0, 0, 0.16f, 0.9f, 0.2f, SKColor.Parse("#B9B49C"), 0, SKColor.Parse("#DDD3B6"));
            foreach (var (u, v) in new[] { (-1.1f, -1.1f), (0f, -1.3f), (1.1f, -1.1f), (-1.3f, 0f) })
            {
                plot.Lantern(u, v);
            }

            plot.Gate(-0.25f, -0.45f, 1.05f, 1.5f, Style.Blue);
            plot.Lantern(-0.25f, -0.4f, 1);
            plot.Block(0.1f, 0.15f, 0.95f, 0.4f, 0.36f, 0.3f, Palette.Cinnabar);
            // The table's body ends at 0.36 + 0.3 = 0.66, and this top brings it to 0.71, where
            // Offerings sets its dishes.
            plot.Block(0.1f, 0.15f, 1.05f, 0.48f, 0.66f, 0.05f, Palette.Gold);
            Offerings(plot);
            plot.Smoke(0.1f, 0.15f, 0.95f, 1.6f);
            foreach (var (u, v) in new[] { (1.3f, 0f), (-1.1f, 1.1f), (0f, 1.3f), (1.1f, 1.1f) })
            {
                plot.Lantern(u, v);
            }
        }),
        (28003, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#E3D0A0"));
            plot.Halo(2, SKColor.Parse("#FFC36A"));
            plot.Drum(0, 0, 0, 1.34f, 0.18f, SKColor.Parse("#7FA8AC"), 0, SKColor.Parse("#5FA8B0"));
            plot.Drum(0, 0, 0.18f, 1, 0.18f, SKColor.Parse("#B9B49C"), 0, SKColor.Parse("#DDD3B6"));
            // The lanterns and the tower are handed over as callbacks, so Circle settles when each
            // is drawn. The tower's 0.36 is the sum of the two drums beneath it.
            plot.Circle(16, 1.25f, (u, v) => plot.Lantern(u, v), () => plot.Tower(-0.1f, -0.1f, 0.62f, 0.36f, Style.Red with { Post = Palette.DeepGold }, 4));
            foreach (var (u, z) in new[] { (-1.1f, 1.7f), (-0.8f, 2.5f), (-1.0f, 3.3f), (1.1f, 1.9f), (0.75f, 2.8f), (1.0f, 3.6f), (-0.5f, 3.9f) })
            {
                // With v = -u the sum stays 0, so these lanterns spread sideways at one depth and
                // differ only in height.
                plot.Lantern(u, -u, z);
            }
        }),
    ];

    /// <summary>Fruit and wine on both sides of the incense.</summary>
    private static void Offerings(Plot plot)
    {
        // The dishes stand 0.38 to either side of the incense bowl at u = 0.1.
        foreach (var (u, colour) in new[] { (-0.28f, SKColor.Parse("#F0932F")), (0.48f, SKColor.Parse("#D8604F")) })
        {
            plot.Drum(u, 0.15f, 0.71f, 0.09f, 0.05f, Palette.Snow);
            using var fruit = new Ink();
            // These offsets are added after At, so they are measured on the picture: two fruits
            // side by side and one 8 higher, between them.
            foreach (var (x, y) in new[] { (-6f, 0f), (6f, 0f), (0f, -8f) })
            {
                var place = plot.At(u, 0.15f, 0.8f);
                fruit.Dot(new(place.X + x, place.Y + y), 5.5f, 5.5f);
            }

            fruit.Draw(plot.Canvas, colour);
        }

        plot.Drum(0.1f, 0.15f, 0.71f, 0.09f, 0.14f, Palette.DeepGold, 0.12f);
        foreach (var u in new[] { 0.06f, 0.1f, 0.14f })
        {
            // The bowl ends at 0.85 and the sticks begin at 0.84, so no gap shows beneath them.
            plot.Rod((u, 0.15f, 0.84f), (u, 0.15f, 1.08f), 2, Palette.Cinnabar);
        }
    }
}
