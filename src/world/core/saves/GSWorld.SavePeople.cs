namespace Cangming.World;

/// <summary>The forces, islands, people and things of a save: how each part is written, and read again.</summary>
partial class GSWorld
{
    private void SaveForcesAndIslands()
    {
        buf.WriteInt16(forces.Count);
        foreach (var force in forces.Values)
        {
            buf.WriteInt16(force.id);
            force.SaveVolatileData(buf);
        }

        buf.WriteInt16(islands.Count);
        foreach (var island in islands.Values)
        {
            buf.WriteInt16(island.id);
            island.SaveVolatileData(buf);
        }
    }

    private void LoadForcesAndIslands(ByteBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var forceId = br.ReadInt16();
            (GetForce(forceId) ?? throw MissingRow(nameof(GSForce), forceId)).LoadVolatileData(br);
        }

        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var islandId = br.ReadInt16();
            (GetIsland(islandId) ?? throw MissingRow(nameof(GSIsland), islandId)).LoadVolatileData(br);
        }
    }

    private void SaveActors()
    {
        // The dead stay in the list until the next period.
        buf.WriteInt16(actors.Count(static it => !it.IsDead));
        for (var i = actors.Count - 1; i >= 0; i--)
        {
            if (!actors[i].IsDead)
            {
                actors[i].SaveData(buf);
            }
        }
    }

    private void LoadActors(ByteBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            if (GSActor.LoadData(br, this) is { } actor)
            {
                AddActor(actor);
                actorIdGen = Math.Max(actorIdGen, actor.id);
            }
        }
    }

    private void SaveEntities()
    {
        buf.WriteNarrowUnsigned(entityIdGen);

        // So does a beaten monster.
        buf.WriteInt16(entities.Count(static it => !it.IsDestoryed));
        for (var i = entities.Count - 1; i >= 0; i--)
        {
            if (!entities[i].IsDestoryed)
            {
                entities[i].SaveData(buf);
            }
        }
    }

    private void LoadEntities(ByteBuffer br)
    {
        entityIdGen = br.ReadInt16();
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            if (GSEntity.LoadData(br, this) is { } entity)
            {
                entities.Add(entity);
                entityIdGen = Math.Max(entityIdGen, entity.id);
            }
        }
    }
}
