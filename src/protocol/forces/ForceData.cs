namespace vrel.game;

/// <summary>The player's family. World to client, whole on "GS.InitForceData" and what changed on "GS.UpdateForceData".</summary>
[Record]
public sealed partial class ForceData
{
    public partial int id { get; set; }                          // 1 is the player's family
    public partial short tmplId { get; set; }                    // FamilyTmpl
    public partial string? familyGenealogy { get; set; }         // generation characters, one a generation, repeating
    public partial int actorLeaderId { get; set; }               // 0 none
    public partial int leaderServedTime { get; set; }            // world time at which the leader took office
    public partial short leaderGeneration { get; set; }          // 1 the founder, 2 the next leader …
    public partial int nextLeaderId { get; set; }                // successor named by the player, 0 none
    public partial byte level { get; set; }                      // unused
    public partial int homeCenterIslandId { get; set; }
    public partial int mortalsCount { get; set; }
    public partial int actorsCount { get; set; }
    public partial int islandsCount { get; set; }
    public partial int money { get; set; }                       // spirit stones
    public partial int wareSize { get; set; }                    // capacity of the warehouse
    public partial List<ItemData> items { get; }                 // in the warehouse
    public partial int exploreId { get; set; }                   // ExpeditionTmpl
    public partial List<int> exploreActors { get; }              // actor ids, the first leads
    public partial int exploreEndTime { get; set; }              // world time, 0 while none runs
    public partial int exploreCostTime { get; set; }             // work done towards ExpeditionTmpl.needTime
    public partial float exploreSpeed { get; set; }              // work done in one period, 0 while none runs
    public partial short shopRefreshTimes { get; set; }          // refreshes left
    public partial short shopSpecialTimes { get; set; }          // refreshes until the one with guaranteed goods
    public partial List<ForceForeignData> foreignData { get; }   // nothing fills it yet
    public partial bool autoExplore { get; set; }                // sets out again once the party has recovered
    public partial bool autoSellSpriteEquip { get; set; }        // may also sell equipment with an awakened spirit
    public partial bool autoEquip { get; set; }
    public partial bool autoRecruit { get; set; }                // takes in candidates who pass the filters below
    public partial List<bool> autoRecruitRoot { get; }           // by number of spirit-root elements - 1
    public partial List<bool> autoRecruitTalent { get; }         // by number of talents - 1
    public partial List<bool> autoRecruitAttentionRoot { get; }  // recruits to follow, by number of spirit-root elements - 1
    public partial short autoRecruitFlair { get; set; }          // lowest aptitude
    public partial short autoRecruitWuxin { get; set; }          // lowest comprehension
    public partial List<SkillLearnData> skillLearnData { get; }  // the 12 groups of the scripture pavilion
    public partial byte autoProduceTime { get; set; }            // 0 off; 1, 2, 3: every 1, 5, 10 years
    public partial List<bool> autoProduceBuildLimit { get; }     // by kind of production building
    public partial List<bool> autoProduceLvLimit { get; }        // by realm grade - 1
    public partial List<bool> autoProduceRootLimit { get; }      // by number of spirit-root elements - 1
    public partial List<PositionData> positions { get; }         // the 12 offices
    public partial List<shop.BuildShopSell> sellUpItems { get; } // standing sale orders
}
