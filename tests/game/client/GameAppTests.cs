using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.World;
using tovu.CoreModule;
using vrel.game;
using vrel.game.contest;
using vrel.game.namepool;

namespace Cangming.Game.Tests.Client;

public class GameAppTests
{
    [AvaloniaTheory]
    [InlineData("{ \"LoginAddr\":")]
    [InlineData("[]")]
    [InlineData("{ \"LoginAddr\": 1 }")]
    public void Damaged_settings_beside_the_program_change_nothing(string text)
    {
        AppConfig.OverwriteInstance("{ \"LoginAddr\": \"https://a/\", \"Other\": 1 }");
        AppConfig.OverwriteInstance(text);
        Assert.Equal("https://a/", AppConfig.Instance.LoginAddr);
        AppConfig.OverwriteInstance("{ \"LoginAddr\": \"\" }");
    }

    [AvaloniaFact]
    public void A_message_that_nobody_can_take_costs_only_itself()
    {
        var names = DataObjectCache<SetName>.Get();
        names.ids.Add(77);
        names.names.Add("清月");
        GameApp.Instance.OnChannelRecived("GS.Nonsense", null);
        GameApp.Instance.OnChannelRecived("S2C_AddQuest", new S2C_AddContestData());
        GameApp.Instance.OnChannelRecived("GS.SetWorldData", new WorldData()); // there is no map to take it
        GameApp.Instance.OnChannelRecived("GS.SetActorsName", names);

        GameApp.Instance.ProcCustomChannelMessageQueue();

        Assert.Equal("清月", DataPool.Instance.TryGetActorName(77));
    }

    [AvaloniaFact]
    public async Task The_map_keeps_the_world_s_pace_when_the_time_for_haste_is_used_up()
    {
        using var game = await NewWorld.Enter();
        var (world, warning) = (GameApp.Instance.CustomGSWorld!, GameUI.Instance!.Get<Control>("redbox"));
        world.Destory();
        world.accelerationSpeed = 10;
        Assert.Equal((0, 1), (world.superAccelerationLastTime, world.RunningSpeed));

        GameScene.Current!.ShowRedBox(3);
        Pass(2.5);
        Assert.True(warning.IsVisible);
        Pass(1);
        Assert.False(warning.IsVisible);

        static void Pass(double seconds)
        {
            for (; seconds > 0; seconds -= 0.1)
            {
                FrameClock.Advance(0.1);
            }
        }
    }

    [AvaloniaFact]
    public async Task Merits_that_cannot_be_written_are_told_and_hold_back_the_closing()
    {
        var window = await Journey.Begin();
        Assert.Null(GameApp.Instance.FindClosedFolder());
        var inTheWay = Directory.CreateDirectory(Path.Combine(Folders.Data, "settings.json.tmp"));
        MeritsManager.Instance.ChangeMerits(1);
        Frames.Pass();
        Assert.StartsWith("功德与设置没能写下", window.TakeMessage());

        window.Close();
        Assert.Same(window, GameWindow.Current);
        Assert.StartsWith("功德与设置还没能写下", window.TakeMessage());

        Assert.Null(GameWindow.Current);
        inTheWay.Delete();
        MeritsManager.Instance.ChangeMerits(-1);
        Assert.False(StoredSettings.Instance.IsBehind);
    }

    [AvaloniaFact]
    public async Task Unwritten_merits_cost_no_world_and_are_told_once_until_they_are_written()
    {
        using var game = await NewWorld.Enter();
        Assert.Null(GameApp.Instance.FindClosedFolder());
        GameApp.Instance.CustomGSWorld!.WaitForSave();
        Journey.ForgetFamilies();
        var inTheWay = Directory.CreateDirectory(Path.Combine(Folders.Data, "settings.json.tmp"));
        MeritsManager.Instance.ChangeMerits(1);

        game.Window.Close();
        Frames.Pass();
        Assert.True(GameApp.Instance.ExistedRecord(0));
        game.Window.Click("留下");
        Assert.Null(game.Window.TakeMessage());

        // The next notice leaves by itself.
        inTheWay.Delete();
        MeritsManager.Instance.ChangeMerits(-1);
        Frames.Pass();
        inTheWay.Create();
        MeritsManager.Instance.ChangeMerits(1);
        Frames.Pass();
        Assert.NotNull(game.Window.Find<MessageBoxView>());
        inTheWay.Delete();
        MeritsManager.Instance.ChangeMerits(-1);
        Frames.Pass();
        Assert.Null(game.Window.TakeMessage());
    }

