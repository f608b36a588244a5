/*
 * Runs one group of rules at a time over tiny tables in memory and expects a single finding with
 * the given words. Four data sets feed the one test method, and each entry holds the rule method,
 * a part of the expected finding and the tables. SmallContent turns the tables into JSON files,
 * runs the rule and puts the file's path in front of what it found. Many entries set a sound row
 * beside the faulty one, so they also show what the rule lets pass. The helpers at the end supply
 * rows that a rule demands but that are not the point of the case.
 */
using Cangming.Checker.Tables;
using Cangming.Config;

namespace Cangming.Checker.Tests;

/// <summary>Rules that need more than one column or table: small tables with one fault each.</summary>
public class TableRuleTests
{
    /// <summary>
    /// A fight skill that SkillInfoRules accepts as it stands. It serves as the sound half of
    /// several cases: a person who owns 200101 has a basic attack, and its skillPriority of 99 is
    /// the bar that other fight skills must stay below, so a second skill with 99 makes the rule
    /// complain about this row. Changing a value here can add a finding to each case that uses it,
    /// and those cases allow only one.
    /// </summary>
    private const string BasicAttack =
        """{"id":200101,"name":"寻常一击","skillCategory":2,"skillType":1,"skillActionId":1,"skillPriority":99,"damegePro":[10000],"damageType":1,"maxTarget":1,"targetLimit":128,"skillDistance":1000}""";

    /// <summary>
    /// Two rows with a comma between them: level 100101 leads to 100102, which names no next level
    /// and so ends the chain. A person who owns only 100101 points to a skill that exists but is no
    /// basic attack, which leaves the lack of one as the only fault.
    /// </summary>
    private const string Method = """{"id":100101,"skillCategory":1,"nextSkillId":100102},{"id":100102,"skillCategory":1}""";

    /// <summary>
    /// Single fails on no finding and on two, so the tables of a case must satisfy all other checks
    /// of the same rule method. Contains then looks for the expected words anywhere in the finding,
    /// which begins with the file's path; that is how the cases of TableFileRules can expect a
    /// path. When a rule gains a check, cases here may fail until their rows meet it.
    /// </summary>
    [Theory, MemberData(nameof(People)), MemberData(nameof(Fights)), MemberData(nameof(Things)), MemberData(nameof(World))]
    public void A_fault_is_told_once(Action<Content> rules, string expected, (string, string)[] tables) =>
        Assert.Contains(expected, Assert.Single(SmallContent.Findings(rules, tables)));

