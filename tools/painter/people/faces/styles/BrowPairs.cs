/*
 * Holds ready-made brow pairs for men and women, each a Brows record whose two leading numbers are
 * Rise and Arch. Entries have no names, so their place in the array is what tells them apart, and
 * reordering changes what an index yields.
 */
namespace Cangming.Painter.People;

public static class BrowPairs
{
    /// <summary>
    /// The widths of 9 to 12 also darken the inner end in Brows.Draw: Width / 14 gives 0.64 for 9,
    /// and 12 is held at 0.8.
    /// </summary>
    public static readonly Brows[] Men =
    [
        new(2, 2) { Length = 34, Width = 10.0f, Strength = 1 },
        new(0, 1) { Length = 32, Width = 9.0f, Strength = 1 },
        new(1, 3.5f) { Length = 36, Width = 12.0f, Belly = 0.5f, Strength = 1 }, // silkworms
        new(-4, 3) { Length = 33, Width = 9.7f, Height = 2, Strength = 1 }, // worried
        new(-3, 5) { Length = 39, Width = 10.9f, Belly = 0.6f, Height = 1, Strength = 1 }, // long, as the old have them
        new(5, 1) { Length = 36, Width = 10.2f, Strength = 1 },
        new(3, 3) { Length = 35, Width = 9.7f, Strength = 1 },
        new(7, 0.5f) { Length = 37, Width = 10.7f, Belly = 0.45f, Strength = 1 }, // swords
        new(7.5f, 1.5f) { Length = 39, Width = 9.7f, Belly = 0.4f, Strength = 1 },
        new(5, 3) { Length = 38, Width = 9.3f, Height = 0.5f, Strength = 1 },
    ];

    /// <summary>
    /// Thin brows begin faintly, at 0.25 to 0.31 of their strength. Entries without a Strength take
    /// the default 0.85.
    /// </summary>
    public static readonly Brows[] Women =
    [
        new(0, 3) { Length = 31, Width = 3.6f, Strength = 0.75f },
        new(1, 1) { Length = 31, Width = 4.2f, Strength = 0.7f }, // straight
        new(-3, 3) { Length = 30, Width = 3.4f, Height = 1.5f, Strength = 0.75f },
        new(2, 4) { Length = 32, Width = 4.4f },
        new(-1, 5) { Length = 33, Width = 2.6f, Height = 0.5f },
        new(0, 5) { Length = 35, Width = 3, Height = 0.5f }, // willow leaves
        new(3, 3) { Length = 34, Width = 3.4f },
        new(5, 2) { Length = 35, Width = 3.8f }, // will not be told
        new(1, 6) { Length = 36, Width = 2.8f, Height = 1 }, // distant hills
        new(4, 4.5f) { Length = 37, Width = 3.2f, Height = 1 },
    ];
}
