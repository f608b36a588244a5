namespace Cangming.World.Tests;

public sealed class RewardTests
{
    private readonly GSForce family = TestItems.CreateFamily();

    [Fact]
    public void Several_rewards_are_told_as_one()
    {
        var actor = family.actors[0];
        var (stones, purse) = (family.money, actor.money);

        GSRewardMgr.GetReward(99001, null, family, true);
        GSRewardMgr.GetReward(TestItems.Crown, null, family, false);
        GSRewardMgr.GetReward(99001, actor, family, false);
        Assert.Equal("灵石*20、草*4、冠*1", GSRewardMgr.GetRewardString());
        Assert.Equal("草*4、冠*1", GSRewardMgr.GetRewardItemString());
        Assert.Equal((stones + 10, purse + 10), (family.money, actor.money));
        Assert.Equal((2, 2), (family.itemMgr.GetItemNum(TestItems.Herb), actor.itemMgr.GetItemNum(TestItems.Herb)));

        GSRewardMgr.GetReward(TestItems.Crown, null, family, true);
        Assert.Equal("冠*1", GSRewardMgr.GetRewardString());
        GSRewardMgr.GetReward(TestItems.Crown, null, null, true);
        Assert.Equal("", GSRewardMgr.GetRewardString());
    }

    [Fact]
    public void An_item_that_is_a_reward_too_gives_both()
    {
        RewardInfo.AddConfigsByJson("""{"data":[{"id":900005,"moneyPro":10000,"money":[7,7]}]}""");
        GSRewardMgr.GetReward(TestItems.Crown, null, family, true);
        Assert.Equal("灵石*7、冠*1", GSRewardMgr.GetRewardString());
        RewardInfo.configs.Remove(TestItems.Crown);
    }

    [Fact]
    public void Only_what_found_room_is_told()
    {
        family.itemMgr.DelSpaceSize(100);
        GSRewardMgr.GetReward(99001, null, family, true);
        Assert.Equal("灵石*10", GSRewardMgr.GetRewardString());
    }

    [Fact]
    public void Chances_are_out_of_ten_thousand()
    {
        RewardGroup.AddConfigsByJson("""
            {"data":[{"id":900002,"itemID":[900001,900003],"itemPro":[2000,4000],"itemNumMin":[1,1],"itemNumMax":[1,1]}]}
            """);
        RewardInfo.AddConfigsByJson("""
            {"data":[{"id":99002,"moneyPro":2500,"money":[100,200],"itemReward":[900002],"itemPro":[5000],"itemNumMin":[10],"itemNumMax":[10]}]}
            """);
        family.itemMgr.AddSpaceSize(30000);
        GSRewardMgr.Clear();
        for (var i = 0; i < 4000; i++)
        {
            GSRewardMgr.GetReward(99002, null, family, false);
        }

        Assert.InRange(GSRewardMgr.money, 135000, 165000);
        Assert.InRange(family.itemMgr.GetItemNum(TestItems.Herb), 3700, 4300);
        Assert.InRange(family.itemMgr.GetItemNum(TestItems.Sword), 7600, 8400);
    }
}
