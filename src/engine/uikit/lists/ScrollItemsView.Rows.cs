using Avalonia;
using Avalonia.Controls;

namespace Cangming.Engine.UIKit;

/// <summary>The controls, each with the item that it shows.</summary>
public abstract partial class ScrollItemsView
{
    private readonly List<Row> rows = [];

    /// <summary>Hides every child that shows no item.</summary>
    public void CollectFreeItemControl()
    {
        foreach (var child in Children.Except(rows.Where(row => row.Index >= 0).Select(row => row.Control)))
        {
            child.IsVisible = false;
        }
    }

    private void ShiftRows(int from, int by)
    {
        foreach (var row in rows.Where(row => row.Index >= from))
        {
            row.Index += by;
            if (row.Control is ScrollItemsViewItem item)
            {
                item.ItemIndex = row.Index;
            }
        }
    }

    private void FreeRows(Predicate<Row> condition)
    {
        foreach (var row in rows.FindAll(condition))
        {
            row.Index = Row.Free;
            row.Control.IsVisible = false;
        }
    }

    /// <summary>Gives each of these items a control: a free one, else one whose item is out of sight, else a new one.</summary>
    private void ShowItems(int begin, int end)
    {
        for (var i = begin; i < end; i++)
        {
            if (rows.Exists(row => row.Index == i))
            {
                continue;
            }

            var row = rows.Find(row => row.Index == Row.Free)
                ?? rows.Where(row => row.Index < begin || row.Index >= end).MinBy(row => (row.Index - end + ItemCount) % ItemCount)
                ?? CreatNewItemControl();
            if (row is null)
            {
                return;
            }

            row.Index = i;
            row.Control.IsVisible = true;
            Bind(row);
        }
    }

    private Row? CreatNewItemControl()
    {
        if (itemTemplate?.Build() is not { } control)
        {
            return null;
        }

        if (control is ScrollItemsViewItem item)
        {
            item.ParentView = this;
        }

        var row = new Row(control);
        rows.Add(row);
        Children.Add(control);
        if (templateSize is null)
        {
            control.Measure(IsDirectionVertical ? new Size(Across, double.PositiveInfinity) : new Size(double.PositiveInfinity, Across));
            templateSize = control.DesiredSize;
        }

        // From now on it fills the place of its item.
        control.Width = control.Height = double.NaN;
        return row;
    }

    private sealed class Row(Control control)
    {
        public const int Free = -1;

        public Control Control => control;

        public int Index { get; set; } = Free;
    }
}
