using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>What the player hears when merits and settings can't be written.</summary>
partial class GameApp
{
    // Until the start screen has looked, nothing is told.
    private bool canKeepData;
    private bool isToldOfSettings;
    private bool mayLoseSettings;

    /// <summary>Whether anything can be written in the player's folder. If not, no more is said about settings.</summary>
    public bool CheckDataFolder() => canKeepData = Folders.CanWrite(Folders.Data)
        && (!Directory.Exists(save_world_data_path) || Folders.CanWrite(save_world_data_path));

    /// <summary>False when something can't be written: the player is asked, and <paramref name="leave"/> is called again if they don't mind.</summary>
    public bool TryLeaveSettings(Action leave)
    {
        StoredSettings.Instance.Save();
        if (!canKeepData || !StoredSettings.Instance.IsBehind || mayLoseSettings)
        {
            mayLoseSettings = false;
            return true;
        }

        MessageBox.Show("功德与设置还没能写下，现在离开会丢失最近的改动。仍要离开吗？", "离开", "留下", (result, _) =>
        {
            if (result == MessageBox.Confirmed)
            {
                mayLoseSettings = true;
                leave();
            }
        });
        return false;
    }

    private void TellUnwrittenSettings()
    {
        var isBehind = canKeepData && StoredSettings.Instance.IsBehind;
        if (isBehind == isToldOfSettings)
        {
            return;
        }

        isToldOfSettings = isBehind;
        if (isBehind)
        {
            MessageBox.Show("功德与设置没能写下，磁盘也许满了，或是文件正被别的程序占用。游戏每隔几秒会再试，写下以前请先别离开。");
        }
        else
        {
            Tip.Show("功德与设置已经写下。");
        }
    }
}
