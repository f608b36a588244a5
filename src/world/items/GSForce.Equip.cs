namespace Cangming.World;

partial class GSForce
{
    /// <summary>Whether new members put better equipment on by themselves.</summary>
    public bool autoEquip { get; internal set; }

    public void ChangeAutoEquip(bool auto)
    {
        if (auto != autoEquip)
        {
            autoEquip = auto;
            PushForceUpdateData(data => data.autoEquip = auto);
        }
    }
}
