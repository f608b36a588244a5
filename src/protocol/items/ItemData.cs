namespace vrel.game;

/// <summary>One item or stack. World to client on "GS.AddItem" and within the records of its holders.</summary>
[Record]
public sealed partial class ItemData
{
    public partial int id { get; set; }
    public partial int itemTmplId { get; set; }              // ItemTmpl id
    public partial int num { get; set; }                     // size of the stack, or uses left
    public partial short pos { get; set; }                   // 0 in a bag or warehouse; 1 to 10 worn on that part
    public partial int playerId { get; set; }                // actor who holds it; 0 when in a warehouse
    public partial int forceId { get; set; }                 // force whose warehouse holds it; 0 when with an actor
    public partial int score { get; set; }                   // rating
    public partial int spriteExp { get; set; }               // towards the next spirit level
    public partial byte spriteLv { get; set; }               // EquipSpiritualTmpl id; 0 not awakened
    public partial bool spriteDevelop { get; set; }          // its spirit grows while it is worn
    public partial string? name { get; set; }                // given by the player
    public partial List<AttEffectData> att { get; }          // rolled when it was made
    public partial List<AttEffectData> spriteAtt { get; }    // won with spirit levels
}