    /// <summary>
    /// Some cases need working out. Talent 5 gets sexLimit 1 by replacing text, so sex 2 keeps only
    /// 4 of the 5 talents. Picture 1 covers scores up to 50 for both sexes and picture 2 goes on
    /// from 51 for sex 1 only, so the first gap is sex 2 at 51. The rules [1,3,6,5,1,3] are two
    /// groups of three that begin with realms 1 and 5; the only person has state 1, so 5 is named.
    /// For needSkillId 5, the one owner of a skill of quality 5 has no weight, and the finding
    /// still comes.
    /// </summary>
    public static TheoryData<Action<Content>, string, (string, string)[]> People => new()
    {
        { RoleStateRules.Check, "2, stateLv 2: must be 1 for realm 2", [("RoleState", """{"id":2,"stateLv":2,"skillAddExp":1,"forcesIntegral":1}""")] },
        { RoleStateRules.Check, "life 80: must be above the ages", [("RoleState", """{"id":0,"stateLv":1,"life":80}"""), ("UnitCreateTmpl", """{"id":2,"maxAge":80},{"id":3,"maxAge":90}""")] },
        {
            RoleStateRules.Check, "needSkillId 5: binds everybody",
            [
                ("RoleState", """{"id":0,"stateLv":1,"needSkillId":4},{"id":1,"stateLv":1,"skillAddExp":1,"forcesIntegral":1,"needSkillId":5}"""),
                ("UnitCreateTmpl", """{"id":2,"stateMax":5,"weight":1,"ownSkill":[100101]},{"id":3,"ownSkill":[100201]}"""),
                ("SkillInfo", """{"id":100101,"skillQuality":4},{"id":100201,"skillQuality":5}"""),
            ]
        },
        { RoleTalentRules.Check, "spiritRootId (left out): must be written in every row", [("RoleTalent", FiveTalents("""{"id":6}"""))] },
        { RoleTalentRules.Check, "id 2001: must be 1 to 999", [("RoleTalent", FiveTalents("""{"id":2001,"spiritRootId":-1}"""))] },
        { RoleTalentRules.Check, "5 ordinary talents for sex 2 that do not exclude each other, not 4", [("RoleTalent", FiveTalents().Replace("\"id\":5,", "\"id\":5,\"sexLimit\":1,"))] },
        { BreakChanceRules.Check, "attrValueId 2: must not change attribute 19", [("RoleTalent", """{"id":1,"attrValueId":1},{"id":2,"attrValueId":2}"""), ("RoleAttributeUp", """{"id":1,"attributeType":[20]},{"id":2,"attributeType":[6,19]}""")] },
        { BreakChanceRules.Check, "attrValueId 2: must not change attribute 19", [("CharacterTmpl", """{"id":1,"attrValueId":2}"""), ("RoleAttributeUp", """{"id":2,"attributeType":[19]}""")] },
        { BreakChanceRules.Check, "attributeType1 19: must not change attribute 19", [("EquipGenerateInfo", """{"id":1,"attributeType1":19},{"id":2,"attributeType1":6}""")] },
        { RoleSpiritRootRules.Check, "spiritRootRange [1]: must have at least 2 entries", [("RoleSpiritRoot", """{"id":1,"spiritRootNum":2,"spiritRootRange":[1]}""")] },
        { HeaderImageRules.Check, "layer 0 has no picture for sex 2 with the score 51", [("HeaderImage", """{"id":1,"resId":1,"maxFaceScore":50},{"id":2,"resId":2,"minFaceScore":51,"maxFaceScore":32767,"sex":1}""")] },
        { HeaderImageRules.Check, "resId 1: belongs to layer 0 already", [("HeaderImage", """{"id":1,"resId":1,"maxFaceScore":32767},{"id":2,"resId":1,"partId":1,"maxFaceScore":32767}""")] },
        { UnitAttrTmplRules.Check, "6 攻击, score (left out): must be at least 1", [("UnitAttrTmpl", """{"id":6,"name":"攻击"},{"id":12,"name":"气血","score":1}""")] },
        { NameRules.Check, "18 different characters, not 2", [("SecondName", """{"name":"云山"},{"name":"云海"},{"name":"海"}""")] },
        { NameRules.Check, "name \"你\": makes a refused word of textFilter.txt with the surname 操", [("SurName", """{"surName":"操"}"""), ("MaleName", Names("你")), ("texts/textFilter.txt", "操你\n")] },
        { UnitCreateTmplRules.Check, "stateMax 9: must be below state, such as -1: the founder", [("UnitCreateTmpl", """{"id":0,"eventType":1,"state":1,"stateMax":9}""")] },
        { UnitCreateTmplRules.Check, "ownSkill [100101]: must hold a basic attack", [("UnitCreateTmpl", """{"id":2,"eventType":1,"ownSkill":[200101]},{"id":3,"eventType":1,"ownSkill":[100101]}"""), ("SkillInfo", $"{BasicAttack},{Method}")] },
        { UnitCreateTmplRules.Check, "skillState of at most 3, or it can't be learnt here", [("UnitCreateTmpl", """{"id":2,"eventType":1,"state":3,"ownSkill":[200101],"bornSkillId":[100101]}"""), ("SkillInfo", BasicAttack + """,{"id":100101,"skillCategory":1,"skillState":4}""")] },
        { UnitCreateTmplRules.Check, "godswornCreateRules [1,3,6,5,1,3]: UnitCreateTmpl must have a person with this state and a weight for each realm that a group begins with; 5 has none", [("FamilyTmpl", """{"id":1,"godswornCreateRules":[1,3,6,5,1,3]}"""), ("UnitCreateTmpl", """{"id":2,"eventType":1,"state":1,"stateMax":9,"weight":1}""")] },
    };

