/*
 * Counts up to Done without waiting for anything, loading the scene at 10, freeing memory at 98
 * and handing the scene over at 99.
 */
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>Brings a scene on the screen that needs no bundle.</summary>
public sealed class BuildInSceneLoader(string sceneName, Action<Scene, object?>? handler = null, object? sceneLoadContext = null)
    : SceneTask(sceneName)
{
    private Scene? scene;

    protected override void Step(LoadingView.ProgressInfo progressInfo)
    {
        // Already one further when a case runs, so 10 sets 61 over 11, and 99 leaves Done.
        switch (mCurrentProgress++)
        {
            case 10:
                scene = SceneManager.LoadScene(SceneName);
                mCurrentProgress = 61;
                break;
            case 98:
                Memory.FreeUnused();
                break;
            case 99:
                handler?.Invoke(scene!, sceneLoadContext);
                break;
        }
    }
}
