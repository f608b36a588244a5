/*
 * Gives orders to buildings through their views and waits for the running world to carry them out.
 * Estate.Visit opens a building and returns its data, which the client keeps up to date, so the
 * tests watch that same object. An endTime other than 0 in a produce is their sign that work is
 * under way. Materials are given only after the message about their lack has been seen, and
 * Estate.Change reaches into the world where waiting would take too long.
 */
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>Every command of a building's view, given to a running world.</summary>
public class WorkTests
{
    private const int Furnace = 5001;
    private const int Field = 7001;
    private const int Spring = 18002;
    private const int Kennel = 25001;
    private const int Altar = 28001;
    private const int Water = 107001;

    [AvaloniaFact]
    public async Task A_workshop_is_staffed_guarded_set_to_work_raised_and_torn_down()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var build = await estate.Visit(Furnace);
        var view = window.Find<BuildGradeView>()!;
        await estate.Photograph("work-1-empty");

        window.Click("选活计");
        await estate.Pick<MakingItemInfo>(it => it.id == 5012);
        await estate.Photograph("work-2-recipes");
        window.Click("就做这个");
        await estate.Read("缺人主持");
        await estate.Photograph("work-3-nobody");

        // The first of those who can take place 0, the leader's; the same person is followed
        // through the rest of the test.
        var best = BuildTeam.CheckActorList(build, 0)[0];
        window.Click(view.workers.slot0);
        await estate.Pick<ActorData>(it => it == best);
        await window.Until(() => BuildTeam.LeaderOf(build) == best);
        await estate.Read("材料不够");
        var recipe = BuildTeam.RecipeOf(build)!;
        foreach (var (item, count) in recipe.needItem.Zip(recipe.needItemNum))
        {
            // Enough that the work does not run dry while the test looks on.
            await estate.Give(item, count * 20);
        }

        await window.Until(() => build.produces[0].endTime != 0);
        window.Click("派满");
        await window.Until(() => view.workers.unsetButton.IsVisible);
        // Filling the building may only take the free places; the chosen leader stays.
        Assert.Equal(best, BuildTeam.LeaderOf(build));
        await estate.Photograph("work-4-running");

        window.Click("暂停");
        await estate.Read("已停工");
        await estate.Photograph("work-5-paused");
        window.Click("开始");
        await window.Until(() => build.produces[0].endTime != 0);

        window.Click(view.workers.slot0);
        await estate.See<SelectRoleListView>();
        await estate.Photograph("work-6-picker");
        // Picking the person who already holds the place takes them off it. The guard's place
        // below works the same way.
        await estate.Pick<ActorData>(it => it == best);
        // State 0 means idle, which has to be reached before the same person can be picked as
        // guard.
        await window.Until(() => BuildTeam.LeaderOf(build) is null && best.state == 0);

        window.Click(view.guardBtn);
        await estate.Pick<ActorData>(it => it == best);
        await estate.Read($"看守：{best.name}");
        window.Click(view.guardBtn);
        await estate.Pick<ActorData>(it => it == best);
        await window.Until(() => build.guardId == 0 && best.state == 0);

        // The leader was taken off above, so the places are filled again to give the next button
        // somebody to dismiss.
        window.Click("派满");
        await window.Until(() => view.workers.unsetButton.IsVisible);
        window.Click("全部撤下");
        // The workers are ids, and 0 is an empty place.
        await window.Until(() => BuildTeam.WorkersOf(build).All(it => it == 0));

        // The next grade has the following id, 5002 after 5001.
        var next = BuildingInfo.Find(Furnace + 1)!;
        window.Click("升级");
        await window.Until(() => view.panel.Header as string == $"炼丹房 · {next.name}");
        window.Click("升级");
        await estate.Read(StringConfig.GetValue("Build_5"));
        await estate.Photograph("work-7-raised");