    /// <summary>
    /// Trigger 4 has the probability 3000 of 10000, so the description must say 三成, three tenths,
    /// before its buff; trigger 2 has 10000 and needs no such word. Skill 200301 words both
    /// rightly, while 200201 leaves the chance out. For buffs, targetLimit 2 lacks the 1 that is
    /// needed once an item gives the buff to its own user. Text 1041 has the places {0} and {1},
    /// which pass in fightText but not in otherText, though both columns name the same text. A
    /// ReadyTime of 0.5 passes and 1 does not, so the share must stay below the whole.
    /// </summary>
    public static TheoryData<Action<Content>, string, (string, string)[]> Fights => new()
    {
        { SkillInfoRules.Check, "nextSkillId 100103: must be 0, as this is the top level", [("SkillInfo", """{"id":100101,"skillCategory":1,"nextSkillId":100102},{"id":100102,"skillCategory":1,"nextSkillId":100103}""")] },
        { SkillInfoRules.Check, "id 200102: a fight skill has one level only", [("SkillInfo", """{"id":200101,"skillCategory":2,"nextSkillId":200102},{"id":200102,"skillCategory":2}""")] },
        { SkillInfoRules.Check, "skillPriority 99: must be above that of all other fight skills", [("SkillInfo", $$"""{{BasicAttack}},{"id":200201,"skillCategory":2,"skillType":1,"skillActionId":1,"skillPriority":99}""")] },
        { SkillInfoRules.Check, "skillDistance (left out): must be above 0, or each entry of damegeRange", [("SkillInfo", """{"id":200201,"skillCategory":2,"damegePro":[1],"damageType":1,"maxTarget":1,"targetLimit":128}""")] },
        { SkillInfoRules.Check, "isForgotten (left out): must be 1 for a skill that a method brings", [("SkillInfo", """{"id":100101,"skillCategory":1,"activationSkillId":[200201]},{"id":200201,"skillCategory":2}""")] },
        {
            SkillInfoRules.Check, "must say 三成附「破甲」",
            [
                ("SkillInfo", """{"id":200201,"skillDescribe":"（附「破甲」）","triggerId":[4],"triggerBuff":[1]},{"id":200301,"skillDescribe":"（三成附「破甲」，附「灼伤」）","triggerId":[4,2],"triggerBuff":[1,2]}"""),
                ("TriggerInfo", """{"id":2,"probability":10000},{"id":4,"probability":3000}"""), ("BuffInfo", """{"id":1,"name":"破甲"},{"id":2,"name":"灼伤"}"""),
            ]
        },
        { SkillActionTmplRules.Check, "ReadyTime 1: must be a share", [("SkillActionTmpl", """{"id":1,"ReadyTime":0.5},{"id":2,"ReadyTime":1}""")] },
        { TriggerInfoRules.Check, "stateParam1 9: must be a row of BuffInfo", [("TriggerInfo", """{"id":1,"stateType":9,"stateParam1":1},{"id":2,"stateType":9,"stateParam1":9}"""), ("BuffInfo", """{"id":1}""")] },
        { MonsterGroupRules.Check, "the chances pro1 to pro5 must sum to 10000, not 9000", [("MonsterGroup", """{"id":1,"monsterId1":[1],"pro1":10000},{"id":2,"monsterId1":[1],"pro1":9000}""")] },
        { BuffInfoRules.Check, "targetLimit 2: must contain 1, as the actor gets the buff from itself: ItemTmpl 100001 止血散, buffId gives it", [("BuffInfo", """{"id":1,"maxNum":1,"targetLimit":2}"""), ("ItemTmpl", """{"id":100001,"name":"止血散","buffId":1}""")] },
        { BuffInfoRules.Check, "both have it", [("BuffInfo", """{"id":1,"time":-1,"maxNum":1,"targetLimit":1}"""), ("BuildingInfo", """{"id":5001,"buffAdd":1},{"id":5002,"buffAdd":1}""")] },
        { ExpeditionTmplRules.Check, "otherText [1041]: the text Expedition_1041 may have no places", [("ExpeditionTmpl", """{"id":1,"fightText":[1041],"otherText":[1041]}"""), ("texts/textConfig.txt", "Expedition_1041:{0}遇上了{1}。")] },
    };

