namespace Cangming.Painter.Items;

/// <summary>Items of one kind, each with the number of its icon.</summary>
public abstract class Family : ISubject
{
    protected abstract IEnumerable<(int Number, Action<Icon> Draw)> Items { get; }

    public IEnumerable<string> Sources => [Grades.Table];

    public IEnumerable<Work> Works => Items.Select(item => new Picture($"icons/item/{item.Number}.png", 128, 128, canvas =>
    {
        var icon = new Icon(canvas, item.Number, Grades.Of(item.Number));
        icon.Aura();
        item.Draw(icon);
    }));
}
