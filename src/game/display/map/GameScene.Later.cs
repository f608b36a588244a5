namespace Cangming.Game.Display;

partial class GameScene
{
    public void AddOrUpdateEntity(EntityData data) => throw new NotImplementedException();
    public void RemoveEntity(int id) => throw new NotImplementedException();
    public void MoveEntity(EntityMove data) => throw new NotImplementedException();
    public void EntityExploreRelicProgress(EntityRelicExploreProgress data) => throw new NotImplementedException();
    public void AddOrUpdateWar(FightTeamData data) => throw new NotImplementedException();
    public bool RemoveWar(int id) => throw new NotImplementedException();
    public void AddOrUpdateMoveActorAction(AddActorMove data) => throw new NotImplementedException();
    public bool RemoveMoveActorEvent(int actionId) => throw new NotImplementedException();
    private void UpdateEntities() => throw new NotImplementedException();
    private void UpdateWars(float dt) => throw new NotImplementedException();
    private void UpdateMoveActorEvents(float dt) => throw new NotImplementedException();
}
