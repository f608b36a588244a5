using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The contests that are announced, and how the family takes part in each.</summary>
public sealed partial class ContestListView : GameView, DataCache.IContestListener
{
    public ContestListView()
    {
        InitializeComponent();
        Instance = this;
        panel.CloseClicked += (_, _) => Close();
        descClose.Click += (_, _) => descNode.IsVisible = false;
        contestView.itemBinding = BindingInfo;
    }

    public static ContestListView? Instance { get; private set; }

    public static void BindingInfo(Control control, int index, object? item)
    {
        if (item is ContestData contest)
        {
            ((ContestNode)control).SetData(contest);
        }
    }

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

    protected override void OnEnable() => DataCache.Instance.AddContestListener(this);

    protected override void OnDisable() => DataCache.Instance.RemoveContestListener(this);
}
