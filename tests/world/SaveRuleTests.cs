using vrel.game.actor;
using vrel.game.produce;
using vrel.game.shop;

namespace Cangming.World.Tests;

/// <summary>Saving and loading change nothing, and nothing that the player does stands in their way.</summary>
public sealed class SaveRuleTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("worlds").FullName;
    private readonly GSWorld world = TestWorld.Create();

    public void Dispose()
    {
        world.WaitForSave();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_request_that_still_waits_is_in_the_save()
    {
        world.playerForce!.OnChannelRecived("C2S_ChangePositionName", new C2S_ChangePositionName { index = 0, name = "田头" });
        Assert.True(world.Save(folder));
        Assert.Equal("田头", GSWorld.Load(folder, 0)!.playerForce!.positionProduces[0].name);
    }

    [Fact]
    public void What_is_bought_in_the_last_moment_does_not_push_out_the_save_before()
    {
        world.defaultSaveRecordDirPath = folder;
        Assert.True(world.Save(folder));
        world.SetWorldStartTime(GSWorld.PeriodsOfYear);
        var row = TdStoreInfo.configs.Values.First(static it => it.itemNum > 0);
        world.playerForce!.OnChannelRecived(nameof(C2S_BuyMeritItem), new C2S_BuyMeritItem { id = row.id });

        Assert.True(world.Save(folder));
        world.WaitForSave();

        Assert.Equal(1, GSWorld.Load(folder, 0)!.playerForce!.meritShopMap[row.id]);
        Assert.Equal(0, GSWorld.Load(folder, 0, isPrevious: true)!.nowWorldTime);
    }

    [Fact]
    public void Saving_by_hand_does_not_put_off_the_next_background_save()
    {
        world.SetWorldStartTime(GSWorld.PeriodsOfYear);
        Assert.True(world.Save(folder));
        Assert.True(world.SaveAsync(folder));
        world.WaitForSave();
        Assert.False(world.SaveAsync(folder));
    }

    [Fact]
    public void What_the_game_has_given_up_is_dropped_without_a_word()
    {
        const short Gone = 9999;
        world.playerForce!.curQuest[Gone] = new GSQuest(new QuestTmpl { id = Gone });

        var known = ActivityTmpl.Find(1)!;
        world.contestMgr.contestMap.Clear();
        world.contestMgr.contestMap[Gone] = new GSContest(new ActivityTmpl { id = Gone }) { joinForce = { [1] = 1 } };
        world.contestMgr.contestMap[known.id] = new GSContest(known) { time = 16 };
        Assert.True(world.Save(folder));

        var loaded = GSWorld.Load(folder, 0)!;
        var contest = Assert.Single(loaded.contestMgr.contestMap.Values);
        Assert.Equal((known.id, 16), (contest.id, contest.time));
        Assert.DoesNotContain(Gone, loaded.playerForce!.curQuest.Keys);
        Assert.Null(loaded.DescribeLosses());
    }

    [Fact]
    public void What_only_a_newer_game_knows_is_told()
    {
        const int New = 900051;
        ItemTmpl.AddConfigsByJson("""{"data":[{"id":900051,"name":"舟","type":2,"superposition":10}]}""");
        SkillInfo.AddConfigsByJson("""{"data":[{"id":900051,"name":"御舟"}]}""");
        var family = world.playerForce!;
        family.itemMgr.AddNewItem(New, 3);
        family.ActorLeader!.loadAddSkill(New, 0, 0, false);
        Assert.True(world.Save(folder));
        Assert.Null(GSWorld.Load(folder, 0)!.DescribeLosses());

        ItemTmpl.configs.Remove(New);
        SkillInfo.configs.Remove(New);
        Assert.Equal("物品*1、功法*1", GSWorld.Load(folder, 0)!.DescribeLosses());
        family.islands[0].buildMgr.buildMap.Values.First().typeId = New;
        Assert.True(world.Save(folder));
        Assert.Equal("物品*1、建筑*1、功法*1", GSWorld.Load(folder, 0)!.DescribeLosses());
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(3, true)]
    public void The_last_save_of_a_family_outlives_it(byte difficulty, bool isLastFightSaved)
    {
        var life = TestWorld.Create(difficulty: difficulty);
        life.SetWorldStartTime(GSWorld.PeriodsOfYear);
        Assert.True(life.Save(folder));

        // As a fight at the end of a period leaves them: the force itself notices in the next one.
        life.playerForce!.actors.ToList().ForEach(static it => it.OnDead());
        Assert.False(life.Save(folder));
        Assert.NotEmpty(GSWorld.Load(folder, 0)!.playerForce!.actors);

        life.defaultSaveRecordDirPath = folder;
        Assert.True(life.SaveRecord());
        life.WaitForSave();
        Assert.Equal(isLastFightSaved, GSWorld.Load(folder, 0)!.playerForce!.actors.Count == 0);
        Assert.Empty(life.ErrorInfoQue);
    }

    [Fact]
    public void Names_that_no_save_can_hold_are_refused()
    {
        var window = new TestWindow(world);
        string name = new('岛', 30_000);
        window.Ask("GS.RenameIsland", new RenameIsland { id = (short)world.playerForce!.homeCenterIslandId, name = name });
        world.playerForce.ChangePositionProduce(0, new PositionData { name = name });
        var petRow = UnitCreateTmpl.configs.Values.First(static it => it.eventType == GSConstants.EAT_Pet).id;
        var pet = world.AddPet(world.playerForce, petRow, 0, world.playerForce.homeCenterIslandId)!;
        window.Ask("C2S_ChangeName", new C2S_ChangeName { actorId = pet.id, name = name });
        Assert.True(world.Save(folder));
    }
}
