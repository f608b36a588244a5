using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Display;

/// <summary>The way back to the start screen.</summary>
public static class LoginReturn
{
    /// <summary>Leaves the world behind a fade.</summary>
    public static void Start()
    {
        BackgroundPicture.ReadAhead(LoginScene.MainPicture);
        AppGUI.Instance.FadeLoadingView.StartLoadingTask(new AssetBundleSceneLoader(SceneManager.Login));
    }

    /// <summary>Says why a scene could not be shown, then goes back.</summary>
    public static void Fail(string? text) => MessageBox.Show(text ?? "", StringConfig.GetValue("OK") ?? "确定", null, (_, _) =>
    {
        AppGUI.Instance.DefaultLoadingView.Close();
        AppGUI.Instance.FadeLoadingView.Close();
        GameApp.Instance.ClearCurrentCustomWorld();
        Start();
    });
}
