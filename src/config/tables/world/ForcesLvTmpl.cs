namespace Cangming.Config;

/// <summary>The power levels of forces, from the weakest on.</summary>
public sealed partial class ForcesLvTmpl : ListTable<ForcesLvTmpl>
{
    [Rising] public int id;
    [Rising] public int powerValue; // power below which the level holds
    [Filled] public string forcesType0 = ""; // titles
    [Filled] public string forcesType1 = "";
    [AtLeast(1)] public int transitionLingShi; // stones for a point of friendship
    public int marriageTransition;
    public int giftSuccess;
    public int marriageSuccess;
    [Unread] public int friendlyValuesReduce;
    [AtLeast(1)] public int addLingshiSuccess;
    public int addQualificationSuccess;
}
