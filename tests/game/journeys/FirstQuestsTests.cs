/*
 * Plays the opening quests by following the guidance on screen. TakeReward closes a finished quest
 * and LayOutField goes through the forced guide of quest 2, so the tests call them in that order.
 * The later quests point at single controls instead, which are looked up by the keys in the
 * quest's table row. A further test buys from the trading ship. Waits stand between the steps
 * because the world answers a click some time later.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.quest;

namespace Cangming.Game.Tests.Journeys;

/// <summary>What a new player does who knows nothing and follows the finger.</summary>
public class FirstQuestsTests
{
    /// <summary>
    /// A point in the window where the first field can be put down; the guide's build-2 step drags
    /// to it.
    /// </summary>
    private static readonly Point freeGround = new(700, 470);

    private static QuestData Quest => DataCache.Instance.quest!;

    /// <summary>
    /// Each of the first three cases disturbs the start in one way, and the last in all three at
    /// once: folded buttons, an open island and open views.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    [InlineData(false, false, true)]
    [InlineData(true, true, true)]
    public async Task The_finger_leads_to_the_first_field(bool isFolded, bool isOnIsland, bool areViewsOpen)
    {
        using var world = await NewWorld.Enter();
        var (window, root) = (world.Window, GameUI.Instance!);
        // A string Tag holds the name of the view that the button opens, and is used below to open
        // them all.
        var buttons = root.hud.GetLogicalDescendants().OfType<Button>().Where(it => it.Tag is string).ToList();
        buttons.ForEach(it => it.IsVisible = true);
        await TakeReward(window);
        if (isFolded)
        {
            window.Click(root.btnFold);
        }

        if (isOnIsland)
        {
            window.Click("主岛");
            await window.Until(() => window.Find<IslandDetailView>() is not null);
            window.Click("营造");
        }

        foreach (var view in buttons.Select(it => (string)it.Tag!).Where(_ => areViewsOpen))
        {
            GameUI.OpenView(view);
            await window.Until(() => GameUI.FindView(view) is not null);
        }

        // Some of them ask a question when they open.
        AppGUI.Instance.MessageBoxView.ClearAll();
        await LayOutField(window);
    }

    [AvaloniaFact]
    public async Task Fingers_lead_on_until_the_furnace_burns()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        await TakeReward(window);
        await LayOutField(window);
        // Quests have to follow one another without a gap, which the check of the id at the head
        // of the loop ensures.
        foreach (var quest in new[] { 3, 4, 5, 6 })
        {
            Assert.Equal(quest, Quest.id);
            var row = QuestTmpl.Find(quest)!;
            window.Click("前往");
            foreach (var key in row.guide)
            {
                // A finger may appear only after the previous click has opened its view, so each
                // key is awaited before it is clicked.
                await window.Until(() => OptionalGuidancePanel.FindGuidanceItem(key)?.IsPointedAt == true);
                var item = OptionalGuidancePanel.FindGuidanceItem(key)!;
                window.Click(item);
                // The finger must leave a control once it is clicked; the key is given as the
                // message to tell which step failed.
                Assert.False(item.IsPointedAt, key);
            }

            // After the fingers, quest 3 needs nothing more, quest 5 a click to build, and 4 and 6
            // the recipe whose id is the quest's parameter.
            if (quest == 5)
            {
                Frames.Pass();
                window.Click("建造");
            }
            else if (quest != 3)
            {
                await estate.Pick<MakingItemInfo>(it => it.id == row.parameter);
                window.Click("就做这个");
            }

            await window.Until(() => Quest.num >= row.number);
            GameUI.CloseView(nameof(BuildGradeView));
            await TakeReward(window);
        }
    }

    [AvaloniaFact]
    public async Task The_trading_ship_hands_over_what_was_paid()
    {
        using var world = await NewWorld.Enter();
        var window = world.Window;
        GameUI.OpenView(nameof(ShopView), null);
        await window.Until(() => window.Find<ShopItemNode>() is not null);
        // The client updates this same object, so buyNum can be watched for the purchase; it
        // counts what is left and falls by one.
        var offer = (ShopItemData)window.Find<ShopItemNode>()!.ItemSource!;
        var (left, money, owned) = (offer.buyNum, Money, Owned());

        // The first click only chooses the goods, and the button then buys one.
        window.Click(window.Find<ShopItemNode>()!);
        window.Click("买一件");
        await window.Until(() => offer.buyNum == left - 1);
        Assert.True(Money < money);
        Assert.Equal(owned + 1, Owned());

        int Owned() => DataPool.Instance.GetForceItemNum(offer.typeId);
    }

    private static async Task TakeReward(GameWindow window)
    {
        // Remembered before the click, because the reward counts as taken only when another quest
        // has replaced this one.
        var id = Quest.id;
        // The red point shows that the quest is fulfilled; without this wait the reward button
        // might not be there yet.
        await window.Until(() => GameUI.Instance!.IsRedpointOpen("quest"));
        window.Click(GameUI.Instance!.questLine);
        await window.Until(() => window.Find<QuestView>() is not null);
        window.Click("领赏");
        await window.Until(() => Quest.id != id);
    }

    private static async Task LayOutField(GameWindow window)
    {
        var guide = GameUI.Instance!.forceGuidancePanel;
        GameUI.Instance.OnQuestClicked();
        window.Click("前往");
        foreach (var step in QuestTmpl.Find(2)!.constraintGuide)
        {
            await window.Until(() => guide.CurrentStepKey == step);

            // Escape must not take away what the finger points at.
            window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
            Frames.Pass();
            // The guide's one Border marks the target and has to lie wholly inside the panel, or
            // the player could not see it.
            Assert.True(new Rect(guide.Bounds.Size).Contains(guide.GetLogicalDescendants().OfType<Border>().Single().Bounds), step);
            var finger = guide.TranslatePoint(guide.FingerTip, window)!.Value;
            // A drag that ends where it began is a click. Only build-2 is a real drag, from the
            // finger to free ground.
            window.Drag(finger, step == "build-2" ? freeGround : finger);
        }

        window.Click("领赏");
        await window.Until(() => Quest.id == 3 && !guide.IsVisible);
    }

    private static int Money => DataCache.Instance.playerForceData.money;
}
