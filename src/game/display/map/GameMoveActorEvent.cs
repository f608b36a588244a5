using Avalonia;

namespace Cangming.Game.Display;

/// <summary>Somebody's journey to another island or a relic.</summary>
public sealed class GameMoveActorEvent : GameVoyage
{
    public void InitData(GameScene scene, AddActorMove data)
    {
        Id = data.actionId;
        AddNewActor(scene, data);
        SetOut(data.startTime, data.endTime);
    }

    public void UpdateData(GameScene scene, AddActorMove data)
    {
        warActors.ForEach(it => it.ResetDestination(it.endPositon));
        if (FindActor(data.actorId) is { } boat)
        {
            boat.ResetDestination(scene.GetDestination(data.targetCol, data.targetRow));
        }
        else
        {
            AddNewActor(scene, data);
        }

        GoOn(data.startTime, data.endTime, scene.nowWorldTime);
    }

    public void AddNewActor(int actorId, string? name, Point start, Point target) => AddBoat(actorId).Init(actorId, name, start, target);

    public GameActorMoveShow? FindActor(int id) => FindBoat(id);

    private void AddNewActor(GameScene scene, AddActorMove data) =>
        AddNewActor(data.actorId, data.name, scene.GetDestination(data.startCol, data.startRow), scene.GetDestination(data.targetCol, data.targetRow));
}
