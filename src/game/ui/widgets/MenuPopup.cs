using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Cangming.Engine.UIKit;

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

    private Size Room => ((Visual)Parent!).Bounds.Size;

    /// <summary>Opens at a point of the window's units, towards the middle of the window.</summary>
    public void Show(IReadOnlyList<string> menus, Action<int, string, object?> menuCallback, object? context, Point point) =>
        Show(menus, menuCallback, context, new Rect(point, default(Size)));

    /// <summary>Opens beside a control, on the side where there is more room.</summary>
    public void Show(IReadOnlyList<string> menus, Action<int, string, object?> menuCallback, object? context, Control beside) =>
        Show(menus, menuCallback, context, new Rect(beside.TranslatePoint(default, (Visual)Parent!) ?? default, beside.Bounds.Size));

    public void Hide()
    {
        IsVisible = false;
        cells.Children.Clear();
    }

    private void Show(IReadOnlyList<string> menus, Action<int, string, object?> menuCallback, object? context, Rect beside)
    {
        if (menus.Count == 0)
        {
            return;
        }

        cells.Children.Clear();
        cells.MaxWidth = menus.Count > MostInColumn ? 2 * CellWidth : CellWidth;
        foreach (var (index, name) in menus.Index())
        {
            var entry = new Button { Content = name, Classes = { "plain" }, HorizontalAlignment = HorizontalAlignment.Stretch };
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
        var size = popupPanel.DesiredSize;
        Canvas.SetLeft(popupPanel, beside.Center.X > Room.Width / 2 ? beside.Left - size.Width : beside.Right);
        Canvas.SetTop(popupPanel, beside.Center.Y > Room.Height / 2 ? beside.Bottom - size.Height : beside.Top);
    }
}
