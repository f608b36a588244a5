using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;
using Cangming.Game.CSDK;
using Cangming.Game.Display;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>
/// Leads from the start of the program to the start screen: brings everything up to date, as far as there are services
/// for it, reads the game's tables and makes what outlives every scene.
/// </summary>
public sealed partial class GameUpdater(DefaultLoadingView mLoadingView, MessageBoxView mMessageBoxView, PrivacyPolicy privacyPolicy) : LoadingView.LoadingTask
{
    private const int Complete = 100;

    private string? tip;
    private int progress;
    private bool hasStarted;

    /// <summary>Shows how far the start is, and begins it with the first frame.</summary>
    public void OnTaskUpdate(LoadingView.ProgressInfo progressInfo)
    {
        if (!hasStarted)
        {
            hasStarted = true;
            _ = RunAsync();
        }

        progressInfo.tipsInfo = tip;
        progressInfo.progressValue = progress;
    }

    public void Start()
    {
        mLoadingView.StartLoadingTask(this);
        mLoadingView.InitShowProgressInfo("default", "");
    }

    private async Task RunAsync()
    {
        try
        {
            if (AppConfig.Instance.HasServices)
            {
                await privacyPolicy.Ask();
                await WaitForNetwork();
            }

            SDKImpl.Instance.OnPrivacySuccess();
            await CheckVersion();
            await UpdateConfig();
            await UpdateAB();
            await InitGame();
        }
        catch (StartException error)
        {
            ShowExitGame(error.Message, error.IsForWebSite);
        }
        catch (Exception error)
        {
            // Nothing may end in waiting for ever.
            Log.Error(error);
            ShowExitGame(error.Message);
        }
    }

    private async Task WaitForNetwork()
    {
        if (!Desktop.HasNetwork)
        {
            mMessageBoxView.Show(new MessageBoxView.MessageBoxData(StringConfig.GetValue("Update_20") ?? "", OK, null, null, null, 0));
        }

        while (!Desktop.HasNetwork)
        {
            tip = StringConfig.GetValue("Update_19");
            await Task.Delay(200);
        }

        mMessageBoxView.ClearAll();
    }

    private async Task InitGame()
    {
        Show("Update_11", 60);
        SDKImpl.Instance.OnGameUpdateFinished();
        GameApp.Instance.DoInit();
        SpriteAtlasMgr.InitInstance().PreloadSpriteAtlas("icons_atlas_head");
        SpriteAtlasMgr.InitInstance().PreloadSpriteAtlas("icons_atlas_item");
        if (AppGUI.Instance is null)
        {
            var template = await LoadTemplate("ui/appgui", "AppGUI") ?? throw new StartException("load ui/appgui failed!");
            GameWindow.Current!.Top.Children.Add((AppGUI)template.Instantiate());
        }

        if (warning is not null)
        {
            MessageBox.Show(warning);
        }

        progress = 92;
        LoginReturn.Start();
        progress = Complete;
    }

    private static Task<Template?> LoadTemplate(string bundle, string asset)
    {
        var loaded = new TaskCompletionSource<Template?>();
        ABManager.Instance.Load(bundle, asset, ABLoadType.Template, (request, _) => loaded.SetResult(request?.asset as Template));
        return loaded.Task;
    }

    private void Show(string tipKey, int progress)
    {
        tip = StringConfig.GetValue(tipKey);
        this.progress = progress;
    }

    /// <summary>The start can't go on; the text is for the player.</summary>
    private sealed class StartException(string? text, bool isForWebSite = false) : Exception(text ?? "")
    {
        /// <summary>The game's page has what is missing.</summary>
        public bool IsForWebSite { get; } = isForWebSite;
    }
}
