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
        new("Hud", "building") { Show = OpenIsland, Then = _ => Lead("home", "build", "page-1", "kind-7", "built-7") },
        new("Hud", "led")
        {
            Show = () => GameUI.OpenView(nameof(ActorListView)),
            Then = _ => GameUI.Instance!.forceGuidancePanel.StartGuidance(["build-0"]),
        },
    ];

    private static void OpenIsland()
    {
        Fill();
        GameUI.Instance!.ShowPlayerHomeCenterIslandDetailView();
    }

    private static void Lead(params string[] steps)
    {
        GameUI.FindView<IslandDetailView>()!.ToggleBuildings();
        GameUI.Instance!.optionalGuidancePanel.StartGuidance(steps);
    }

    private static void Fill()
    {
        var root = GameUI.Instance!;
        foreach (var button in root.GetLogicalDescendants().OfType<Button>().Where(it => it.Tag is string || it.Name is "btnRecall"))
        {
            button.IsVisible = true;
        }

        DataCache.Instance.isShopRefresh = true;
        root.ShowShopRedPoint();
        foreach (var row in EventTmpl.configs.Values.Where(it => it.desc.Length > 12 && !it.desc.Contains('{')).Take(9))
        {
            root.PushMessage("", row.desc, row.messageType);
        }
    }
}
