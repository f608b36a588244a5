using Avalonia;
using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>
/// The ways to show an item, or a kind of item. A point is one of the window; a pivot names the place of the box that
/// lies there, from (0, 0) at its lower left to (1, 1) at its upper right.
/// </summary>
partial class GameItemPopupBox
{
    private const double Gap = 6;
    private const double LongestText = 340;

    /// <summary>A firm place is kept, and a text too long for it scrolls.</summary>
    private readonly record struct Place(Point Point, Point Pivot, bool IsFirm = false);

    private Visual Layer => (Visual)Parent!;

    public void ShowItem(ItemData item, Point point, Point pivot) => Show(item, new Place(InLayer(point), pivot), 0, null);

    public void ShowItem(ItemData item, Point point, int menuShowFlag = 0, object? context = null) => Show(item, At(point), menuShowFlag, context);

    public void ShowItem(ItemData item, Control beside, int menuShowFlag = 0, object? context = null) => Show(item, Beside(beside), menuShowFlag, context);

    public void ShowItem(ItemTmpl proto, Point point, Point pivot) => Show(null, proto, new Place(InLayer(point), pivot), 0, null);

    public void ShowItem(ItemTmpl proto, Point point) => Show(null, proto, At(point), 0, null);

    public void ShowItem(ItemTmpl proto, Control beside) => Show(null, proto, Beside(beside), 0, null);

    private void Show(ItemData item, Place place, int menuShowFlag, object? context)
    {
        if (ItemTmpl.Find(item.itemTmplId) is { } proto)
        {
            Show(item, proto, place, menuShowFlag, context);
        }
    }

    private void Show(ItemData? item, ItemTmpl proto, Place place, int menuShowFlag, object? context)
    {
        actorId = 0;
        CancelDelayHide();
        ShowTexts(item, proto);
        itemName.Foreground = ItemQuality.Of(proto);
        itemLevel.Text = ItemPopupTextBuilder.BuildItemNeedLevelInfo(proto);
        levelLine.IsVisible = ItemPopupTextBuilder.IsForPeople(proto);
        (scroll.Offset, scroll.MaxHeight) = (default, LongestText);
        InitMenusShow(menuShowFlag, context);
        IsVisible = true;

        // Measuring the frame alone would answer with the size of the item shown before.
        UpdateLayout();
        var excess = popupPanel.DesiredSize.Height - (place.Pivot.Y == 1 ? Layer.Bounds.Height - place.Point.Y : place.Point.Y);
        if (place.IsFirm && excess > 0)
        {
            scroll.MaxHeight = Math.Max(scroll.Bounds.Height - excess, 0);
            UpdateLayout();
        }

        var size = popupPanel.DesiredSize;

        // Never over the upper or lower edge.
        Canvas.SetLeft(popupPanel, place.Point.X - size.Width * place.Pivot.X);
        Canvas.SetTop(popupPanel, Math.Clamp(place.Point.Y - size.Height * (1 - place.Pivot.Y), 0, Math.Max(Layer.Bounds.Height - size.Height, 0)));
        DelayMenu();
    }

    /// <summary>What can change while the box is open.</summary>
    private void ShowTexts(ItemData? item, ItemTmpl proto)
    {
        itemName.Text = ItemPopupTextBuilder.GetName(item, proto);
        itemPropDesc.Text = ItemPopupTextBuilder.BuildPropDesc(item, proto);
    }

    private Point InLayer(Point point) => TopLevel.GetTopLevel(this)?.TranslatePoint(point, Layer) ?? point;

    private Point TowardsMiddle(Point point) => new(point.X > Layer.Bounds.Width / 2 ? 1 : 0, point.Y > Layer.Bounds.Height / 2 ? 0 : 1);

    private Place At(Point point) => new(InLayer(point), TowardsMiddle(InLayer(point)));

    private Place Beside(Control control)
    {
        var area = new Rect(control.TranslatePoint(default, Layer) ?? default, control.Bounds.Size);
        var pivot = TowardsMiddle(area.Center);
        return area.Width > popupPanel.Width
            ? new Place(new Point(pivot.X == 1 ? area.Left - Gap : area.Right + Gap, pivot.Y == 1 ? area.Top : area.Bottom), pivot)
            // A cell has neighbours, which shall stay in reach: the box lies below its row, or above.
            : new Place(new Point(pivot.X == 1 ? area.Right : area.Left, pivot.Y == 1 ? area.Bottom + Gap : area.Top - Gap), pivot, IsFirm: true);
    }
}
