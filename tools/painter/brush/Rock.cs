/*
 * Bundles the colours for painting stone: Ink serves for shade, cracks and outline, and Colours is
 * spread from top to bottom as a gradient. At least one colour is needed, because FillPlain reads
 * the first. The ready-made sets are shared, so writing into a Colours array would change that set
 * for all its users.
 */
namespace Cangming.Painter.Brush;

/// <summary>Colours of a mountain from its crest to its foot.</summary>
public sealed record Rock(SKColor Ink, params SKColor[] Colours)
{
    /// <summary>
    /// The first argument is the ink; leaving it out still compiles, but turns the crest colour
    /// into ink.
    /// </summary>
    public static readonly Rock Blue = new(Palette.GreenInk, Palette.DeepAzurite, Palette.Azurite, Palette.Malachite, Palette.Meadow, Palette.Ochre);
    public static readonly Rock Green = new(Palette.GreenInk, SKColor.Parse("#1F7A6C"), Palette.LightMalachite, SKColor.Parse("#8DB57C"), Palette.Ochre);
    public static readonly Rock Teal = new(Palette.GreenInk, SKColor.Parse("#1D6F8F"), Palette.Malachite, SKColor.Parse("#6FAE86"), Palette.Ochre);
    public static readonly Rock Red = new(SKColor.Parse("#3D1D14"), SKColor.Parse("#B0563A"), SKColor.Parse("#8E3F2C"), SKColor.Parse("#C0764A"), Palette.Ochre);
    public static readonly Rock Ice = new(SKColor.Parse("#24506E"), Palette.Snow, SKColor.Parse("#C4E2EA"), SKColor.Parse("#7FB4CF"), SKColor.Parse("#B9DBDD"));
    public static readonly Rock Ash = new(SKColor.Parse("#1A1614"), SKColor.Parse("#5A4640"), SKColor.Parse("#44393A"), SKColor.Parse("#6F6A5E"), SKColor.Parse("#8D8A6C"));
    public static readonly Rock Golden = new(SKColor.Parse("#4A3A1C"), SKColor.Parse("#D9B45A"), SKColor.Parse("#C9A65A"), SKColor.Parse("#B5B56A"), Palette.Ochre);
    public static readonly Rock Far = new(SKColor.Parse("#5F8F92"), SKColor.Parse("#8DB6B4"), SKColor.Parse("#B4CFC4"), SKColor.Parse("#D9E2CF"));
}
