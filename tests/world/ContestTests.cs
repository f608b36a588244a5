/*
 * Checks how a contest is announced, who may fight in it, and how places, prizes and mails are
 * given out. The constructor replaces the world's contests with a single one that is due in the
 * current year, so UpdateContestStart holds it at once. Enter leaves each force one fighter whose
 * speed decides his fights. The results are then read from the money of the forces, their mails,
 * and the messages that reached the window.
 */
using vrel.game.contest;

namespace Cangming.World.Tests;

public sealed class ContestTests
{
    private const int HeldIn = 50;

    private readonly GSWorld world = TestWorld.Create();
    private readonly TestWindow window;
    private readonly GSContest contest = new(new ActivityTmpl
    {
        id = 9901,
        name = "赛",
        forcesLv = 1,
        minState = 1,
        maxState = 30,
        maxAge = 90,
        maxPeople = 1,
        activityReward = [99101, 99102, 99103],
        finishText = "终。",
    });

    public ContestTests()
    {
        // Lower and upper bound are equal, so the prizes are exactly 100, 50 and 10 and tell the
        // first three places apart.
        RewardInfo.AddConfigsByJson("""
            {"data":[{"id":99101,"moneyPro":10000,"money":[100,100]},{"id":99102,"moneyPro":10000,"money":[50,50]},
            {"id":99103,"moneyPro":10000,"money":[10,10]}]}
            """);
        window = new TestWindow(world);
        // Contest and world must agree on the year, or UpdateContestStart would not find it due.
        world.nowWorldTimeYear = contest.time = HeldIn;
        world.contestMgr.contestMap.Clear();
        world.contestMgr.contestMap.Add(contest.id, contest);
    }

    /// <summary>
    /// Neighbours in the order of joining fight each other, and an odd one out goes on without a
    /// fight. Speeds 1 to 5: 2 beats 1, 4 beats 3, and 5 waits; then 4 beats 2, and 5 beats 4. That
    /// gives 100 to 5, 50 to 4 and 10 to 2. A force that is alone wins without fighting.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1 }, new[] { 100 })]
    [InlineData(new[] { 1, 2 }, new[] { 50, 100 })]
    [InlineData(new[] { 2, 1, 3 }, new[] { 50, 10, 100 })]
    [InlineData(new[] { 4, 3, 2, 1 }, new[] { 100, 10, 50, 0 })]
    [InlineData(new[] { 1, 2, 3, 4, 5 }, new[] { 0, 10, 0, 50, 100 })]
    public void The_quickest_of_equal_fighters_wins(int[] speeds, int[] rewards)
    {
        GSForce[] forces = [.. world.forces.Values.Take(speeds.Length)];
        // Taken before the contest, because the forces start with money of their own and only the
        // gain counts.
        int[] money = [.. forces.Select(force => force.money)];
        for (var i = 0; i < forces.Length; i++)
        {
            Enter(forces[i], speeds[i]);
        }

        world.contestMgr.UpdateContestStart();

        Assert.Equal(rewards, forces.Select((force, i) => force.money - money[i]));
        Assert.Equal((0, 0), (contest.time, contest.joinForce.Count));
        Assert.Equal(contest.id, window.One<S2C_DelContestData>("S2C_DelContestData").id);
        Assert.StartsWith("终。第一名为", window.All<S2C_ShowMessage>("S2C_ShowMessage")[^1].content);
    }

    [Fact]
    public void The_family_reads_how_far_it_came()
    {
        GSForce[] forces = [.. world.forces.Values.Take(8)];
        for (var i = 0; i < forces.Length; i++)
        {
            // The family with 9 is faster than all the others, whose speed is their index. So it
            // meets 1, then 3 who beat 2, then 7 who beat 5 and 6.
            Enter(forces[i], i == 0 ? 9 : i);
        }

        world.contestMgr.UpdateContestStart();

        var family = forces[0].name;
        Assert.Equal(
            [
                ("赛第1轮战斗", true, $"{family}在赛中击败了{forces[1].name}，晋级第2轮比赛"),
                ("赛第2轮战斗", true, $"{family}在赛中击败了{forces[3].name}，晋级第3轮比赛"),
                ("赛第3轮战斗", true, $"{family}在赛中击败了{forces[7].name}，此为最后一轮比赛，获得比赛第1名,获得奖励灵石*100"),
            ],
            forces[0].fightMailList.Select(mail => (mail.title, mail.win, mail.content)));
        Assert.All(forces[0].fightMailList, mail => Assert.Contains(mail.fightId, forces[0].fightResultMap.Keys));
    }

    [Fact]
    public void Who_stays_away_is_too_old_or_too_weak_does_not_fight()
    {
        GSForce[] forces = [.. world.forces.Values.Take(4)];
        var money = forces[3].money;
        foreach (var force in forces)
        {
            Enter(force, 1);
        }

        // This has to come after Enter, which signs the force up. The other two drop out by one
        // point each: 91 is over maxAge 90, and realm 0 is under minState 1.
        window.Ask("C2S_ChangeJionContest", new C2S_ChangeJionContest { id = contest.id, state = 0 });
        Assert.Equal(0, window.One<S2C_AddContestData>("S2C_AddContestData").data.joinState);
        forces[1].actors[0].age = 91;
        forces[2].actors[0].realm = 0;
        world.contestMgr.UpdateContestStart();

        // The last force has nobody left to fight and still gets the first prize.
        Assert.Equal(money + 100, forces[3].money);
        Assert.Single(window.All<S2C_ShowMessage>("S2C_ShowMessage"));
    }

    [Fact]
    public void Contests_are_announced_in_their_cycle()
    {
        foreach (var row in ActivityTmpl.configs.Values)
        {
            // The years pass one by one through three whole cycles after the start, so the contest
            // must have been announced anew at least once.
            for (var year = 0; year < row.startTime + row.cycleTime * 3; year++)
            {
                world.nowWorldTimeYear = year;
                world.contestMgr.UpdateContestPrepare();
            }

            var announced = world.contestMgr.contestMap[row.id];
            Assert.Equal(0, (announced.time - row.startTime) % row.cycleTime);
            Assert.True(announced.time >= row.startTime + row.cycleTime);
            Assert.Equal([new(GSWorld.kCustomPlayerForceId, (byte)1)], announced.joinForce);
        }
    }

    /// <summary>Leaves the force one fighter, who fells anybody at a blow.</summary>
    private void Enter(GSForce force, int speed)
    {
        var fighter = world.AddFighter(TestFighters.Strike,
            (AttrShowType.attr_wuli, 9000), (AttrShowType.attr_fight_speed, speed));
        fighter.force = force;
        // The force's own people have to go, or one of them might be sent instead of the fighter.
        force.actors.Clear();
        force.actors.Add(fighter);
        contest.joinForce[force.id] = 1;
    }
}
