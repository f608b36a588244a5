using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using tovu.CoreModule;

namespace Cangming.Game.Tests.UI;

/// <summary>Views that are left open while the family lives on. New ones take part as soon as the gallery has them.</summary>
public class OpenViewTests
{
    private const int Sword = 6011;
    private const int Periods = 2 * GSWorld.PeriodsOfYear;

    // They show the moment at which they were opened, or what they were given then.
    private static readonly string[] moments =
    [
        nameof(BuffView), nameof(FamilyLogView), nameof(RankListView), nameof(RewardView), nameof(SelectItemView), nameof(SelectRoleListView), nameof(WJForceView),
    ];

    [AvaloniaFact]
    public async Task They_show_what_they_would_if_they_were_opened_now()
    {
        var window = await Journey.Begin();
        PlayedFamily.Young.Save(Directory.CreateDirectory(Path.Combine(Folders.Data, "saves")).FullName);
        Assert.Null(GameApp.Instance.LoadSavedWorld(0, out _));
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        var world = GameApp.Instance.CustomGSWorld!;
        world.StopUpdateThread();
        Roll.Seed(7);

        var open = OpenAll();
        for (var i = 0; i < Periods; i++)
        {
            Live(world);
        }

        Disturb(world.playerForce!);
        Live(world);
        Studio.Settle();
        open.RemoveAll(it => !GameUI.IsViewOpened(it.View));
        var old = open.SelectMany(it => Compare(it.View, it.Param)).ToList();

        GameUI.CloseAllView();
        GameApp.Instance.ClearCurrentCustomWorld();
        Journey.ForgetFamilies();
        window.Close();
        Assert.True(old.Count == 0, string.Join('\n', old));
        Assert.True(open.Count > 20, "Too few views stayed open.");
    }

    private static List<(string View, object? Param)> OpenAll()
    {
        // The recipes that the gallery shows need no goods.
        SelectProduceView.SetData([MakingItemInfo.Find(Sword)!], null, null);
        List<(string View, object? Param)> open = [(nameof(SelectProduceView), null)];
        foreach (var shot in Shot.All.Where(it => it is { Arrange: null, Show: null, Then: null, IsBeforeWorld: false }))
        {
            if (!moments.Contains(shot.View) && !open.Exists(it => it.View == shot.View))
            {
                open.Add((shot.View, shot.Param?.Invoke()));
            }
        }

        open.ForEach(it => GameUI.OpenView(it.View, it.Param));
        Studio.Settle();
        return open;
    }

    private static void Live(GSWorld world)
    {
        WarAtSea.PassUntil(world, world.nowWorldTime + 1);
        Studio.Pass(0.04);
    }

    /// <summary>Brings about what two years may lack.</summary>
    private static void Disturb(GSForce family)
    {
        family.GetHomeCenterIsland()!.ChangeName("望潮屿");
        foreach (var item in MakingItemInfo.Find(Sword)!.needItem)
        {
            family.itemMgr.AddNewItem(item, 3);
        }

        foreach (var (index, actor) in family.actors.Index())
        {
            actor.ChangeTalentEvent(1, 2, 12, EventNode.Create(actor));
            actor.ChangeRealmEffect(index % 2 * 10);
        }
    }

    /// <summary>Opens a view anew, and names what it showed until then and shows now.</summary>
    private static IEnumerable<string> Compare(string name, object? param)
    {
        var view = GameUI.FindView(name)!;
        var before = Read(view);
        view.Close();
        GameUI.OpenView(name, param);
        Studio.Settle();
        var now = Read(view);
        return from it in before
               where now.TryGetValue(it.Key, out var texts) && !texts.SequenceEqual(it.Value)
               select $"{name}: {string.Join(' ', it.Value.Except(now[it.Key]))}, now {string.Join(' ', now[it.Key].Except(it.Value))}";
    }

    /// <summary>The texts in sight. Rows are known by what they show, as they may have changed places.</summary>
    private static Dictionary<object, string[]> Read(Control view) => view.GetVisualDescendants()
        .Where(it => it is TextBlock or RichText && it.IsEffectivelyVisible)
        .GroupBy(it => it.FindAncestorOfType<ScrollItemsViewItem>()?.ItemSource ?? view, it => (it as TextBlock)?.Text ?? (it as RichText)?.Text ?? "")
        .ToDictionary(it => it.Key, it => it.ToArray());
}
