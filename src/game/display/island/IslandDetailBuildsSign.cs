/*
 * Draws a building's sign as a gold dot or as a plaque with text and, where there is a percentage,
 * a bar. Show and ShowAll store what to tell and pass through Refresh, which asks Describe and
 * redraws only when the answer differs from the last. Draw undoes the canvas zoom and remembers
 * it, because Extent and Frame are worked out from the zoom last drawn with.
 */
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Display;

/// <summary>
/// Tells below a building what it makes, how far that is and what it waits for; its name too while the pointer is on it.
/// As large on the screen at every zoom.
/// </summary>
public sealed class IslandDetailBuildsSign : Node
{
    /// <summary>Above all buildings.</summary>
    internal const int SignLayer = 1;
    private const double FontSize = 14;
    private const double BarHeight = 4;
    private const double DotSize = 7;

    private static readonly IBrush ink = new ImmutableSolidColorBrush(0xFFF3EAD2);
    private static readonly IBrush plaque = new ImmutableSolidColorBrush(0xC81F4F4A);
    private static readonly IBrush groove = new ImmutableSolidColorBrush(0x60F3EAD2);
    private static readonly IBrush gold = new ImmutableSolidColorBrush(0xFFE3C067);
    private static readonly ImmutablePen dotRim = new(new ImmutableSolidColorBrush(0xFFA5402A), 1.5);

    /// <summary>
    /// Both stay null until Show, and Refresh does nothing till then, so ShowAll may be called
    /// earlier.
    /// </summary>
    private BuildData? build;
    private BuildingInfo? row;
    private bool showsAll;
    /// <summary>
    /// The last answer of Describe, compared by value. It starts as the empty answer, so a building
    /// with nothing to tell causes no redraw.
    /// </summary>
    private (string Text, int? Percent, bool IsDot) shown = ("", null, false);
    private RichTextLayout? layout;
    /// <summary>
    /// Frame is in screen units and Extent in the panel's: at zoom 2 a plaque 60 wide takes up 30
    /// units.
    /// </summary>
    private double lastZoom = 1;

    public IslandDetailBuildsSign() => Layer = SignLayer;

    public override Rect Extent => Size == default ? default : Frame * (1 / lastZoom);

    // The node's place is the building's lower corner; a dot lies on its middle.
    private Rect Frame => new(-Size.Width / 2, shown.IsDot ? Position.Y * lastZoom - DotSize / 2 : 0, Size.Width, Size.Height);

    /// <summary>
    /// Text 20 high gives a plaque of 24, or of 32 with a bar: the text ends at 22, the bar runs
    /// from 24 to 28, and 4 remain below it.
    /// </summary>
    private Size Size => shown.IsDot ? new Size(DotSize, DotSize)
        : layout is null ? default
        : new Size(layout.Size.Width + 14, layout.Size.Height + (shown.Percent is null ? 4 : BarHeight + 8));

    public void Show(BuildData build, BuildingInfo row)
    {
        (this.build, this.row) = (build, row);
        Refresh();
    }

    public void ShowAll(bool all)
    {
        showsAll = all;
        // One layer up, so that neighbouring signs don't cover the fuller text.
        Layer = all ? SignLayer + 1 : SignLayer;
        Refresh();
    }

    /// <summary>To be called when time has passed.</summary>
    public void Refresh()
    {
        if (build is not null && row is not null && Describe(build, row) is var now && now != shown)
        {
            shown = now;
            layout = shown.Text.Length == 0 ? null : new RichTextLayout(shown.Text, FontSize, ink);
            Redraw();
        }
    }

    public override void Draw(NodeCanvas canvas)
    {
        // Has to be set before Frame is read, which uses it to lift a dot from the lower corner to
        // the middle.
        lastZoom = canvas.Zoom;
        using var scale = canvas.Context.PushTransform(Matrix.CreateScale(1 / canvas.Zoom, 1 / canvas.Zoom));
        var frame = Frame;
        if (shown.IsDot)
        {
            canvas.Context.DrawEllipse(gold, dotRim, frame);
            return;
        }

        canvas.Context.DrawRectangle(plaque, null, frame, 5, 5);
        // The text is centred on x = 0, as the plaque is, and starts 2 below its top.
        layout!.Draw(canvas.Context, new Point(-layout.Size.Width / 2, 2));
        if (shown.Percent is { } percent)
        {
            var way = new Rect(frame.X + 7, frame.Bottom - BarHeight - 4, frame.Width - 14, BarHeight);
            canvas.Context.DrawRectangle(groove, null, way, 2, 2);
            // The width is a double, so nothing is lost in the division: 50 percent of a groove 45
            // wide is 22.5.
            canvas.Context.DrawRectangle(gold, null, way.WithWidth(way.Width * percent / 100), 2, 2);
        }
    }

    private (string Text, int? Percent, bool IsDot) Describe(BuildData build, BuildingInfo row)
    {
        // Without a current scene the time counts as 0.
        var work = BuildWork.Of(build, row, GameScene.Current?.nowWorldTime ?? 0);
        var waits = $"<color=#F0A58A>{work.Waits}</color>";
        if (showsAll)
        {
            // What the work waits for goes before the time left. With neither, the state is empty
            // and the name stands without a second line.
            var state = work.Waits is not null ? $"{work.Product} {waits}".Trim() : work.Time is { } time ? $"{work.Product} 还要{time.Left}旬" : "";
            return ($"<color=#E3C067>{row.name}</color>{(state.Length > 0 ? "\n" : "")}{state}", work.Time?.Percent, false);
        }

        // A field shows by itself how its crop is doing.
        return row is { width: 1, height: 1 } ? ("", null, work.Waits is not null)
            : work.Waits is not null ? (waits, null, false)
            : (work.Product ?? "", work.Time?.Percent, false);
    }
}
