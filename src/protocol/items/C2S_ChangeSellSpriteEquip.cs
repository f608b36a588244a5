namespace vrel.game.item;

/// <summary>Switches whether the yearly sale may take equipment with an awakened spirit.</summary>
[Record]
public sealed partial class C2S_ChangeSellSpriteEquip
{
    public partial bool auto { get; set; }
}
