namespace Cangming.World;

/// <summary>Monsters and relics on the sea.</summary>
partial class GSWorld
{
    public GSEntity? GetEntity(int entityId) => entities.FindLast(it => it.id == entityId);

    /// <summary>The latest one within the columns and rows, both ends included.</summary>
    public GSEntity? FindEntity(int c_min, int c_max, int r_min, int r_max) =>
        entities.FindLast(it => it.x >= c_min && it.x <= c_max && it.z >= r_min && it.z <= r_max);
}