    /// <summary>
    /// In the ItemSources case six items exist. 100001 comes from a recipe, 100004 from the merit
    /// shop and 100006 from an event; 100002 and 100003 come from goods3 through RewardInfo 2 and
    /// RewardGroup 7. 100005 lies only in group 8, which no reward names, so nobody can get it.
    /// Building 11002 has cost 100 + 50 = 150 in all, so a refund of 150 is too much, while 99 of
    /// 100 passes one level earlier. At a price of 9999, a salePrice of 1999 needs no sellRemind
    /// and 2000 does. Items that a recipe needs must have it too.
    /// </summary>
    public static TheoryData<Action<Content>, string, (string, string)[]> Things => new()
    {
        { ItemTmplRules.Check, "salePrice 9: must be below price, 9", [("ItemTmpl", """{"id":100001,"price":9,"salePrice":8},{"id":100002,"price":9,"salePrice":9}""")] },
        { ItemTmplRules.Check, "100002, sellRemind (left out): must be 1", [("ItemTmpl", """{"id":100001,"price":9,"sellRemind":1},{"id":100002,"price":9},{"id":100003,"price":9}"""), ("MakingItemInfo", """{"id":7011,"needItem":[100001,100002]}""")] },
        { ItemTmplRules.Check, "100002, sellRemind (left out): must be 1", [("ItemTmpl", """{"id":100001,"price":9999,"salePrice":1999},{"id":100002,"price":9999,"salePrice":2000}""")] },
        {
            ItemTmplRules.Check, "must say what the top level of its skill gives: 攻击+9%",
            [
                ("ItemTmpl", """{"id":106001,"price":1,"type":6,"skillId":100101,"describe":"学满：攻击+9%"},{"id":106002,"price":1,"type":6,"skillId":100101,"describe":"学满：攻击+5%"}"""),
                ("SkillInfo", """{"id":100101,"nextSkillId":100102,"skillDescribe":"（攻击+5%）"},{"id":100102,"skillDescribe":"（攻击+9%）"}"""),
            ]
        },
        { ItemTmplRules.Check, "makingId 7012: MakingItemInfo 7012 must have this item as its first needItem", [("ItemTmpl", """{"id":104001,"price":1,"sellRemind":1,"type":8,"itemValue":7001,"makingId":7011},{"id":104002,"price":1,"type":8,"itemValue":7001,"makingId":7012}"""), ("MakingItemInfo", """{"id":7011,"needItem":[104001]},{"id":7012,"needItem":[104001]}""")] },
        {
            ItemSources.Check, "id 100005: nobody can get it",
            [
                ("ItemTmpl", string.Join(',', Enumerable.Range(100001, 6).Select(id => $$"""{"id":{{id}}}"""))),
                ("MakingItemInfo", """{"id":1,"successfulReward":100001}"""), ("StoreInfo", """{"id":1,"goods3":2}"""), ("TdStoreInfo", """{"id":1,"itemId":100004}"""),
                ("EventTmpl", """{"id":1,"execFunc":[3,1,0,0,1,100006,0,0]}"""),
                ("RewardInfo", """{"id":2,"itemReward":[7]}"""), ("RewardGroup", """{"id":7,"itemID":[100002,100003]},{"id":8,"itemID":[100005]}"""),
            ]
        },
        { EquipmentRules.Check, "nextEquipId 102002: must be equipment of the same equipmentParts", [("ItemTmpl", """{"id":102001,"type":3,"equipmentParts":1,"nextEquipId":102002},{"id":102002,"type":3,"equipmentParts":2}""")] },
        { EquipmentRules.Check, "in group 4 the chances must sum to 10000, not 9990", [("EquipGenerateInfo", """{"id":1,"groupId":3,"probability":5000},{"id":2,"groupId":4,"probability":9990}""")] },
        { EquipmentRules.Check, "may have no place beyond {0}", [("EquipPromoteTmpl", """{"id":1,"costItem":[1],"describe1":"{0}/5 {1}/5"}""")] },
        { BuildingInfoRules.Check, "costMoney 50: must be 0: islands start with it", [("BuildingInfo", Kinds("""{"id":11001,"isUpgrade":1,"site":1,"costMoney":50}""")), ("IslandTmpl", """{"id":1,"buildingInitialId":[11001]}""")] },
        { BuildingInfoRules.Check, "dismantleLingShi 150: must be below what the building has cost up to this level, 150", [("BuildingInfo", Kinds("""{"id":11001,"isUpgrade":1,"costMoney":100,"dismantleLingShi":99},{"id":11002,"isUpgrade":1,"upgradeMoney":50,"dismantleLingShi":150}"""))] },
        { BuildingInfoRules.Check, "runs without people never makes MakingItemInfo 15012", [("BuildingInfo", Kinds("""{"id":15001,"isUpgrade":1,"buildingId":[15011,15012]}""")), ("MakingItemInfo", """{"id":15011},{"id":15012,"lifeProfessionId":1001}""")] },
        { MakingItemInfoRules.Check, "id 5099: must lie in the buildingId range of a building", [("BuildingInfo", """{"id":5001,"buildingId":[5011,5019]}"""), ("MakingItemInfo", """{"id":5011},{"id":5099}""")] },
        { MakingItemInfoRules.Check, "itemId 100002: must be something that its successfulReward gives, such as ItemTmpl 100001", [("MakingItemInfo", """{"id":5011,"itemId":100001,"successfulReward":1},{"id":5012,"itemId":100002,"successfulReward":1}"""), ("RewardInfo", """{"id":1,"itemReward":[7]}"""), ("RewardGroup", """{"id":7,"itemID":[100001]}""")] },
        { MakingItemInfoRules.Check, "must be that of ItemTmpl 101001 丹", [("MakingItemInfo", """{"id":5011,"itemId":101001,"itemName":"丹","describe":"安神"},{"id":5012,"itemId":101002,"itemName":"散","describe":"止血"}"""), ("ItemTmpl", """{"id":101001,"name":"丹","type":1,"describe":"提神"},{"id":101002,"name":"散","type":1,"describe":"止血"}""")] },
        { LifeProfessionInfoRules.Check, "lifeMakeId 6011: must be a recipe of the building that trains profession 1", [("LifeProfessionInfo", """{"id":1000,"lifeExe":1,"lifeMakeId":5011},{"id":1001,"lifeExe":1,"lifeMakeId":6011},{"id":2000},{"id":3000},{"id":4000},{"id":5000}"""), ("BuildingInfo", """{"id":5001,"buildingId":[5011,5011]},{"id":6001,"buildingId":[6011,6011]}"""), ("MakingItemInfo", """{"id":5011,"addProfession":1000},{"id":6011,"addProfession":2000}""")] },
        { RewardRules.Check, "itemPro [5000,4990]: the chances must sum to 10000", [("RewardGroup", """{"id":1,"itemPro":[5000,5000]},{"id":2,"itemPro":[5000,4990]}""")] },
        { StoreRules.Check, "must be 2147483647 in the last row", [("StoreInfo", """{"id":1,"years":360}""")] },
        { StoreRules.Check, "buildLv 3: must be a level of the merit shop", [("TdStoreInfo", """{"id":1,"buildLv":1},{"id":2,"buildLv":3}"""), ("BuildingInfo", """{"id":21001}""")] },
        {
            StoreRules.Check, "the shop hardly ever offers ItemTmpl 3",
            [
                ("StoreInfo", """{"id":1,"years":2147483647,"goods1":1}"""), ("RewardInfo", """{"id":1,"itemReward":[4,5]}"""),
                ("RewardGroup", """{"id":4,"itemID":[1,2,3],"itemPro":[3333,1667,5000]},{"id":5,"itemID":[1,2,3],"itemPro":[9000,900,100]}"""),
            ]
        },
        { HelpTmplRules.Check, "iconId [1]: must be rows of RoleTalent with iconType 2; 1 is none", [("HelpTmpl", """{"id":1,"iconType":1,"iconId":[1]},{"id":1,"iconType":2,"iconId":[1]}"""), ("ItemTmpl", """{"id":1}"""), ("RoleTalent", """{"id":2}""")] },
    };

