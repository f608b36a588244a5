using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;
using Cangming.Game.CSDK;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Client;

/// <summary>What outlives every scene, and the way to the start screen.</summary>
partial class GameUpdater
{
    public static void InitConfig() => __ClassList.OnRuntimeInitialize();

    public void StartInitGame() => Enter(Status.initGame, DoInitGame);

    private async Task DoInitGame()
    {
        SDKImpl.Instance.OnGameUpdateFinished();
        ForgetInstalledProgram();
        var isProgramWhole = Task.Run(ABManager.Instance.loader.AreShippedFilesWhole);
        Step(GameInitProcess.InitGameApp, GameApp.Instance.DoInit);
        ShowTip("Update_11");
        if (!await Wait(GameInitProcess.LoadGlobalWait, Step(GameInitProcess.LoadGlobalStart, StartLoadGlobal)))
        {
            ShowExitGame(ProgramIsDamaged);
            return;
        }

        if (!await isProgramWhole)
        {
            await TellOfDamagedProgram();
        }

        Step(GameInitProcess.InitConfig, InitConfig);
        Reach(GameInitProcess.InitHotFix);
        FrameClock.Guard(DeleteDownloadsOfOlderVersions);
        if (warnings.Count > 0)
        {
            MessageBox.Show(string.Join('\n', warnings));
        }

        Step(GameInitProcess.StartLoadLoginScene, LoginReturn.Start);
        Reach(GameInitProcess.Complete);
    }

    /// <summary>Ends with whether the root of the interface is there.</summary>
    private static async Task<bool> StartLoadGlobal()
    {
        BackgroundPicture.ReadAhead(LoginScene.MainPicture);
        SpriteAtlasMgr.InitInstance().PreloadSpriteAtlas("icons_atlas_head");
        SpriteAtlasMgr.InitInstance().PreloadSpriteAtlas("icons_atlas_item");
        if (AppGUI.Instance is null && await LoadTemplate("ui/appgui", "AppGUI") is { } template)
        {
            GameWindow.Current!.Top.Children.Add((AppGUI)template.Instantiate());
        }

        return AppGUI.Instance is not null;
    }

    private static Task<Template?> LoadTemplate(string bundle, string asset)
    {
        var loaded = new TaskCompletionSource<Template?>();
        ABManager.Instance.Load(bundle, asset, ABLoadType.Template, (request, _) => loaded.SetResult(request?.asset as Template));
        return loaded.Task;
    }
}
