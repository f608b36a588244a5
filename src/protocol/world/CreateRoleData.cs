namespace vrel.game;

/// <summary>The player's choices for a new game.</summary>
[Record]
public sealed partial class CreateRoleData
{
    public partial string? shortName { get; set; }     // the founder's given name
    public partial string? surname { get; set; }
    public partial int sex { get; set; }               // 1 man, 2 woman
    public partial string? genealogy { get; set; }     // generation characters, one a generation, repeating
    public partial int blood { get; set; }             // BloodTmpl of the family
    public partial long faceValue { get; set; }        // byte i (lowest first) is the picture of face part i
    public partial byte difficultyLevel { get; set; }  // 0 to 3
    public partial List<int> talents { get; }          // RoleTalent ids, at most 5
    [Length(4)] public partial int[] initAttr { get; } // points spread on the attribute page
    public partial List<int> select { get; }           // FamilyStart ids
}
