/*
 * Opens quests picked from the real configuration tables and checks where their button leads and
 * when they warn about a reward. Quests are found by what they are and not by id, so a test fails
 * in First if no row fits its condition. GoTo opens a quest and follows it, while Warns opens one
 * and reads whether the warning is visible. Both work on the family's store, which the tests fill
 * beforehand.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game.quest;

namespace Cangming.Game.Tests.UI;

public sealed class QuestViewTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    /// <summary>
    /// The store is opened on the plant tab and closed first, so the tab that is selected
    /// afterwards must come from the quest.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(GSQuest.QET_UseItem, GSConstants.IT_Medicine)]
    [InlineData(GSQuest.QET_EquipItem, GSConstants.IT_Equip)]
    [InlineData(GSQuest.QET_ShopSellUp, 0)]
    public void It_leads_to_the_part_of_the_store_that_it_speaks_of(int type, int tab)
    {
        var store = family.Open<WarehouseView>(GSConstants.IT_Plant);
        store.Close();
        GoTo(it => it.type == type && it.openTheUi == nameof(WarehouseView));
        Assert.Equal((true, tab), (store.IsOpened, store.tab.SelectedIndex));
    }

    [AvaloniaFact]
    public void It_leads_to_what_the_ship_sells()
    {
        var shop = family.Open<ShopView>();
        // Left on tab 1, so that landing on 0 is the quest's doing.
        shop.tab.SelectedIndex = 1;
        shop.Close();
        GoTo(it => it.type == GSQuest.QET_ShopBuy);
        Assert.Equal((true, 0), (shop.IsOpened, shop.tab.SelectedIndex));
    }

    [AvaloniaFact]
    public void It_warns_only_of_a_reward_that_finds_no_room()
    {
        const int Herb = 100011;
        family.AddItem(1, Herb);
        Fill(free: 0);
        // Without items in the reward, even a full store gives no warning.
        Assert.False(Warns(Rewarding(it => it.itemReward.Length == 0)));
        // It must not be the herb already in store, and its stack must hold more than 50, so that
        // one lying there later has room for the reward.
        var pills = Rewarding(it => it.itemReward.Length == 1 && KindOf(it, 0) is { id: not Herb, superposition: > 50 });
        Assert.True(Warns(pills));

        // The stack that is there takes them.
        family.AddItem(2, KindOf(RewardInfo.Find(pills.rewardId)!, 0)!.id);
        Fill(free: 0);
        Assert.False(Warns(pills));

        // Three books need three places, so two free ones still warn and three do not.
        var books = Rewarding(it => it.itemReward.Length == 3 && Enumerable.Range(0, 3).All(i => KindOf(it, i) is { type: GSConstants.IT_Gongfu }));
        Fill(free: 2);
        Assert.True(Warns(books));
        Fill(free: 3);
        Assert.False(Warns(books));

        static ItemTmpl? KindOf(RewardInfo reward, int i) => ItemTmpl.Find(RewardGroup.Find(reward.itemReward[i])!.itemID[0]);

        static QuestTmpl Rewarding(Predicate<RewardInfo> isMeant) => QuestTmpl.configs.Values.First(it => RewardInfo.Find(it.rewardId) is { } reward && isMeant(reward));

        // The size is counted from the items held at the time of the call, so Fill has to be
        // repeated after each AddItem.
        void Fill(int free) => family.ChangeForce(it => it.wareSize = TestFamily.Force.items.Count + free);
    }

    /// <summary>
    /// Here num is taken from the row's own number, whereas GoTo leaves it at 0.
    /// </summary>
    private bool Warns(QuestTmpl row) =>
        family.Open<QuestView>(new QuestData { id = (short)row.id, num = (short)row.number }).FindControl<TextBlock>("fullText")!.IsVisible;

    private void GoTo(Func<QuestTmpl, bool> isMeant)
    {
        family.Open<QuestView>(new QuestData { id = (short)QuestTmpl.configs.Values.First(isMeant).id });
        family.Click("前往");
    }
}
