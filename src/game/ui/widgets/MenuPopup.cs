using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Cangming.Game.UIKit;

namespace Cangming.Game.UI;

/// <summary>The one menu of the game: opens at a point or beside a control, and closes with any click outside it.</summary>
public sealed class MenuPopup : LiveControl
{
    private const int MostInColumn = 5;
    private const double CellWidth = 112;

    private readonly WrapPanel cells = new() { ItemWidth = CellWidth };
    private readonly Frame popupPanel;
    private readonly Canvas cover = new() { Background = Brushes.Transparent };

    public MenuPopup()
    {
        popupPanel = new Frame { Kind = "note", Padding = new Thickness(8), Content = cells };
        cover.Children.Add(popupPanel);
        cover.PointerPressed += (_, e) =>
        {
            e.Handled = true;
            Hide();
        };
        Content = cover;
        IsVisible = false;
    }

    /// <summary>Opens at a point of the window's units, towards the middle of the window.</summary>
    public void Show(IReadOnlyList<string> menus, Action<int, string, object?> menuCallback, object? context, Point point)
    {
        if (menus.Count == 0)
        {
            return;
        }

        cells.Children.Clear();
        cells.MaxWidth = menus.Count > MostInColumn ? 2 * CellWidth : CellWidth;
        for (var i = 0; i < menus.Count; i++)
        {
            var (index, name) = (i, menus[i]);
            var entry = new Button { Content = name, Classes = { "plain" }, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch };
            entry.Click += (_, _) =>
            {
                // First, so that the answer may open the menu again.
                Hide();
                menuCallback(index, name, context);
            };
            cells.Children.Add(entry);
        }

        IsVisible = true;
        popupPanel.Measure(Size.Infinity);
        var (size, room) = (popupPanel.DesiredSize, ((Visual)Parent!).Bounds.Size);
        Canvas.SetLeft(popupPanel, point.X > room.Width / 2 ? point.X - size.Width : point.X);
        Canvas.SetTop(popupPanel, point.Y > room.Height / 2 ? point.Y - size.Height : point.Y);
    }

    /// <summary>Opens beside a control, on the side where there is more room.</summary>
    public void Show(IReadOnlyList<string> menus, Action<int, string, object?> menuCallback, object? context, Control beside)
    {
        var corner = beside.TranslatePoint(default, (Visual)Parent!) ?? default;
        var (middle, room) = (new Rect(corner, beside.Bounds.Size).Center, ((Visual)Parent!).Bounds.Size);
        Show(menus, menuCallback, context, new Point(
            middle.X > room.Width / 2 ? corner.X : corner.X + beside.Bounds.Width,
            middle.Y > room.Height / 2 ? corner.Y + beside.Bounds.Height : corner.Y));
    }

    public void Hide()
    {
        IsVisible = false;
        cells.Children.Clear();
    }
}
