using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Cangming.Game.UI.Views;

/// <summary>How good a person is at each trade. What they do best stands out.</summary>
public sealed class ActorSkillCells : UniformGrid, ActorDataAttrEntry
{
    private const int First = AttrShowType.attr_search;

    private readonly TextBlock[] cells = [.. Enumerable.Range(0, AttrShowType.attr_cultivate - First + 1).Select(_ => new TextBlock { Classes = { "number" }, FontSize = 15 })];

    public ActorSkillCells()
    {
        Rows = 1;
        Children.AddRange(cells);
    }

    public long GetListenDataFieldsMask() => 1L << ActorData._FLAG_ATTR;

    public bool Show(ActorData? data)
    {
        int[] skills = [.. cells.Select((_, i) => (data?.attr.ElementAtOrDefault(First + i) ?? 0) / 100)];
        foreach (var (cell, skill) in cells.Zip(skills))
        {
            cell.Text = $"{skill}%";
            cell.Classes.Set("best", skill == skills.Max() && skill > skills.Min());
        }

        return true;
    }
}
