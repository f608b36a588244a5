using Avalonia;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>Lays items out in a grid, as the warehouse and the bags do.</summary>
public static class ItemShelf
{
    /// <summary>By the items' type; the first stands for all.</summary>
    public static IReadOnlyList<string> Types { get; } = ["全部", "丹药", "材料", "法器", "符箓", "宝匣", "功法", "灵兽", "种子", "杂物"];

    public static IEnumerable<ItemData> OfType(IEnumerable<ItemData> items, int type) =>
        items.Where(it => ItemTmpl.Find(it.itemTmplId) is { } proto && (type == 0 || proto.type == type));

    /// <summary>One stack of each kind of item, the highest first.</summary>
    public static List<ItemData> OneOfEach(IEnumerable<ItemData> items) => [.. items.DistinctBy(it => it.itemTmplId).OrderByDescending(it => it.itemTmplId)];

    public static void AddTabs(TabView tab) => tab.Children.AddRange(Types.Select(it => new TabItem { Content = it }));

    /// <summary>Counts the stacks on the tabs, and shows those of one type, the best first.</summary>
    public static void Show(TabView tab, CustomGridView grid, List<ItemData> items, int type, bool isTidy = false)
    {
        for (var i = 1; i < Types.Count; i++)
        {
            tab.GetTabItem(i)!.Content = $"{Types[i]} {OfType(items, i).Count()}";
        }

        Fill(grid, [.. OfType(items, type).OrderByDescending(it => ItemTmpl.Find(it.itemTmplId)!.itemScore)], isTidy);
    }

    /// <summary>The mark stays on its item, and goes with it. A tidy grid has no gaps.</summary>
    public static void Fill(CustomGridView grid, List<ItemData> items, bool isTidy = false)
    {
        var marked = grid.SelectedItem as ItemData;
        SetItems(grid, items, isTidy);
        grid.SelectedIndex = IndexOf(grid, marked?.id);
    }

    /// <summary>
    /// What is shown already keeps its cell, or a click would meet its neighbour. What is gone leaves an empty one, which
    /// waits for more of its kind as long as it is in sight.
    /// </summary>
    public static void SetItems(CustomGridView grid, List<ItemData> items, bool isTidy = false) =>
        grid.SetItems(items.Count > 0 && !isTidy ? KeepCells(grid, items) : items);

    /// <summary>The cell of an item, or -1.</summary>
    public static int IndexOf(CustomGridView grid, int? itemId) =>
        itemId is null ? -1 : Enumerable.Range(0, grid.ItemCount).FirstOrDefault(it => grid.GetItemSource(it) is ItemData item && item.id == itemId, -1);

    private static List<object> KeepCells(CustomGridView grid, List<ItemData> items)
    {
        var left = items.ToDictionary(it => it.id);
        List<object> cells = [];
        for (var i = 0; i < grid.ItemCount; i++)
        {
            var cell = grid.GetItemSource(i)!;
            cells.Add(cell is not ItemData shown ? cell : left.Remove(shown.id, out var item) ? item : new EmptyCell(shown.itemTmplId));
        }

        foreach (var item in items.Where(it => left.ContainsKey(it.id)))
        {
            var place = cells.IndexOf(new EmptyCell(item.itemTmplId), 0, grid.ItemCount);
            if (place < 0)
            {
                cells.Add(item);
            }
            else
            {
                cells[place] = item;
            }
        }

        return CloseGaps(grid, cells);
    }

    /// <summary>Out of sight, goods close up: above it by whole rows, so that nothing in sight moves.</summary>
    private static List<object> CloseGaps(CustomGridView grid, List<object> cells)
    {
        if (grid is not { ScrollView: { } scroll, Children: [{ Bounds.Height: > 0 and var height }, ..] })
        {
            return cells;
        }

        height += grid.spacing.Height;
        var above = (int)(scroll.Offset.Y / height) * grid.groupNum;
        var below = (int)Math.Ceiling((scroll.Offset.Y + scroll.Viewport.Height) / height) * grid.groupNum;
        var rows = cells.Take(above).Count(IsEmpty) / grid.groupNum;
        scroll.Offset -= new Vector(0, rows * height);
        return
        [
            .. cells.Take(above).Where(it => !IsEmpty(it)),
            .. cells.Take(above).Where(IsEmpty).Skip(rows * grid.groupNum),
            .. cells.Skip(above).Where((it, i) => above + i < below || !IsEmpty(it)),
        ];

        static bool IsEmpty(object cell) => cell is EmptyCell;
    }

    private sealed record EmptyCell(int Kind);
}
