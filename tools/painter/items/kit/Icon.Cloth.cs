namespace Cangming.Painter.Items;

/// <summary>What is spun, woven and tanned.</summary>
public sealed partial class Icon
{
    /// <summary>A twisted hank of thread, tied in the middle.</summary>
    public void Hank(SKColor upper, SKColor lower, SKColor tie)
    {
        Form("M0,-4 C-16,-8 -38,-16 -34,-36 C-30,-56 30,-56 34,-36 C38,-16 16,-8 0,-4Z", upper, 0.8f);
        Form("M0,0 C-16,6 -38,14 -34,36 C-30,56 30,56 34,36 C38,14 16,6 0,0Z", lower, 0.8f);
        foreach (var side in new[] { 1f, -1f })
        {
            Put(0, -2, 1, side > 0 ? 0 : 180, () => Line("M-4,-6 C-20,-14 -28,-28 -22,-44 M-1,-8 C-10,-18 -12,-32 -8,-49 M2,-8 C8,-18 10,-32 8,-49 M5,-6 C20,-14 28,-28 22,-44", 2, InkOf(side > 0 ? upper : lower).Fade(0.45f)));
        }

        Rod("M-13,-2 H13", 8, tie);
        Rod("M10,0 C18,6 22,4 26,12", 3.4f, tie);
    }

    /// <summary>A roll of cloth whose end hangs down, with what lies on the cloth.</summary>
    public void Bolt(SKColor colour, Action? pattern = null)
    {
        const string Cloth = "M-40,-24 H40 C44,0 36,16 42,34 C46,46 30,50 20,44 C8,38 0,54 -14,48 C-26,42 -36,54 -44,44 C-50,30 -36,10 -40,-24Z";
        Form(Cloth, colour, 0.7f);
        Line("M-22,-14 C-18,6 -28,24 -22,42 M4,-14 C10,8 0,24 6,40 M26,-14 C30,6 20,22 28,40", 2.4f, InkOf(colour).Fade(0.35f));
        pattern?.Invoke();
        Form("M-46,-44 H46 A9,13 0 0 1 46,-16 H-46 A9,14 0 0 1 -46,-44Z", colour.Light(0.15f), 0.9f);
        Ball(46, -30, 7, 14, colour.Dark(0.15f), 0);
        Ball(46, -30, 3, 5, SKColor.Parse("#8A5A34"), 0);
    }
}
