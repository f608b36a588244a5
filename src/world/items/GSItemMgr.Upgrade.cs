namespace Cangming.World;

partial class GSItemMgr
{
    /// <summary>Turns equipment into its next better form. 0, or the number of the reason why not.</summary>
    public int EquipUpgrade(int itemId) => throw new NotImplementedException();
}
