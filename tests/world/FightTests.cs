/*
 * Checks single fights run by GSFightMgr.FightResult: the damage, the order of blows, the winner,
 * the dead and the replay. Its return value tells whether the first side won. The rest of the
 * outcome is left in static members such as fightMsg, fightId and deadList1, which the next fight
 * replaces or moves on, so each test reads them right after its own fight. Fighters are made to
 * measure with AddFighter, whose first argument decides what they can do; those added with 0
 * strike no blow.
 */
namespace Cangming.World.Tests;

public sealed class FightTests
{
    private readonly GSWorld world = TestWorld.Create();

    /// <summary>
    /// The rows fit 1.5 * (attack - defence) + 50, where the difference does not fall below 0: 1.5
    /// * 200 + 50 = 350. A critical hit makes that 525. A piercing of 2000 lowers the defence to
    /// 640 and gives 590, a reduction of 4000 takes four tenths off and leaves 210. However large
    /// the reduction, 1 point gets through.
    /// </summary>
    [Theory]
    [InlineData(1000, 800, false, 0, 0, 350)]
    [InlineData(1000, 800, true, 0, 0, 525)]
    [InlineData(1000, 800, false, 2000, 0, 590)]    // a fifth of the defence does not count
    [InlineData(1000, 800, false, 0, 4000, 210)]
    [InlineData(1000, 800, false, -5000, 12000, 1)]
    [InlineData(100, 800, false, 0, 0, 50)]
    public void Damage_is_what_gets_through_the_defence(int attack, int defence, bool isCrit, int piercing, int reduction, int damage)
    {
        var attacker = world.AddFighter(TestFighters.Strike,
            (AttrShowType.attr_wuli, attack), (AttrShowType.attr_dec_defense, piercing), (AttrShowType.attr_crit, isCrit ? 10000 : 0));
        var target = world.AddFighter(0, (AttrShowType.attr_hp, 9000), (AttrShowType.attr_hp_max, 9000),
            (AttrShowType.attr_defense, defence), (AttrShowType.attr_derate, reduction));

        GSFightMgr.FightResult(null, null, [attacker], [target], 0, 0);

        var first = GSFightMgr.fightMsg!.sInfo[0].data[0].dmgs[0];
        Assert.Equal((isCrit, -damage, 9000 - damage), (first.crit, first.changeHP2, first.hp2));
    }

    [Fact]
    public void The_stronger_side_wins_and_the_replay_tells_all_of_it()
    {
        var weak = GSFightMgr.CreateFightMonster(world, 11)!;
        List<GSActor> strong = [.. Enumerable.Range(0, 3).Select(_ => world.AddFighter(TestFighters.Strike,
            (AttrShowType.attr_wuli, 300), (AttrShowType.attr_hp, 900), (AttrShowType.attr_hp_max, 900), (AttrShowType.attr_blood, 500)))];

        // The weak are passed as the first side, so false means that they lost.
        Assert.False(GSFightMgr.FightResult(null, null, weak, strong, 0, 0));

        var replay = GSFightMgr.fightMsg!;
        // Plays the fight again from the starting lives alone. Lives stop at 0 as in the fight,
        // and after each hit that did not miss the running life must equal the one the replay
        // states.
        var life = replay.actors1.Concat(replay.actors2).ToDictionary(it => it.id, it => it.hp);
        foreach (var hit in replay.sInfo.SelectMany(round => round.data).SelectMany(action => action.dmgs))
        {
            life[hit.actorId2] = Math.Max(life[hit.actorId2] + hit.changeHP2, 0);
            Assert.True(hit.miss || life[hit.actorId2] == hit.hp2);
        }

        Assert.All(weak, actor => Assert.Equal((0, 0), (life[actor.id], actor.attValue[AttrShowType.attr_hp])));
        Assert.All(weak.Concat(strong), actor => Assert.False(actor.IsFighting()));
    }

    [Fact]
    public void The_poisoned_lose_without_another_blow()
    {
        var poisoner = world.AddFighter(TestFighters.Poison);
        var victim = world.AddFighter(0);

        Assert.True(GSFightMgr.FightResult(null, null, [poisoner], [victim], 0, 0));
        Assert.Equal(4, GSFightMgr.fightMsg!.sInfo.Count);
        // The first round only lays the poison, so it is skipped. After that 40 go each round, 60
        // and then 20, and the last step stops at 0 because only 20 are left.
        Assert.Equal([60, 20, 0], GSFightMgr.fightMsg.sInfo.Skip(1).Select(round => round.start[0].buff[0].hp));
        Assert.Empty(victim.mapBuff);
        Assert.Equal(0, poisoner.fightSkillList[0].coolDown);
    }

