using Avalonia;
using Cangming.World;

namespace Cangming.Game.Display;

/// <summary>A monster's way to the island it attacks.</summary>
partial class GameEntity
{
    private const float WarningTime = 2;

    public Point moveSourcePoint { get; private set; }

    public Point moveTargetPoint { get; private set; }

    public int moveStartTime { get; private set; }

    /// <summary>0 while it lies still.</summary>
    public int moveEndTime { get; private set; }

    public PathLine pathRender { get; } = new() { IsActive = false, Thickness = 2.5 };

    /// <summary>Whose the island is now counts: it can be won or lost while the monster sails.</summary>
    public bool isShowAttackPlayerIsland => scene.FindIsland(TargetIsland)?.hostForce == GSWorld.kCustomPlayerForceId;

    /// <summary>The island that a monster has set out for.</summary>
    public int TargetIsland { get; private set; }

    public void StartMove(EntityMove move)
    {
        moveStartTime = scene.nowWorldTime;
        if (tmpl?.type == MonsterType)
        {
            // After a load it may have set out long ago, and the record tells only when it arrives.
            if (Position == CellPosition)
            {
                moveStartTime = Math.Min(moveStartTime, move.endTime - GSEntity.GetSailingTime(move.x - data.x, move.y - data.y));
            }

            ShowAttack(scene.FindIslandOn(move.x, move.y), move.endTime);
        }

        (moveSourcePoint, moveTargetPoint, moveEndTime) = (Position, scene.GetDestination(move.x, move.y), move.endTime);
        DrawPath();
        pathRender.IsActive = true;
    }

    public void OnSceneUpdate(int nowGameWorldTime)
    {
        if (moveEndTime <= 0)
        {
            return;
        }

        if (moveEndTime - nowGameWorldTime < 1)
        {
            (Position, moveEndTime, pathRender.IsActive) = (moveTargetPoint, 0, false);
            return;
        }

        var share = Math.Clamp(1 - (double)(moveEndTime - nowGameWorldTime) / (moveEndTime - moveStartTime), 0, 1);
        Position = moveSourcePoint + (moveTargetPoint - moveSourcePoint) * share;
        DrawPath();
    }

    private void DrawPath() => (pathRender.To, pathRender.Color) = (moveTargetPoint - Position, PathLine.ColorOf(isShowAttackPlayerIsland));

    private void ShowAttack(GameIsland? island, int endTime)
    {
        TargetIsland = island?.id ?? 0;
        island?.ShowWarState(endTime + GSWorld.PeriodsOfYear);
        if (isShowAttackPlayerIsland)
        {
            scene.ShowRedBox(WarningTime);
        }
    }
}
