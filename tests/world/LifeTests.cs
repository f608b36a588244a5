namespace Cangming.World.Tests;

public sealed class LifeTests
{
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;
    private readonly GSActor actor;

    public LifeTests()
    {
        family = world.Family();
        actor = family.actors.First(it => it != family.ActorLeader);
    }

    [Fact]
    public void People_die_in_the_year_that_makes_them_as_old_as_they_can_be()
    {
        actor.age = actor.GetLife() - 2;

        actor.Update(true);
        Assert.False(actor.IsDead);

        actor.Update(true);
        Assert.True(actor.IsDead);
    }

    [Fact]
    public void The_dead_leave_everything_and_stay_dead()
    {
        var island = actor.island!;
        var money = family.money;
        actor.itemMgr.Clear();
        actor.ChangeMoney(70);
        actor.DispatchToIsland(world.islands.Values.First(it => it != island));

        actor.OnDying(EventProc.kTrigType_Actor_DisasterDying);
        actor.ChangeMoney(5);
        actor.OnDying(EventProc.kTrigType_Actor_DisasterDying);
        var (age, exp) = (actor.age, actor.exp);
        actor.Update(true);

        Assert.Equal((age, exp), (actor.age, actor.exp));
        Assert.Equal(money + 70, family.money);
        Assert.DoesNotContain(actor, family.actors);
        Assert.DoesNotContain(actor, island.actors);
        Assert.Null(actor.mBehaviour);

        world.PassPeriodWithEvents();
        Assert.Null(world.FindActor(actor.id));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_divorce_ends_a_marriage_but_death_does_not(bool byDeath)
    {
        var partner = family.actors.First(it => it != actor && it != family.ActorLeader);
        actor.SetSpouse(partner.id);
        partner.SetSpouse(actor.id);

        if (byDeath)
        {
            actor.OnDying(EventProc.kTrigType_Actor_DisasterDying);
        }
        else
        {
            actor.LookingToGeMarried(0);
        }

        Assert.Equal(byDeath ? (partner.id, actor.id) : (0, 0), (actor.spouse, partner.spouse));
    }

    [Fact]
    public void A_life_cut_short_ends_at_once()
    {
        actor.age = actor.GetLife() - 5;
        actor.ModAttModValue(AttrShowType.attr_life, -5);
        Assert.False(actor.IsDead);

        actor.RecalAttValue(false, false);
        Assert.True(actor.IsDead);
    }

    [Fact]
    public void Who_may_come_back_comes_back_once()
    {
        actor.ChangeRealmEffect(12 - actor.realm);
        actor.canReborn = true;
        HashSet<GSActor> before = [.. world.actors];

        actor.OnDying(EventProc.kTrigType_Actor_Dying);
        var reborn = Assert.Single(world.actors, it => !before.Contains(it));

        Assert.Equal((actor.name, actor.sex, 1), (reborn.name, reborn.sex, reborn.rebornTimes));
        Assert.Equal((family, actor.island), (reborn.force, reborn.island));
        Assert.Contains(reborn, family.actors);
        Assert.InRange(reborn.age, 0, reborn.GetLife() - 1);

        reborn.ChangeRealmEffect(12 - reborn.realm);
        reborn.canReborn = true;
        var count = world.actors.Count;
        reborn.OnDying(EventProc.kTrigType_Actor_Dying);
        Assert.Equal(count, world.actors.Count);
    }

    [Theory]
    [InlineData(10, new[] { 3, 3, 3 })]
    [InlineData(2, new[] { 2, 0, 0 })]
    public void Money_is_shared_among_the_heirs(int money, int[] expected)
    {
        var heirs = MakeHeirs(3);
        actor.money = money;

        actor.AllItemToOthers(actor.children);

        Assert.Equal(expected, heirs.Select(it => it.money));
        Assert.Equal(0, actor.money);
    }

    [Fact]
    public void Items_are_shared_as_evenly_as_they_can_be()
    {
        ItemTmpl.AddConfigsByJson("""
            {"data":[{"id":900001,"name":"草","type":2,"colorLv":1,"state":[0,30],"superposition":10},
            {"id":900002,"name":"符","type":4,"colorLv":2,"state":[0,30]}]}
            """);
        var heirs = MakeHeirs(3);
        actor.itemMgr.Clear();
        actor.itemMgr.AddNewItem(900001, 7);
        actor.itemMgr.AddNewItem(900002, 5);

        actor.DistributeLegacy(2);

        Assert.Equal([3, 2, 2], heirs.Select(it => it.itemMgr.GetItemNum(900001)));
        Assert.Equal([2, 2, 1], heirs.Select(it => it.itemMgr.mapBag.Values.Count(item => item.itemTmplId == 900002)));
        Assert.Empty(actor.itemMgr.mapBag);
    }

    [Fact]
    public void Only_the_leader_cannot_go()
    {
        Assert.False(family.ActorLeader!.LeaveForce());
        Assert.False(family.ActorLeader.DefectForce());

        Assert.True(actor.LeaveForce());
        Assert.Equal((null, null, 0), (actor.force, actor.island, actor.loyalty));
        Assert.DoesNotContain(actor, family.actors);
        Assert.False(actor.LeaveForce());
    }

    private GSActor[] MakeHeirs(int count)
    {
        GSActor[] heirs = [.. Enumerable.Range(0, count).Select(_ => world.AddSupplementaryActor(actor.tmpl!, family, actor.island!))];
        foreach (var heir in heirs)
        {
            heir.money = 0;
            heir.itemMgr.Clear();
            actor.AddChild(heir);
        }

        return heirs;
    }

    [Fact]
    public void The_old_hand_their_goods_down_while_they_live()
    {
        var child = family.actors.Last();
        actor.AddChild(child);
        actor.age = actor.GetLife() - 1;
        actor.ChangeMoney(900);
        var together = actor.money + child.money;

        world.eventProc.ExecuteActorEvent(actor, EventProc.kTrigType_Actor_PassTime, EventTmpl.Find(2205)!.eventGroupId);
        world.eventProc.Process(int.MaxValue);
        Assert.Equal((false, 0, together), (actor.IsDead, actor.money, child.money));
    }
}
