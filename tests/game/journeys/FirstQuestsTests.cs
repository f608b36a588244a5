using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.quest;

namespace Cangming.Game.Tests.Journeys;

/// <summary>What a new player does who knows nothing and follows the finger.</summary>
public class FirstQuestsTests
{
    private static readonly Point freeGround = new(640, 440);

    private static QuestData Quest => DataCache.Instance.quest!;

    [AvaloniaFact]
    public async Task The_finger_leads_to_the_first_field()
    {
        using var world = await NewWorld.Enter();
        var window = world.Window;
        await window.Until(() => window.Find<GuidanceFinger>() is not null);
        window.Click(window.Find<QuestLine>()!);
        await window.Until(() => window.Find<QuestView>() is not null);
        window.Click("领赏");
        await window.Until(() => Quest.id == 2);
        window.Click("前往");

        var guide = window.Find<ForceGuidancePanel>()!;
        foreach (var step in new[] { "build-0", "build-1", "build-2", "build-3" })
        {
            await window.Until(() => guide.CurrentStepKey == step);

            // Escape must not take away what the finger points at.
            window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
            Frames.Pass();
            window.SavePicture(step);
            var finger = guide.TranslatePoint(guide.FingerTip, window)!.Value;
            window.Drag(finger, step == "build-2" ? freeGround : finger);
        }

        await window.Until(() => Quest.num == 1);
        window.Click(window.Find<IslandDetailView>()!.GetVisualDescendants().OfType<QuestLine>().Single());
        window.Click("领赏");
        await window.Until(() => Quest.id == 3);
    }

    [AvaloniaFact]
    public async Task The_trading_ship_hands_over_what_was_paid()
    {
        using var world = await NewWorld.Enter();
        var window = world.Window;
        GameUI.OpenView(nameof(ShopView), null);
        await window.Until(() => window.Find<ShopItemNode>() is not null);
        var offer = (ShopItemData)window.Find<ShopItemNode>()!.ItemSource!;
        var (left, money, owned) = (offer.buyNum, Money, Owned());

        window.Click(window.Find<ShopItemNode>()!);
        window.Click("买一件");
        await window.Until(() => offer.buyNum == left - 1);
        Assert.True(Money < money);
        Assert.Equal(owned + 1, Owned());

        int Owned() => DataPool.Instance.GetForceItemNum(offer.typeId);
    }

    private static int Money => DataCache.Instance.playerForceData.money;
}
