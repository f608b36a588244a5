/*
 * Makes one sack of seeds for each entry of Herbs.All by wrapping the herb's own drawing, so a
 * herb added there gets its sack here.
 */
namespace Cangming.Painter.Items;

/// <summary>A sack of seeds from which the plant looks out that will grow of them.</summary>
public sealed class Seeds : Family
{
    /// <summary>
    /// Added to the herb's key to give the number: key 12 becomes 4012.
    /// </summary>
    private const int AfterHerbs = 4000;

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items => Herbs.All.Select(herb => (herb.Key + AfterHerbs, Sack(herb.Value)));

    private static Action<Icon> Sack(Action<Icon> herb) => icon =>
    {
        // The herb comes first, at 0.62 and raised by 20, so that the cloth hides its foot.
        icon.Put(0, -20, 0.62f, 0, herb);
        var cloth = SKColor.Parse("#C9A469");
        icon.Form("M-30,6 C-50,22 -50,50 -36,56 C-14,60 16,60 36,56 C50,50 50,22 30,6 C16,12 -16,12 -30,6Z", cloth);
        icon.Form("M-34,2 C-20,-4 20,-4 34,2 C36,10 32,14 28,12 C16,18 -16,18 -28,12 C-32,14 -36,10 -34,2Z", cloth.Light(0.3f));
        icon.Line("M-26,14 C-10,20 10,20 26,14", 3.4f, Palette.Cinnabar);
        foreach (var (x, y) in new[] { (-10f, 34f), (4f, 30f), (14f, 40f), (-2f, 44f) })
        {
            icon.Ball(x, y, 5, 6, SKColor.Parse("#7A4F2C"));
        }
    };
}
