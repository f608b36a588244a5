namespace Cangming.World;

/// <summary>Monsters and relics on the sea.</summary>
partial class GSWorld
{
    public GSEntity? GetEntity(int entityId) => entities.FindLast(it => it.id == entityId);
}
