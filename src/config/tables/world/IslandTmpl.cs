namespace Cangming.Config;

/// <summary>The kinds of islands.</summary>
public sealed partial class IslandTmpl : MapTable<int, IslandTmpl>
{
    [Covers(1, 1), Between(1, short.MaxValue)] public int id; // 1: the player's first
    [AtLeast(1)] public int islandType; // tab of the island list
    [Filled] public string islandName = "";
    [WithoutGaps(0)] public int staticRes; // picture and layout
    [AtLeast(0)] public int dynamicRes; // from 1 on a model on the map
    [AtLeast(1)] public int width; // cells
    [AtLeast(1)] public int height;
    [AtLeast(0)] public int weight;
    [Unread] public int spiritWeight;
    [Unread] public int mineraWeight;
    [AtLeast(1), NotAbove(nameof(maxPeopleNum))] public int minPeopleNum; // mortals
    public int maxPeopleNum;
    [Between(1, 50)] public int fov;
    [Unread] public int[] buildingLimit = [];
    [RowOf<BuildingInfo>] public int[] buildingInitialId = [];
    [AsLongAs(nameof(buildingInitialId)), Between(0, 10000)] public int[] buildingInitialPro = [];
    [RowOfOrNone<MonsterGroup>] public int monsterGroupId; // defends it while nobody does
    [GroupsOf(2)] public int[] resourceSite1 = []; // centres of building places, in the units of a building's x and y
    [GroupsOf(2)] public int[] resourceSite2 = [];
    [GroupsOf(2)] public int[] resourceSite3 = [];
    [RowOf<BuildingInfo>] public int[] buildingConcealId = []; // hidden at first
    [AsLongAs(nameof(buildingConcealId)), Between(0, 10000)] public int[] buildingConcealPro = [];
    [Unread] public int[] resourceSite4 = [];
    [Unread] public int[] resourceSite5 = [];
    [Covers(1, 3), Between(1, 3)] public int islandSizeType; // small, middle, large
    [GroupsOf(4), MostEntries(124), RowOf<RoleState>(Place = 0), RowOf<RoleState>(Place = 1)]
    public int[] supplementManpower = []; // lowest realm, highest realm, refilled to, kept
    public int islandPower; // while nobody owns it
    [MostEntries(5)] public int[] automaticDispatch = [];
    [Unread] public int supplementMaxRealm;

    protected override int Key => id;
}
