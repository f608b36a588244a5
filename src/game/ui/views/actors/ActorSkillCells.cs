using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>How good a person is at each trade, and the craft they have risen to in it. What they do best stands out.</summary>
public sealed class ActorSkillCells : UniformGrid, ActorDataAttrEntry
{
    private const int First = AttrShowType.attr_search;

    // The trades that know grades, with the first grade of each.
    private static readonly Dictionary<int, int> Crafts = new()
    {
        [AttrShowType.attr_medicine] = 1000,
        [AttrShowType.attr_forging] = 2000,
        [AttrShowType.attr_plant] = 3000,
        [AttrShowType.attr_symbol] = 4000,
        [AttrShowType.attr_zhenfa] = 5000,
    };

    private readonly TextBlock[] cells = [.. Enumerable.Range(0, AttrShowType.attr_cultivate - First + 1).Select(_ => new TextBlock { Classes = { "number" }, FontSize = 15 })];
    private readonly TextBlock[] grades;

    public ActorSkillCells()
    {
        Rows = 1;
        grades = [.. cells.Select(_ => new TextBlock { Classes = { "number", "faint" }, FontSize = 13 })];
        Children.AddRange(cells.Zip(grades, (cell, grade) => new StackPanel { Children = { cell, grade } }));
    }

    public long GetListenDataFieldsMask() => (1L << ActorData._FLAG_ATTR) | (1L << ActorData._FLAG_PRODUCEPROFESSIONID);

    public void Show(ActorData? data)
    {
        int[] skills = [.. cells.Select((_, i) => (data?.attr.ElementAtOrDefault(First + i) ?? 0) / 100)];
        foreach (var (i, skill) in skills.Index())
        {
            cells[i].Text = $"{skill}%";
            cells[i].Classes.Set("best", skill == skills.Max() && skill > skills.Min());
            grades[i].Text = GradeOf(data, First + i);
        }
    }

    // Everybody begins in the lowest grade, which says nothing; an apprentice's trade is named by the column.
    private static string? GradeOf(ActorData? data, int trade) =>
        Crafts.TryGetValue(trade, out var first)
        && data?.produceProfessionId.ElementAtOrDefault(GSActor.ProduceProfessionIdToIndex(first)) is { } id && id > first
            ? id == first + 1 ? "学徒" : LifeProfessionInfo.Find(id)?.name
            : null;
}
