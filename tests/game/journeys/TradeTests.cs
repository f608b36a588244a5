/*
 * Plays the family's dealings through the window, each test in an Estate of its own. Clicks and
 * Estate.Change alter the world, and the client's data follows later, so results are awaited
 * rather than read at once. Expected values are mostly taken from the state just before a step.
 * Adverts go through Watch, which swaps the game's clock for the time of one advert and puts the
 * system clock back.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>Stall, hall of merits, trading ship and the pier where people ask to join, in a running world.</summary>
public class TradeTests
{
    private const int Stall = 17001;
    private const int MeritHall = 21001;
    private const int Grass = 100011;
    private const int Wanderer = 4;

    private static ForceData Family => Estate.Family;

    [AvaloniaFact]
    public async Task Goods_go_on_the_stall_and_off_again()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        await estate.Give(Grass, 12);
        await estate.Visit(Stall);
        await estate.Photograph("stall-1-empty");
        window.Click("仓库");
        await estate.Pick<ItemData>(it => it.itemTmplId == Grass);
        await estate.Do("上架");
        GameUI.CloseView(nameof(WarehouseView));
        await estate.See<SellItemNode>();

        window.Click("改数");
        await estate.Photograph("stall-2-number");
        // More than the limit of 9999, which is what the label shows afterwards.
        window.Find<MessageInputBoxView>()!.content.Text = "20000";
        window.Click("确定");
        await estate.Read($"{Estate.Stock(Grass)}个/9999个");
        // The limit is well above the stock, so the new goods must show in the label without the
        // view being opened again.
        await estate.Give(Grass, 1000);
        await estate.Read($"{Estate.Stock(Grass)}个/9999个");

        var sells = Family.autoSellSpriteEquip;
        window.Click(window.Find<BuildStallPanel>()!.sellToggle);
        await window.Until(() => Family.autoSellSpriteEquip != sells);
        await estate.Photograph("stall-3-goods");
        window.Click("下架");
        await estate.Read("摊上还空着");
    }

    [AvaloniaFact]
    public async Task Merits_buy_goods_up_to_their_limit()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var merits = MeritsManager.Instance;
        var before = merits.merits;
        // Brings the merits to zero, so that the first purchase fails for want of them. The old
        // sum is kept because the manager is a singleton.
        merits.ChangeMerits(-before);
        var goods = TdStoreInfo.Find(3)!;
        await estate.Visit(MeritHall);
        await estate.Pick<TdStoreInfo>(it => it == goods);
        window.Click("换一件");
        await estate.Read(StringConfig.GetValue("Tip_13"));

        // Enough for the whole limit and one more: with a limit of 5 at 10 merits each, this gives
        // 60 and leaves 10. The last refusal can then come only from the limit.
        merits.ChangeMerits((goods.itemNum + 1) * goods.meritConsume);
        var stock = Estate.Stock(goods.itemId);
        for (var bought = 1; bought <= goods.itemNum; bought++)
        {
            window.Click("换一件");
            // Each purchase must be counted before the next click.
            await window.Until(() => MeritPurchase.CountOf(goods) == bought);
        }

        window.Click("换一件");
        await estate.Read(StringConfig.GetValue("Tip_14"));
        await estate.Photograph("merits");
        // One price is left over, which shows that the refused click took neither merits nor
        // goods.
        Assert.Equal((stock + goods.itemNum, goods.meritConsume), (Estate.Stock(goods.itemId), merits.merits));
        // Adds the difference, which restores the old sum.
        merits.ChangeMerits(before - merits.merits);
    }

    [AvaloniaFact]
    public async Task The_trading_ship_buys_and_brings_new_goods_for_an_advert()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var view = await estate.Open<ShopView>();
        await estate.Photograph("shop-1-buy");
        window.Click(view.tab.GetTabItem(1)!);
        // The ship must still want the item and the family must have none of it, so that the first
        // attempt to sell is refused.
        var wanted = DataCache.Instance.shopItemList.First(it => it.saleNum > 0 && Estate.Stock(it.typeId) == 0);
        await estate.Pick<ShopItemData>(it => it == wanted);
        await estate.Photograph("shop-2-sell");
        window.Click("卖一件");
        await estate.Read(StringConfig.GetValue("Tip_4"));

        await estate.Give(wanted.typeId, 1);
        // Read after the gift and before the sale. The entry itself is updated in place, so its
        // old number has to be kept apart.
        var (left, money) = (wanted.saleNum, Family.money);
        window.Click("卖一件");
        await window.Until(() => wanted.saleNum == left - 1);
        Assert.Equal((0, money + ItemTmpl.Find(wanted.typeId)!.salePrice), (Estate.Stock(wanted.typeId), Family.money));

        var times = Family.shopRefreshTimes;
        // Watch checks that an advert leaves the pause as it found it; here that is tried with a
        // paused game.
        GameApp.Instance.PauseGame();
        await Watch(window, () => window.Click("看广告得刷新"));
        GameApp.Instance.ResumeGame();
        await window.Until(() => Family.shopRefreshTimes == times + 1);
        window.Click(view.refreshBtn);
        // The advert earned one refresh and the button spends it, so the count goes from times + 1
        // back to times. The old entry must also be gone and the refresh finished before the new
        // goods are looked at.
        await window.Until(() => Family.shopRefreshTimes == times && !DataCache.Instance.shopItemList.Contains(wanted) && !DataCache.Instance.isShopRefresh);
        Assert.NotNull(window.Find<ShopItemNode>());
        await estate.Photograph("shop-3-new");
    }

    [AvaloniaFact]
    public async Task Candidates_are_called_taken_in_and_sent_away()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        // Clears the quay and stops automatic recruiting, so that the candidates counted below are
        // those who come afterwards and nobody is taken in without a click.
        Estate.Change((family, _) =>
        {
            family.ChangeAutoRecruit(false);
            family.RecruitActor(0, false);
        });
        await window.Until(() => !Family.autoRecruit && Waiting().Count == 0);
        var view = await estate.Open<RecruitView>();
        await estate.Photograph("recruit-1-nobody");
        await Watch(window, () => window.Click("确定"));
        await window.Until(() => Waiting().Count > 0);

        await Arrive(4);
        await estate.Photograph("recruit-2-candidates");
        // Taken before the click, because row 0 belongs to somebody else once this candidate has
        // left the list.
        var first = (ActorData)view.roleListView.GetItemSource(0)!;
        window.Click(((RecruitRoleNode)view.roleListView.GetItemControl(0)!).agree);
        await window.Until(() => first.islandId == Family.homeCenterIslandId);
        var second = (ActorData)view.roleListView.GetItemSource(0)!;
        window.Click(((RecruitRoleNode)view.roleListView.GetItemControl(0)!).refuse);
        await window.Until(() => !DataCache.Instance.GetActorList().Contains(second));
        // FindAll makes a new list, so it keeps these people even after they stop waiting.
        var rest = Waiting();
        window.Click("全部收下");
        await window.Until(() => rest.TrueForAll(it => it.islandId != 0));
        await Arrive(2);

        // Nobody else shall come before the empty quay was seen.
        GameApp.Instance.PauseGame();
        Estate.Change((_, _) => { });
        Frames.Pass();
        // Taken anew under the pause, so that it includes whoever came after the earlier list was
        // made.
        rest = Waiting();
        window.Click("全部婉拒");
        window.Click("确定");
        await window.Until(() => !DataCache.Instance.GetActorList().Intersect(rest).Any());
        await estate.Read("码头上没有人等着");

        var before = Settings();
        // The boxes stand in the order of Settings: automatic recruiting, root 0, talent 2,
        // attention 4. Each is clicked once, so each flag must end up reversed.
        foreach (var box in new Control[] { view.autoToggle, view.roots.Children[0], view.talents.Children[2], view.attentions.Children[4] })
        {
            window.Click(box);
        }

        (view.flairInputField.Text, view.wuxinInputField.Text) = ("70", "99999");
        await estate.Photograph("recruit-3-settings");
        view.Close();
        // 99999 does not fit into a short and is held at 32767, while 70 is kept as it is.
        await window.Until(() => Family is { autoRecruitFlair: 70, autoRecruitWuxin: short.MaxValue });
        Assert.Equal(before.Select(it => !it), Settings());

        static List<ActorData> Waiting() => DataCache.Instance.GetActorList().FindAll(it => it.islandId == 0);
        static bool[] Settings() => [Family.autoRecruit, Family.autoRecruitRoot[0], Family.autoRecruitTalent[2], Family.autoRecruitAttentionRoot[4]];

        async Task Arrive(int count)
        {
            // Counts from those already there: with 3 waiting, Arrive(2) waits for 5. More are
            // accepted, as others may come by themselves while the world runs.
            var expected = Waiting().Count + count;
            Estate.Change((family, _) =>
            {
                for (var i = 0; i < count; i++)
                {
                    family.world.AddOutsiderDiscipleActor(family, Wanderer);
                }
            });
            await window.Until(() => Waiting().Count >= expected);
        }
    }

    /// <summary>Watches an advert to its end, on a day of its own: they are limited by the day.</summary>
    private static async Task Watch(Window window, Action start)
    {
        var (clock, isPausing) = (new HandClock(), GameApp.Instance.IsPausingGame);
        GameApp.Instance.Clock = clock;
        start();
        await window.Until(() => window.Find<AdvertCard>() is not null);
        // Two clocks are at work: this one is the game's time of day, while the loop below moves
        // the frames on until the card has gone.
        clock.Pass(5);
        while (window.Find<AdvertCard>() is not null)
        {
            FrameClock.Advance(0.2);
        }

        // One more frame after the card has closed, before the clock is put back and the pause
        // compared.
        FrameClock.Advance(0.2);
        GameApp.Instance.Clock = TimeProvider.System;
        Assert.Equal(isPausing, GameApp.Instance.IsPausingGame);
    }
}
