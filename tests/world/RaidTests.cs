namespace Cangming.World.Tests;

public class RaidTests
{
    private readonly GSWorld world = TestWorld.Create();

    [Theory]
    [InlineData(1, 10, "0 1 2 3 4 5 6 7 8 9")]
    [InlineData(1, 12, "11 10 9 8 7 6 5 4 3 2")]
    [InlineData(6, 8, "0 1 2 3 4 5 6 7")]
    [InlineData(6, 11, "0")]
    [InlineData(6, 15, "4 3 2 1 0")]
    [InlineData(6, 25, "9 8 7 6 5 4 3 2 1 0")]
    [InlineData(9, 12, "0 1 2 3 4 5 6 7 8 9 10 11")]
    public void Party_is_chosen_by_the_kind_of_attack(int attackType, int candidates, string expected)
    {
        var party = Candidates(candidates);
        RaidParty.Choose(party, attackType);

        Assert.Equal(expected, string.Join(' ', party.Select(it => it.realm)));
    }

    [Theory]
    [InlineData(2, 11, 0, 10)]
    [InlineData(2, 30, 15, 29)]
    [InlineData(3, 30, 10, 29)]
    [InlineData(4, 19, 1, 18)]      // the first of the list stays at home
    [InlineData(4, 30, 10, 27)]     // the two strongest do
    [InlineData(5, 30, 10, 26)]
    public void Ten_are_drawn_from_those_who_are_left(int attackType, int candidates, int lowest, int highest)
    {
        var drawn = new SortedSet<int>();
        for (var i = 0; i < 100; i++)
        {
            var party = Candidates(candidates);
            RaidParty.Choose(party, attackType);
            Assert.Equal(10, party.Distinct().Count());
            drawn.UnionWith(party.Select(it => it.realm));
        }

        Assert.Equal(Enumerable.Range(lowest, highest - lowest + 1), drawn);
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(-1, 0, false)]      // the lead is larger than the event allows
    [InlineData(0, 1, false)]       // the prey is weaker than the event wants it
    public void Island_raids_an_enemy_that_is_weaker(int moreLead, int morePower, bool isRaid)
    {
        world.SetWorldStartTime(500 * GSWorld.PeriodsOfYear);
        var (raider, target) = Enemies();
        var power = target.GetExpeditionPower();
        var occasion = Occasion(raider, raider.GetExpeditionPower() - power + moreLead);

        Assert.Equal(isRaid, raider.AttackFriendShipEnemyIsland(power + morePower, int.MaxValue, 1, occasion));
        Assert.Equal(isRaid ? target : null, occasion.otherIsland);
        Assert.Equal(isRaid ? raider.id : 0, target.prevAttackedMeIslandId);
        Assert.Equal(isRaid ? 1 : 0, world.mapFight.Count);
        Assert.Equal(!isRaid, raider.force!.IsCanInvade());
    }

    [Fact]
    public void Family_is_protected_in_its_first_years()
    {
        var family = world.playerForce!;
        foreach (var force in world.forces.Values.Where(it => it != family))
        {
            world.SetForcesFriendship(force.id, family.id, -1);
        }

        var raider = world.islands.Values.First(it =>
            it.force is { isPlayerForce: false } && it.GetRandomEnemyForceIslandInFov(family.id) != null);
        var year = world.playerForceProtectionTime;
        world.SetWorldStartTime((year - 1) * GSWorld.PeriodsOfYear);
        Assert.False(raider.AttackPlayerIsland(0, int.MaxValue, 1, Occasion(raider, int.MaxValue)));
        Assert.False(raider.force!.AttackPlayerForce(0, int.MaxValue, 1, Occasion(raider, int.MaxValue)));

        world.SetWorldStartTime(year * GSWorld.PeriodsOfYear);
        Assert.True(raider.AttackPlayerIsland(0, int.MaxValue, 1, Occasion(raider, int.MaxValue)));
        Assert.True(raider.force!.AttackPlayerForce(0, int.MaxValue, 1, Occasion(raider, int.MaxValue)));
        Assert.All(world.mapFight.Values, it => Assert.Equal(family, world.GetIsland(it.otherIslandId)!.force));
    }

    private List<GSActor> Candidates(int count) =>
    [
        .. Enumerable.Range(0, count).Select(realm =>
            new GSActor(world, 900000 + realm, UnitCreateTmpl.Find(0)!, "客", 0, 0, null) { realm = realm }),
    ];

    /// <summary>Two islands in view of each other, the stronger one first; nobody else is an enemy.</summary>
    private (GSIsland Raider, GSIsland Target) Enemies()
    {
        foreach (var raider in world.islands.Values)
        {
            var neighbours = raider.GetIslandsInFov();
            var target = raider.force == null ? null : neighbours.Find(it => it.force != null
                && it.force != raider.force && neighbours.Count(other => other.force == it.force) == 1
                && raider.GetExpeditionPower() > it.GetExpeditionPower());
            if (target != null)
            {
                world.SetForcesFriendship(raider.forceId, target.forceId, -300);
                return (raider, target);
            }
        }

        throw new InvalidOperationException("Nobody sees a weaker neighbour.");
    }

    private static EventNode Occasion(GSIsland island, int mostLead) =>
        EventNode.Create(new EventTmpl { fourthValue = mostLead }, island);
}
