using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The armies that are on their way to an island of the family.</summary>
public sealed partial class ExplorationView : GameView, DataPool.IFightListener, DataCache.IActorListDataListener
{
    private readonly List<FightTeamData> fightList = [];

    public ExplorationView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
    }

    public void UpdateInfo()
    {
        fightList.Clear();
        fightList.AddRange(DataPool.Instance.GetIncomingAttacks());
        fightView.SetItems(fightList);
        emptyTxt.IsVisible = fightView.ItemCount == 0;
    }

    void DataPool.IFightListener.OnUpdated(FightTeamData? data) => RedrawSoon();

    // Who would defend an island changes with its people.
    void DataCache.IActorListDataListener.OnAdded(int id) => RedrawSoon();

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon();

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) =>
        RedrawSoon(updateData.TestMaskValue(1L << ActorData._FLAG_STATE | 1L << ActorData._FLAG_ISLANDID));

    protected override void OnEnable() => UpdateInfo();

    protected override void Redraw() => UpdateInfo();
}
