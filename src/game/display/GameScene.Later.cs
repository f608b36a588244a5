namespace Cangming.Game.Display;

/// <summary>The map of the running world.</summary>
public sealed partial class GameScene
{
    public static GameScene? Current { get; private set; }
    public static void InitSceneScript(object? context) => throw new NotImplementedException();
    public void InitWorldData(WorldData data) => throw new NotImplementedException();
    public void AddOrUpdateIsland(IslandData data) => throw new NotImplementedException();
    public void AddOrUpdateEntity(EntityData data) => throw new NotImplementedException();
    public void RemoveEntity(int id) => throw new NotImplementedException();
    public void MoveEntity(EntityMove data) => throw new NotImplementedException();
    public void EntityExploreRelicProgress(EntityRelicExploreProgress data) => throw new NotImplementedException();
    public void AddOrUpdateWar(FightTeamData data) => throw new NotImplementedException();
    public bool RemoveWar(int id) => throw new NotImplementedException();
    public void AddOrUpdateMoveActorAction(AddActorMove data) => throw new NotImplementedException();
    public bool RemoveMoveActorEvent(int actionId) => throw new NotImplementedException();
    public void UpdateSceneCamera() => throw new NotImplementedException();
    public void DoUpdate(Client.GameApp.UpdateContext context, float ct, float dt, int worldPassedTime) => throw new NotImplementedException();
    public void SetBackgroundMusicVolume() => throw new NotImplementedException();
}

public sealed class GameSceneLoader(SceneTmpl st, Action<object?> handler, object? context) : UI.LoadingView.LoadingTask
{
    public void OnTaskUpdate(UI.LoadingView.ProgressInfo progressInfo) => throw new NotImplementedException($"{st}{handler}{context}");
}
