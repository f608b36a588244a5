namespace Cangming.Config;

/// <summary>The seas.</summary>
public sealed class SceneTmpl : MapTable<int, SceneTmpl>
{
    [Covers(1, 1), Between(1, short.MaxValue)] public int id;
    [Between(160, 1024)] public int width; // cells
    [Between(90, 1024)] public int height;
    [AtLeast(0)] public int createSmallNum; // islands scattered besides the fixed ones
    [AtLeast(0)] public int createCentreNum;
    [AtLeast(0)] public int createBigNum;
    [AtLeast(0)] public int npcForcesNum; // most good forces

    protected override int Key => id;
}
