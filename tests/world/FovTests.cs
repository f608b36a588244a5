namespace Cangming.World.Tests;

public class FovTests
{
    private readonly GSWorld world = TestWorld.Create();

    [Theory]
    [InlineData(22, 0, true, false)]    // 18 cells of sea between the two
    [InlineData(9, 9, true, true)]
    [InlineData(24, 0, true, false)]
    [InlineData(25, 0, false, false)]
    [InlineData(0, 25, false, false)]
    public void Sees_as_far_as_its_own_view_reaches(int dx, int dz, bool isSeenByFar, bool isSeenByNear)
    {
        var far = Island(1000, 20, 10, 10);
        var near = Island(1001, 5, 10 + dx, 10 + dz);

        Assert.Equal((isSeenByFar, isSeenByNear), (far.IsInFov(near), near.IsInFov(far)));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_monster_is_seen_from_as_far_as_any_island_sees(int beyond, bool isSeen)
    {
        var home = world.playerForce!.islands[0];
        var x = home.col_min - GAMECFG.Instance.islandMaxFov + 1 - beyond;
        List<GSForce> watchers = [];
        new GSEntity(world, EntityTmpl.Find(1)!, home.id, null, 0, x, home.row).GetCanSeeMeForce(watchers);

        Assert.Equal(isSeen ? 1 : 0, watchers.Count(static it => it.isPlayerForce));
    }

    [Fact]
    public void Knows_the_forces_around_by_how_they_stand()
    {
        var force = world.forces.Values.First(it => Others(it, 0).Count > 1);
        var others = Others(force, 0);
        world.SetForcesFriendship(force.id, others[0].id, -1);
        world.SetForcesFriendship(force.id, others[1].id, 250);

        Assert.DoesNotContain(force, others);
        Assert.Equal([others[0]], Others(force, GSForce.kOtherForceFilterFlag_Enemy));
        Assert.Equal([others[1]], Others(force, GSForce.kOtherForceFilterFlag_Friend));
        Assert.Equal(others[1..], Others(force, GSForce.kOtherForceFilterFlag_Friend | GSForce.kOtherForceFilterFlag_Neutral));
        Assert.Equal(others[0], force.RandomSelectForceInFov(GSForce.kOtherForceFilterFlag_Enemy));
    }

    [Fact]
    public void Is_seen_by_the_forces_whose_islands_see_it()
    {
        foreach (var island in world.islands.Values)
        {
            var seers = new List<GSForce>();
            island.GetCanSeeMeForce(seers);
            var expected = world.islands.Values
                .Where(it => it != island && it.force != null && it.IsInFov(island)).Select(it => it.force!).Distinct();

            Assert.Equal(expected.OrderBy(it => it.id), seers.OrderBy(it => it.id));
        }
    }

    [Fact]
    public void Refuge_is_with_another_force_of_the_world()
    {
        List<GSIsland> refuges = [.. world.islands.Values.Select(it => it.GetNearOtherForceIsland()).OfType<GSIsland>()];

        Assert.NotEmpty(refuges);
        Assert.All(refuges, it => Assert.False(it.force is null or { isPlayerForce: true }));
    }

    private static List<GSForce> Others(GSForce force, int flags)
    {
        var ret = new List<GSForce>();
        force.GetOtherForceInFov(ret, flags);
        return ret;
    }

    private GSIsland Island(int id, int fov, int x, int z) =>
        new(world, id, new IslandTmpl { fov = fov, width = 4, height = 4 }, "岛", x, z);
}
