/*
 * Bundles a building's colours and roof shape into one immutable value and names the ready-made
 * ones. Some are written out in full; others copy Blue and swap only the tiles, so they follow any
 * change to its wall, post or roof.
 */
namespace Cangming.Painter.Buildings;

/// <summary>What a hall is made of.</summary>
public sealed record Style(SKColor Tiles, SKColor Wall, SKColor Post, RoofForm Roof = RoofForm.Hip)
{
    public static readonly Style Hut = new(SKColor.Parse("#C7A45C"), SKColor.Parse("#D8BE8E"), SKColor.Parse("#6E4B2B"), RoofForm.Gable);
    public static readonly Style Wood = new(SKColor.Parse("#6B7478"), SKColor.Parse("#C99F66"), SKColor.Parse("#6E4B2B"), RoofForm.Gable);
    public static readonly Style Bamboo = new(SKColor.Parse("#B9A95C"), SKColor.Parse("#B7BE74"), SKColor.Parse("#6F8240"), RoofForm.Gable);
    public static readonly Style Blue = new(SKColor.Parse("#2F5F7A"), SKColor.Parse("#F3E6C8"), Palette.Cinnabar);
    /// <summary>
    /// Static fields are set from top to bottom, so Blue has to stay above its copies: read any
    /// earlier it would still be null and the copy would throw.
    /// </summary>
    public static readonly Style Green = Blue with { Tiles = SKColor.Parse("#2F7A68") };
    public static readonly Style Red = Blue with { Tiles = SKColor.Parse("#8A4432") };
    public static readonly Style Purple = Blue with { Tiles = SKColor.Parse("#5F4A86") };
    public static readonly Style Grey = new(SKColor.Parse("#5C6A70"), SKColor.Parse("#E4DECB"), SKColor.Parse("#5B4030"));
    public static readonly Style Gold = Blue with { Tiles = SKColor.Parse("#C08A2E") };
    public static readonly Style Jade = new(SKColor.Parse("#3F9A8C"), SKColor.Parse("#EAF1E2"), Palette.Jade);
}
