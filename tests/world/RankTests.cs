using vrel.game.rank;

namespace Cangming.World.Tests;

public sealed class RankTests
{
    [Fact]
    public void The_highest_realm_leads_and_the_young_have_a_list_of_their_own()
    {
        var world = TestWorld.Create();
        var best = world.actors[^1];
        best.realm = 30;
        best.age = GAMECFG.Instance.geniusRankAge;
        var dead = world.actors[^2];
        dead.realm = 30;
        dead.OnDead();
        world.rankMgr.UpdateAllRank();
        var window = new TestWindow(world);

        Assert.Equal(best.id, Ask(2)[0].id);
        Assert.Equal(20, Ask(2).Count);
        Assert.DoesNotContain(Ask(2).Concat(Ask(3)), it => it.id == dead.id);
        Assert.DoesNotContain(Ask(3), it => it.id == best.id);
        window.Ask("C2S_GetRankList", new C2S_GetRankList { type = 1 });
        var forces = window.One<S2C_GetForceRankList>("S2C_GetForceRankList").rank;
        Assert.Equal(forces.OrderByDescending(it => it.power).Select(it => it.id), forces.Select(it => it.id));
        window.Ask("C2S_GetRankList", new C2S_GetRankList { type = 4 });
        Assert.Empty(window.Received);

        List<ActorRankData> Ask(int type)
        {
            window.Ask("C2S_GetRankList", new C2S_GetRankList { type = type });
            return window.One<S2C_GetActorRankList>("S2C_GetActorRankList").rank;
        }
    }
}
