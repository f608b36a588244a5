namespace Cangming.World;

/// <summary>People who gather somewhere for a purpose.</summary>
public sealed class GSGatheringTeam(byte purpose, int purposeParam, int targeX, int targeZ)
{
    public const byte kPurposeAttackOtherIsland = 1;
    public const byte kPurposeExploreRelicEntity = 2;

    public readonly byte purpose = purpose;
    public readonly int purposeParam = purposeParam;
    public readonly int targeX = targeX;
    public readonly int targeZ = targeZ;
    public readonly List<GSActor?> actors = [];

    public void SaveData(IWritableBuffer bw) => SaveBlock.Write(bw, this, static (bw, it) =>
    {
        bw.WriteByte(it.purpose);
        bw.WriteInt32(it.purposeParam);
        bw.WriteNarrowUnsigned(it.targeX);
        bw.WriteNarrowUnsigned(it.targeZ);
        bw.WriteNarrowUnsigned(it.actors.Count);
        foreach (var actor in it.actors)
        {
            bw.WriteInt32(actor?.id ?? 0);
        }
    });

    /// <summary>With an empty entry for everybody who is no longer there; null when the block says nothing.</summary>
    public static GSGatheringTeam? LoadData(IReadableBuffer br, GSWorld world)
    {
        GSGatheringTeam? team = null;
        world.ReadBlock(br, "队伍", block =>
        {
            team = new GSGatheringTeam(block.ReadByte(), block.ReadInt32(), block.ReadInt16(), block.ReadInt16());
            for (var count = block.ReadInt16(); count > 0; count--)
            {
                team.actors.Add(world.FindActor(block.ReadInt32()));
            }
        });
        return team;
    }
}
