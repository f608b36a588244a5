using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The family's chronicle, the newest entry first.</summary>
public sealed partial class FamilyLogView : GameView
{
    public FamilyLogView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
    }

    public override bool OnBeforeOpen(object? param)
    {
        GameApp.Instance.RequestForceLogData();
        scroll.Offset = default;
        return true;
    }

    public void SetData(ForceLogData forceLogData)
    {
        logListPanel.SetItems(Enumerable.Reverse(forceLogData.logsData));
        countTxt.Text = $"共{forceLogData.logsData.Count}事";
        emptyTxt.IsVisible = forceLogData.logsData.Count == 0;
    }
}
