namespace Cangming.Painter.People;

/// <summary>The body under the robes: where the neck ends, how far the shoulders reach.</summary>
public sealed record Figure(float NeckLeft, float NeckRight, float Shoulders)
{
    public static readonly Figure Man = new(133, 198, 14);
    public static readonly Figure Woman = new(141, 190, -9);

    /// <summary>Where a garment's edge runs from behind the neck downwards, so far out from the innermost.</summary>
    public SKPoint[] Edge(Side side, float open, bool coat)
    {
        var sign = side == Side.Left ? -1 : 1;
        var neck = side == Side.Left ? NeckLeft : NeckRight;
        SKPoint Out(float x, float y, float reach, float sink = 0) => new(x + sign * open * reach, y + open * sink);
        SKPoint[] collar = [Out(neck, 290, 0.28f, -0.42f), Out(neck + sign * 6, 305, 0.9f, -0.15f)];
        if (coat)
        {
            return side == Side.Left
                ? [.. collar, Out(126, 340, 0.85f), Out(122, 380, 0.8f), Out(118, 432, 0.8f)]
                : [.. collar, Out(204, 340, 0.85f), Out(207, 380, 0.8f), Out(211, 432, 0.8f)];
        }

        // The panel from the right of the picture crosses over the other.
        return side == Side.Left
            ? [.. collar, Out(139, 326, 0.9f, 0.4f), Out(160, 356, 0.5f, 0.85f), Out(196, 400, 0.4f, 1), Out(214, 430, 0.4f, 1)]
            : [.. collar, Out(188, 326, 0.95f, 0.4f), Out(160, 360, 0.55f, 0.85f), Out(118, 404, 0.4f, 1), Out(92, 432, 0.4f, 1)];
    }

    public SKPoint[] Shoulder(Side side, float open) => side == Side.Left
        ? [new(126 - open * 0.7f, 294), new(88 - Shoulders, 314), new(46 - Shoulders, 332), new(20 - Shoulders, 366), new(4 - Shoulders, 430)]
        : [new(204 + open * 0.7f, 292), new(244 + Shoulders, 312), new(286 + Shoulders, 330), new(308 + Shoulders, 366), new(322 + Shoulders, 430)];
}
