using Cangming.Game.Client;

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

    protected override void OnEnable() => UpdateInfo();
}
