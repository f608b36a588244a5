using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The family's chronicle, the newest entry first.</summary>
public sealed partial class FamilyLogView : GameView
{
    public FamilyLogView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        logListPanel.SetItemsSizeFitter((list, item) => RichText.HeightOf((string)item, FamilyLogListItem.TextSize, Math.Max(list.Bounds.Width, 1)));
    }

    public static FamilyLogView Sample()
    {
        SampleFamily.Join();
        var log = new ForceLogData();
        log.logsData.AddRange(
        [
            "第1年<indent=110/>林清月携四名弟子登上听潮岛，立下林氏家族。", "第9年<indent=110/>林清月与东野伯言结为道侣，岛上的灯亮了一夜。",
            "第12年<indent=110/>长女林文舒出世，哭声把码头的海鸟都惊飞了。接生的婆婆说，这孩子手心里攥着一粒沙，怎么也不肯松开。",
            "第25年<indent=110/><color=#A5402A>马苍</color>外出历练，葬身海兽之口。",
        ]);
        var view = new FamilyLogView();
        view.SetData(log);
        return view;
    }

    public override bool OnBeforeOpen(object? param)
    {
        GameApp.Instance.RequestForceLogData();
        return true;
    }

    public void SetData(ForceLogData forceLogData)
    {
        logListPanel.SetItems(Enumerable.Reverse(forceLogData.logsData));
        emptyTxt.IsVisible = forceLogData.logsData.Count == 0;
    }
}
