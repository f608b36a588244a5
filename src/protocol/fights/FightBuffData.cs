namespace vrel.game;

/// <summary>A buff taking effect; a change and its outcome are set only when it changes that value.</summary>
[Record]
public sealed partial class FightBuffData
{
    public partial int buffId { get; set; }      // BuffInfo id
    public partial int changeHP { get; set; }    // negative for damage, positive for healing
    public partial int hp { get; set; }          // life after it
    public partial int changeMP { get; set; }
    public partial int mp { get; set; }
    public partial int changeSpirit { get; set; }
    public partial int spirit { get; set; }
}
