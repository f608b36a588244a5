using System.Text.Json;

namespace Cangming.Game.Client;

/// <summary>Where the game finds its services and its files. A blank address means that there is no such service.</summary>
public sealed class AppConfig
{
    private const string LocalFile = "./appConfig.json";

    public static AppConfig Instance { get; private set; } = new();

    public string? LoginAddr { get; private set; }

    public string? UpdateConfigURL { get; private set; }

    public string? UpdateABURL { get; private set; }

    public string? GameWebSite { get; private set; }

    public string? PrivacyPolicySite { get; private set; }

    /// <summary>The manifest of downloaded bundles.</summary>
    public string? ABPath { get; private set; }

    /// <summary>The folder of tables and texts.</summary>
    public string? ConfigsPath { get; private set; }

    public string? HotFixPath { get; private set; }

    /// <summary>Whether the game speaks to any service at all.</summary>
    public bool HasServices => new[] { LoginAddr, UpdateConfigURL, UpdateABURL }.Any(it => !string.IsNullOrWhiteSpace(it));

    /// <summary>Reads what is built in, then the file that a player may lay beside the program.</summary>
    public static void InitInstance()
    {
        Instance = new AppConfig();
        var name = Resources.Text("appConfig-win") is null ? "appConfig" : "appConfig-win";
        if (Resources.Text(name) is { } text)
        {
            Log.Info($"InitAppConfig! [Resources/{name}]");
            OverwriteInstance(text);
        }
        else
        {
            Log.Error("InitAppConfig failed! [Resources/appConfig]");
        }

        // Never from the working folder: a file planted there would choose who updates the program.
        var local = Folders.InProgram(LocalFile);
        if (File.Exists(local))
        {
            FrameClock.Guard(() => OverwriteInstance(File.ReadAllText(local)));
            Log.Info($"OverwriteAppConfig [{LocalFile}]");
        }
    }

    /// <summary>Takes over the members that a JSON text has. One that can't be read changes nothing.</summary>
    public static void OverwriteInstance(string? fileContent)
    {
        if (string.IsNullOrEmpty(fileContent))
        {
            return;
        }

        try
        {
            using var json = JsonDocument.Parse(fileContent);
            var root = json.RootElement;
            Instance = new AppConfig
            {
                LoginAddr = Read(nameof(LoginAddr), Instance.LoginAddr),
                UpdateConfigURL = Read(nameof(UpdateConfigURL), Instance.UpdateConfigURL),
                UpdateABURL = Read(nameof(UpdateABURL), Instance.UpdateABURL),
                GameWebSite = Read(nameof(GameWebSite), Instance.GameWebSite),
                PrivacyPolicySite = Read(nameof(PrivacyPolicySite), Instance.PrivacyPolicySite),
                ABPath = Read(nameof(ABPath), Instance.ABPath),
                ConfigsPath = Read(nameof(ConfigsPath), Instance.ConfigsPath),
                HotFixPath = Read(nameof(HotFixPath), Instance.HotFixPath),
            };

            string? Read(string name, string? before) => root.TryGetProperty(name, out var value) ? value.GetString() : before;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            Log.Error(error);
        }
    }
}
