/*
 * Counts a scene load up to Done: opens the bundle, loads the scene from it, frees memory and
 * hands the scene to finishCallback. While the bundle loads, the counter climbs on and waits at
 * 30, until OpenBundle's callback sets 31.
 */
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>Brings a scene with a name on the screen.</summary>
public sealed class AssetBundleSceneLoader(string sceneName, Action<Scene, object?>? finishCallback = null, object? sceneLoadContext = null)
    : SceneTask(sceneName)
{
    private Scene? scene;

    protected override void Step(LoadingView.ProgressInfo progressInfo)
    {
        switch (mCurrentProgress)
        {
            case 3:
                // Moved first, so that a callback that comes at once and sets 31 is not
                // overwritten.
                mCurrentProgress = 4;
                OpenBundle("scenes/" + SceneName, 31);
                break;
            case 30:
                break;
            case 31:
                scene = SceneManager.LoadScene(SceneName);
                mCurrentProgress = 91;
                break;
            case 98:
                Memory.FreeUnused();
                mCurrentProgress = 99;
                break;
            case 99:
                mCurrentProgress = Done;
                finishCallback?.Invoke(scene!, sceneLoadContext);
                break;
            default:
                mCurrentProgress++;
                break;
        }
    }
}
