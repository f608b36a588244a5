namespace Cangming.World;

/// <summary>The entity's block in a save.</summary>
partial class GSEntity
{
    public void SaveData(IWritableBuffer bw) => SaveBlock.Write(bw, this, static (bw, it) =>
    {
        bw.WriteInt32(it.id);
        bw.WriteNarrowUnsigned(it.tmplId);
        bw.WriteNarrowUnsigned(it.hostIsland?.id ?? 0);
        bw.WriteInt32(it.bornYear);
        bw.WriteNarrowUnsigned(it.x);
        bw.WriteNarrowUnsigned(it.z);
        if (it.tmpl.type == MonsterType)
        {
            it.SaveMonsterData(bw);
        }
        else if (it.tmpl.type == RelicType)
        {
            it.SaveRelicData(bw);
        }
    });

    /// <summary>Null when its kind is no longer in the game; what is wrong with one entity does not touch the next.</summary>
    public static GSEntity? LoadData(IReadableBuffer br, GSWorld world)
    {
        GSEntity? entity = null;
        world.ReadBlock(br, "海兽与遗迹", block =>
        {
            var id = block.ReadInt32();
            var tmplId = block.ReadInt16();
            var hostIsland = world.GetIsland(block.ReadInt16());
            var bornYear = block.ReadInt32();
            var row = EntityTmpl.Find(tmplId) ?? throw GSWorld.MissingRow(nameof(EntityTmpl), tmplId);
            entity = new GSEntity(world, row, id, hostIsland, bornYear, block.ReadInt16(), block.ReadInt16());
            if (row.type == MonsterType)
            {
                entity.LoadMonsterData(block);
            }
            else if (row.type == RelicType)
            {
                entity.LoadRelicData(block);
            }
        });
        return entity;
    }

    private void SaveMonsterData(IWritableBuffer bw)
    {
        bw.WriteNarrowUnsigned(moveTargetX);
        bw.WriteNarrowUnsigned(moveTargetZ);
        bw.WriteInt32(moveEndTime);
    }

    private void LoadMonsterData(IReadableBuffer br)
    {
        moveTargetX = br.ReadInt16();
        moveTargetZ = br.ReadInt16();
        moveEndTime = br.ReadInt32();
    }

    private void SaveRelicData(IWritableBuffer bw)
    {
        bw.WriteNarrowUnsigned(relicProgress);
        bw.WriteInt32(relicExploreStartTime);
        var count = Narrow.ToByte(relicExploreActors.Count);
        bw.WriteByte(count);
        for (var i = 0; i < count; i++)
        {
            bw.WriteInt32(relicExploreActors[i].id);
        }
    }

    private void LoadRelicData(IReadableBuffer br)
    {
        relicProgress = br.ReadInt16();
        relicExploreStartTime = br.ReadInt32();
        for (int count = br.ReadByte(); count > 0; count--)
        {
            if (world.FindActor(br.ReadInt32()) is not { IsDead: false } actor || relicExploreActors.Contains(actor))
            {
                continue;
            }

            relicExploreActors.Add(actor);

            // Those still on their way have their own journey.
            if (world.nowWorldTime >= relicExploreStartTime)
            {
                actor.x = x;
                actor.z = z;
                actor.SetState(GSConstants.EAST_Explore);
            }
        }
    }
}
