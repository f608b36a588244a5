namespace Cangming.Config;

/// <summary>Formations that would guard an island. The game has none yet.</summary>
public sealed class UnitedArray : ListTable<UnitedArray>
{
    [Unread] public int id;
    [Unread] public string name = "";
    [Unread] public int lv;
    [Unread] public int defense;
    [Unread] public int costMoney;
    [Unread] public string costItem = "";
    [Unread] public string costItemNum = "";
    [Unread] public int propertyId;
    [Unread] public string text = "";
    [Unread] public float repairMoney;
    [Unread] public int roleAttributeId;
}
