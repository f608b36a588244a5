using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Game.Tests.Client;

public class ConsoleTests
{
    [AvaloniaTheory]
    [InlineData("/setcfg clientFps 60", true, 60)]
    [InlineData("/setcfg clientFps ", true, 40)]
    [InlineData("/setcfg clientFps 0", true, 40)]
    [InlineData("/setcfg clientFps fast", true, 40)]
    [InlineData("/gm x", true, 40)]
    [InlineData("/gm", false, 40)]
    [InlineData("/fly away", false, 40)]
    [InlineData("setcfg clientFps 60", false, 40)]
    public void A_line_changes_the_frame_rate_at_once_or_nothing(string line, bool isCommand, int rate)
    {
        AppInitialization.InitApplication();
        var before = GAMECFG.Instance.clientFps;
        GAMECFG.Instance.clientFps = 40;
        GameApp.Instance.DoInit();

        var answer = AppConsole.Instance.SendCommand(line);
        FrameClock.Advance(0.001);
        GAMECFG.Instance.clientFps = before;

        Assert.Equal((isCommand, rate), (answer, FrameClock.TargetFrameRate));
    }

    [AvaloniaTheory]
    [InlineData("serverFps", "0")]
    [InlineData("serverFps", "91")]
    [InlineData("normalAccelerationMultiple", "NaN")]
    public void A_value_that_would_stop_the_world_is_refused(string name, string value) => Assert.Equal($"值类型错误[{value}]", GAMECFG.Set(name, value));

    [AvaloniaFact]
    public async Task A_view_that_needs_a_record_refuses_whatever_is_typed_for_it()
    {
        using var world = await NewWorld.Enter();
        var views = typeof(GameView).Assembly.GetTypes().Where(it => it.IsSubclassOf(typeof(GameView)) && !it.IsAbstract && ABManager.Instance.ExistAB("ui/" + it.Name.ToLowerInvariant()));
        List<string> errors = [];
        var line = "";
        void Note(LogLevel level, string text) => errors.AddRange(text.Contains("Exception") ? [$"{line}: {text}"] : []);
        Log.Written += Note;
        foreach (var view in views)
        {
            foreach (var param in new[] { "", ":x", ":99999" })
            {
                FrameClock.Guard(() => AppConsole.Instance.SendCommand(line = $"/openui {view.Name}{param}"));
                await world.Window.Until(() => !ABManager.UIInstance.IsLoading);
                FrameClock.Advance(0.001);
                world.Window.UpdateLayout();
                GameUI.CloseView(view.Name);
            }
        }

        Log.Written -= Note;
        Assert.NotEmpty(line);
        Assert.True(errors.Count == 0, string.Join('\n', errors));
    }

    [AvaloniaFact]
    public async Task Only_views_are_opened_and_a_world_is_saved_before_it_is_left()
    {
        using var world = await NewWorld.Enter();
        var (root, map) = (AppGUI.Instance, GameScene.Current);
        List<string> errors = [];
        void Note(LogLevel level, string text) => errors.AddRange(level == LogLevel.Error ? [text] : []);
        Log.Written += Note;
        AppConsole.Instance.Listen(new StringReader("/openui AppGUI\n/loadscene 1\n/loadscene nowhere\n/openui WarehouseView:1"));
        await world.Window.Until(() => GameUI.IsViewOpened(nameof(WarehouseView)) && !ABManager.UIInstance.IsLoading);
        Log.Written -= Note;
        Assert.Equal((root, map), (AppGUI.Instance, GameScene.Current));
        Assert.DoesNotContain(errors, it => !it.Contains("已阻塞"));

        var time = GameApp.Instance.CustomGSWorld!.nowWorldTime;
        AppConsole.Instance.SendCommand("/loadscene login");
        await world.Window.Until(() => LoginScene.Current is not null);
        Assert.True(GSWorld.Load(Path.Combine(Folders.Data, "saves"), 0)!.nowWorldTime >= time);
    }
}
