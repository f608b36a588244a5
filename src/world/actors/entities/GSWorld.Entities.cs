namespace Cangming.World;

/// <summary>Monsters and relics on the sea.</summary>
partial class GSWorld
{
    private const int EntitySpace = 4;
    private const int EntityDistance = 5;
    private const int EntityPlaceTries = 30;

    public GSEntity? GetEntity(int entityId) => entities.FindLast(it => it.id == entityId);

    /// <summary>The latest one within the columns and rows, both ends included.</summary>
    public GSEntity? FindEntity(int c_min, int c_max, int r_min, int r_max) =>
        entities.FindLast(it => it.x >= c_min && it.x <= c_max && it.z >= r_min && it.z <= r_max);

    /// <summary>Puts a monster or relic on the sea, at 0, 0 anywhere; false without room.</summary>
    public bool AddGSEntity(int entityTmplId, GSIsland? hostIsland, int x, int z)
    {
        if (entities.Count > GAMECFG.Instance.gameWorldEntitiesMaxCount)
        {
            return false;
        }

        if (x == 0 && z == 0 && !FindEntityPlace(5, cols - 5, 15, rows - 12, out x, out z))
        {
            return false;
        }

        if (FindEntity(x - EntityDistance, x + EntityDistance, z - EntityDistance, z + EntityDistance) != null
            || EntityTmpl.Find(entityTmplId) is not { } row)
        {
            return false;
        }

        var entity = new GSEntity(this, row, GenEntityId(), hostIsland, nowWorldTimeYear, x, z);
        entities.Add(entity);
        entity.NotifyCanSeeMeForceAdd();
        return true;
    }

    /// <summary>Somewhere in the area with free water around it.</summary>
    internal bool FindEntityPlace(int colMin, int colMax, int rowMin, int rowMax, out int x, out int z) =>
        RandomSpace(colMin, colMax, rowMin, rowMax, EntitySpace, EntitySpace, out x, out z, EntityPlaceTries);
}
