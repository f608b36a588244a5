namespace Cangming.World;

/// <summary>The spirits of equipment, and how they grow.</summary>
partial class GSItemMgr
{
    /// <summary>0, or the number of the reason why the equipment gets no spirit.</summary>
    public int EquipSpirit(GSItem item) => throw new NotImplementedException();

    /// <inheritdoc cref="EquipSpirit(GSItem)"/>
    public int EquipSpirit(int itemId) => throw new NotImplementedException();
    public int GetSpiritDevelopNum() => throw new NotImplementedException();

    /// <summary>One period of growth for what the actor wears.</summary>
    public void UpdateSpiritDevelopExp() => throw new NotImplementedException();
    public void EquipSpiritLevelUp(GSItem item, EquipSpiritualTmpl proto) => throw new NotImplementedException();
    public void ChangeEquipName(int itemId, string? name) => throw new NotImplementedException();
    public void EquipSpriteDevelop(int itemId, bool isDevelop) => throw new NotImplementedException();

    /// <summary>People of other forces see to their spirits themselves.</summary>
    public void CheckAutoSpriteDevelop() => throw new NotImplementedException();
}
