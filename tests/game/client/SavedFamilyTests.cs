using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI.Views;
using Cangming.Player;

namespace Cangming.Game.Tests.Client;

/// <summary>What a player meets whose saved family can't be opened.</summary>
public class SavedFamilyTests
{
    private static readonly string file = Path.Combine(Folders.Data, "saves/volatile0.data");

    [AvaloniaFact]
    public async Task A_damaged_save_is_told_and_stays()
    {
        var window = await BeginWithFamily();
        var bytes = File.ReadAllBytes(file);
        bytes[bytes.Length / 2] ^= 1;
        File.WriteAllBytes(file, bytes);

        window.Click("继续");

        Assert.Equal("存档文件已损坏:volatile0.data", window.TakeMessage());
        Assert.Null(window.TakeMessage());
        Assert.True(GameApp.Instance.ExistedRecord(0));
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_save_of_another_version_can_be_cleared()
    {
        var window = await BeginWithFamily();
        File.WriteAllBytes(file, [File.ReadAllBytes(file)[0], 30, 0]);

        window.Click("继续");

        Assert.StartsWith("存档不兼容,是否清理存档?", window.TakeMessage());
        Assert.False(GameApp.Instance.ExistedRecord(0));
        window.Click("开创世家");
        Assert.Equal(0, window.Find<CreateRolePanel>()!.recordIndex);
        window.Close();
    }

    private static async Task<GameWindow> BeginWithFamily()
    {
        var window = await Journey.Begin();
        Journey.ForgetFamilies();
        Assert.True(GameApp.Instance.StartCustomGameWorld(1, 0, Founder.Make()));
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        SetView.OnGotoLogin();
        await window.Until(() => window.Find<LoginScene>() is not null);
        window.Click("进入游戏");
        return window;
    }
}
