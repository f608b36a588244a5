using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The contests that are announced, and how the family takes part in each.</summary>
public sealed partial class ContestListView : GameView, DataCache.IContestListener, DataCache.IActorListDataListener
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

    void DataCache.IContestListener.OnUpdate(ContestData updateData) => UpdateInfo();

    void DataCache.IContestListener.OnDelete() => UpdateInfo();

    void DataCache.IActorListDataListener.OnAdded(int id) => RedrawSoon();

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) => RedrawSoon();

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon();

    // Who would go changes with the people. How they take part is the player's choice, which the world may not have answered yet.
    protected override void Redraw()
    {
        for (var i = 0; i < contestView.ItemCount; i++)
        {
            (contestView.GetItemControl(i) as ContestNode)?.ShowTeam();
        }
    }
}
