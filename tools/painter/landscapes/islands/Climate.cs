/*
 * Picks one of six fixed sets of colours and rocks by the features a layout has. Of returns shared
 * instances made once, and IsCold recognises one of them by comparing with it.
 */
namespace Cangming.Painter.Landscapes;

/// <summary>The colours of an island's ground and heights.</summary>
public sealed record Climate(SKColor[] Sand, SKColor[] Grass, Rock[] Rocks)
{
    /// <summary>
    /// Records compare their arrays by reference, so this holds for the shared Cold, not for a
    /// climate with equal colours in new arrays.
    /// </summary>
    public bool IsCold => this == Cold;

    private static readonly Climate Mild = new(
        Colours("#EBDDB2", "#D3B77A", "#B28E52"), Colours("#6C9C66", "#86AF70", "#A6C07D"), [Rock.Blue, Rock.Green, Rock.Teal]);

    private static readonly Climate Pale = new(
        Colours("#F7F0DA", "#EADDB6", "#CDB583"), Colours("#93B07A", "#B3C58B", "#D3D6A2"), [Rock.Green, Rock.Golden]);

    private static readonly Climate Cold = new(
        Colours("#E9F1EC", "#CBDDDA", "#9DBABD"), Colours("#C5DAD4", "#DCE9E2", "#F0F5EF"), [Rock.Ice]);

    private static readonly Climate Burnt = new(
        Colours("#7C6E62", "#5B5049", "#3F3836"), Colours("#6E7E54", "#869160", "#A3A06B"), [Rock.Ash]);

    private static readonly Climate Rusty = new(
        Colours("#EBCB9A", "#D39F6A", "#A66B45"), Colours("#93985A", "#B0AB68", "#C9BC7C"), [Rock.Red]);

    /// <summary>
    /// Static fields are set in the order of the text, so Mild has to stand above this line.
    /// </summary>
    private static readonly Climate Twin = Mild with { Rocks = [Rock.Golden] };

    /// <summary>
    /// The first match wins: a layout with both ice and a volcano is Cold.
    /// </summary>
    public static Climate Of(Layout layout) =>
        layout.Has("ice") ? Cold
        : layout.Has("volcano") ? Burnt
        : layout.Has("mesa") ? Rusty
        : layout.Has("dunes") || layout.Has("lagoon") ? Pale
        : layout.Has("firs") ? Twin
        : Mild;

    private static SKColor[] Colours(params string[] colours) => [.. colours.Select(SKColor.Parse)];
}
