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

    /// <summary>Puts a place on the panel for each answer to a click; the first is the leader's.</summary>
    public static ExploreRoleNode[] AddTo(Panel panel, params Action[] clicks)
    {
        var nodes = Array.ConvertAll(clicks, it => new ExploreRoleNode { Clicked = it });
        nodes[0].Invitation = "领队";
        panel.Children.AddRange(nodes);
        return nodes;
    }

    public void SetActor(ActorData? actor)
    {
        Show(actor);
        details.IsVisible = actor is not null;
    }
}