    [Fact]
    public void Nobody_wins_where_nobody_can_fight()
    {
        var one = world.AddFighter(0);
        var other = world.AddFighter(TestFighters.Heal);

        // The death ratio of 10 would surely kill a beaten fighter, so it is the draw that spares
        // both. The fight stops after 100 rounds, and the returned false stands beside a bSucess
        // of true: neither can be read for the other.
        Assert.False(GSFightMgr.FightResult(null, null, [one], [other], 10, 0));
        Assert.Equal(100, GSFightMgr.fightMsg!.sInfo.Count);
        Assert.True(GSFightMgr.fightMsg.bSucess);
        Assert.False(one.IsDead || other.IsDead);
    }

    [Fact]
    public void Only_the_ten_strongest_fight()
    {
        List<GSActor> many = [.. Enumerable.Range(0, 12).Select(_ => world.AddFighter(TestFighters.Strike))];
        // Copied out beforehand, because the fight shortens the list it is given: many holds ten
        // afterwards, without these two. They alone keep their old age and so rank lowest.
        GSActor[] late = [.. many[..2]];
        foreach (var actor in many.Except(late))
        {
            actor.age = 20;
        }

        many[5].attValue[AttrShowType.attr_fight_speed] = 900;
        var quick = many[5];
        var before = GSFightMgr.fightId;

        Assert.True(GSFightMgr.FightResult(null, null, many, [world.AddFighter(0)], 0, 0));
        Assert.Equal(10, many.Count);
        Assert.Empty(many.Intersect(late));
        Assert.Equal(quick.id, GSFightMgr.fightMsg!.sInfo[0].data[0].actorId1);
        Assert.Equal(before + 1, GSFightMgr.fightId);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(10, true)]  // ten times the common risk is certain death
    public void The_beaten_die_only_where_it_is_meant(float deadRatio, bool isDead)
    {
        var winner = world.AddFighter(TestFighters.Strike, (AttrShowType.attr_wuli, 5000), (AttrShowType.attr_hp, 40));
        var loser = world.AddFighter(TestFighters.Strike);

        // With addHP at 1 those who live are filled up to 100, the winner from 40, while a dead
        // loser stays at 0. The loser is on the first side and is therefore looked for in
        // deadList1.
        Assert.False(GSFightMgr.FightResult(null, null, [loser], [winner], deadRatio, 1));
        Assert.Equal(isDead, loser.IsDead);
        Assert.Equal(isDead ? [loser] : [], GSFightMgr.deadList1);
        Assert.Equal(isDead ? loser.name : "", GSFightMgr.GetDeadListName1());
        Assert.Equal((100, isDead ? 0 : 100), (winner.attValue[AttrShowType.attr_hp], loser.attValue[AttrShowType.attr_hp]));
    }

    [Fact]
    public void Without_enemies_nobody_fights()
    {
        var before = GSFightMgr.fightId;
        // An empty second side is a win even when the first is empty too, an empty first side
        // against somebody is a defeat, and neither uses up a fight id.
        Assert.True(GSFightMgr.FightResult(null, null, [], [], 1, 0));
        Assert.False(GSFightMgr.FightResult(null, null, [], [world.AddFighter(0)], 1, 0));
        Assert.Equal(before, GSFightMgr.fightId);
    }

    [Fact]
    public void The_nearest_is_the_first_of_those_who_still_stand()
    {
        // The one at 1 is nearest but has no life left. Those at -3 and 3 are equally far, and the
        // earlier in the list is taken.
        List<GSActor> others = [At(9), At(1), At(-3), At(3)];
        others[1].attValue[AttrShowType.attr_hp] = 0;

        Assert.Same(others[2], GSFightMgr.FindNearActor(At(0), others));
        Assert.Null(GSFightMgr.FindNearActor(At(0), [others[1]]));

        GSActor At(float x)
        {
            var fighter = world.AddFighter(0);
            fighter.fightPos = new GSPos(x, 0);
            return fighter;
        }
    }
}
