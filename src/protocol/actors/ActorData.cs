namespace vrel.game;

/// <summary>One actor: a human, a monster or a pet. World to client on "GS.AddOrUpdateActor", whole or only what changed.</summary>
[Record]
public sealed partial class ActorData
{
    public partial int id { get; set; }
    public partial int tmplId { get; set; }                // UnitCreateTmpl
    public partial string? name { get; set; }
    public partial long faceValue { get; set; }            // human: byte i (lowest first) is the picture of face part i; else the one picture
    public partial int forceId { get; set; }               // 0 none
    public partial int islandId { get; set; }              // 0 none
    public partial int x { get; set; }                     // map column
    public partial int y { get; set; }                     // map row
    public partial int father { get; set; }                // actor id, 0 none; so too mother, spouse and master
    public partial int mother { get; set; }
    public partial List<int> children { get; }
    public partial int spouse { get; set; }
    public partial int master { get; set; }
    public partial bool isAttention { get; set; }          // followed by the player
    public partial bool autoEquip { get; set; }            // puts on better items by itself
    public partial bool autoProfessionLvUp { get; set; }   // moves on to the next profession level's product by itself
    public partial byte sex { get; set; }                  // 1 man, 2 woman
    public partial byte dead { get; set; }                 // 1 in the record that reports the death
    public partial byte position { get; set; }             // office: index in ForceData.positions + 1, 0 none
    public partial byte type { get; set; }                 // 1 human, 2 monster, 3 pet
    public partial short rank { get; set; }                // generation in the family, 0 guest disciple
    public partial short fightLevel { get; set; }          // FightingLvTmpl
    public partial short flair { get; set; }               // aptitude score
    public partial int merits { get; set; }
    public partial int exp { get; set; }                   // towards the next realm
    public partial int age { get; set; }                   // years
    public partial int realm { get; set; }                 // RoleState
    public partial int root { get; set; }                  // RoleSpiritRoot
    public partial int official { get; set; }              // unused
    [Initial(-1)] public partial int state { get; set; }   // 0 idle, 1 to 99 the building type worked in, 100 exploring, 101 expedition, 102 dispatched
    public partial int money { get; set; }                 // the actor's own
    public partial int fightExp { get; set; }              // towards the next fighting level
    public partial int learnSkillTypeId { get; set; }      // SkillInfo id under study, 0 none
    public partial int learnExp { get; set; }              // progress of the study
    public partial int loyalty { get; set; }               // 1 to 10000
    public partial int adVideoBuffNum { get; set; }        // advert boosts taken in this realm
    public partial List<int> pupils { get; }               // actor ids
    public partial List<ItemData> items { get; }           // in the bag
    public partial List<ItemData> equips { get; }          // worn
    public partial List<SkillData> skills { get; }
    public partial List<BuffData> buffs { get; }
    public partial List<int> attr { get; }                 // all attribute values, by AttrShowType
    public partial List<int> rootType { get; }             // elements of the spirit root
    public partial List<int> rootValue { get; }            // their strengths, parallel to rootType
    public partial int familyBlood { get; set; }           // BloodTmpl of the force, 0 none
    public partial List<BloodData> bloods { get; }         // the actor's own bloodlines
    public partial List<int> bloodTalents { get; }         // RoleTalent ids gained from bloodlines
    public partial List<int> talent { get; }               // RoleTalent ids
    public partial List<int> characters { get; }           // CharacterTmpl ids
    public partial List<int> produceProfessionId { get; }  // LifeProfessionInfo id of each profession's level
    public partial List<int> produceProfessionExp { get; } // parallel to produceProfessionId
    public partial List<int> completeEvents { get; }       // groups of the once-only events gone through
}
