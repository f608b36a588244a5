using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>Saving by hand, and the two ways back to the start screen.</summary>
partial class SetView
{
    private static int Merits => GameScene.Current?.GetCurrentGameWorldCanAquireMerits() ?? 0;

    public static void OnSaveRecordClicked() => Tip.Show(GameApp.Instance.SaveCustomGSWorld() ? "存档成功!" : "存档失败!");

    public static void OnGotoLogin()
    {
        if (GameApp.Instance.TrySaveAndLeave(LoginReturn.Start))
        {
            LoginReturn.Start();
        }
    }

    public static void OnRestartGameClicked()
    {
        if (MeritsManager.Instance.HadSettlementMerits(GameApp.Instance.GetCurrentCustomGSWorldUUID()))
        {
            MessageBox.Show("这个存档已经结算过,无法再次结算!");
            return;
        }

        var merits = Merits;
        var question = merits < 1
            ? "重新开始游戏将清除存档，你确定要重新开始下一局游戏吗?"
            : $"重新开始游戏将清除存档，并且将获得的{merits}点功德点携带进入下一局游戏!";
        MessageBox.Show(question, "确定", "取消", ConfirmRestartGame);
    }

    public static void ConfirmRestartGame(byte result, object? param)
    {
        if (result != MessageBox.Confirmed)
        {
            return;
        }

        if (Merits is > 0 and var merits)
        {
            MeritsManager.Instance.OnSettlementMerits(GameApp.Instance.GetCurrentCustomGSWorldUUID(), merits);
        }

        GameApp.Instance.ClearCurrentCustomWorldAndRecord();
        LoginReturn.Start();
    }
}
