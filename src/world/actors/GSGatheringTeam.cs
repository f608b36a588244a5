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

    public void SaveData(IWritableBuffer bw) => throw new NotImplementedException();
    public static GSGatheringTeam? LoadData(IReadableBuffer br, GSWorld world, int dataVersion) => throw new NotImplementedException();
}
