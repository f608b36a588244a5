/*
 * Describes the bar in its various states: filled, seen from afar, over the home island, attacked,
 * and with guidance running. Fill makes the buttons visible and pushes messages, and OpenIsland
 * and Attack build on it. The states are forced straight into the client's caches and controls,
 * not played out in the world. Because these shots have Show or Then, Studio starts a new game
 * after each, so the forced state does not reach the next one.
 */
using Avalonia.LogicalTree;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Gallery;

/// <summary>The bar with all that can appear on it, over the sea and over the home island.</summary>
sealed class HudShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new("Hud") { Show = Fill },
        new("Hud", "far") { Show = Fill, Then = _ => GameScene.Current!.mSceneCamera.AdjustCameraDistance(1) },
        new("Hud", "island") { Show = OpenIsland },
        new("Hud", "attacked") { Show = Attack },
        new("Hud", "besieged") { Show = OpenIsland, Then = _ => SendArmy() },
        new("Hud", "building") { Show = OpenIsland, Then = _ => Lead("home", "build", "page-1", "kind-7", "built-7") },
        new("Hud", "led")
        {
            Show = () => GameUI.OpenView(nameof(ActorListView)),
            Then = _ => GameUI.Instance!.forceGuidancePanel.StartGuidance(["build-0"]),
        },
    ];

    private static void Attack()
    {
        // Fill comes first, so that its messages precede the ones about the attack.
        Fill();
        SendArmy();
        // The home id is taken before the update below, whose ForceData leaves homeCenterIslandId
        // unset. SendArmy reads the same field and so runs earlier too.
        var (hud, home) = (GameUI.Instance!, DataCache.Instance.playerForceData.homeCenterIslandId);
        DataCache.Instance.UpdateForceData(new ForceData { id = DataCache.Instance.playerForceData.id, money = 60, wareSize = 1 });
        hud.PushMessage("", $"<color=#409820><link=island:{home}>蟹灯岛</link></color>被占领", GSConstants.SMT_Island);
        hud.PushMessage("", "守卫蟹灯岛失败,敌人无阵亡,我方阵亡林清月、陆望舒，我方失去：灵石*5200、青露草*40、止血散*12", GSConstants.SMT_Island);
        // Steps the scroller by hand with 0 and then 3, so its position does not depend on how
        // many frames pass.
        hud.scrollerTip.UpdateByGameUI(0);
        hud.scrollerTip.UpdateByGameUI(3);
    }

    /// <summary>
    /// Writes the fighting team only into the client's pool. Its end lies 7 past the present world
    /// time, so it is still on its way when photographed.
    /// </summary>
    private static void SendArmy() => DataPool.Instance.TryUpdateFightTeamData(new FightTeamData
    {
        id = 9001,
        attackForce = 2,
        defenseIsland = DataCache.Instance.playerForceData.homeCenterIslandId,
        endTime = GameScene.Current!.nowWorldTime + 7,
    });

    private static void OpenIsland()
    {
        Fill();
        GameUI.Instance!.ShowPlayerHomeCenterIslandDetailView();
    }

    /// <summary>
    /// The detail view must already be open, as OpenIsland leaves it. The buildings are toggled
    /// before the guidance starts, since its steps lead through them.
    /// </summary>
    private static void Lead(params string[] steps)
    {
        GameUI.FindView<IslandDetailView>()!.ToggleBuildings();
        GameUI.Instance!.optionalGuidancePanel.StartGuidance(steps);
    }

    private static void Fill()
    {
        var root = GameUI.Instance!;
        // Shows the buttons marked by a string Tag, and btnRecall, whatever the state of the game
        // would allow.
        foreach (var button in root.GetLogicalDescendants().OfType<Button>().Where(it => it.Tag is string || it.Name is "btnRecall"))
        {
            button.IsVisible = true;
        }

        DataCache.Instance.isShopRefresh = true;
        root.ShowShopRedPoint();
        // Takes up to nine texts longer than 12 characters. Those with a brace are left out,
        // because nothing here fills in placeholders.
        foreach (var row in EventTmpl.configs.Values.Where(it => it.desc.Length > 12 && !it.desc.Contains('{')).Take(9))
        {
            root.PushMessage("", row.desc, row.messageType);
        }
    }
}
