namespace Cangming.Game.Display;

/// <summary>Creatures, armies and travellers, which the map doesn't draw yet.</summary>
partial class GameScene
{
    public void AddOrUpdateEntity(EntityData data)
    {
    }

    public void RemoveEntity(int id)
    {
    }

    public void MoveEntity(EntityMove data)
    {
    }

    public void EntityExploreRelicProgress(EntityRelicExploreProgress data)
    {
    }

    public void AddOrUpdateWar(FightTeamData data)
    {
    }

    public void RemoveWar(int id)
    {
    }

    public void AddOrUpdateMoveActorAction(AddActorMove data)
    {
    }

    public void RemoveMoveActorEvent(int actionId)
    {
    }
}
