using Cangming.Engine.Bundles;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>The pictures, sounds and views.</summary>
partial class GameUpdater
{
    private const double Megabyte = 1048576;

    /// <summary>Below this many megabytes nobody is asked.</summary>
    private const double Little = 1;

    /// <summary>From here on the player may begin with the essential part.</summary>
    private const double Much = 100;

    private async Task UpdateAB()
    {
        var baseUrl = AppConfig.Instance.UpdateABURL;
        if (!string.IsNullOrWhiteSpace(baseUrl) && CustomServerlistData.Instance?.overrideUpdateABUrl is { } other && !string.IsNullOrWhiteSpace(other))
        {
            baseUrl = other;
        }

        if (LocationOf(baseUrl) is not { } url)
        {
            ABManager.Instance.TryUseStreamingAssetsManifest();
            return;
        }

        var updater = new ABUpdater();
        updater.Init(url, () => QueryDownloadUpdates(updater));
        while (!updater.IsFinised && !updater.IsError)
        {
            Show("Update_9", 40);
            if (updater.IsDownloadingUpdates)
            {
                var (done, all) = (updater.downloadedBytes / Megabyte, updater.needDownloadBytes / Megabyte);
                tip = StringConfig.GetFormatValue("Update_8", done, all);
                progress = (int)Math.Min(done * 100 / Math.Max(all, 0.01), 99);
            }

            await Task.Delay(20);
        }

        if (updater.IsError)
        {
            // What was in force is whole: the game goes on with it.
            Log.Error(updater.errorInfo);
            ABManager.Instance.TryUseStreamingAssetsManifest();
        }
        else if (GAMECFG.Instance.enableDownloadABInBackground)
        {
            ABBackgroundUpdater.Instance?.EnableAutoDownload();
        }
    }

    private void QueryDownloadUpdates(ABUpdater updater)
    {
        var essential = Math.Round(updater.needDownloadBasisBytes / Megabyte, 2);
        var total = Math.Round(updater.needDownloadTotalBytes / Megabyte, 2);
        if (total < Little)
        {
            updater.StartDownloading(false);
        }
        else if (total < Much || total == essential)
        {
            Ask(StringConfig.GetFormatValue("Update_10", total), OK, StringConfig.GetValue("Cancel"), isYes =>
            {
                if (isYes)
                {
                    updater.StartDownloading(false);
                }
                else
                {
                    Desktop.Quit();
                }
            });
        }
        else
        {
            Ask(
                StringConfig.GetFormatValue("Update_21", essential, total), StringConfig.GetValue("Update_22"),
                StringConfig.GetValue("Update_23"), updater.StartDownloading);
        }
    }

    private void Ask(string text, string? yes, string? no, Action<bool> answer) => mMessageBoxView.Show(
        new MessageBoxView.MessageBoxData(text, yes, no, (result, _) => answer(result == MessageBox.Confirmed), this, 0));
}
