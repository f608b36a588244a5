/*
 * Makes the named painters for a beast's shadow and near legs, as a dictionary that other parts
 * are added to. Of draws upper and lower legs from a few measures, Feet keeps only the lower ones,
 * and With adds the rest. With changes the dictionary it is given and returns it, so calls can be
 * chained into a rig's Make.
 */
namespace Cangming.Painter.Fighters;

/// <summary>Legs of soft beasts: they come out of the body without a seam.</summary>
public static class Legs
{
    /// <param name="height">Of the beast's middle above the ground.</param>
    public static Dictionary<string, Action<SKCanvas>> Of(string[] fur, string[] paw, float width, float height, float knee, bool isFurred = false)
    {
        // Fur or smooth skin is chosen here once, so both halves of a leg match.
        void Paint(SKCanvas canvas, string[] colours, params ReadOnlySpan<SKPoint> outline)
        {
            if (isFurred)
            {
                canvas.DrawPelt(colours, outline);
            }
            else
            {
                canvas.DrawForm(colours, outline);
            }
        }

        // The lower leg is what remains of 0.88 of the height below the knee: height 30 and knee
        // 12 give 14.4.
        var (half, foot) = (width / 2, height * 0.88f - knee);
        // Hip sets how far the leg reaches into the body and how wide it starts. With width 10 the
        // hind leg, hip 10, starts about 14 wide, and the foreleg, hip 7, starts 10 wide.
        void Upper(SKCanvas canvas, float hip) => canvas.Melt(new(0, -hip), new(0, hip * 0.5f), () => Paint(canvas, fur,
            new(-half * hip / 7, -hip), new(half * hip / 7, -hip), new(half * 1.2f, knee * 0.5f), new(half * 0.9f, knee + 2), new(-half * 0.9f, knee + 2), new(-half * 1.1f, knee * 0.4f)));
        // Starts 4 above the knee while the upper leg ends 2 below it, so a bent knee leaves no
        // gap. The paw sticks out to the left, the way the beast looks.
        void Lower(SKCanvas canvas) => canvas.Melt(new(0, -4), new(0, 2), () => Paint(canvas, paw,
            new(-half * 0.9f, -4), new(half * 0.9f, -4), new(half * 0.9f, foot * 0.6f), new(half * 0.8f, foot), new(-half * 0.4f, foot + 0.6f), new(-half * 1.9f, foot), new(-half * 1.9f, foot - half * 0.9f), new(-half * 0.9f, foot - half * 1.4f)));
        return new()
        {
            ["shadow"] = canvas => canvas.DrawShadow(new(-height, -height * 0.1f, height, height * 0.1f), height * 0.06f),
            ["nearHind"] = canvas => Upper(canvas, 10),
            ["nearFore"] = canvas => Upper(canvas, 7),
            ["nearHindFoot"] = Lower,
            ["nearForeFoot"] = Lower,
        };
    }

    /// <summary>Only feet, for what is all body.</summary>
    public static Dictionary<string, Action<SKCanvas>> Feet(string[] skin, float width, float height, float knee)
    {
        var parts = Of(skin, skin, width, height, knee);
        // With the upper legs gone, the shadow and the two feet remain.
        parts.Remove("nearHind");
        parts.Remove("nearFore");
        return parts;
    }

    /// <summary>Adds the other parts of a beast.</summary>
    public static Dictionary<string, Action<SKCanvas>> With(this Dictionary<string, Action<SKCanvas>> parts, params ReadOnlySpan<(string Name, Action<SKCanvas> Paint)> more)
    {
        foreach (var (name, paint) in more)
        {
            // A name that is there already gets the new painter, so a beast can replace a leg or
            // the shadow.
            parts[name] = paint;
        }

        return parts;
    }
}
