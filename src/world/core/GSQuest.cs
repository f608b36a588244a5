/*
 * Ties one QuestTmpl row to a short counter that belongs to this quest alone. The row is shared,
 * fixed data, while the counter is the part that can change. The kinds of quest are numbered 1 to
 * 14, and each number has a check whose name ends like that of its constant, so a new kind needs
 * both.
 */
namespace Cangming.World;

/// <summary>One quest of the family and how far it is.</summary>
public sealed class GSQuest(QuestTmpl proto)
{
    public const int QET_CreateBuild = 1;
    public const int QET_BuildActor = 2;
    public const int QET_BuildProduce = 3;
    public const int QET_ForceActor = 4;
    public const int QET_LeaderRealm = 5;
    public const int QET_ShopBuy = 6;
    public const int QET_PlunderIsland = 7;
    public const int QET_IslandNum = 8;
    public const int QET_Explore = 9;
    public const int QET_Cangjingge = 10;
    public const int QET_ShopSellUp = 11;
    public const int QET_HaveBuild = 12;
    public const int QET_UseItem = 13;
    public const int QET_EquipItem = 14;

    public readonly QuestTmpl proto = proto;
    /// <summary>
    /// The cast keeps only the low 16 bits, so two rows stay distinct only while their ids fit a
    /// short: 32767 is the largest that comes through unchanged.
    /// </summary>
    public readonly short id = (short)proto.id;
    public short num;

    public void CheckCreateBuild(int value) => throw new NotImplementedException();
    public void CheckBuildActor(int value) => throw new NotImplementedException();
    public void CheckBuildProduce(int value) => throw new NotImplementedException();
    public void CheckForceActor(int value) => throw new NotImplementedException();
    public void CheckLeaderRealm(int value) => throw new NotImplementedException();
    public void CheckShopBuy(int value) => throw new NotImplementedException();
    public void CheckPlunderIsland() => throw new NotImplementedException();
    public void CheckIslandNum(int value) => throw new NotImplementedException();
    public void CheckExplore() => throw new NotImplementedException();
    public void CheckCangjingge() => throw new NotImplementedException();
    public void CheckShopSellUp() => throw new NotImplementedException();
    public void CheckHaveBuild(int value, int value2) => throw new NotImplementedException();
    public void CheckUseItem(int value, int value2) => throw new NotImplementedException();
    public void CheckEquipItem(int value) => throw new NotImplementedException();
}
