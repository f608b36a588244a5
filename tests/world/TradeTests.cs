namespace Cangming.World.Tests;

public sealed class TradeTests : IDisposable
{
    private const int Market = 17900;

    private readonly GSForce family = TestItems.CreateFamily();
    private readonly GSItemMgr store;

    public TradeTests()
    {
        store = family.itemMgr;
        BuildingInfo.AddConfigsByJson("""
            {"data":[{"id":17900,"sellItemMin":[4,1,0,0,0,0],"sellItemMax":[4,1,0,0,0,0]}]}
            """);
        store.Add(TestItems.Herb, 30);
        store.Add(TestItems.Charm, 3);
        family.SellUpItem(TestItems.Herb, 9);
        family.SellUpItem(TestItems.Charm, 9);
    }

    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void The_market_sells_a_quota_of_each_grade_and_tells_what_it_brought()
    {
        var home = family.islands[0];
        var money = family.money;
        family.UpdateAutoSell();
        Assert.Equal(money, family.money);

        home.buildMgr.buildMap[int.MaxValue] = new GSBuild(home, int.MaxValue) { typeId = Market };
        var window = new TestWindow(family.world);
        window.Received.Clear();
        family.UpdateAutoSell();

        // One stack reaches the quota of four, and as many go as the family lets go.
        Assert.Equal((21, 2), (store.GetItemNum(TestItems.Herb), store.GetItemNum(TestItems.Charm)));
        Assert.Equal(money + 9 * 25 + 9, family.money);
        Assert.Contains(window.Received, it => $"{it.Record}".Contains("今年进行贸易共获得灵石*234,其中一阶道具卖出9件、二阶道具卖出1件"));
    }

    [Fact]
    public void Equipment_with_a_spirit_stays_until_the_player_lets_it_go()
    {
        ItemTmpl.AddConfigsByJson("""{"data":[{"id":900031,"type":3,"colorLv":2,"state":[0,30],"equipmentParts":1,"salePrice":70}]}""");
        var home = family.islands[0];
        home.buildMgr.buildMap[int.MaxValue] = new GSBuild(home, int.MaxValue) { typeId = Market };
        family.SellDownItem(TestItems.Herb);
        family.SellDownItem(TestItems.Charm);
        store.Add(900031).spriteLv = 1;
        family.SellUpItem(900031, 1);

        family.UpdateAutoSell();
        Assert.Equal(1, store.GetItemNum(900031));

        family.ChangeAutoSellSpriteEquip(true);
        family.UpdateAutoSell();
        Assert.Equal((0, 30, 3), (store.GetItemNum(900031), store.GetItemNum(TestItems.Herb), store.GetItemNum(TestItems.Charm)));
    }
}
