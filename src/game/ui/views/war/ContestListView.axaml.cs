using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The contests that are announced, and how the family takes part in each.</summary>
public sealed partial class ContestListView : GameView, DataCache.IContestListener, DataPool.IActorDataListener
{
    public ContestListView()
    {
        InitializeComponent();
        Instance = this;
        panel.CloseClicked += (_, _) => Close();
        descClose.Click += (_, _) => descNode.IsVisible = false;
    }

    public static ContestListView? Instance { get; private set; }

    public override void OnOpend()
    {
        descNode.IsVisible = false;
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        contestView.SetItems(DataCache.Instance.contestList);
        emptyTxt.IsVisible = contestView.ItemCount == 0;
    }

    public void ShowDesc(string text) => (descNode.IsVisible, descText.Text) = (true, text);

    void DataCache.IContestListener.OnUpdate(ContestData updateData) => RedrawSoon();

    void DataCache.IContestListener.OnDelete() => RedrawSoon();

    // Who would go changes with the years.
    void DataPool.IActorDataListener.OnUpdated(ActorData data) =>
        RedrawSoon(data.TestMaskValue(1L << ActorData._FLAG_AGE | 1L << ActorData._FLAG_REALM | 1L << ActorData._FLAG_STATE));

    protected override void Redraw() => UpdateInfo();
}
