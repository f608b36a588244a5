using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>A place in a ranking.</summary>
public sealed partial class RankRow : ScrollItemsViewItem
{
    private const int TenThousand = 10000;
    private const int Honoured = 3;

    public RankRow() => InitializeComponent();

    protected override void OnItemSourceChanged()
    {
        place.Text = $"{ItemIndex + 1}";
        medal.Classes.Set("first", ItemIndex < Honoured);
        switch (ItemSource)
        {
            case ForceRankData force:
                Classes.Set("own", force.id == DataCache.Instance.playerForceData.id);
                nameText.ShowName(PooledNameLabel.NameType.forceName, force.id);
                Show(ForcesLvTmpl.GetPowerLvDesc(force.type, force.power), $"{force.actorNum}", $"{force.islandNum}");
                break;
            case ActorRankData actor:
                var power = actor.power >= TenThousand ? $"{actor.power / TenThousand}万" : $"{actor.power}";
                Classes.Set("own", Household.Has(actor.id));
                nameText.ShowName(PooledNameLabel.NameType.actorName, actor.id);
                Show(RoleState.Find(actor.realm)?.stateName, power, $"{actor.age}");
                break;
        }
    }

    private void Show(string? second, string third, string fourth) => (text2.Text, text3.Text, text4.Text) = (second, third, fourth);
}
