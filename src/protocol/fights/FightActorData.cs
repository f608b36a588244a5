namespace vrel.game;

/// <summary>A fighter as it stands when the fight begins.</summary>
[Record]
public sealed partial class FightActorData
{
    public partial int id { get; set; }        // actor id; monsters count from 100000001
    public partial int typeId { get; set; }    // UnitCreateTmpl id of a monster or pet; 0 a cultivator
    public partial string? name { get; set; }
    public partial byte sex { get; set; }
    public partial int realm { get; set; }     // RoleState id
    public partial int hp { get; set; }
    public partial int hpMax { get; set; }
    public partial int mp { get; set; }
    public partial int mpMax { get; set; }
    public partial int spirit { get; set; }
    public partial float x { get; set; }       // place on the battlefield
    public partial float y { get; set; }
}
