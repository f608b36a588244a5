namespace Cangming.World.Tests;

public sealed class RelicTests : IDisposable
{
    private const int Relic = 9001;
    private const int Dangerous = 9002;

    private readonly GSWorld world;
    private readonly GSForce family;
    private readonly List<GSActor> party;

    public RelicTests()
    {
        TestWorld.LoadTables();
        EntityTmpl.AddConfigsByJson("""
            {"data":[{"id":9001,"type":1,"name":"遗迹","exploreTime":5},
            {"id":9002,"type":1,"name":"险地","exploreTime":9,"triggerBattles":[2,9001,1]}]}
            """);
        MonsterGroup.AddConfigsByJson("""{"data":[{"id":9001,"monsterId1":[1811],"pro1":10000}]}""");
        world = TestWorld.Create();
        family = world.Family();
        party = [.. family.actors.TakeLast(2)];
    }

    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void An_exploration_goes_on_where_it_was_broken_off()
    {
        var relic = Place(Relic);
        Assert.True(Start(relic));
        Assert.False(Start(relic));
        Pass(relic, relic.relicExploreStartTime + 3);
        Assert.Equal(3, relic.relicProgress);
        Assert.All(party, it => Assert.Equal(GSConstants.EAST_Explore, it.state));

        Assert.True(relic.StopRelicExplore());
        Pass(relic, world.nowWorldTime + 200);
        Assert.Equal(3, relic.relicProgress);
        Assert.All(party, it => Assert.Equal((0, it.island!.col, it.island.row), (it.state, it.x, it.z)));

        Assert.True(Start(relic));
        Pass(relic, relic.relicExploreStartTime + 2);
        Assert.True(relic.IsDestoryed);
    }

    [Fact]
    public void A_lost_battle_ends_the_exploration()
    {
        var relic = Place(Dangerous);
        Start(relic);
        Pass(relic, relic.relicExploreStartTime + 2);

        Assert.False(relic.IsExploring);
        var mail = Assert.Single(family.fightMailList);
        Assert.Equal((false, "探险险地"), (mail.win, mail.title));
        Assert.StartsWith($"{party[0].name}带领的小队在险地中探险，与", mail.content);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_loses_the_island_meanwhile_returns_to_the_new_one(bool isOnTheWay)
    {
        var lost = world.islands.Values.First(static it => it.force == null);
        lost.SetHostForce(family.id, false);
        party.ForEach(it => it.SetIsland(lost));
        var relic = Place(Relic);
        Start(relic);
        Pass(relic, relic.relicExploreStartTime + 1);
        if (isOnTheWay)
        {
            relic.StopRelicExplore();
        }

        lost.MoveActorToOther(null);
        Assert.All(party, it => Assert.Equal((family.GetHomeCenterIsland(), relic.x, relic.z), (it.island, it.x, it.z)));
        relic.StopRelicExplore();
        Pass(relic, world.nowWorldTime + 200);
        Assert.All(party, it => Assert.Equal((it.island!.col, it.island.row), (it.x, it.z)));
    }

    [Fact]
    public void The_dead_explore_nothing()
    {
        var relic = Place(Relic);
        Start(relic);
        party.ForEach(it => it.OnDying(EventProc.kTrigType_Actor_Dying));
        Pass(relic, relic.relicExploreStartTime + 3);

        Assert.Equal((false, 0), (relic.IsExploring, relic.relicProgress));
    }

    private GSEntity Place(int tmplId)
    {
        Assert.True(world.AddGSEntity(tmplId, null, 0, 0));
        return world.entities[^1];
    }

    private bool Start(GSEntity relic)
    {
        var order = new EntityRelicStartExplore { relicEntityId = relic.id };
        party.ForEach(it => order.AddToActorsId(it.id));
        order.AddToActorsId(party[0].id);
        return relic.StartRelicExplore(order);
    }

    private void Pass(GSEntity relic, int time)
    {
        while (world.nowWorldTime < time)
        {
            world.SetWorldStartTime(world.worldStartTime + 1);
            party.ForEach(it => it.Update(false));
            relic.Update(false);
        }
    }
}
