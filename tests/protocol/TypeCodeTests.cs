namespace Cangming.Tests.Protocol;

public class TypeCodeTests
{
    private static readonly Dictionary<string, int> Codes = Register();

    private static Dictionary<string, int> Register()
    {
        __ClassList.OnRuntimeInitialize();
        return TypeCodeTable.Current.ToString().Split("\r\n")
            .Select(line => line.Trim('\t', ',').Split(" : "))
            .Where(entry => entry.Length == 2)
            .ToDictionary(entry => entry[1], entry => int.Parse(entry[0]));
    }

    [Fact]
    public void Every_record_has_a_code() => Assert.Equal(5 + 180, Codes.Count);

    [Theory]
    [InlineData("vrel.game", 131, "ActorAttention", 1001, "WorldData", 1131)]
    [InlineData("vrel.game.action.show", 2, "AddActorMove", 1132, "RemoveActorMove", 1133)]
    [InlineData("vrel.game.actor", 4, "C2S_ActorChangeAutoEquip", 1134, "S2C_LookActor", 1137)]
    [InlineData("vrel.game.build", 1, "C2S_RemoveBuildPlant", 1138, "C2S_RemoveBuildPlant", 1138)]
    [InlineData("vrel.game.contest", 4, "C2S_ChangeJionContest", 1139, "S2C_DelContestData", 1142)]
    [InlineData("vrel.game.evt", 4, "ActorEventData", 1143, "WorldEventData", 1146)]
    [InlineData("vrel.game.foreign", 2, "C2S_ForeignGift", 1147, "C2S_ForeignMarry", 1148)]
    [InlineData("vrel.game.item", 12, "C2S_AddItemAwardItem", 1149, "S2C_EquipUpgrade", 1160)]
    [InlineData("vrel.game.namepool", 2, "GetName", 1161, "SetName", 1162)]
    [InlineData("vrel.game.produce", 4, "C2S_ActorAutoProfessionLvUp", 1163, "C2S_ChangePositionProduce", 1166)]
    [InlineData("vrel.game.quest", 4, "C2S_CompleteQuest", 1167, "S2C_DeleteQuest", 1170)]
    [InlineData("vrel.game.rank", 6, "ActorRankData", 1171, "S2C_GetGeniusRankList", 1176)]
    [InlineData("vrel.game.shop", 3, "BuildShopSell", 1177, "S2C_UpdateMeritShopData", 1179)]
    [InlineData("vrel.game.skill", 1, "C2S_SetSkillLearnPositionLimit", 1180, "C2S_SetSkillLearnPositionLimit", 1180)]
    // Names that differ first in the case of a letter.
    [InlineData("vrel.game", 131, "C2S_ChangeAutoDispatchlvNum", 1021, "C2S_ChangeAutoDispatchRoot", 1022)]
    [InlineData("vrel.game", 131, "C2S_ChangeAutoProducelv", 1024, "C2S_ChangeAutoProduceRoot", 1025)]
    public void Codes_follow_the_names(string place, int count, string first, int firstCode, string last, int lastCode)
    {
        Assert.Equal(count, Codes.Keys.Count(name => name[..name.LastIndexOf('.')] == place));
        Assert.Equal(firstCode, Codes[$"{place}.{first}"]);
        Assert.Equal(lastCode, Codes[$"{place}.{last}"]);
    }
}
