/*
 * Lists the pictures to take of views about war, relics and contests, each with what must happen
 * before it. Arrange changes the world first, Param then names what the view opens for, and Then
 * works on the open view. Arrange steps that add an entity leave its id in a static field, from
 * which Entity finds the scene's counterpart when Param is called.
 */
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game.contest;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

sealed class WarShots : IShots
{
    private const int Crabs = 1;
    private const int Boat = 101;

    /// <summary>
    /// The id is kept and not the entity, because Arrange has the world's entity while the view
    /// needs the scene's. Each shot that adds one overwrites it.
    /// </summary>
    private static int entityId;

    private static GameEntity Entity => GameScene.Current!.GetEntity(entityId)!;

    /// <summary>
    /// The nearest island by columns plus rows whose host is not the family.
    /// </summary>
    private static GameIsland Neighbour => GameScene.Current!.FindIsland(DataPool.Instance.GetIslandMap().Values
        .Where(it => it.hostForce != Family.id).MinBy(it => Math.Abs(it.col - Home.col) + Math.Abs(it.row - Home.row))!.id)!;

    public IEnumerable<Shot> Shots =>
    [
        new(nameof(AttackView)) { Param = () => Neighbour, Then = _ => FillArmy() },
        new(nameof(AttackView), "monster") { Arrange = world => entityId = WarAtSea.AddEntity(world, Crabs).id, Param = () => Entity },
        new(nameof(MonsterView)) { Arrange = world => entityId = WarAtSea.AddEntity(world, 9).id, Param = () => Entity },
        new(nameof(YiJiView)) { Arrange = ExploreRelic, Param = () => Entity },
        new(nameof(YiJiView), "untouched") { Arrange = world => entityId = WarAtSea.AddEntity(world, 108).id, Param = () => Entity },
        new(nameof(ExploreView)),
        new(nameof(ExplorationView)) { Arrange = world => WarAtSea.SendArmies(world, 4, againstFamily: 4) },
        new(nameof(ExplorationView), "calm"),
        new(nameof(ContestListView)) { Then = _ => AnnounceDeadlyContest() },
        new(nameof(GameScene), "war") { Arrange = Stir, Show = () => GameScene.Current!.InitLookAtPointPosition() },
    ];

    private static void AnnounceDeadlyContest()
    {
        var contest = ActivityTmpl.configs.Values.First(it => it.isDie != 0);
        // World time counts periods, so it is divided into years before the cycle is added.
        DataCache.Instance.AddContest(new ContestData { id = contest.id, time = GameScene.Current!.nowWorldTime / GSWorld.PeriodsOfYear + contest.cycleTime, joinState = 1 });
        GameUI.FindView<ContestListView>()!.ShowDesc(contest.playText);
    }

    private static void FillArmy()
    {
        var view = GameUI.FindView<AttackView>()!;
        // The candidates are asked for anew after each choice, and the loop ends at seven members
        // or when nobody is left.
        for (var members = 0; members < 7 && view.CheckActorList(0) is [var next, ..] candidates; members++)
        {
            SelectRoleListView.SetData(candidates, null, null);
            view.OnSelectRoleCallBack(0, next.id);
        }
    }

    private static void ExploreRelic(GSWorld world)
    {
        var (relic, request) = (WarAtSea.AddEntity(world, Boat), new EntityRelicStartExplore());
        foreach (var member in world.playerForce!.actors.Where(it => it is { island: not null, state: <= GSConstants.EAST_BuildWorkEnd }).Take(3))
        {
            // Whoever works in a building is taken off it before being named in the request.
            member.island!.buildMgr.CancelActor(member);
            request.actorsId.Add(member.id);
        }

        relic.StartRelicExplore(request);
        entityId = relic.id;
    }

    private static void Stir(GSWorld world)
    {
        ExploreRelic(world);
        WarAtSea.SendMonster(world, world.playerForce!.GetHomeCenterIsland()!, 5);
        WarAtSea.SendArmies(world, 1, againstFamily: 1);
        // Read after the relic and the armies were started, so it reflects what those steps left
        // at home.
        var army = WarAtSea.Army(world.playerForce!.GetHomeCenterIsland()!);
        world.StartExpedition(world.playerForce, null, WarAtSea.AddEntity(world, 7, 22), army, true);
        WarAtSea.PassUntil(world, world.nowWorldTime + 7);
    }
}
