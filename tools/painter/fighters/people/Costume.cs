namespace Cangming.Painter.Fighters;

/// <summary>How a person looks: the same faces and hair as in the portraits, and clothes.</summary>
public sealed record Costume(string Robe, string Trim)
{
    public required Action<SKCanvas>[] Face { get; init; }

    public string Shirt { get; init; } = "#F2ECDD";

    public string Sash { get; init; } = "#6A4A34";

    public string Trousers { get; init; } = "#CFC6B2";

    public string Boots { get; init; } = "#3A3230";

    /// <summary>How far the robe hangs below the hips.</summary>
    public float Length { get; init; } = 40;

    public float Sleeve { get; init; } = 7;

    /// <summary>How broad the body is; 1 is a man's.</summary>
    public float Waist { get; init; } = 1;

    public bool IsGoldBound { get; init; }

    public Action<SKCanvas, SKPath>? Weave { get; init; }

    public Action<SKCanvas>? Weapon { get; init; }

    /// <summary>What shines or floats behind.</summary>
    public Action<SKCanvas>? Aura { get; init; }

    /// <summary>Hair on the back, painted around the neck.</summary>
    public Action<SKCanvas>? Hair { get; init; } = Tailor.DrawLongHair;

    public string Skin { get; init; } = "#F3D5BA";

    /// <summary>Without legs.</summary>
    public bool IsFloating { get; init; }
}
