/*
 * Holds the named colours that the painting code shares, each parsed from a hex string when the
 * type is initialised. The strings carry no alpha, so every colour here is opaque; callers make
 * see-through or shifted ones with Fade, Light and Dark. A changed value recolours all drawings
 * that name it, and the ready-made sets in Rock that are built from it.
 */
namespace Cangming.Painter.Brush;

/// <summary>The game's colours: ground minerals on silk.</summary>
public static class Palette
{
    public static readonly SKColor Azurite = SKColor.Parse("#1D5FA0");
    public static readonly SKColor DeepAzurite = SKColor.Parse("#2A4F93");
    public static readonly SKColor Malachite = SKColor.Parse("#2C8A83");
    public static readonly SKColor LightMalachite = SKColor.Parse("#4FA07A");
    public static readonly SKColor Moss = SKColor.Parse("#1F5B46");
    public static readonly SKColor Meadow = SKColor.Parse("#8FB573");
    public static readonly SKColor Ochre = SKColor.Parse("#C9B06D");
    public static readonly SKColor Sand = SKColor.Parse("#E6D3A0");
    public static readonly SKColor Earth = SKColor.Parse("#8A6A3C");
    /// <summary>
    /// Serves as the bright line of DrawGold, the bar on a roof's ridge and one of the flower
    /// colours of a bush.
    /// </summary>
    public static readonly SKColor Gold = SKColor.Parse("#E3C067");
    public static readonly SKColor DeepGold = SKColor.Parse("#B8862F");
    public static readonly SKColor Jade = SKColor.Parse("#1F4F4A");
    public static readonly SKColor Parchment = SKColor.Parse("#F3EAD2");
    public static readonly SKColor Ink = SKColor.Parse("#2B2016");
    /// <summary>The ink of rocks, leaves and water: warm ink would look dirty on green.</summary>
    public static readonly SKColor GreenInk = SKColor.Parse("#10312B");
    public static readonly SKColor Cinnabar = SKColor.Parse("#A5402A");
    public static readonly SKColor Plum = SKColor.Parse("#6A4A8C");
    public static readonly SKColor Blossom = SKColor.Parse("#E8A9A0");
    /// <summary>
    /// Texture also lays this where its noise is positive, so it tints every roughened surface.
    /// </summary>
    public static readonly SKColor Snow = SKColor.Parse("#F4F7F2");
    public static readonly SKColor Mist = SKColor.Parse("#F6F3E3");
    public static readonly SKColor Foam = SKColor.Parse("#E9F0E4");
    public static readonly SKColor Shallows = SKColor.Parse("#7FB8AC");
    public static readonly SKColor Sea = SKColor.Parse("#5D9A9C");
    public static readonly SKColor DeepSea = SKColor.Parse("#2F6C7C");
}
