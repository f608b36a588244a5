using Avalonia;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.Display;

/// <summary>An army on its way to an island or a monster, or home again.</summary>
public sealed class GameWar : GameVoyage
{
    private GameScene scene = null!;

    public Point targetPosition { get; private set; }

    public bool IsAttackPlayerIsland { get; private set; }

    /// <summary>Takes somebody off a list; false when they were not on it.</summary>
    public static bool RemoveActorData(List<FightTeamActor> list, int actorId)
    {
        var index = list.FindIndex(it => it.actorId == actorId);
        if (index >= 0)
        {
            list.RemoveAt(index);
        }

        return index >= 0;
    }

    /// <summary>The periods that an army under this leader needs between two points of the map; none when it would never arrive.</summary>
    public static int? GetTravelTime(ActorData leader, Point from, Point to)
    {
        // In whole half cells, as the world has them: a last digit off would be a period more.
        var halves = (Vector)(to - from) / (GameScene.CellSize / 2);
        var cells = new Vector(Math.Round(halves.X), Math.Round(halves.Y)).Length / 2;
        return leader.attr.ElementAtOrDefault(AttrShowType.attr_speed) is >= 1 and var speed ? MoveToDestination.GetDuration(cells, speed) : null;
    }

    public void InitData(GameScene scene, FightTeamData data)
    {
        (this.scene, Id) = (scene, data.id);
        targetPosition = scene.GetDestination(data.destX, data.destZ);
        var island = data.isBack ? null : scene.FindIsland(data.defenseIsland) ?? scene.FindIslandOn(data.destX, data.destZ);
        IsAttackPlayerIsland = island?.hostForce == GSWorld.kCustomPlayerForceId;
        data.actors.ForEach(it => AddNewWarActor(it.actorId, it.name, it.x, it.z));
        island?.ShowWarState(data.endTime + GSWorld.PeriodsOfYear);
        if (data.isBack)
        {
            var turn = GetTurningShare(data);
            foreach (var boat in warActors)
            {
                boat.OnSceneUpdate(turn);
                boat.ResetDestination(boat.homePosition);
            }
        }

        SetOut(data.startTime, data.endTime);
    }

    public void UpdateData(FightTeamData data)
    {
        List<FightTeamActor> newcomers = [.. data.actors];
        for (var i = warActors.Count - 1; i >= 0; i--)
        {
            if (!RemoveActorData(newcomers, warActors[i].actorId))
            {
                warActors[i].Destroy();
                warActors.RemoveAt(i);
            }
        }

        foreach (var actor in newcomers.Where(it => FindWarActor(it.actorId) is null))
        {
            AddNewWarActor(actor.actorId, actor.name, actor.x, actor.z);
        }

        warActors.ForEach(it => it.ResetDestination(data.isBack ? it.homePosition : targetPosition));
        GoOn(data.startTime, data.endTime, scene.nowWorldTime);
    }

    public void AddNewWarActor(int actorId, string? name, int x, int z) =>
        AddBoat(actorId).Init(actorId, name, x, z, scene.GetDestination(x, z), targetPosition, IsAttackPlayerIsland);

    public GameActorMoveShow? FindWarActor(int id) => FindBoat(id);

    /// <summary>How far the army had come when it turned back: the way home takes as long as the way out did.</summary>
    private float GetTurningShare(FightTeamData data)
    {
        if (warActors is not [var first, ..] || DataPool.Instance.TryGetActorData(first.actorId) is not { } leader
            || GetTravelTime(leader, first.homePosition, targetPosition) is not (> 0 and var whole))
        {
            return 1;
        }

        return (float)(data.endTime - data.startTime) / whole;
    }
}
