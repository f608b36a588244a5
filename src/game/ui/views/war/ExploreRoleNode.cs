using Avalonia.Controls;
using Avalonia.Layout;

namespace Cangming.Game.UI.Views;

/// <summary>A place in a party that puts to sea.</summary>
public class ExploreRoleNode : MemberSlot
{
    private readonly ActorDataAttrLabel details = new()
    {
        dataType = ActorDataAttrLabel.DataType.hp,
        FontSize = 14,
        HorizontalAlignment = HorizontalAlignment.Center,
        [ToolTip.TipProperty] = "气血：现有 / 上限",
    };

    public ExploreRoleNode()
    {
        (Width, Height) = (132, 204);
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
