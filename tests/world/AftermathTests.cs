using Cangming.Player;
using vrel.game.evt;

namespace Cangming.World.Tests;

/// <summary>What was queued or under way does not outlive the person, monster or force that it belongs to.</summary>
public sealed class AftermathTests : IDisposable
{
    private const int Crabs = 1;

    // Functions of events, and what they are asked for.
    private const int Birth = 0;
    private const int Gift = 1;
    private const int Legacy = 10;
    private const int Child = 9;
    private const int Stones = 543;

    private readonly string folder = Directory.CreateTempSubdirectory("worlds").FullName;
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;
    private readonly GSIsland home;
    private readonly GSActor member;
    private readonly TestWindow window;

    public AftermathTests()
    {
        family = world.Family(20);
        home = family.islands[0];
        member = family.actors.Last(static it => it.sex == GSConstants.ES_Woman);
        window = new TestWindow(world);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_is_gone_neither_leaves_nor_attacks_nor_gives_nor_receives(bool isDead)
    {
        var context = EventNode.Create(member);
        var father = family.actors.First(static it => it.sex == GSConstants.ES_Man);
        (member.spouse, father.spouse) = (father.id, member.id);
        Assert.True(member.ExecFunc(Birth, Child, 2, 0, context));
        Assert.NotNull(member.RandomSelectOtherForceRole(0, 0));
        if (isDead)
        {
            member.OnDying(EventProc.kTrigType_Actor_Dying);
        }
        else
        {
            member.island!.RemoveAllActor();
        }

        Assert.Equal([false, false, false, false, false, false, false],
        [
            member.ExecFunc(Birth, Child, 2, 0, context), member.ExecFunc(Gift, Stones, 0, 0, context), member.ExecFunc(Legacy, 2, 0, 0, context),
            member.KillOtherForceRandomRole(0, 0, context), member.RobOtherForceRandomRole(0, 0, context),
            member.DefectForce(), member.LeaveForce(),
        ]);
        Assert.Null(WorldCheck.FindFault(world));
    }

    [Fact]
    public void A_child_of_two_forces_lives_with_its_own()
    {
        var father = world.forces.Values.Last().actors[0];
        var child = world.AddChildActor(father, member, Child);
        Assert.Equal((father.force, father.island), (child.force, child.island));
    }

    [Fact]
    public void A_beaten_monster_is_not_saved()
    {
        AddMonster().Destory();
        Assert.True(world.Save(folder));
        Assert.Empty(GSWorld.Load(folder, 0)!.entities);
    }

    [Fact]
    public void A_beaten_monster_raids_nobody()
    {
        var monster = AddMonster();
        world.nowWorldTimeYear = 100;
        while (!monster.isMoving)
        {
            monster.Update(true);
        }

        world.SetWorldStartTime(monster.moveEndTime);
        monster.Destory();
        monster.Update(false);
        Assert.Empty(window.All<FightMailData>("GS.AddFightMail"));
    }

    [Fact]
    public void A_monster_is_beaten_once()
    {
        var monster = AddMonster();
        foreach (var hero in family.actors.Take(2))
        {
            hero.ChangeRealmEffect(15);
            Assert.True(world.StartExpedition(family, null, monster, [hero], true));
        }

        world.SetWorldStartTime(world.mapFight.Values.Max(static it => it.endTime));
        world.UpdateExpeditionFight();
        Assert.True(window.One<FightMailData>("GS.AddFightMail").win);
    }

    [Theory]
    [InlineData("raid")]
    [InlineData("exploration")]
    [InlineData("way to a relic")]
    [InlineData("relic")]
    public void A_bride_leaves_her_party(string party)
    {
        var other = world.forces.Values.Last();
        if (party == "raid")
        {
            Assert.True(world.StartExpedition(family, other.islands[0], null, [member], true));
        }
        else if (party == "exploration")
        {
            family.SetExploreActor(member.id, 0);
        }
        else
        {
            Assert.True(world.AddGSEntity(EntityTmpl.configs.Values.First(static it => it.type == 1).id, home, 0, 0));
            var request = new EntityRelicStartExplore();
            request.AddToActorsId(member.id);
            Assert.True(world.entities[0].StartRelicExplore(request));
            while (party == "relic" && member.mBehaviour != null)
            {
                member.Update(false);
            }
        }

        (member.age, member.realm, member.flair) = (18, 30, short.MaxValue);
        family.ForeignMarry(other.id, family.actorLeaderId, member.id);

        Assert.Equal((other, GSConstants.EAST_IDLE, null), (member.force, member.state, member.mBehaviour));
        Assert.All(world.mapFight.Values, static it => Assert.Empty(it.actorList));
        Assert.DoesNotContain(world.entities, static it => it.IsExploring);
    }

    [Fact]
    public void An_ended_force_keeps_its_islands_and_is_ranked_only_while_it_has_any()
    {
        var ended = world.forces.Values.Last();
        GSIsland[] islands = [.. ended.islands];
        foreach (var actor in world.actors.Where(it => it.force != family).ToArray())
        {
            actor.OnDead();
        }

        ended.Update(false);
        Assert.True(ended.isDead);
        Assert.Equal(islands, ended.islands);

        foreach (var island in world.islands.Values.Where(it => it.force != family && it.force != ended))
        {
            island.SetHostForce(0, false);
        }

        world.rankMgr.UpdateAllRank();
        Assert.Equal([family.id, ended.id], world.rankMgr.forceRankList.Select(static it => it.id));
    }

    [Fact]
    public void An_ended_force_begins_anew_with_whoever_comes()
    {
        var ended = world.forces.Values.Last();
        foreach (var actor in ended.actors.ToArray())
        {
            actor.OnDead();
        }

        ended.Update(false);
        Assert.True(ended.isDead);
        Assert.True(ended.islands[0].TrySupplementaryNpcActor() > 0);
        ended.Update(false);
        Assert.Equal((false, true), (ended.isDead, ended.actors.Contains(ended.ActorLeader!)));
    }

    /// <summary>What was raised last is told first, so a death needs care.</summary>
    [Fact]
    public void A_death_is_told_after_the_life_and_before_the_next_head()
    {
        LetHappen();
        window.Received.Clear();
        var head = family.ActorLeader!;
        head.ChangeRealmEffect(15 - head.realm);
        head.OnDying(EventProc.kTrigType_Actor_BattleLoseDead);
        family.Update(false);
        LetHappen();

        string[] told = ["【结丹】", "【战死】", "【继任】"];
        Assert.Equal(told, News().SelectMany(text => told.Where(text.Contains)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_death_and_then_the_end_of_the_family_are_the_last_that_it_hears(bool isToldAtOnce)
    {
        LeaveOnlyMember();
        world.eventProc.OnForceHomeLost(family, home);
        member.OnDying(EventProc.kTrigType_Actor_Dying);
        if (isToldAtOnce)
        {
            LetHappen();
            world.eventProc.OnForceHomeLost(family, home);
        }

        family.Update(false);

        string[] told = ["【主岛失守】", "【寿终】", "【族灭】"];
        Assert.Equal(told, News().SelectMany(text => told.Where(text.Contains)));
        Assert.Equal("GS.GameOver", window.Received[^1].Route);
    }

    [Fact]
    public void A_rebirth_is_told_after_the_death_and_keeps_the_family_from_ending()
    {
        LeaveOnlyMember();
        member.ChangeRealmEffect(12 - member.realm);
        member.canReborn = true;
        member.OnDying(EventProc.kTrigType_Actor_Dying);
        LetHappen();

        string[] told = ["【寿终】", "又回到了这世上"];
        Assert.Equal(told, News().SelectMany(text => told.Append("【族灭】").Where(text.Contains)));
    }

    /// <summary>Much of what a year has brought may still wait when the last one dies, and happen before the next period or in it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_comes_to_the_gate_or_the_beach_of_a_family_that_has_ended(bool isToldAtOnce)
    {
        LeaveOnlyMember();
        world.eventProc.TriggerForceEvent(family, EventProc.kTrigType_Force_GetAdReward2);     // somebody who wants to join
        world.eventProc.OnIslandAttackedByMonster(home);
        Assert.Equal(2, world.eventProc.eventExecutingStack.Count);
        member.OnDying(EventProc.kTrigType_Actor_BattleLoseDead);
        if (isToldAtOnce)
        {
            LetHappen();
        }

        family.Update(false);

        Assert.Empty(family.waitRecruitActors);
        AssertOnlyTheEndIsTold();
    }

    [Fact]
    public void The_new_year_in_which_the_last_one_dies_of_age_brings_the_family_nothing()
    {
        LeaveOnlyMember();
        world.SetWorldStartTime(60 * GSWorld.PeriodsOfYear - 1);
        member.age = member.GetLife() - 1;

        world.PassPeriodWithEvents();

        Assert.Empty(window.All<ShopItemData>("GS.AddShopItemData"));     // comes for certain in such a year
        AssertOnlyTheEndIsTold();
    }

    [Fact]
    public void A_pet_hatches_for_the_family_though_its_keeper_is_dead_and_the_island_lost()
    {
        world.islands.Values.First(static it => it.force == null).SetHostForce(family.id, false);
        world.eventProc.ExecuteActorEvent(member, EventProc.kTrigType_Actor_PetEgg, 8301);
        world.eventProc.ExecuteActorEvent(member, EventProc.kTrigType_Actor_PetEgg, 8401);
        var insight = member.baseAtt[AttrShowType.attr_wuxin];
        member.OnDying(EventProc.kTrigType_Actor_Dying);
        home.RemoveAllActor();
        home.SetHostForce(0, false);

        LetHappen();

        var pet = Assert.Single(family.actors, static it => it.IsPet());
        Assert.Same(family.GetHomeCenterIsland(), pet.island);
        Assert.Equal(insight, member.baseAtt[AttrShowType.attr_wuxin]);     // what the keeper was after is over
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_loses_the_seat_hears_who_has_it_and_where_home_is_now(bool isTaken)
    {
        var next = world.islands.Values.First(static it => it.force == null);
        next.SetHostForce(family.id, false);
        LetHappen();
        window.Received.Clear();

        var taker = isTaken ? world.forces.Values.Last() : null;
        home.SetHostForce(taker?.id ?? 0, isTaken);
        next.SetHostForce(family.id, false);
        LetHappen();

        var news = Assert.Single(News(), static it => it.Contains("【主岛失守】"));
        Assert.Contains(home.name, news);
        Assert.Contains(next.name, news);
        Assert.Contains(taker?.name ?? "", news);
        Assert.DoesNotContain("{", news);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_members_are_mourned(bool isMember)
    {
        family.ChangeAutoRecruit(false);
        var actor = isMember ? member : world.AddOutsiderDiscipleActor(family, 1);
        var lines = world.playerForceLogData.GetLogsDataCount();
        LetHappen();
        window.Received.Clear();

        actor.OnDying(EventProc.kTrigType_Actor_Dying);
        LetHappen();
        Assert.Equal(isMember, world.playerForceLogData.GetLogsDataCount() > lines);
        Assert.Equal(isMember, window.All<ActorEventData>("GS.ShowActorEvent").Exists(it => it.actorId == actor.id));
    }

    [Fact]
    public void A_pet_leads_only_when_no_person_is_left()
    {
        var outsider = world.AddOutsiderDiscipleActor(family, 1);
        family.RecruitActor(outsider, true);
        var pet = world.AddPet(family, UnitCreateTmpl.configs.Values.First(static it => it.eventType == GSConstants.EAT_Pet).id, 0, home.id)!;
        foreach (var actor in family.actors.Except([outsider, pet]).ToArray())
        {
            actor.OnDead();
        }

        Assert.Same(outsider, family.SelectNextLeader());
        outsider.OnDead();
        Assert.Same(pet, family.SelectNextLeader());
    }

    [Fact]
    public void A_homeless_family_is_at_home_on_its_next_island()
    {
        GSIsland[] free = [.. world.islands.Values.Where(static it => it.force == null).OrderBy(static it => it.reikiMax)];
        foreach (var island in family.islands.ToArray())
        {
            island.SetHostForce(0, false);
        }

        free[0].SetHostForce(family.id, true);
        free[^1].SetHostForce(family.id, true);
        Assert.Equal(free[0].id, family.homeCenterIslandId);
    }

    private void LeaveOnlyMember()
    {
        family.ChangeAutoRecruit(false);
        family.actors.FindAll(it => it != member).ForEach(static it => it.OnDead());
        LetHappen();
        family.RecruitActor(0, false);
        window.Received.Clear();
    }

    private void AssertOnlyTheEndIsTold()
    {
        Assert.Empty(window.All<IslandEventData>("GS.ShowIslandEvent"));
        Assert.Contains("【族灭】", Assert.Single(window.All<ForceEventData>("GS.ShowForceEvent")).overrideDesc);
        Assert.Equal("GS.GameOver", window.Received[^1].Route);
    }

    private void LetHappen()
    {
        while (!world.eventProc.IsEmpty)
        {
            world.eventProc.Process(1);
        }
    }

    private IEnumerable<string> News() => window.Received.Select(static it => it.Record switch
    {
        ActorEventData told => told.overrideDesc!,
        ForceEventData told => told.overrideDesc!,
        _ => "",
    });

    private GSEntity AddMonster()
    {
        Assert.True(world.AddGSEntity(Crabs, home, 0, 0));
        return world.entities[^1];
    }
}
