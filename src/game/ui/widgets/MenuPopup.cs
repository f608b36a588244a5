using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.VisualTree;
using Cangming.Engine.UIKit;
using MenuCallback = System.Action<int, string, object?>;

namespace Cangming.Game.UI;

/// <summary>The one menu of the game: opens at a point or beside a control, and closes with any click outside it.</summary>
public sealed class MenuPopup : TouchIntercept
{
    private const int MostInColumn = 5;
    private const double CellWidth = 112;

    private readonly UniformGrid cells = new();
    private readonly Frame popupPanel;
    private string[] menusName = [];
    private MenuCallback? menuCallback;
    private object? menuContext;

    public MenuPopup()
    {
        popupPanel = new Frame { Kind = "note", Padding = new Thickness(8), Content = cells };
        Content = new Canvas { Children = { popupPanel } };
        IsVisible = false;
    }

    // A hidden control has no size of its own.
    private Visual Room => (Visual)Parent!;

    /// <summary>Opens with its pivot on a point of the window's units. Pivot (0, 0) is its lower left corner, (1, 1) its upper right.</summary>
    public void Show(IReadOnlyList<string> menus, MenuCallback? menuCallback, object? context, Point point, Vector pivot)
    {
        (menusName, this.menuCallback, menuContext) = ([.. menus], menuCallback, context);
        IsVisible = true;
        RefreshUI();
        popupPanel.Measure(Size.Infinity);
        Canvas.SetLeft(popupPanel, point.X - pivot.X * popupPanel.DesiredSize.Width);
        Canvas.SetTop(popupPanel, point.Y - (1 - pivot.Y) * popupPanel.DesiredSize.Height);
    }

    /// <summary>Opens at a point, towards the middle of the window.</summary>
    public void Show(IReadOnlyList<string> menus, MenuCallback? menuCallback, object? context, Point point) =>
        Show(menus, menuCallback, context, point, PivotAt(point));

    /// <summary>Opens from the corner of a control that points to the middle of the window.</summary>
    public void Show(IReadOnlyList<string> menus, MenuCallback? menuCallback, object? context, Control beside)
    {
        var rect = RectOf(beside);
        var pivot = PivotAt(rect.Center);
        Show(menus, menuCallback, context, new Point(pivot.X == 1 ? rect.Left : rect.Right, pivot.Y == 1 ? rect.Bottom : rect.Top), pivot);
    }

    /// <summary>Opens to the right of a control, from its upper edge downwards.</summary>
    public void ShowInRightTop(IReadOnlyList<string> menus, MenuCallback? menuCallback, object? context, Control beside) =>
        Show(menus, menuCallback, context, RectOf(beside).TopRight, new Vector(0, 1));

    public void Hide()
    {
        IsVisible = false;
        (menusName, menuCallback, menuContext) = ([], null, null);
    }

    /// <summary>Closes the menu if it is about that thing.</summary>
    public void HideFor(object context)
    {
        if (menuContext == context)
        {
            Hide();
        }
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        e.Handled = true;
        Hide();
    }

    private Vector PivotAt(Point point) => new(point.X > Room.Bounds.Width / 2 ? 1 : 0, point.Y < Room.Bounds.Height / 2 ? 1 : 0);

    private Rect RectOf(Control control) => new Rect(control.Bounds.Size).TransformToAABB(control.TransformToVisual(Room) ?? Matrix.Identity);

    private void RefreshUI()
    {
        cells.Columns = menusName.Length > MostInColumn ? 2 : 1;
        while (cells.Children.Count < menusName.Length)
        {
            var index = cells.Children.Count;
            var entry = new Button { Classes = { "plain" }, Width = CellWidth, HorizontalAlignment = HorizontalAlignment.Stretch };
            entry.Click += (_, _) => OnMenuClicked(index);
            cells.Children.Add(entry);
        }

        foreach (var (index, entry) in cells.Children.Cast<Button>().Index())
        {
            entry.IsVisible = index < menusName.Length;
            entry.Content = menusName.ElementAtOrDefault(index);
        }

        // The size is needed before the next layout, and a change below doesn't reach the panel until then.
        foreach (var above in cells.GetSelfAndVisualAncestors().OfType<Layoutable>().TakeWhile(it => it != this))
        {
            above.InvalidateMeasure();
        }
    }

    private void OnMenuClicked(int index)
    {
        var (name, callback, context) = (menusName[index], menuCallback, menuContext);

        // First, so that the answer may open the menu again.
        Hide();
        callback?.Invoke(index, name, context);
    }
}
