namespace Cangming.Game.Client;

/// <summary>Whether this version of the program may play, and on which servers.</summary>
partial class GameUpdater
{
    private const int MostVersionChecks = 4;

    private string? warning;

    private async Task CheckVersion()
    {
        if (!AccountService.IsOffered)
        {
            if (Resources.Text("serverlist") is { } servers)
            {
                CustomServerlistData.InitInstanceByJson(servers);
            }

            return;
        }

        Show("Update_14", 5);
        for (var i = 0; i < MostVersionChecks; i++)
        {
            var answer = new TaskCompletionSource<WebRequest>();
            AccountService.CheckVersion(answer.SetResult);
            var request = await answer.Task;
            warning = Take(request);
            if (warning is null)
            {
                return;
            }

            // What is on the device is whole: the game goes on with it, and says so on the start screen.
            Log.Error($"{warning} {request.Error}");
        }
    }

    /// <summary>Null, or what is wrong with the answer.</summary>
    private static string? Take(WebRequest request)
    {
        var text = request.Text.Trim();
        return request.Result switch
        {
            WebResult.Success when text.Length == 0 => StringConfig.GetValue("Update_1"),
            WebResult.Success when text[0] != '{' => throw new StartException(StringConfig.GetFormatValue("Update_15", RichText.Escape(text)), isForWebSite: true),
            WebResult.Success when CustomServerlistData.InitInstanceByJson(text) => null,
            WebResult.ConnectionError => StringConfig.GetValue("Update_2"),
            _ => StringConfig.GetValue("Update_3"),
        };
    }
}
