/*
 * Takes a world's map from its bundle to the screen by a counter that SceneTask steps up to Done.
 * In order it finds or downloads the scene's bundle, asks for icons, opens the bundle, loads the
 * scene, makes GameStatic and GameUI unless they exist, prepares the heavy views and calls
 * finishHandler. Work that ends in a callback moves the counter on before it starts; the steps
 * then stop at a resting value until the callback sets a later one. An error in a step or in
 * Make's callback ends the task through FailOnError.
 */
using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>Brings the map of a world on the screen, with the interface that belongs to it.</summary>
public sealed class GameSceneLoader(SceneTmpl st, Action<Scene, object?> finishHandler, object? dataContext) : SceneTask(st.id.ToString())
{
    /// <summary>In these the window hears all that the world has to tell, and draws it for the first time.</summary>
    private const int FirstFrames = 5;

    /// <summary>What the interface shows from the first click on. Reading such a sheet takes longer than a frame.</summary>
    private static readonly string[] icons = ["head", "item", "island", "difficulty"];

    /// <summary>Their first opening would be felt.</summary>
    private static readonly string[] heavyViews = ["ActorListView", "RoleInfoView", "BuildView", "AutoRewardView", "BattleView", "IslandDetailView"];

    private Scene? scene;
    private long shownAt;

    private string mSceneABName => "scenes/" + SceneName;

    /// <summary>
    /// Step 2 shows the download's own percentage, at most 99, so that the bar does not read Done
    /// before the scene is there.
    /// </summary>
    protected override int ShownProgress => IsDownloading
        ? Math.Min(ABBackgroundUpdater.Instance?.GetDownloadingProgress(mSceneABName) ?? 0, 99)
        : mCurrentProgress;

    private bool IsDownloading => mCurrentProgress == 2;

    /// <summary>Nothing to do: the icons are asked for by the steps.</summary>
    public void LoadGlobalIcons()
    {
    }

    /// <summary>
    /// Jumps to 3 from wherever the counter stands, so it belongs to step 2; a later call would run
    /// the steps from 3 again.
    /// </summary>
    public void OnDownloadSceneABFinished() => mCurrentProgress = 3;

    protected override void Step(LoadingView.ProgressInfo progressInfo)
    {
        switch (mCurrentProgress)
        {
            case 0:
                FindBundle(progressInfo);
                break;
            case 2:
                WaitForDownload();
                break;
            case 4:
                progressInfo.tipsInfo = StringConfig.RandomLoadingTip();
                Array.ForEach(icons, it => SpriteAtlasMgr.InitInstance().PreloadSpriteAtlas(IconImage.AtlasName(it)));
                SpriteAtlasMgr.InitInstance().PreloadSpriteAtlas("numbers");
                mCurrentProgress = 5;
                break;
            case 12:
                mCurrentProgress = 13;
                OpenBundle(mSceneABName, 51);
                break;
            // Resting values: 50 is left when the scene's bundle sets 51, 88 when GameStatic sets
            // 89, 92 when GameUI sets 93, and 94 when the last prepared view sets 95.
            case 50 or 88 or 92 or 94:
            case 89 when ABManager.UIInstance.IsLoading:
                break;
            case 52:
                scene = SceneManager.LoadScene(SceneName);
                mCurrentProgress = 83;
                break;
            case 84:
                mCurrentProgress = 85;
                Make("static/gamestatic", "GameStatic", GameStatic.Instance is not null, GameStatic.CreateInstance, 89);
                break;
            case 90:
                mCurrentProgress = 91;
                // The asset's name in lower case is also the bundle's: GameUI_PC comes from
                // ui/gameui_pc.
                var root = ABManager.Instance.ExistAB("ui/gameui_pc") ? "GameUI_PC" : "GameUI";
                Make("ui/" + root.ToLowerInvariant(), root, GameUI.Instance is not null, GameUI.CreateInstance, 93);
                break;
            case 93:
                Memory.FreeUnused();
                mCurrentProgress = 94;
                PrepareViews(0);
                break;
            case 95:
                mCurrentProgress = 96;
                finishHandler(scene!, dataContext);
                shownAt = FrameClock.Frame;
                break;
            // Waits by leaving the counter alone: a world shown in frame 200 is held here until
            // frame 205.
            case 96 when FrameClock.Frame < shownAt + FirstFrames:
                break;
            case 99:
                Memory.Settle();
                mCurrentProgress++;
                break;
            default:
                mCurrentProgress++;
                break;
        }
    }

    /// <summary>
    /// Prepares the views one after another, each callback starting the next; index 6, past the
    /// last, ends the wait at 94.
    /// </summary>
    private void PrepareViews(int from)
    {
        if (from == heavyViews.Length)
        {
            mCurrentProgress = 95;
        }
        else
        {
            GameUI.Instance?.viewManager.Prepare(heavyViews[from], () => PrepareViews(from + 1));
        }
    }

    private void FindBundle(LoadingView.ProgressInfo progressInfo)
    {
        mCurrentProgress = 1;
        if (!ABManager.Instance.ExistAB(mSceneABName))
        {
            Fail($"场景资源不存在[{mSceneABName}]");
        }
        else if (ABManager.Instance.ExistABFile(mSceneABName))
        {
            mCurrentProgress = 3;
        }
        else
        {
            progressInfo.tipsInfo = StringConfig.GetValue("Update_24");
            ABBackgroundUpdater.Instance?.StartDownloadImmediately(mSceneABName);
        }
    }

    private void WaitForDownload()
    {
        if (ABManager.Instance.ExistABFile(mSceneABName))
        {
            OnDownloadSceneABFinished();
        }
        else if (ABBackgroundUpdater.Instance?.GetDownloadingProgress(mSceneABName) is not < 100)
        {
            // Reached when the progress is 100 or more and there is still no file, and also when
            // it is null for want of an updater, as null is not below 100 either.
            Fail(StringConfig.GetFormatValue("E_Client_34", SceneName));
        }
    }

    // Made once, for all worlds of a run.
    private void Make(string bundle, string asset, bool exists, Action<Template?> create, int next)
    {
        if (exists)
        {
            mCurrentProgress = next;
            return;
        }

        // The callback may come outside Step, where OnTaskUpdate catches nothing, so it needs its
        // own FailOnError.
        ABManager.Instance.Load(bundle, asset, ABLoadType.Template, (request, _) => FailOnError(() =>
        {
            create(request?.asset as Template ?? throw new InvalidDataException($"load {bundle} failed!"));
            mCurrentProgress = next;
        }));
    }
}
