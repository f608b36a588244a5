using Avalonia.Controls;

namespace Cangming.Game.UI;

/// <summary>A short column of recent lines, the oldest on top and the first to go. Its first child is the model of all others.</summary>
public sealed class GameTextRecords : Canvas
{
    private double removeFirstWait;

    public GameTextRecords() => IsHitTestVisible = false;

    public double showRecordTime { get; set; } = 1.5;

    public byte maxRecordsCount { get; init; } = 6;

    /// <summary>The lines that show, the oldest first, then the empty ones.</summary>
    private Queue<GameTextRecord> tcQue => field ??= MakeLines();

    private bool supportCollapse => tcQue.Peek().SupportCollapse;

    /// <summary>With <paramref name="collapse"/>, a repeat of the newest line is only counted.</summary>
    public void Show(string info, bool collapse)
    {
        if (string.IsNullOrEmpty(info))
        {
            return;
        }

        if (!(collapse && supportCollapse && PickShowingLast()?.TryCollapse(info) == true))
        {
            Aquire().InitText(info);
            UpdateLayout();
        }

        removeFirstWait = showRecordTime;
    }

    public void UpdateByGameUI(double dt)
    {
        if (removeFirstWait > 0)
        {
            removeFirstWait -= dt;
        }
        else if (MoveFirstToLast() is { IsShowing: true } line)
        {
            line.Clear();
            UpdateLayout();
            removeFirstWait = showRecordTime;
        }
        else
        {
            removeFirstWait = double.MaxValue;
        }
    }

    /// <summary>Stacks the lines that show.</summary>
    public new void UpdateLayout()
    {
        var y = 0.0;
        foreach (var line in tcQue.Where(it => it.IsShowing))
        {
            line.SetPosition(0, y);
            y -= line.PreferredHeight;
        }
    }

    /// <summary>An empty line, or else the oldest.</summary>
    public GameTextRecord Aquire() => tcQue.FirstOrDefault(it => !it.IsShowing) ?? MoveFirstToLast();

    public GameTextRecord MoveFirstToLast()
    {
        var line = tcQue.Dequeue();
        tcQue.Enqueue(line);
        return line;
    }

    public GameTextRecord? PickShowingLast() => tcQue.LastOrDefault(it => it.IsShowing);

    private Queue<GameTextRecord> MakeLines()
    {
        while (Children.Count < Math.Max(1, (int)maxRecordsCount))
        {
            Children.Add(new GameTextRecord(Children is not [GameTextRecord { SupportCollapse: false }, ..]));
        }

        return new(Children.Cast<GameTextRecord>());
    }
}
