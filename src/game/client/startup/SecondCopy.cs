using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>All that the program does when it runs already. It touches none of the player's files.</summary>
public static class SecondCopy
{
    public static GameWindow MakeWindow()
    {
        ConfigsLoader.LoadStringConfigFromResources();
        var box = new MessageBoxView();
        box.Show(new MessageBoxView.MessageBoxData(
            StringConfig.GetValue("Update_28") ?? "", StringConfig.GetValue("OK"), null, (_, _) => Desktop.Quit(), null, 0));
        return new GameWindow(box);
    }
}
