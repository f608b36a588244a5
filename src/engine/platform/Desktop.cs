using System.Diagnostics;
using System.Net.NetworkInformation;
using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;

namespace Cangming.Engine.Platform;

/// <summary>What the game asks of the system around its window.</summary>
public static partial class Desktop
{
    public static bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Closes the window as the player would; what has to be finished first can hold it back.</summary>
    public static void Quit() => (Application.Current?.ApplicationLifetime as IClassicDesktopStyleApplicationLifetime)?.MainWindow?.Close();

    /// <summary>Opens a page in the player's browser. Anything but a web address is refused.</summary>
    public static bool OpenWebSite(string? address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps))
        {
            return false;
        }

        try
        {
            using var browser = Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error);
            return false;
        }
    }
}
