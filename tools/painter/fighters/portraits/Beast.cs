namespace Cangming.Painter.Fighters;

/// <summary>A beast with its number in the table of monsters, and how it sits for its portrait.</summary>
/// <param name="Near">Pixels for a unit of its body.</param>
/// <param name="Heart">What lies in the middle of the picture.</param>
public sealed record Beast(int Number, Puppet Figure, float Near, SKPoint Heart, Action<SKCanvas> Scene)
{
    /// <summary>What lies before it.</summary>
    public Action<SKCanvas>? Air { get; init; }

    public IEnumerable<Work> Works => Figure.Works($"units/{Number}").Append(new Picture($"icons/monster/{Number}.png", 320, 400, canvas =>
    {
        Scene(canvas);
        canvas.Save();
        canvas.Translate(160, 215);
        canvas.Scale(Near);
        canvas.Translate(-Heart.X, -Heart.Y);
        Figure.Draw(canvas);
        canvas.Restore();
        Air?.Invoke(canvas);
    }));
}
