namespace Cangming.Config;

/// <summary>The buildings, a row for each level.</summary>
public sealed class BuildingInfo : MapTable<int, BuildingInfo>
{
    [Levels(1000), Between(1001, 99999)] public int id;
    [Filled] public string name = "";
    [Filled] public string teamName = ""; // stands behind the island's name
    [Filled] public string describe = "";
    [AtLeast(0)] public int costMoney; // from nothing
    [AtLeast(0)] public int upgradeMoney; // to this level
    [Between(0, 5)] public int needSpirit; // ore of the island
    [RowOfOrNone<ItemTmpl>] public int needItem1;
    [NeededWith(nameof(needItem1))] public int needItemNum1;
    [RowOfOrNone<ItemTmpl>] public int needItem2;
    [NeededWith(nameof(needItem2))] public int needItemNum2;
    [RowOfOrNone<ItemTmpl>] public int needItem3;
    [NeededWith(nameof(needItem3))] public int needItemNum3;
    [Entries(2, OrNone = true), RowOf<MakingItemInfo>] public int[] buildingId = []; // first and last recipe
    [AtLeast(1), SameOnAllLevels] public int width; // building cells
    [AtLeast(1), SameOnAllLevels] public int height;
    [AtLeast(1)] public int buildingRes;
    [AtLeast(0)] public int forcesMaxBuilding;
    [AtLeast(0)] public int IslandMaxBuilding;
    public int layerValue; // lower is drawn behind
    [Between(0, 3)] public int site; // where an island starts with it
    [AtLeast(0), NotAbove(nameof(maxPeople))] public int minPeople;
    [Between(0, 3)] public int maxPeople;
    [AtLeast(0)] public int reikiMaxLimit;
    [AtLeast(0)] public int reikiRecover;
    [AtLeast(0)] public int reikiCost;
    [Between(0, 30000)] public int gridNumber; // warehouse places; a force has those of its largest
    [AtLeast(0)] public int resourceReservesMax;
    [AtLeast(0)] public int resourceAdd; // 0: it vanishes when empty
    public int skillsAdd; // percent
    [RowOfOrNone<BuffInfo>] public int buffAdd; // for its workers
    [Between(0, 1)] public int isUpgrade;
    [RowOfOrNone<BuffInfo>] public int islandBuff;
    [Entries(6, OrNone = true), NotAbove(nameof(sellItemMax))] public int[] sellItemMin = []; // a year, by grade from 1
    [AsLongAs(nameof(sellItemMin))] public int[] sellItemMax = [];
    [Between(0, 1)] public int oneKeyUpgrade;
    [RowOfOrNone<LifeProfessionInfo>] public int lifeProfessionId;
    [AtLeast(0)] public int efficiencyRatio; // percent of its workers' skill that it lends
    [BuildingKind] public int affectBuildingId; // kind that it helps
    [Reward] public int dismantleReward;
    [AtLeast(0)] public int dismantleLingShi;
    [AtLeast(0)] public int needPoints; // of the dead, to rise by itself
    [RowOf<ItemTmpl>] public int[] useItem = [];

    protected override int Key => id;

    /// <summary>The goods that it takes to put up, to raise to this level or to repair.</summary>
    public IEnumerable<(int Item, int Num)> Needs() =>
        new[] { (needItem1, needItemNum1), (needItem2, needItemNum2), (needItem3, needItemNum3) }.Where(static need => need.Item1 > 0);
}