    /// <summary>
    /// The sea has 160 × 90 = 14400 cells, a third of which is 4800; the islands' 4804 is 2 × 2
    /// plus four times 30 × 40, just over the limit. An island of 6 by 8 has a diagonal of 10, so a
    /// fov of 10 passes and 6 does not. Quest 4 needs a building for 100 stones, but a reward of 60
    /// to 200 gives only 60 for certain. An event at 9 lies within an exploreTime of 10, one at 10
    /// does not. Names of views are compared by case, so "shopview" is refused where "ShopView"
    /// passes.
    /// </summary>
    public static TheoryData<Action<Content>, string, (string, string)[]> World => new()
    {
        { AdvertisingTmplRules.Check, "trigEventType (left out): must be 216", [("AdvertisingTmpl", """{"id":0},{"id":2}""")] },
        { FamilyTmplRules.Check, "must bring at least one person", [("FamilyTmpl", """{"id":0,"forcesType":1,"camp":1},{"id":1,"camp":1,"weight":1,"godswornCreateRules":[1,1,2]},{"id":2,"camp":2,"weight":1}""")] },
        { FamilyTmplRules.Check, "there must be a good and an evil row", [("FamilyTmpl", """{"id":0,"forcesType":1,"camp":1},{"id":1,"camp":1,"weight":1,"godswornCreateRules":[1,1,2]}""")] },
        { ForcesLvTmplRules.Check, "must be 2147483647 in the last row", [("ForcesLvTmpl", """{"id":1,"powerValue":100}""")] },
        { SceneTmplRules.Check, "the islands take about 4804 cells, but may take a third of the sea, 4800", [("SceneTmpl", """{"id":1,"width":160,"height":90}"""), ("IslandTmpl", """{"id":1,"width":2,"height":2},{"id":2,"islandSizeType":3,"weight":1,"width":30,"height":40}""")] },
        { IslandTmplRules.Check, "fov 6: must be at least 10", [("IslandTmpl", """{"id":1,"width":6,"height":8,"fov":10,"weight":1},{"id":2,"width":6,"height":8,"fov":6}""")] },
        { IslandTmplRules.Check, "must hold a warehouse", [("IslandTmpl", """{"id":2,"fov":1,"weight":1,"resourceSite1":[1,1],"buildingInitialId":[11001],"buildingInitialPro":[10000]},{"id":3,"fov":1,"resourceSite1":[1,1],"buildingInitialId":[10001,11001],"buildingInitialPro":[10000,10000]}"""), ("BuildingInfo", """{"id":10001,"site":1},{"id":11001,"site":1,"gridNumber":60}""")] },
        { EntityTmplRules.Check, "it must be 1 to 9, below exploreTime", [("EntityTmpl", """{"id":1,"type":1,"res":1,"exploreTime":10,"triggerEvents":[9,0,1]},{"id":2,"type":1,"res":1,"exploreTime":10,"triggerEvents":[10,0,1]}""")] },
        { QuestTmplRules.Check, "openTheUi \"shopview\": must be a view that a quest can open", [("QuestTmpl", """{"id":3,"type":4,"rewardId":1,"openTheUi":"ShopView"},{"id":4,"type":4,"rewardId":1,"openTheUi":"shopview"}""")] },
        { QuestTmplRules.Check, "needs: 100 stones, but gives 60 for certain", [("QuestTmpl", """{"id":3,"type":4,"rewardId":1,"nextQuest":4},{"id":4,"type":12,"parameter":5001,"rewardId":1}"""), ("RewardInfo", """{"id":1,"money":[60,200],"moneyPro":10000}"""), ("RewardGroup", """{"id":1}"""), ("BuildingInfo", """{"id":5001,"costMoney":100}""")] },
        { TableFileRules.Check, "tables/ItemTmlp.json: the game has no such table", [.. RequiredTables(), ("ItemTmlp", "")] },
        { TableFileRules.Check, "tables/TriggerTmpl.json: the game does not use this table", [.. RequiredTables(), ("TriggerTmpl", "")] },
        { TableFileRules.Check, "tables/ItemTmpl.json: the file is missing", [.. RequiredTables().Where(table => table.Item1 != "ItemTmpl")] },
    };

