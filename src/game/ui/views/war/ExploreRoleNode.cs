using Avalonia.Controls;
using Avalonia.Layout;

namespace Cangming.Game.UI.Views;

/// <summary>A place in a party that puts to sea.</summary>
public class ExploreRoleNode : MemberSlot
{
    private readonly StackPanel details = new() { Orientation = Orientation.Horizontal, Spacing = 6, HorizontalAlignment = HorizontalAlignment.Center };

    public ExploreRoleNode()
    {
        (Width, Height) = (132, 204);
        details.Children.Add(new ActorDataAttrLabel { dataType = ActorDataAttrLabel.DataType.sex, FontSize = 14 });
        details.Children.Add(new ActorDataAttrLabel { dataType = ActorDataAttrLabel.DataType.hp, FontSize = 14, [ToolTip.TipProperty] = "气血：现有 / 上限" });
        lines.Children.Add(details);
        SetActor(null);
    }

    public ActorData? actor => Data;

    /// <summary>What an empty place says.</summary>
    public string? Invitation
    {
        get => select.Text;
        set => select.Text = value;
    }

    /// <summary>Slot by slot; the rest stay empty.</summary>
    public static void Fill(IEnumerable<ExploreRoleNode> nodes, IEnumerable<ActorData?> party)
    {
        foreach (var (index, node) in nodes.Index())
        {
            node.SetActor(party.ElementAtOrDefault(index));
        }
    }

    /// <summary>Puts so many places on a panel, each of which tells its index when it is clicked.</summary>
    public static ExploreRoleNode[] AddTo(Panel panel, int count, Action<int> clicked)
    {
        var nodes = new ExploreRoleNode[count];
        foreach (var index in Enumerable.Range(0, count))
        {
            panel.Children.Add(nodes[index] = new ExploreRoleNode());
            nodes[index].Clicked += () => clicked(index);
        }

        nodes[0].Invitation = "领队";
        return nodes;
    }

    public void SetActor(ActorData? actor)
    {
        Show(actor);
        details.IsVisible = actor is not null;
    }
}
