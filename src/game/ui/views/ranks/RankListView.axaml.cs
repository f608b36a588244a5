using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The strongest forces and people, as the world counts them every ten years.</summary>
public sealed partial class RankListView : GameView
{
    public RankListView()
    {
        InitializeComponent();
        Instance = this;
        panel.CloseClicked += (_, _) => Close();
        rules.Text = $"榜单十年一修，各取前二十；新秀只收不满{GAMECFG.Instance.geniusRankAge}岁的。点人名，可以看看对方的底细。";
        tab.OnSelectedChanged += _ => OnSelectTabTypeChanged();
    }

    public static RankListView? Instance { get; private set; }

    public override void OnOpend() => OnSelectTabTypeChanged();

    public void UpdateForceRankList(IReadOnlyList<ForceRankData> ranks) => Show(ranks, ranks.Count, "等级", "修士数", "岛屿数");

    public void UpdateActorRankList(IReadOnlyList<ActorRankData> ranks) => Show(ranks, ranks.Count, "境界", "实力值", "年龄");

    private void OnSelectTabTypeChanged() => GameApp.Instance.Send(new C2S_GetRankList { type = (byte)(Math.Max(tab.SelectedIndex, 0) + 1) });

    private void Show(System.Collections.IEnumerable ranks, int count, string second, string third, string fourth)
    {
        (title2.Text, title3.Text, title4.Text) = (second, third, fourth);
        rankView.SetItems(ranks);
        emptyTxt.IsVisible = count == 0;
    }
}
