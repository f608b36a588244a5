/*
 * Writes an island to a save in two parts and reads it back. The stable part holds what the
 * constructor needs, so loading it makes the island; the volatile part is then read into that
 * island, and OnLoadFinish sets up what depends on both. No value is labelled in the stream, so
 * each reader has to take the values in the order and width in which its writer put them.
 */
namespace Cangming.World;

/// <summary>The island's blocks in a save.</summary>
partial class GSIsland
{
    public void SaveStableData(IWritableBuffer bw)
    {
        bw.WriteInt16(id);
        bw.WriteInt16(tmpl.id);
        bw.WriteInt16(col_min);
        bw.WriteInt16(row_min);
        bw.WriteUTF8(name);
    }

    public static GSIsland LoadStableData(IReadableBuffer br, GSWorld world)
    {
        var id = br.ReadInt16();
        var tmplId = br.ReadInt16();
        var tmpl = IslandTmpl.Find(tmplId) ?? throw GSWorld.MissingRow(nameof(IslandTmpl), tmplId);
        var x_min = br.ReadInt16();
        var z_min = br.ReadInt16();
        // The name was written last, so it is read only here, after both coordinates, although the
        // constructor takes it before them. A null name becomes an empty one.
        return new GSIsland(world, id, tmpl, br.ReadUTF8() ?? "", x_min, z_min);
    }

    public void SaveVolatileData(IWritableBuffer bw) => SaveBlock.Write(bw, this, static (bw, it) =>
    {
        bw.WriteInt32(it.hostActor);
        bw.WriteInt16(it.forceId);
        bw.WriteShortArray(it.oreCount);
        bw.WriteShortArray(it.oreMiningProgress);
        bw.WriteInt32(it.freeMortalsNum);
        bw.WriteInt32(it.reiki);
        bw.WriteBoolean(it.playerOpenedFov);
        if (it.force is { isPlayerForce: true })
        {
            bw.WriteBoolean(it.isAutoDispatch);
            bw.WriteByte(it.autoDispatchNum);
            bw.WriteBooleanFixedArray(it.autoDispatchLvLimit);
            bw.WriteBooleanFixedArray(it.autoDispatchRootLimit);
            bw.WriteShortFixedArray(it.autoDispatchLvNum);
        }

        it.buildMgr.EncodeAllBuild(bw);
    });

    /// <summary>What cannot be read is told in the log and stays as it was.</summary>
    public void LoadVolatileData(IReadableBuffer br) => world.ReadBlock(br, "岛屿", ReadVolatileData);

    public void SaveBuilds(IWritableBuffer bw) => buildMgr.EncodeAllBuild(bw);

    /// <summary>All versions that can be loaded keep their buildings alike.</summary>
    public void LoadBuilds(IReadableBuffer br, int dataVersion) => buildMgr.DecodeAllBuild(br);

    public void OnLoadFinish()
    {
        UpdateMaxActorNum();
        buildMgr.LoadInitAllBuild();
    }

    private void ReadVolatileData(IReadableBuffer br)
    {
        hostActor = br.ReadInt32();
        // The host force has to be set before the test for the player's family below, which
        // decides from it whether dispatch settings come next. A wrong answer would shift
        // everything read after it, the buildings included.
        SetHostForce(br.ReadInt16(), false);
        ReadOres(br, oreCount);
        ReadOres(br, oreMiningProgress);
        freeMortalsNum = br.ReadInt32();
        reiki = Math.Max(br.ReadInt32(), 0);    // events once took more than there was
        playerOpenedFov = br.ReadBoolean();
        if (force is { isPlayerForce: true })
        {
            isAutoDispatch = br.ReadBoolean();
            autoDispatchNum = br.ReadByte();
            br.ReadBooleanFixedArray(autoDispatchLvLimit);
            br.ReadBooleanFixedArray(autoDispatchRootLimit);
            br.ReadShortFixedArray(autoDispatchLvNum);
        }

        buildMgr.DecodeAllBuild(br);
    }

    private static void ReadOres(IReadableBuffer br, short[] ores)
    {
        var saved = br.ReadShortArray() ?? [];
        // A shorter saved array leaves the remaining ores as they were, and a longer one is cut
        // off: two saved values fill the first two levels only.
        saved.AsSpan(0, Math.Min(saved.Length, MaxOreLevel)).CopyTo(ores);
    }
}
