namespace Cangming.Painter.Buildings;

/// <summary>
/// The buildings of one kind, on squares of so many cells a side. Every level has a picture under its own number,
/// higher or richer than the one before.
/// </summary>
public abstract class Family(int cells) : ISubject
{
    private const int Margin = 48;

    protected abstract IEnumerable<(int Number, Action<Plot> Draw)> Buildings { get; }

    public virtual IEnumerable<Work> Works => Buildings.Select(building => PictureOf($"{building.Number}", building.Number, building.Draw));

    /// <summary>The building stands in the middle of its canvas, with as much room below as above.</summary>
    protected Picture PictureOf(string name, int seed, Action<Plot> draw)
    {
        var (width, height) = (128 * cells + Margin, 160 + 110 * cells);
        return new($"buildings/{name}.png", width, height * 2, canvas => draw(new(canvas, new(width / 2f, height), seed)));
    }
}
