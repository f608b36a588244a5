using System.Diagnostics;

namespace Cangming.Game.Client;

/// <summary>A slow line must not keep anybody from playing.</summary>
partial class GameUpdater
{
    /// <summary>Seconds that the player watches a download before there is another way.</summary>
    internal static double Patience { get; set; } = 10;

    /// <summary>The player chose to begin with what is there, which holds for all that is still to come.</summary>
    private bool isHurried;

    /// <summary>Shows a download as long as it lasts. False when the player would rather begin without it.</summary>
    private async Task<bool> IsWorthWaiting(Func<bool> isDownloading, Action show)
    {
        var start = Stopwatch.GetTimestamp();
        var isAsked = false;
        while (isDownloading() && !(isAsked && isHurried))
        {
            show();
            if (!isAsked && Stopwatch.GetElapsedTime(start).TotalSeconds > (isHurried ? Patience / 5 : Patience))
            {
                isAsked = true;
                if (!isHurried)
                {
                    Ask(StringConfig.GetValue("Update_32") ?? "", OK, null, _ => isHurried = true);
                }
            }
            else
            {
                await NextFrame();
            }
        }

        if (isAsked)
        {
            mMessageBoxView.ClearAll();
        }

        return !isDownloading();
    }
}
