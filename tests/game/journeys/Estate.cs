using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>A new family in a running world, which is given what a test needs instead of earning it.</summary>
internal sealed class Estate(NewWorld world) : IDisposable
{
    public static ForceData Family => DataCache.Instance.playerForceData;

    public GameWindow Window => world.Window;

    public static async Task<Estate> Enter()
    {
        var estate = new Estate(await NewWorld.Enter());
        Change((family, _) => family.AddMoney(100000));
        await estate.Window.Until(() => Family.money >= 100000);
        return estate;
    }

    /// <summary>Changes the family or its home between two of the world's steps.</summary>
    public static void Change(Action<GSForce, GSIsland> change)
    {
        var world = GameApp.Instance.CustomGSWorld!;
        world.Destory();
        var family = world.GetForce(GSWorld.kCustomPlayerForceId)!;
        change(family, family.GetHomeCenterIsland()!);
        world.StartUpdateThread();
    }

    public static int Stock(int item) => DataPool.Instance.GetForceItemNum(item);

    public async Task Give(int item, int count)
    {
        var before = Stock(item);
        Change((family, _) => family.itemMgr.AddNewItem(item, count));
        await Window.Until(() => Stock(item) > before);
    }

    /// <summary>Opens the view of a building of that kind and level, which is put up if there is none.</summary>
    public async Task<BuildData> Visit(int typeId)
    {
        if (Find() is null)
        {
            var row = BuildingInfo.Find(typeId)!;
            Change((family, home) =>
            {
                foreach (var (item, count) in row.Needs())
                {
                    family.itemMgr.AddNewItem(item, count);
                }

                var grid = StaggeredBlockData.GetBlockData(home.tmpl.staticRes)!;
                Assert.Equal(0, home.CreateBuild(typeId, grid.mapWidth / 2, grid.mapHeight / 2, false, true));
            });
            await Window.Until(() => Find() is not null);
        }

        await Open<BuildGradeView>(Find());
        return Find()!;

        BuildData? Find() => DataPool.Instance.GetBuildMap().Values.FirstOrDefault(it => it.typeId == typeId && it.islandId == Family.homeCenterIslandId);
    }

    public async Task<T> Open<T>(object? param = null) where T : GameView
    {
        GameUI.OpenView(typeof(T).Name, param);
        return await See<T>();
    }

    public async Task<T> See<T>() where T : Control
    {
        await Window.Until(() => Window.Find<T>() is not null);
        Frames.Pass();
        return Window.Find<T>()!;
    }

    /// <summary>Waits until that is written somewhere.</summary>
    public Task Read(string? text) => Window.Until(() => Window.GetVisualDescendants().Any(it => it.IsEffectivelyVisible
        && ((it as TextBlock)?.Text ?? (it as RichText)?.Text)?.Contains(text!) == true));

    /// <summary>Clicks the row or cell of a list that shows such a thing.</summary>
    public async Task Pick<T>(Func<T, bool> isMeant)
    {
        await Window.Until(() => Cell() is not null);
        Frames.Pass();
        Window.Click(Cell()!);

        Visual? Cell() => Window.GetVisualDescendants().OfType<ScrollItemsViewItem>()
            .FirstOrDefault(it => it.IsEffectivelyVisible && it.ItemSource is T item && isMeant(item));
    }

    /// <summary>Does something with the item on show: its menu comes a moment later.</summary>
    public async Task Do(string action)
    {
        await Window.Until(() => GameUI.Instance!.itemPopupBox.menuPanel.IsEffectivelyVisible);
        Window.Click(action);
    }

    /// <summary>Saves, leaves, and comes back to what was saved.</summary>
    public async Task SaveAndLoad()
    {
        var scene = GameScene.Current;
        Assert.True(GameApp.Instance.SaveCustomGSWorld());
        GameUI.CloseAllView();
        Assert.Null(GameApp.Instance.LoadSavedWorld(0, out _));
        await Window.Until(() => GameScene.Current is { } now && now != scene && DataCache.Instance.TryGetLeaderActor() is not null);
    }

    public async Task Photograph(string name)
    {
        Frames.Pass();
        await Window.Until(() => true);
        Frames.Pass();
        Window.SavePicture(name);
    }

    public void Dispose() => world.Dispose();
}