    /// <summary>
    /// Gives talents 1 to 5, the number that the rule wants for each sex, and then the row under
    /// test. The filter drops an empty further row; joined as it is, it would leave a comma at the
    /// end, and the table would be no JSON. One case replaces the text "id":5, in the result, so
    /// the id must stay first and be followed directly by a comma.
    /// </summary>
    private static string FiveTalents(string further = "") => string.Join(',',
        Enumerable.Range(1, 5).Select(id => $$"""{"id":{{id}},"randomPro":1,"spiritRootId":-1}""").Append(further).Where(row => row != ""));

    /// <summary>
    /// Gives 200 rows that alternate between a name of one character and one of two, 100 of each,
    /// and then the name under test. With 你 that makes 201 rows. The surname 操 in front of it
    /// spells the refused word, while the 200 others must cause no finding of their own.
    /// </summary>
    private static string Names(string further) => string.Join(',',
        Enumerable.Range(0, 200).Select(i => i % 2 == 0 ? """{"name":"云"}""" : """{"name":"云山"}""").Append($$"""{"name":"{{further}}"}"""));

    /// <summary>One building of each kind that the game needs, and further ones.</summary>
    private static string Kinds(string further) => string.Join(',',
        new[] { 5, 6, 7, 8, 9, 10, 12, 13, 14, 17, 18, 21, 22, 23, 24, 25 }
            .Select(kind => $$"""{"id":{{kind}}001,"isUpgrade":1,"width":1,"height":1,"reikiMaxLimit":1,"sellItemMax":[1]}""")
            .Append(further));

    /// <summary>
    /// Gives each table that GameTables lists a single empty row, so nothing is missing and a case
    /// can add or remove one file to make its fault. TriggerTmpl is left out because its mere
    /// presence is a finding, which one of the cases relies on. GAMECFG.json has a dot in its name,
    /// so SmallContent takes it as a path and its text as the whole file, not as rows of a table.
    /// </summary>
    private static (string, string)[] RequiredTables() =>
        [.. GameTables.All.Where(table => table.Name != "TriggerTmpl").Select(table => (table.Name, "{}")), ("GAMECFG.json", "{}")];
}
