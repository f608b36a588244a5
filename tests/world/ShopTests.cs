/*
 * Checks how a family trades with its shop, how the goods on offer are renewed and how merits are
 * spent. xUnit builds a new object for each case, so each one starts from the constructor's
 * family, its 10000 stones and a single herb offer. Two of the tests write to configuration tables
 * held by the types themselves, so Dispose loads the tables again before other tests use them.
 */
using vrel.game.shop;

namespace Cangming.World.Tests;

public sealed class ShopTests : IDisposable
{
    private readonly GSForce family = TestItems.CreateFamily(2);
    private readonly GSItemMgr store;

    public ShopTests()
    {
        store = family.itemMgr;
        family.money = 10000;
        family.shopItemList.Clear();
        family.shopItemList.Add(new ShopItemData { index = 0, typeId = TestItems.Herb, buyNum = 30, saleNum = 5 });
    }

    public void Dispose() => TestWorld.LoadTables();

    [Theory]
    [InlineData(0, 7, 10000, 7)]
    [InlineData(0, 99, 10000, 20)]      // all that fits
    [InlineData(0, 30, 1199, 0)]        // a stone short
    [InlineData(0, -5, 10000, 0)]
    [InlineData(1, 7, 10000, 0)]
    public void The_family_pays_for_what_it_gets(short index, short num, int money, int bought)
    {
        family.money = money;

        family.BuyShopItem(index, TestItems.Herb, num);

        // A herb costs 40, so buying 7 leaves 9720 stones and 23 on offer. With 1199 stones an
        // order for 30, which costs 1200, buys nothing at all, not the 29 that the money would
        // cover.
        Assert.Equal((bought, money - 40 * bought, 30 - bought),
            (store.GetItemNum(TestItems.Herb), family.money, family.shopItemList[0].buyNum));
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(9, 5)]
    [InlineData(-1, 0)]
    public void The_shop_takes_what_it_lacks(short num, int sold)
    {
        store.Add(TestItems.Herb, 6);

        family.SaleShopItem(0, TestItems.Herb, num);

        // The shop pays 25 a herb and wants only 5: offered 9 when 6 are in store, it takes 5,
        // which leaves 1 herb and 10125 stones.
        Assert.Equal((6 - sold, 10000 + 25 * sold, 5 - sold),
            (store.GetItemNum(TestItems.Herb), family.money, family.shopItemList[0].saleNum));
    }

    [Fact]
    public void Of_several_pieces_the_shop_gets_the_plainest()
    {
        store.AddSpaceSize(10);
        GSItem[] swords = [.. Enumerable.Range(0, 4).Select(_ => store.Add(TestItems.Sword))];
        (swords[0].spriteLv, swords[1].score, swords[2].score, swords[3].score) = (1, 30, 10, 20);
        family.shopItemList.Add(new ShopItemData { index = 1, typeId = TestItems.Sword, saleNum = 9 });

        family.SaleShopItem(1, TestItems.Sword, 2);

        // The swords with scores 10 and 20 are sold. The first stays because of its spirit level,
        // although the test gives it no score.
        Assert.Equal([swords[0], swords[1]], store.mapBag.Values);
    }

    [Fact]
    public void Special_goods_come_every_third_time()
    {
        StoreInfo.configs.Clear();
        StoreInfo.AddConfigsByJson("""{"data":[{"id":1,"years":-1,"goods1":99001},{"id":2,"years":0,"goods1":99001,"goods2":99001,"mustGoods":99001,"refreshNum":3}]}""");
        family.UpdateAllShopItem(true);
        Assert.Equal([0, 1], family.shopItemList.Select(it => (int)it.index));
        Assert.All(family.shopItemList, it => Assert.Equal((TestItems.Herb, 2, 3), (it.typeId, it.buyNum, it.saleNum)));

        family.ChangeShopRefreshTimes(6);
        // The third item comes on calls 2 and 5, three apart as refreshNum asks, with
        // UpdateAllShopItem above fitting in as the first of the round. Six refreshes are granted,
        // so the seventh call changes nothing and the count ends at 0, not below.
        Assert.Equal([2, 3, 2, 2, 3, 2, 2], Enumerable.Range(0, 7).Select(_ =>
        {
            family.ShopRefresh();
            return family.shopItemList.Count;
        }));
        Assert.Equal(0, family.shopRefreshTimes);
    }

    [Fact]
    public void Merits_buy_what_is_on_offer_and_every_request_is_answered()
    {
        TdStoreInfo.AddConfigsByJson("""{"data":[{"id":900001,"itemId":900003,"itemNum":2}]}""");
        var window = new TestWindow(family.world);

        Assert.Equal([1, 2, 2], Enumerable.Range(0, 3).Select(_ => Buy(900001)));
        // Taking a sword away makes room, so the next refusal can't come from a full warehouse:
        // the limit of 2 counts purchases, not swords still owned.
        store.RemoveItemTypeId(TestItems.Sword, 1);
        Assert.Equal(2, Buy(900001));
        Assert.Equal(0, Buy(-1));
        Assert.Equal(1, store.GetItemNum(TestItems.Sword));

        int Buy(int id)
        {
            window.Ask(nameof(C2S_BuyMeritItem), new C2S_BuyMeritItem { id = id });
            var answer = window.One<S2C_UpdateMeritShopData>(nameof(S2C_UpdateMeritShopData));
            Assert.Equal(id, answer.id);
            return answer.num;
        }
    }
}
