using vrel.game.actor;
using vrel.game.produce;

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
    public void Saving_by_hand_does_not_put_off_the_next_background_save()
    {
        world.SetWorldStartTime(GSWorld.PeriodsOfYear);
        Assert.True(world.Save(folder));
        Assert.True(world.SaveAsync(folder));
        world.WaitForSave();
        Assert.False(world.SaveAsync(folder));
    }

    [Fact]
    public void A_contest_that_the_game_no_longer_knows_is_dropped()
    {
        var known = ActivityTmpl.Find(1)!;
        world.contestMgr.contestMap.Clear();
        world.contestMgr.contestMap[9999] = new GSContest(new ActivityTmpl { id = 9999 }) { joinForce = { [1] = 1 } };
        world.contestMgr.contestMap[known.id] = new GSContest(known) { time = 16 };
        Assert.True(world.Save(folder));

        var contest = Assert.Single(GSWorld.Load(folder, 0)!.contestMgr.contestMap.Values);
        Assert.Equal((known.id, 16), (contest.id, contest.time));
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

    [Fact]
    public void A_candidate_waits_through_a_load_until_the_switch_is_turned_on()
    {
        var family = world.playerForce!;
        family.ChangeRecruitFlair(short.MaxValue);
        var candidate = world.AddOutsiderDiscipleActor(family, 1).id;
        family.ChangeRecruitFlair(0);
        Assert.True(world.Save(folder));

        family = GSWorld.Load(folder, 0)!.playerForce!;
        family.GetHomeCenterIsland()!.SetOreCount(0, 100);
        family.Update(false);
        Assert.NotNull(family.FindRecruitActor(candidate));

        // In a new world, before any year has passed.
        family = world.playerForce!;
        family.ChangeAutoRecruit(true);
        family.Update(false);
        Assert.NotNull(family.FindActor(candidate));
    }
}
