/*
 * Checks what changes hands after a fight: spoils from beaten actors, plunder between families,
 * and raids by monsters. GSFightMgr keeps the money and goods of the last rewards in static
 * members, which these tests read back, so their order of calls matters. Raids end in a mail on
 * the family's fightMailList.
 */
namespace Cangming.World.Tests;

public sealed class SpoilsTests
{
    private readonly GSForce family = TestItems.CreateFamily();

    [Fact]
    public void The_beaten_give_three_tenths_of_what_they_have()
    {
        var beaten = family.world.AddFighter(0);
        beaten.money = 1000;
        beaten.itemMgr.Add(TestItems.Herb, 10);
        beaten.itemMgr.Add(TestItems.Charm);
        var money = family.money;

        GSFightMgr.FightReward(null, family, [beaten], true, true);

        Assert.Equal((700, money + 300, 300), (beaten.money, family.money, GSFightMgr.rewardMoney));
        Assert.Equal([7, 3], beaten.itemMgr.Stacks());
        // Only the herbs are shared out, 3 of 10; the charm isn't among the spoils.
        Assert.Equal([3], family.itemMgr.Stacks());
        Assert.Equal("灵石*300、草*3", GSFightMgr.GetSpoilsString());
    }

    [Fact]
    public void Plundered_goods_go_to_the_attacker_or_are_lost()
    {
        var other = family.world.forces.Values.First(force => force != family);
        other.itemMgr.Clear();
        other.itemMgr.AddSpaceSize(100);
        family.itemMgr.Add(TestItems.Herb, 10);
        family.money = 3;
        var money = other.money;

        // Plunder adds to the static totals, so what earlier fights left there has to go first.
        GSFightMgr.Clear();
        GSFightMgr.FightPlunder(other, family, 0.2f, true);
        // A fifth of 3 stones is 0.6, which is taken as 1.
        Assert.Equal((2, money + 1), (family.money, other.money));
        Assert.Equal([8], family.itemMgr.Stacks());
        Assert.Equal([2], other.itemMgr.Stacks());

        GSFightMgr.FightPlunder(null, family, 1, true);
        // Without an attacker the goods vanish but are still counted: 1 + 2 stones, and below 2 +
        // 8 herbs.
        Assert.Equal((0, 3), (family.money, GSFightMgr.rewardMoney));
        Assert.Empty(family.itemMgr.mapBag);
        Assert.Equal(10, GSFightMgr.mapItem[TestItems.Herb]);
    }

    [Fact]
    public void A_monster_group_sends_one_of_its_sets()
    {
        MonsterGroup.AddConfigsByJson("""
            {"data":[{"id":99001,"monsterId1":[1101],"pro1":3000,"monsterId2":[1102,1103],"pro2":5000}]}
            """);
        List<GSActor>?[] draws = [.. Enumerable.Range(0, 400).Select(_ => GSFightMgr.CreateFightMonster(family.world, 99001))];

        // The chances are out of 10000, and the 2000 left over by the two sets send nobody. Of 400
        // draws about 80 are empty and 120 bring one monster; the wide ranges keep chance from
        // failing the test.
        Assert.InRange(draws.Count(draw => draw == null), 40, 120);
        Assert.InRange(draws.Count(draw => draw?.Count == 1), 80, 160);
        var pair = draws.First(draw => draw?.Count == 2)!;
        // Other draws may have come before this pair, so the ids have to start again for each
        // group.
        Assert.Equal([(100000001, 1102), (100000002, 1103)], pair.Select(monster => (monster.id, monster.tmplId)));
        Assert.Null(GSFightMgr.CreateFightMonster(family.world, -1));
    }

    [Fact]
    public void A_raid_is_held_off_or_costs_the_family_its_goods()
    {
        UnitCreateTmpl.AddConfigsByJson("""
            {"data":[{"id":990001,"mosterName":"怪","state":1,"ownSkill":[990101],"dropId":99001,"eventType":2,"spiritRoot":1}]}
            """);
        MonsterGroup.AddConfigsByJson("""{"data":[{"id":99002,"monsterId1":[990001],"pro1":10000}]}""");
        var home = family.GetHomeCenterIsland()!;
        var guard = family.world.AddFighter(TestFighters.Strike, (AttrShowType.attr_wuli, 90000));
        // Leaves the guard as the only possible defender, so his state alone decides the second
        // raid.
        home.actors.Clear();
        home.actors.Add(guard);
        family.money = 1000;

        GSFightMgr.MonsterAttackIsland(family, 99002, home.id);
        var held = family.fightMailList[^1];
        Assert.Equal((true, $"守护{home.name}战报", $"{home.name}成功抵御了袭击，获得：灵石*10、草*2"), (held.win, held.title, held.content));

        guard.SetState(GSConstants.EAST_Explore);
        GSFightMgr.MonsterAttackIsland(family, 99002, home);
        var raided = family.fightMailList[^1];
        Assert.False(raided.win);
        // The first raid brought 10 stones, making 1010. A fifth of that is 202, which leaves 808.
        Assert.StartsWith($"{home.name}被袭击，我方失去：灵石*202", raided.content);
        Assert.Equal((808, held.fightId + 1), (family.money, raided.fightId));
    }
}
