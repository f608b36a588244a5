/*
 * Writes and reads each building with its teams as a plain run of fields, so EncodeBuild and
 * DecodeBuild must keep the same order and types. Loading has two stages: DecodeAllBuild fills
 * buildMap with bare data, and LoadInitAllBuild later gives the effects back and sets the work
 * going. A team's startTime, endTime, speed and reikiCost are not in the save.
 */
namespace Cangming.World;

/// <summary>The buildings within the island's block of a save.</summary>
partial class GSBuildMgr
{
    public void EncodeAllBuild(IWritableBuffer bw)
    {
        bw.WriteInt16(buildMap.Count);
        foreach (var (_, build) in buildMap)
        {
            EncodeBuild(bw, build);
        }
    }

    public void EncodeBuild(IWritableBuffer bw, GSBuild build)
    {
        bw.WriteInt32(build.buildId);
        bw.WriteInt32(build.leaderId);
        bw.WriteInt32(build.typeId);
        bw.WriteInt32(build.x);
        bw.WriteInt32(build.y);
        bw.WriteInt32(build.guardId);
        bw.WriteInt32(build.resource);
        bw.WriteInt32(build.lvPoints);
        bw.WriteBoolean(build.autoSupplyReiki);
        bw.WriteBoolean(build.active);
        bw.WriteInt16(build.produceMap.Count);
        foreach (var (_, team) in build.produceMap)
        {
            bw.WriteInt32(team.teamId);
            bw.WriteIntFixedArray(team.actorId);
            // Work that is under way is saved as done up to now, without changing the team; where
            // GetWorkDone has no answer, the booked costTime is written.
            bw.WriteInt32(build.GetWorkDone(team) ?? team.costTime);
            bw.WriteInt32(team.produceId);
            bw.WriteBoolean(team.start);
            bw.WriteBoolean(team.costItem);
            bw.WriteInt32(team.plantId);
        }
    }

    public void DecodeAllBuild(IReadableBuffer br)
    {
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            // The id 0 only holds the place until DecodeBuild reads the real one, so the building
            // can enter the map only afterwards. An id that comes twice makes Add throw.
            var build = new GSBuild(island, 0);
            DecodeBuild(br, build);
            buildMap.Add(build.buildId, build);
        }
    }

    public void DecodeBuild(IReadableBuffer br, GSBuild build)
    {
        build.buildId = br.ReadInt32();
        build.leaderId = br.ReadInt32();
        build.typeId = br.ReadInt32();
        island.world.Known(BuildingInfo.Find(build.typeId), "建筑");
        build.x = br.ReadInt32();
        build.y = br.ReadInt32();
        build.guardId = br.ReadInt32();
        build.resource = br.ReadInt32();
        build.lvPoints = br.ReadInt32();
        build.autoSupplyReiki = br.ReadBoolean();
        build.active = br.ReadBoolean();
        for (var count = br.ReadInt16(); count > 0; count--)
        {
            var team = new GSProduceTeam { teamId = br.ReadInt32() };
            // Fills the array that the team already has, place by place.
            br.ReadIntFixedArray(team.actorId);
            team.costTime = br.ReadInt32();
            team.produceId = br.ReadInt32();
            team.start = br.ReadBoolean();
            team.costItem = br.ReadBoolean();
            team.plantId = br.ReadInt32();
            build.produceMap.Add(team.teamId, team);
        }

        // The counter is shared by all islands and must not fall behind an id that was read: at 5,
        // a building with id 7 lifts it to 7, and the next one built gets 8.
        maxCreateBuildId = Math.Max(maxCreateBuildId, build.buildId);
    }

    /// <summary>Everything is read: the buildings have their effects again, and work goes on.</summary>
    public void LoadInitAllBuild()
    {
        foreach (var (_, build) in buildMap)
        {
            if (BuildingInfo.Find(build.typeId) is { } row)
            {
                island.SetBuildEffect(build, row);
                build.Resume(row);
            }
        }

        // A second pass, so that every building with a row has its effects and has resumed before
        // the first cycle goes on.
        foreach (var (_, build) in buildMap)
        {
            build.ResumeCycle();
        }
    }
}
