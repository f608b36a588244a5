/*
 * Starts the game against a small local web server and checks what it asks for and how it takes
 * the answers. Device gives the run a program folder of its own, so appConfig.json can be written
 * only after it is made. The server calls its lambda for each request, so a test steers the game
 * by changing the answer before the next click.
 */
using System.Text;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Bundles;
using Cangming.Game.Tests.Startup;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Journeys;

/// <summary>The start of a game that has a service for accounts and versions.</summary>
public class ServiceTests
{
    [AvaloniaFact]
    public async Task The_player_agrees_reads_the_news_and_logs_in()
    {
        var answer = """{"notice":[{"tittle":"潮讯","content":"东海起雾，船行小心。"}],"servs":[]}""";
        using var server = new SmallServer(_ => Encoding.UTF8.GetBytes(answer));
        using var device = new Device();
        File.WriteAllText(Folders.InProgram("appConfig.json"), $$"""{"LoginAddr":"{{server.Url}}/"}""");
        // The constructor of Device marks the policy as accepted, so the key has to go again for
        // the consent view to appear.
        StoredSettings.Instance.DeleteKey(PrivacyPolicy.kSavePrivacyPolicyKey);
        StoredSettings.Instance.SetString("username", "清风");

        // Not awaited yet: the start cannot finish before the click below gives consent.
        var start = Journey.Begin();
        await Frames.Until(() => GameWindow.Current?.Find<PrivacyPolicy>() is not null);
        // Nothing may be sent before consent; afterwards exactly one request has been made.
        Assert.Empty(server.Asked);
        GameWindow.Current!.SavePicture("service-1-consent");
        GameWindow.Current!.Click("同意并继续");
        var window = await start;
        Assert.Single(server.Asked);

        // Only the first start screen of a run shows the news by itself.
        window.Find<LoginScene>()!.Get<LoginNoticeView>("mNoticeView").ShowView();
        Assert.Equal("东海起雾，船行小心。", window.Find<LoginNoticeView>()!.Get<RichText>("mNoticeContentShow").Text);
        window.SavePicture("service-2-notice");
        window.Find<LoginNoticeView>()!.HideView();

        window.Click("账号");
        var name = window.Find<LoginPanel>()!.Get<TextBox>("mUsername");
        Assert.Equal("清风", name.Text);
        window.Type(name, "清月");
        answer = """{"error":"密码不对"}""";
        window.Click("登录");
        await Frames.Until(() => window.Find<MessageBoxView>() is not null);
        Assert.Equal("密码不对", window.TakeMessage());
        Assert.True(LoginDataCache.Instance.HadNoLoginedData);

        answer = """{"userId":"7","token":"t"}""";
        window.SavePicture("service-3-account");
        window.Click("登录");
        await Frames.Until(() => window.Find<AccountView>() is null);
        Assert.Equal("7", LoginDataCache.Instance.GetLoginedData()?.userId);
        // The login is kept in a singleton that outlives the window, so it would reach the next
        // test.
        LoginDataCache.Instance.ClearLoginedData();
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_service_that_only_tells_the_newest_version_has_no_accounts()
    {
        using var server = new SmallServer(_ => Encoding.UTF8.GetBytes(GameVersion.engineVersion));
        using var device = new Device();
        File.WriteAllText(Folders.InProgram("appConfig.json"), $$"""{"LoginAddr":"{{server.Url}}/"}""");
        // Device resets this static list only in its own starts and on disposal, and Journey.Begin
        // goes past those.
        CustomServerlistData.Reset();

        var window = await Journey.Begin();

        Assert.Single(server.Asked);
        Assert.False(window.Find<LoginScene>()!.accountBtns.IsVisible);
        window.Close();
    }
}
