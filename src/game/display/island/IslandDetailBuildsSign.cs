using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Display;

/// <summary>Tells below a building what it makes, how far it is and what it waits for; its name too while the pointer is on it.</summary>
public sealed class IslandDetailBuildsSign : Node
{
    /// <summary>Above all buildings.</summary>
    private const int SignLayer = 1;
    private const double FontSize = 14;
    private const double BarHeight = 4;

    private static readonly IBrush ink = new ImmutableSolidColorBrush(0xFFF3EAD2);
    private static readonly IBrush plaque = new ImmutableSolidColorBrush(0xC01F4F4A);
    private static readonly IBrush groove = new ImmutableSolidColorBrush(0x60F3EAD2);
    private static readonly IBrush bar = new ImmutableSolidColorBrush(0xFFE3C067);

    private BuildData? build;
    private BuildingInfo? row;
    private bool showsAll;
    private string text = "";
    private int percent = -1;
    private RichTextLayout? layout;
    private double lastZoom = 1;

    public IslandDetailBuildsSign() => Layer = SignLayer;

    private bool HasBar => percent >= 0;

    private Size Size => layout is null ? default : new Size(layout.Size.Width + 14, layout.Size.Height + (HasBar ? BarHeight + 8 : 4));

    // As large on the screen at every zoom.
    public override Rect Extent => layout is null ? default : new Rect(-Size.Width / 2 / lastZoom, 0, Size.Width / lastZoom, Size.Height / lastZoom);

    public void Show(BuildData build, BuildingInfo row)
    {
        (this.build, this.row) = (build, row);
        Refresh();
    }

    public void ShowAll(bool all)
    {
        showsAll = all;
        Layer = all ? SignLayer + 1 : SignLayer;
        Refresh();
    }

    /// <summary>To be called when time has passed.</summary>
    public void Refresh()
    {
        if (build is null || row is null)
        {
            return;
        }

        var work = BuildWork.Of(build, row, GameScene.Current?.nowWorldTime ?? 0);
        var (newText, newPercent) = (Describe(work, row), work.Time is { } time && (work.Waits is null || showsAll) ? time.Percent : -1);
        if (row.width * row.height == 1 && !showsAll)
        {
            // A field shows by itself how its crop is doing.
            (newText, newPercent) = (work.Waits is null ? "" : "<color=#E3C067>！</color>", -1);
        }

        if (newText != text || newPercent != percent)
        {
            (text, percent) = (newText, newPercent);
            layout = text.Length == 0 ? null : new RichTextLayout(text, FontSize, ink);
            Redraw();
        }
    }

    public override void Draw(NodeCanvas canvas)
    {
        lastZoom = canvas.Zoom;
        using var scale = canvas.Context.PushTransform(Matrix.CreateScale(1 / canvas.Zoom, 1 / canvas.Zoom));
        var frame = new Rect(-Size.Width / 2, 0, Size.Width, Size.Height);
        canvas.Context.DrawRectangle(plaque, null, frame, 5, 5);
        layout!.Draw(canvas.Context, new Point(-layout.Size.Width / 2, 2));
        if (HasBar)
        {
            var way = new Rect(frame.X + 7, frame.Bottom - BarHeight - 4, frame.Width - 14, BarHeight);
            canvas.Context.DrawRectangle(groove, null, way, 2, 2);
            canvas.Context.DrawRectangle(bar, null, way.WithWidth(way.Width * percent / 100), 2, 2);
        }
    }

    private string Describe(BuildWork work, BuildingInfo row)
    {
        var waits = work.Waits is null ? "" : $"<color=#F0A58A>{work.Waits}</color>";
        if (!showsAll)
        {
            return work.Waits is null ? work.Product ?? "" : waits;
        }

        var time = work.Time is { } left && work.Waits is null ? $"还要{left.Left}旬" : waits;
        return string.Join('\n', new[] { $"<color=#E3C067>{row.name}</color>", string.Join(' ', work.Product, time).Trim() }.Where(it => it.Length > 0));
    }
}
