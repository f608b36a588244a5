using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A place in a ranking.</summary>
public sealed partial class RankRow : ScrollItemsViewItem
{
    private const int TenThousand = 10000;

    public RankRow() => InitializeComponent();

    protected override void OnItemSourceChanged()
    {
        place.Text = $"{ItemIndex + 1}";
        switch (ItemSource)
        {
            case ForceRankData force:
                Show(Names.Force(force.id, ""), ForcesLvTmpl.GetPowerLvDesc(force.type, force.power), $"{force.actorNum}", $"{force.islandNum}");
                break;
            case ActorRankData actor:
                var power = actor.power >= TenThousand ? $"{actor.power / TenThousand}万" : $"{actor.power}";
                Show(Names.Actor(actor.id, ""), RoleState.Find(actor.realm)?.stateName, power, $"{actor.age}");
                break;
        }
    }

    private void Show(string? name, string? second, string third, string fourth) =>
        (nameText.Text, text2.Text, text3.Text, text4.Text) = (name ?? "…", second, third, fourth);
}
