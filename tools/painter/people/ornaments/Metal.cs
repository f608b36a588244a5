/*
 * Pairs three hex colours per material with the one method that paints a shape in them, so pins,
 * crowns and plates differ only in the Metal they are given. The strings are parsed at each fill,
 * so a malformed colour fails when drawn and not when the record is made.
 */
namespace Cangming.Painter.People;

/// <summary>What ornaments are made of: light, body and depth of the material.</summary>
public sealed record Metal(string Light, string Body, string Deep)
{
    public static readonly Metal Gold = new("#FBE9AE", "#E0B551", "#9A6A22");
    public static readonly Metal Silver = new("#F6F8F4", "#BFCBD0", "#6F8490");
    public static readonly Metal Jade = new("#E3F3DF", "#8CC2A2", "#3F8069");
    public static readonly Metal WhiteJade = new("#FFFDF2", "#E9E8D2", "#A9A886");
    public static readonly Metal Bronze = new("#E4C08A", "#A8753F", "#5F3E22");
    public static readonly Metal Iron = new("#A9B4B8", "#5F6E78", "#2F3C46");
    public static readonly Metal Wood = new("#C99A64", "#8A5A34", "#4E3220");
    public static readonly Metal Bamboo = new("#D9DC9A", "#A3B060", "#65753A");

    public void Fill(SKCanvas canvas, SKPath shape, float line = 1.4f)
    {
        // The deep tone is blended with the body colour here, while the outline blends it with ink
        // instead.
        canvas.FillPlain(shape, SKColor.Parse(Light), SKColor.Parse(Body), SKColor.Parse(Deep).Mix(SKColor.Parse(Body), 0.45f));
        canvas.DrawInk(shape, line, SKColor.Parse(Deep).Mix(Palette.Ink, 0.55f));
    }
}
