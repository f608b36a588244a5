namespace Cangming.World.Tests;

public sealed class DiplomacyTests
{
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;
    private readonly GSForce other;
    private readonly GSActor envoy;
    private readonly TestWindow window;

    public DiplomacyTests()
    {
        family = world.Family(20);
        other = world.forces.Values.Last();
        envoy = family.ActorLeader!;
        window = new TestWindow(world);
        window.Received.Clear();
    }

    [Fact]
    public void A_trifle_is_an_insult()
    {
        var money = family.money;
        family.ForeignGift(other.id, envoy.id, 1);

        Assert.Equal((money, -GAMECFG.Instance.foreignInsultFriendship), (family.money, world.GetForcesFriendship(family.id, other.id)));
        Assert.StartsWith($"赠礼失败，{other.name}对于你赠送的灵石数量感受到了侮辱", window.One<S2C_ShowTip>("S2C_ShowTip").str);
    }

    [Fact]
    public void A_fortune_pleases_everybody()
    {
        const int Fortune = 1_000_000_000;
        family.money = Fortune;
        var wealth = other.money;
        family.ForeignGift(other.id, envoy.id, Fortune);

        Assert.Equal((0, wealth + Fortune), (family.money, other.money));
        Assert.Equal(short.MaxValue, world.GetForcesFriendship(family.id, other.id));
    }

    [Fact]
    public void A_bride_goes_to_live_with_her_husband()
    {
        var bride = family.actors.Last(it => it.sex == GSConstants.ES_Woman);
        (bride.age, bride.realm, bride.flair) = (18, 30, short.MaxValue);
        family.ForeignMarry(other.id, envoy.id, bride.id);

        var husband = world.FindActor(bride.spouse)!;
        Assert.Equal((other, other, bride.id), (husband.force, bride.force, husband.spouse));
        Assert.Same(husband.island, bride.island);
        Assert.True(world.GetForcesFriendship(family.id, other.id) > 0);
        Assert.DoesNotContain(bride, family.actors);
    }

    [Theory]
    [InlineData(17, 0)]
    [InlineData(18, 1)]
    public void Nobody_offers_a_child_or_the_married(int age, int spouse)
    {
        var candidate = family.actors.Last();
        (candidate.age, candidate.spouse) = (age, spouse);
        family.ForeignMarry(other.id, envoy.id, candidate.id);

        Assert.Empty(window.Received);
    }
}
