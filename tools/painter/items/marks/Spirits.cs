namespace Cangming.Painter.Items;

/// <summary>
/// The spirit of a thing, from its first waking to its own shape: a small fire that changes colour every three steps,
/// with a pearl for each step. Later it opens its eyes, and smiles.
/// </summary>
public sealed class Spirits : ISubject
{
    private static readonly SKColor[] Fires = [SKColor.Parse("#2FA898"), SKColor.Parse("#8F5AD0"), SKColor.Parse("#F0962C")];

    public IEnumerable<Work> Works => Enumerable.Range(1, 9).Select(step =>
        new Picture($"icons/spirit/{step}.png", 64, 64, canvas => Draw(new Icon(canvas, step, 1, 64), step)));

    private static void Draw(Icon icon, int step)
    {
        var fire = Fires[(step - 1) / 3];
        icon.Glow(0, 0, 62, fire.Light(0.4f));
        icon.Form("M8,-58 C14,-38 46,-22 44,8 C42,34 -42,34 -44,8 C-45,-10 -26,-18 -22,-38 C-12,-32 -8,-26 -6,-18 C4,-26 10,-40 8,-58Z", fire, 0.9f);
        icon.Side("M4,-26 C8,-14 26,-10 24,8 C22,24 -22,24 -24,8 C-25,-2 -14,-6 -12,-14 C-6,-10 -4,-8 -2,-4 C4,-10 6,-16 4,-26Z", SKColor.Parse("#FFF6D8"));
        if (step >= 4)
        {
            icon.Line("M-9,4 v4 M9,4 v4", 7, Palette.Ink);
        }

        if (step >= 7)
        {
            icon.Line("M-6,16 Q0,21 6,16", 4, Palette.Ink);
        }

        var pearls = (step - 1) % 3 + 1;
        for (var pearl = 0; pearl < pearls; pearl++)
        {
            icon.Ball((pearl - (pearls - 1) / 2f) * 30, 44, 13, SKColor.Parse("#FFF0C0"), 0.5f);
        }
    }
}
