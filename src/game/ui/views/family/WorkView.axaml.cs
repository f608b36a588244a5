using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The rules by which the family puts its idle to work.</summary>
public sealed partial class WorkView : GameView
{
    private readonly ChoiceButton[] timeToggles;

    // As it was sent last: the record may not know of that yet.
    private int time;

    public WorkView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        timeToggles = [.. AutoTime.Children.OfType<ChoiceButton>()];
        foreach (var (index, toggle) in timeToggles.Index())
        {
            toggle.Click += (_, _) => SendChangeTime(index, toggle.IsChecked == true);
        }

        buildNode.Fill(PositionView.buildName);
        lvNode.Fill(RealmTiers.Names);
        rootNode.FillNumbers(unit: "种");
        buildNode.Switched += SendChangeBuild;
        lvNode.Switched += SendChangeLv;
        rootNode.Switched += SendChangeRoot;
    }

    public void UpdateInfo()
    {
        var family = DataCache.Instance.playerForceData;
        time = family.autoProduceTime;
        foreach (var (index, toggle) in timeToggles.Index())
        {
            toggle.IsChecked = index == time;
        }

        buildNode.Show(family.autoProduceBuildLimit);
        lvNode.Show(family.autoProduceLvLimit);
        rootNode.Show(family.autoProduceRootLimit);
        ShowIdle(family.id);
    }

    public void SendChangeTime(int index, bool isSelect)
    {
        if (isSelect && index != time)
        {
            time = index;
            GameApp.Instance.Send(new C2S_ChangeAutoProduceTime { index = (byte)index });
        }
    }

    public void SendChangeBuild(int index, bool isSelect) => GameApp.Instance.Send(new C2S_ChangeAutoProduceBuild { index = index, auto = isSelect });

    public void SendChangeRoot(int index, bool isSelect) => GameApp.Instance.Send(new C2S_ChangeAutoProduceRoot { index = index, auto = isSelect });

    public void SendChangeLv(int index, bool isSelect) => GameApp.Instance.Send(new C2S_ChangeAutoProducelv { index = index, auto = isSelect });

    private void ShowIdle(int family)
    {
        ActorData[] idle = [.. DataCache.Instance.GetActorList().Where(it => it.forceId == family && it is { islandId: not 0, state: < 1, type: GSConstants.EAT_Role })];
        var jobless = idle.Count(static it => it.position == 0);
        idleTxt.IsVisible = idle.Length > 0;
        idleTxt.Text = $"眼下闲着{idle.Length}人。{(jobless > 0 ? $"其中{jobless}人没有职位，派不出去。" : "")}"
            + (time > 0 ? "派过仍闲着的，多是本岛没有合他职位的空缺：可添作坊、调人，或改职位。" : "");
    }

    protected override void OnEnable() => UpdateInfo();
}
