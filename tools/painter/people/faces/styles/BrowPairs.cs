namespace Cangming.Painter.People;

public static class BrowPairs
{
    public static readonly Brows[] Men =
    [
        new(2, 2) { Length = 34, Width = 6.9f },
        new(0, 1) { Length = 32, Width = 5.4f, Strength = 0.7f },
        new(1, 3.5f) { Length = 36, Width = 9.7f, Belly = 0.5f }, // silkworms
        new(-4, 3) { Length = 33, Width = 6.4f, Height = 2 }, // worried
        new(-3, 5) { Length = 39, Width = 8.2f, Belly = 0.6f, Height = 1 }, // long, as the old have them
        new(5, 1) { Length = 36, Width = 7.2f },
        new(3, 3) { Length = 35, Width = 6.4f },
        new(7, 0.5f) { Length = 37, Width = 7.9f, Belly = 0.45f }, // swords
        new(7.5f, 1.5f) { Length = 39, Width = 6.4f, Belly = 0.4f },
        new(5, 3) { Length = 38, Width = 5.9f, Height = 0.5f },
    ];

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