        window.Click("拆除");
        window.Click("取消");
        Assert.True(view.IsOpened);
        // Refused once, the question must leave the view open; answered the second time, it closes
        // the view.
        window.Click("拆除");
        Assert.Equal("是否拆除建筑", window.TakeMessage());
        Assert.False(view.IsOpened);
        // The view closes at once, but the building leaves the data only when the world has
        // answered.
        await window.Until(() => !DataPool.Instance.GetBuildMap().Values.Contains(build));
    }

    [AvaloniaFact]
    public async Task Water_brings_a_crop_forward_and_is_not_wasted_on_bare_ground()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        await estate.Give(Water, 2);
        var field = await estate.Visit(Field);
        window.Click("浇灵水");
        await estate.Read("种子还没下地");
        await estate.Photograph("field-1-bare");

        window.Click("派满");
        window.Click("选种子");
        await estate.See<SelectProduceView>();
        window.Click("就做这个");
        // The pattern also demands exactly one produce, so an empty list simply keeps the wait
        // going.
        await window.Until(() => field.produces is [{ endTime: not 0 }]);
        // Both are read before watering, which lowers them: one water is used, and the crop ripens
        // earlier.
        var (ripe, water) = (field.produces[0].endTime, Estate.Stock(Water));
        window.Click("浇灵水");
        await estate.Pick<ItemData>(it => it.itemTmplId == Water);
        await window.Until(() => Estate.Stock(Water) == water - 1);
        Assert.True(field.produces[0].endTime < ripe);
        await estate.Photograph("field-2-watered");
    }

    [AvaloniaFact]
    public async Task A_beast_is_raised_where_the_garden_is_good_enough_for_it()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var (otter, greater) = (MakingItemInfo.Find(25011)!, MakingItemInfo.Find(25021)!);
        // With its item in stock the greater beast can be picked, so the refusal comes from the
        // garden and not from a missing item.
        await estate.Give(greater.needItem[0], 1);
        foreach (var (item, count) in otter.needItem.Zip(otter.needItemNum))
        {
            // Enough for two beasts, so that a second meal taken by mistake would show in the
            // stock.
            await estate.Give(item, 2 * count);
        }

        var garden = await estate.Visit(Kennel);
        await estate.Photograph("pet-1-none");
        window.Click("派满");
        window.Click("挑灵兽");
        await estate.Pick<ItemData>(it => it.itemTmplId == greater.needItem[0]);
        await estate.Read("还养不了");

        window.Click("挑灵兽");
        await estate.Pick<ItemData>(it => it.itemTmplId == otter.needItem[0]);
        await window.Until(() => garden.produces[0].endTime != 0);
        await estate.Photograph("pet-2-growing");

        // The same one again would begin anew, and eat the second.
        window.Click("挑灵兽");
        await estate.Pick<ItemData>(it => it.itemTmplId == otter.needItem[0]);
        window.Click("暂停");
        // The pause was ordered after the second pick, so once it has taken effect the pick has
        // had its turn too, and the stock can be judged.
        await window.Until(() => !garden.produces[0].start);
        // Two were given and one was eaten; a new beginning would have left 0.
        Assert.Equal(1, Estate.Stock(otter.needItem[0]));

        window.Click("开始");
        await window.Until(() => garden.produces[0].endTime != 0);
        // Sets the time in the world's own building, not in the client's copy, so that the beast
        // is grown without waiting for it.
        Estate.Change((_, home) => home.buildMgr.buildMap[garden.buildId].TryGetProduceTeam().endTime = 1);
        await window.Until(() => DataCache.Instance.GetActorList().Exists(it => it.type == GSConstants.EAT_Pet));
        await estate.Photograph("pet-3-grown");
    }

    [AvaloniaFact]
    public async Task A_rite_takes_place_at_once_or_says_what_it_lacks()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var rite = MakingItemInfo.Find(28011)!;
        var altar = await estate.Visit(Altar);
        window.Click("派满");
        // Without a leader the complaint would be about missing people, as in the workshop, and
        // not about materials.
        await window.Until(() => BuildTeam.LeaderOf(altar) is not null);
        await Choose();
        await estate.Read("材料不够");

        await estate.Give(rite.needItem[0], rite.needItemNum[0]);
        // Read after the gift, so that the fall is exactly the cost of one rite: a stock of 3 with
        // a need of 3 ends at 0.
        var stock = Estate.Stock(rite.needItem[0]);
        await Choose();
        // A rite has no running time to wait for; the spent material is the sign that it took
        // place.
        await window.Until(() => Estate.Stock(rite.needItem[0]) == stock - rite.needItemNum[0]);
        await estate.Photograph("rite");

        async Task Choose()
        {
            window.Click("选活计");
            await estate.Pick<MakingItemInfo>(it => it == rite);
            window.Click("就做这个");
        }
    }

    [AvaloniaFact]
    public async Task A_spring_that_is_not_fed_runs_dry_and_is_repaired()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var spring = await estate.Visit(Spring);
        var view = window.Find<BuildGradeView>()!;
        var island = DataPool.Instance.TryGetIslandData(spring.islandId)!;
        await estate.Photograph("spring-1");
        window.Click(view.reikiToggle);
        // The supply must be off in the world before the home is drained.
        await window.Until(() => !spring.autoSupplyReiki);

        // Time stands still from here, yet the world goes on answering orders, as the repair
        // shows.
        GameApp.Instance.PauseGame();
        Estate.Change((_, home) =>
        {
            home.reiki = 0;
            // Has the cost worked out again for the emptied home, so that the spring falls dry
            // without time passing.
            home.ChangeReikiCost();
        });
        // A dry spring offers repair in place of the upgrade, and the repair turns this round
        // again.
        await window.Until(() => view.repairBtn.IsVisible);
        Assert.False(view.upgradeBtn.IsVisible);
        await estate.Photograph("spring-2-dry");
        window.Click("修复");
        await window.Until(() => island.reiki > 0 && view.upgradeBtn.IsVisible);
    }
}
