namespace Cangming.Game.Display;

/// <summary>Changes what fills the window below the interface: the start screen, or the map of a world.</summary>
public static class SceneManager
{
    public const string Login = "login";

    /// <summary>What is on the screen, and everything that was added to it.</summary>
    public static Scene? Current { get; private set; }

    /// <summary>Puts a new scene in place of the last one.</summary>
    public static Scene LoadScene(string name)
    {
        var stage = (GameWindow.Current ?? throw new InvalidOperationException("There is no window.")).Scene;
        GameScene.Current?.View.Root.Destroy();
        Current = new Scene { Name = name };
        stage.Children.Clear();
        stage.Children.Add(Current);
        if (name == Login)
        {
            Current.Children.Add(new UI.Views.LoginScene());
        }

        return Current;
    }
}
