namespace Cangming.Config;

/// <summary>The production professions, a row for each grade.</summary>
public sealed class LifeProfessionInfo : MapTable<int, LifeProfessionInfo>
{
    [Levels(1000, First = 0), Between(1000, 5999)] public int id;
    [Filled] public string name = "";
    [Filled] public string describe = "";
    public int lifeExe; // fills the grade
    [RowOfOrNone<MakingItemInfo>] public int lifeMakeId; // success with it raises the grade; 0: by itself
    public int needState;
    [RowOf<MakingItemInfo>] public int[] lifemakingId = [];
    [AsLongAs(nameof(lifemakingId))] public int[] lifemakingPro = [];
    [RowOf<MakingItemInfo>] public int[] lifemakingExpId = [];
    [AsLongAs(nameof(lifemakingExpId))] public int[] lifemakingExpValue = [];
    [Places(1)] public string lifeAddRemind = ""; // on reaching the next grade

    protected override int Key => id;
}
