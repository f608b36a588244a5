using Avalonia.Controls;

namespace Cangming.Game.Display;

/// <summary>Changes what fills the window below the interface: the start screen, or the map of a world.</summary>
public static class SceneManager
{
    public const string Login = "login";

    /// <summary>What is on the screen, and everything that was added to it.</summary>
    public static Scene? Current { get; private set; }

    /// <summary>Puts a new scene in place of the last one, at the start of the next frame.</summary>
    public static void LoadSceneAsync(string name, Action<Scene> completed) => MainThread.Run(() =>
    {
        var scene = new Scene { Name = name };
        var stage = (GameWindow.Current ?? throw new InvalidOperationException("There is no window.")).Scene;
        stage.Children.Clear();
        stage.Children.Add(scene);
        Current = scene;
        if (name == Login)
        {
            scene.Children.Add(new UI.Views.LoginScene());
        }

        completed(scene);
    });
}

/// <summary>One scene with its controls, the topmost last.</summary>
public sealed class Scene : Panel;
