namespace Cangming.World;

/// <summary>One quest of the family and how far it is. Each kind counts one thing that happens in the family.</summary>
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

    private const int AnyIsland = -1;

    public readonly QuestTmpl proto = proto;
    public readonly short id = (short)proto.id;
    public short num;

    public void CheckCreateBuild(int value) => AddIfAsked(value, 1);
    public void CheckBuildActor(int value) => AddIfAsked(value, 1);
    public void CheckBuildProduce(int value) => AddIfAsked(value, 1);
    public void CheckForceActor(int value) => num = Narrow.ToShort(value);
    public void CheckLeaderRealm(int value) => num = Narrow.ToShort(value);
    public void CheckShopBuy(int value) => Add(value);
    public void CheckPlunderIsland() => Add(1);
    public void CheckIslandNum(int value) => AddIfAsked(proto.parameter == AnyIsland ? AnyIsland : value, 1);
    public void CheckExplore() => Add(1);
    public void CheckCangjingge() => Add(1);
    public void CheckShopSellUp() => Add(1);
    public void CheckHaveBuild(int value, int value2) => AddIfAsked(value, value2);
    public void CheckUseItem(int value, int value2) => AddIfAsked(value, value2);
    public void CheckEquipItem(int value) => num = Narrow.ToShort(value);

    /// <summary>Counts what happened, when it is what this quest counts.</summary>
    public void Check(int type, int value, int value2)
    {
        if (type != proto.type)
        {
            return;
        }

        switch (type)
        {
            case QET_CreateBuild: CheckCreateBuild(value); break;
            case QET_BuildActor: CheckBuildActor(value); break;
            case QET_BuildProduce: CheckBuildProduce(value); break;
            case QET_ForceActor: CheckForceActor(value); break;
            case QET_LeaderRealm: CheckLeaderRealm(value); break;
            case QET_ShopBuy: CheckShopBuy(value); break;
            case QET_PlunderIsland: CheckPlunderIsland(); break;
            case QET_IslandNum: CheckIslandNum(value); break;
            case QET_Explore: CheckExplore(); break;
            case QET_Cangjingge: CheckCangjingge(); break;
            case QET_ShopSellUp: CheckShopSellUp(); break;
            case QET_HaveBuild: CheckHaveBuild(value, value2); break;
            case QET_UseItem: CheckUseItem(value, value2); break;
            case QET_EquipItem: CheckEquipItem(value); break;
        }
    }

    private void Add(int count) => num = Narrow.ToShort(num + count);

    private void AddIfAsked(int value, int count)
    {
        if (value == proto.parameter)
        {
            Add(count);
        }
    }
}
