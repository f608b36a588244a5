namespace Cangming.Game.Display;

/// <summary>Monsters and relics.</summary>
partial class GameScene
{
    private readonly List<GameEntity> entities = [];

    /// <summary>Monsters on their way to an island of the family.</summary>
    public IEnumerable<GameEntity> Raiders => entities.Where(it => it.moveEndTime > 0 && it.isShowAttackPlayerIsland);

    public GameEntity? GetEntity(int id) => entities.FindLast(it => it.id == id);

    public GameEntity AddOrUpdateEntity(EntityData data)
    {
        if (GetEntity(data.id) is { } entity)
        {
            entity.UpdateData(data);
            return entity;
        }

        entity = new GameEntity { Name = $"{data.id}" };
        entity.Init(this, data);
        entities.Add(entity);
        return entity;
    }

    public void RemoveEntity(int id) => Remove(entities, GetEntity(id));

    public void MoveEntity(EntityMove data) => GetEntity(data.id)?.StartMove(data);

    public void EntityExploreRelicProgress(EntityRelicExploreProgress data) => GetEntity(data.relicEntityId)?.StartExplore(data);

    private static bool Remove<T>(List<T> list, T? node) where T : Node
    {
        node?.Destroy();
        return node is not null && list.Remove(node);
    }

    private void UpdateEntities(int now) => entities.ForEach(it => it.OnSceneUpdate(now));
}
