using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>What the player hears when merits and settings can't be written.</summary>
partial class GameApp
{
    private static readonly int kSettingsMessageBoxId = (int)CRC32.GetCRC32ASCII("SettingsMessageBoxId");

    // Until the start screen has looked, nothing is told.
    private bool canKeepSettings;
    private bool isToldOfSettings;

    /// <summary>The player's folder, or that of the saves, if nothing can be written there. Of settings in such a folder no more is said.</summary>
    public string? FindClosedFolder()
    {
        canKeepSettings = Folders.CanWrite(Folders.Data);
        return !canKeepSettings ? Folders.Data
            : Path.Exists(save_world_data_path) && !Folders.CanWrite(save_world_data_path) ? save_world_data_path
            : null;
    }

    /// <summary>Like <see cref="TrySaveAndLeave"/>, for good: merits and settings must be written too.</summary>
    public bool TrySaveAndQuit(Action quitAnyway)
    {
        StoredSettings.Instance.Save();
        if (!canKeepSettings || !StoredSettings.Instance.IsBehind)
        {
            return TrySaveAndLeave(quitAnyway);
        }

        // The world is saved before the question: a system that shuts down waits for no answer.
        isToldOfSettings = true;
        AskToLeave(
            IsSavedNow()
                ? "功德与设置还没能写下，现在离开会丢失最近的改动。仍要离开吗？"
                : "存档、功德与设置都没能写下，现在离开会丢失上次存档以后的一切。仍要离开吗？",
            () =>
            {
                StoredSettings.Instance.Save();
                quitAnyway();
            });
        return false;
    }

    private void TellUnwrittenSettings()
    {
        var isBehind = canKeepSettings && StoredSettings.Instance.IsBehind;
        if (isBehind == isToldOfSettings)
        {
            return;
        }

        isToldOfSettings = isBehind;
        if (isBehind)
        {
            MessageBox.Show("功德与设置没能写下，磁盘也许满了，或是文件正被别的程序占用。游戏每隔几秒会再试，写下以前请先别离开。", kSettingsMessageBoxId);
        }
        else
        {
            // Whoever looks only now must not wait for what has happened.
            MessageBox.Close(kSettingsMessageBoxId);
            Tip.Show("功德与设置已经写下。");
        }
    }
}
