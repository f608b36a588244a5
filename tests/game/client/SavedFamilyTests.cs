using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.Player;
using Cangming.World;

namespace Cangming.Game.Tests.Client;

/// <summary>What a player meets whose saved family can't be opened.</summary>
public class SavedFamilyTests
{
    private static readonly string file = Path.Combine(Folders.Data, "saves/volatile0.data");

    [AvaloniaFact]
    public async Task Behind_a_damaged_save_the_one_before_is_offered()
    {
        var window = await BeginWithFamily();
        Damage(file);

        window.Click("继续");

        // Nothing is put back unasked.
        Assert.Equal("存档文件已损坏:volatile0.data", window.TakeMessage());
        Assert.Null(GameApp.Instance.CustomGSWorld);
        window.Click("从上一份继续");
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        Assert.True(GameApp.Instance.SaveCustomGSWorld());
        Assert.StartsWith("角色:", GameApp.Instance.GetRecordInfo(0));
        window.Close();
    }

    [AvaloniaFact]
    public async Task Behind_a_whole_save_that_makes_no_sense_the_one_before_is_offered()
    {
        var window = await BeginWithFamily();
        var slot = new SaveSlot(Path.GetDirectoryName(file)!, 0);
        var (stable, changing) = slot.Read()!;
        slot.Write(stable, changing.AsSpan(..^9));

        window.Click("继续");
        Assert.Equal("存档数据已损坏!", window.TakeMessage());
        window.Click("从上一份继续");
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_damaged_save_without_one_before_is_told_and_stays()
    {
        var window = await BeginWithFamily();
        Damage(file);
        Damage(file + ".old");

        window.Click("继续");

        Assert.Equal("存档文件已损坏:volatile0.data", window.TakeMessage());
        Assert.Null(window.TakeMessage());
        Assert.Equal("存档文件已损坏:volatile0.data", GameApp.Instance.GetRecordInfo(0));
        Assert.True(GameApp.Instance.ExistedRecord(0));
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_slot_that_another_program_holds_hides_no_other()
    {
        var window = await BeginWithFamily();
        var older = GSWorld.Load(Path.GetDirectoryName(file)!, 0)!;
        older.SetWorldStartTime(older.nowWorldTime + GSWorld.PeriodsOfYear);
        Assert.True(older.Save(Path.GetDirectoryName(file)!));
        File.Copy(file, file.Replace("volatile0", "volatile1"));
        File.Copy(file.Replace("volatile0", "stable0"), file.Replace("volatile0", "stable1"));
        using (File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            var info = GameApp.Instance.GetSaveAllRecordInfo()!;
            Assert.StartsWith(GameApp.OnlyPrevious + "角色:", info[0]);
            Assert.StartsWith("角色:", info[1]);
            window.Click("继续");
            Assert.Equal(GameApp.Closed, window.TakeMessage());
        }

        // Once it is free, nobody goes on with less.
        var newest = GSWorld.Load(Path.GetDirectoryName(file)!, 0)!.nowWorldTime;
        window.Click("从上一份继续");
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        Assert.True(GameApp.Instance.CustomGSWorld!.nowWorldTime >= newest);
        Journey.ForgetFamilies();
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_run_whose_files_stay_still_ends_on_the_start_screen()
    {
        var window = await BeginWithFamily();
        window.Click("继续");
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);

        // No file can be deleted where a folder lies.
        var inTheWay = Directory.CreateDirectory(file + ".tmp");
        SetView.ConfirmRestartGame(MessageBox.Confirmed, null);
        await window.Until(() => window.Find<LoginScene>() is not null);

        Assert.StartsWith("存档0没能删干净", window.TakeMessage());
        Assert.StartsWith("角色:", GameApp.Instance.GetRecordInfo(0));
        inTheWay.Delete();
        Assert.True(GameApp.Instance.ClearRecord(0));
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

    [AvaloniaFact]
    public async Task What_only_a_newer_game_knows_is_given_up_only_when_the_player_agrees()
    {
        const int New = 900051;
        var window = await BeginWithFamily();
        ItemTmpl.AddConfigsByJson("""{"data":[{"id":900051,"name":"舟","type":2,"superposition":10}]}""");
        var newer = GSWorld.Load(Path.GetDirectoryName(file)!, 0)!;
        newer.playerForce!.itemMgr.AddNewItem(New, 1);
        Assert.True(newer.Save(Path.GetDirectoryName(file)!));
        ItemTmpl.configs.Remove(New);
        var saved = File.ReadAllBytes(file);

        window.Click("继续");

        // The second click of a double click.
        window.Find<SelectRecordItem>()!.OnStartRecordClicked();
        window.Click("先不进去");
        Assert.Null(window.TakeMessage());
        Assert.Null(GameApp.Instance.CustomGSWorld);
        Assert.Equal(saved, File.ReadAllBytes(file));

        window.Click("继续");
        Assert.Contains("物品*1", window.TakeMessage());
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        window.Close();
    }

    [AvaloniaFact]
    public async Task Behind_files_of_two_families_the_save_before_is_offered()
    {
        var window = await BeginWithFamily();
        var other = Directory.CreateTempSubdirectory("other").FullName;
        Assert.True(GSWorld.Create(SceneTmpl.Find(1)!, 0, Founder.Make()).Save(other));
        File.Copy(Path.Combine(other, Path.GetFileName(file)), file, overwrite: true);
        Directory.Delete(other, recursive: true);

        window.Click("继续");
        Assert.Equal(SaveSlot.Mixed, window.TakeMessage());
        window.Click("从上一份继续");
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        window.Close();
    }

    [AvaloniaFact]
    public async Task Half_a_save_keeps_its_place_until_it_is_cleared()
    {
        var window = await BeginWithFamily();
        Directory.GetFiles(Path.GetDirectoryName(file)!, "stable0*").ToList().ForEach(File.Delete);

        window.Click("继续");
        Assert.Equal("存档文件读取失败!", window.TakeMessage());
        Assert.Equal(GameApp.Half, GameApp.Instance.GetSaveAllRecordInfo()![0]);

        window.Click("清除");
        Assert.StartsWith("你确定要清除", window.TakeMessage());
        Assert.Null(GameApp.Instance.GetSaveAllRecordInfo());
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_family_that_comes_during_the_question_is_not_cleared()
    {
        var window = await BeginWithFamily();
        var saves = Path.GetDirectoryName(file)!;
        var other = Founder.Make();
        other.shortName = "来客";
        Assert.True(GSWorld.Create(SceneTmpl.Find(1)!, 1, other).Save(saves));
        window.Find<SelectRecordItem>()!.OnClearRecordClicked();
        foreach (var name in new[] { "stable", "volatile" })
        {
            File.Copy(Path.Combine(saves, name + "1.data"), Path.Combine(saves, name + "0.data"), overwrite: true);
        }

        Assert.StartsWith("你确定要清除", window.TakeMessage());

        Assert.Contains("来客", GameApp.Instance.GetRecordInfo(0));
        Journey.ForgetFamilies();
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_family_founded_while_the_saves_are_away_leaves_the_old_one_its_slot()
    {
        var window = await BeginWithFamily();
        var old = GameApp.Instance.GetRecordInfo(0);
        var saves = Path.GetDirectoryName(file)!;
        Directory.Move(saves, saves + "-away");
        File.WriteAllText(saves, "");
        Assert.True(GameApp.Instance.StartCustomGameWorld(1, 0, Founder.Make()));
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        Assert.Contains("存档没能写下", window.TakeMessage());

        File.Delete(saves);
        Directory.Move(saves + "-away", saves);
        for (var i = 0; i < 3; i++)
        {
            Assert.True(GameApp.Instance.SaveCustomGSWorld());
            Assert.Equal(old, GameApp.Instance.GetRecordInfo(0));
        }

        var families = new HashSet<string>();
        foreach (var slot in new[] { 0, 1 })
        {
            SetView.OnGotoLogin();
            await window.Until(() => window.Find<LoginScene>() is not null);
            Assert.Null(GameApp.Instance.LoadSavedWorld(slot, out _));
            await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
            families.Add(GameApp.Instance.CustomGSWorld!.uuid);
        }

        Assert.Equal(2, families.Count);
        old = GameApp.Instance.GetRecordInfo(0);
        GameApp.Instance.ClearCurrentCustomWorldAndRecord();
        Assert.Equal((old, null), (GameApp.Instance.GetRecordInfo(0), GameApp.Instance.GetRecordInfo(1)));
        window.Close();
    }

    private static void Damage(string file)
    {
        var bytes = File.ReadAllBytes(file);
        bytes[bytes.Length / 2] ^= 1;
        File.WriteAllBytes(file, bytes);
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