    [AvaloniaFact]
    public async Task Saves_on_a_disk_that_is_missing_are_missed()
    {
        var window = await Journey.Begin();
        var saves = Path.Combine(Folders.Data, "saves");
        Directory.CreateDirectory(saves);
        Directory.Move(saves, saves + "-away");
        File.CreateSymbolicLink(saves, Path.Combine(Folders.Data, "missing"));

        Assert.Equal(saves, GameApp.Instance.FindClosedFolder());

        File.Delete(saves);
        Directory.Move(saves + "-away", saves);
        Assert.Null(GameApp.Instance.FindClosedFolder());
        window.Close();
    }

    [AvaloniaFact]
    public async Task Whoever_leaves_loses_nothing_that_still_waited()
    {
        using var game = await NewWorld.Enter();
        var (world, difficulties) = (GameApp.Instance.CustomGSWorld!, DifficultyManager.Instance);
        world.Destory();
        while (world.eventProc.IsEmpty)
        {
            world.eventProc.OnForcePassTime(world.playerForce!);
        }

        var unlocked = difficulties.unlockDifficulty;
        difficulties.UnlockNextDifficulty(unlocked);
        Assert.True(GameApp.Instance.TrySaveAndLeave(Stay));

        Assert.True(world.eventProc.IsEmpty);
        Assert.Equal(unlocked + 1, StoredSettings.Instance.GetInt(DifficultyManager.SaveDifficultyKey));
        difficulties.unlockDifficulty = unlocked;
        StoredSettings.Instance.SetInt(DifficultyManager.SaveDifficultyKey, unlocked);
    }

    [AvaloniaFact]
    public async Task Whoever_leaves_as_the_family_ends_keeps_its_last_save()
    {
        using var game = await NewWorld.Enter();
        var world = GameApp.Instance.CustomGSWorld!;
        world.Destory();
        world.playerForce!.actors.ToList().ForEach(static it => it.OnDead());

        Assert.True(GameApp.Instance.TrySaveAndLeave(Stay));

        Assert.StartsWith("角色:林清月", GameApp.Instance.GetRecordInfo(0));
    }

    [AvaloniaFact]
    public async Task The_world_is_saved_every_few_years_until_the_family_is_extinct()
    {
        using var game = await NewWorld.Enter();
        var world = GameApp.Instance.CustomGSWorld!;
        world.Destory();
        GameApp.Instance.SetAutoSaveRecordTimeIndex(0);

        PassYears(4);
        Assert.Contains("进度:第1年", Summary());
        PassYears(2);
        await game.Window.Until(() => !world.IsSavingRecord);
        Assert.Contains("进度:第7年", Summary());

        GameApp.Instance.OnMessage("GS.GameOver", null);
        Assert.True(world.IsPausingGame);
        world.IsPausingGame = false;
        PassYears(10);
        Assert.False(world.IsSavingRecord);
        Assert.False(GameApp.Instance.SaveCustomGSWorld());
        Assert.Contains("进度:第7年", Summary());

        static string Summary() => GameApp.Instance.GetSaveAllRecordInfo()![0]!;

        void PassYears(int years)
        {
            for (var end = world.nowWorldTime + years * GSWorld.PeriodsOfYear; world.nowWorldTime < end;)
            {
                world.Update(1);
            }

            Frames.Pass();
        }
    }

    private static void Stay() => Assert.Fail("The world was not saved.");
}
