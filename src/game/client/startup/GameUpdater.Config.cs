using System.Security.Cryptography;

namespace Cangming.Game.Client;

/// <summary>The package of tables and texts, and reading them.</summary>
partial class GameUpdater
{
    private const string LastConfigSetting = "LastConfigPackage";

    private static string? LocationOf(string? baseUrl) =>
        string.IsNullOrWhiteSpace(baseUrl) ? null : $"{baseUrl}{GameVersion.loginAppName}/{GameVersion.engineVersion}";

    private static string PathOf(string digest) => Path.Combine(Folders.Data, digest);

    /// <summary>Reads the newest package that is to be had, or without any the files that ship with the game.</summary>
    private async Task UpdateConfig()
    {
        if (LocationOf(AppConfig.Instance.UpdateConfigURL) is { } url)
        {
            await FetchConfig(url);
        }

        var digest = StoredSettings.Instance.GetString(LastConfigSetting);
        Show("Update_5", 30);
        await Task.Yield();
        if (!IsKept(digest) || !ConfigsLoader.Instance.Init(PathOf(digest), digest))
        {
            ConfigsLoader.Instance.Init(null, "");
        }

        ConfigsLoader.Instance.LoadAllConfigs();
    }

    /// <summary>Whatever fails here, the game goes on with the last good package.</summary>
    private async Task FetchConfig(string url)
    {
        Show("Update_13", 10);
        var request = await Fetch(url + "/config.md5");
        var digest = request.Text.Trim();
        if (request.Result != WebResult.Success || !Folders.IsPlainFileName(digest))
        {
            Log.Error(StringConfig.GetFormatValue("Update_6", request.Error));
            return;
        }

        if (!IsKept(digest))
        {
            Show("Update_5", 20);
            request = await Fetch(url + "/config.bin");
            if (request.Result != WebResult.Success || !IsDigestOf(request.Data, digest))
            {
                Log.Error(StringConfig.GetFormatValue("Update_7", request.Error));
                return;
            }

            SafeFile.Write(PathOf(digest), request.Data);
        }

        StoredSettings.Instance.SetString(LastConfigSetting, digest);
    }

    private static bool IsKept(string digest) => File.Exists(PathOf(digest)) && IsDigestOf(File.ReadAllBytes(PathOf(digest)), digest);

    private static bool IsDigestOf(byte[] bytes, string digest) =>
        Convert.ToHexString(MD5.HashData(bytes)).Equals(digest, StringComparison.OrdinalIgnoreCase);

    private static Task<WebRequest> Fetch(string url)
    {
        var done = new TaskCompletionSource<WebRequest>();
        WebRequest.Get(url, done.SetResult, 30);
        return done.Task;
    }
}
