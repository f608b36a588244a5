/*
 * Pairs each pill's number with an action that paints one pill from a colour and a sign. Items
 * hands the pairs to the base class Family, and a pill is painted when its action is called with
 * an Icon. The colour marks the group and the sign marks the pill within it. Signs come back in
 * other groups, as Signs.Moon does on blue and on purple, so the two must be read together.
 */
namespace Cangming.Painter.Items;

/// <summary>Pills: red ones heal, blue ones fill, green ones teach, gold ones open gates.</summary>
public sealed class Pills : Family
{
    private static readonly SKColor Blood = SKColor.Parse("#C8503C");
    private static readonly SKColor Water = SKColor.Parse("#3F86B8");
    private static readonly SKColor Growth = SKColor.Parse("#4F9A6A");
    private static readonly SKColor Years = SKColor.Parse("#D88A4A");
    private static readonly SKColor Gate = SKColor.Parse("#D8A63C");
    private static readonly SKColor Chance = SKColor.Parse("#9468B4");

    /// <summary>
    /// Each read builds a new list. Numbers run in blocks by colour, such as 101101 to 101105 for
    /// green. No number occurs twice, nor does a pair of colour and sign.
    /// </summary>
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (101003, icon => icon.Pill(Blood, Signs.Heart)),
        (101005, icon => icon.Pill(Blood, Signs.Flame)),
        (101011, icon => icon.Pill(Water, Signs.Cloud)),
        (101012, icon => icon.Pill(Water.Light(0.15f), Signs.Drop)),
        (101013, icon => icon.Pill(Water, Signs.Spiral)),
        (101014, icon => icon.Pill(SKColor.Parse("#8FB0CC"), Signs.Moon)),
        (101015, icon => icon.Pill(SKColor.Parse("#2A5F94"), Signs.Wave)),
        (101101, icon => icon.Pill(Growth, Signs.Spiral)),
        (101102, icon => icon.Pill(Growth, Signs.Wave)),
        (101103, icon => icon.Pill(Growth, Signs.Lotus)),
        (101104, icon => icon.Pill(Growth, Signs.Sun)),
        (101105, icon => icon.Pill(Growth.Dark(0.2f), Signs.Rings)),
        (101301, icon => icon.Pill(Years, Signs.Peach)),
        (101302, icon => icon.Pill(Years, Signs.Tree)),
        (101501, icon => icon.Pill(Gate, Signs.Gate)),
        (101502, icon => icon.Pill(Gate, Signs.Pearl)),
        (101503, icon => icon.Pill(Gate, Signs.Bolt)),
        (101504, icon => icon.Pill(Gate, Signs.Hill)),
        (101505, icon => icon.Pill(Gate, Signs.Shield)),
        (101512, icon => icon.Pill(Chance, Signs.Mountain)),
        (101513, icon => icon.Pill(Chance, Signs.Drop)),
        (101514, icon => icon.Pill(Chance, Signs.Moon)),
        (101515, icon => icon.Pill(Chance, Signs.Cloud)),
    ];
}
