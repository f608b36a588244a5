using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;

namespace Cangming.Game.Tests.UI;

public class BuildingViewTests
{
    [AvaloniaTheory]
    [InlineData(1, "workers")]
    [InlineData(5, "workers produce")]
    [InlineData(7, "workers produce")]
    [InlineData(11, "")]
    [InlineData(17, "stall")]
    [InlineData(18, "reiki")]
    [InlineData(21, "meritShop")]
    [InlineData(25, "workers produce")]
    public void A_building_shows_what_it_is_for(int kind, string parts)
    {
        var view = new BuildGradeView();
        view.OnBeforeOpen(SampleIsland.Find(kind));
        var window = WindowTesting.Open(view);
        FrameClock.Advance(FrameClock.FixedStep);
        window.SavePicture($"BuildGradeView-{kind}");

        Assert.Equal(parts.Split(' ', StringSplitOptions.RemoveEmptyEntries), view.Get<Panel>("panelNode").Children.Where(it => it.IsVisible).Select(it => it.Name));
        window.Close();
    }

    [AvaloniaTheory]
    [InlineData(20, true)]
    [InlineData(24, false)]
    public void Who_hopes_to_be_reborn_is_offered_no_post_that_would_not_do_it(int kind, bool hasGuard)
    {
        var view = new BuildGradeView();
        view.OnBeforeOpen(new BuildData { islandId = SampleIsland.Join().id, typeId = kind * 1000 + 1 });

        Assert.Equal(hasGuard, view.guardBtn.IsVisible);
    }

    [AvaloniaFact]
    public void The_time_of_a_batch_is_told_as_the_world_works_it()
    {
        var working = SampleIsland.Join().builds.Where(it => it.produces is [{ endTime: > 0 }]).ToList();

        Assert.Contains(working, it => it.produces[0].speed > 1);
        Assert.All(working, build =>
        {
            var recipe = BuildTeam.RecipeOf(build)!;
            Assert.Equal(Math.Max((int)(recipe.makingTime / build.produces[0].speed), 1), ProduceTime.OfBatch(build, recipe));
        });
    }

    [AvaloniaFact]
    public void A_recipe_yields_what_it_says()
    {
        SampleIsland.Join();
        var family = SampleFamily.World!.playerForce!;
        var harvest = MakingItemInfo.Find(7011)!;
        var yields = Enumerable.Range(0, 200).Select(_ =>
        {
            GSRewardMgr.GetReward(harvest.successfulReward, null, family, true);
            var num = GSRewardMgr.mapItem[harvest.itemId];
            family.itemMgr.RemoveItemTypeId(harvest.itemId, num);
            return num;
        }).ToList();

        var range = string.Join("～", new[] { yields.Min(), yields.Max() }.Distinct());
        Assert.Equal($"{harvest.itemName}×{range}", RewardText.PartsOf(harvest.successfulReward)[0]);
    }

    [AvaloniaFact]
    public void A_building_without_a_record_stays_closed() => Assert.False(new BuildGradeView().OnBeforeOpen(new IslandData()));

    [AvaloniaFact]
    public void The_idle_of_the_island_are_offered_the_best_first_after_the_one_who_works_there()
    {
        var build = SampleIsland.Find(5);
        var holder = BuildTeam.WorkersOf(build)[1];

        var offered = BuildTeam.CheckActorList(build, holder);

        Assert.True(offered.Count > 2);
        Assert.Equal(holder, offered[0].id);
        Assert.All(offered.Skip(1), it => Assert.Equal((0, build.islandId), (it.state, it.islandId)));
        var skills = offered.Skip(1).Select(it => BuildTeam.SkillOf(it, build.typeId)).ToList();
        Assert.Equal(skills.OrderDescending(), skills);
    }

    [Theory]
    [InlineData(0, 3, 1, 7, 30)]
    [InlineData(105, 0, 1.5f, 5, 25)]
    [InlineData(90, 0, 1, 0, 100)]
    public void A_batch_tells_how_long_it_still_takes(int endTime, int costTime, float speed, int left, int percent)
    {
        var time = ProduceTime.Of(
            new ProduceTeamData { endTime = endTime, costTime = costTime, speed = speed }, new MakingItemInfo { makingTime = 10 }, 100);

        Assert.Equal((left, percent), (time.Left, time.Percent));
    }

    [AvaloniaFact]
    public void Merits_come_back_when_the_world_refuses_a_purchase()
    {
        SampleFamily.Join();
        var goods = TdStoreInfo.configs.Values.First();
        var before = MeritsManager.Instance.merits;
        var merits = MeritsManager.Instance.ChangeMerits(10 * goods.meritConsume);

        MeritPurchase.Begin(goods);
        MeritPurchase.Begin(goods);
        Assert.Equal(merits - goods.meritConsume, MeritsManager.Instance.merits);
        DataCache.Instance.UpdateMeritShopData(goods.id, 0);
        Assert.Equal(merits, MeritsManager.Instance.merits);

        MeritPurchase.Begin(goods);
        DataCache.Instance.UpdateMeritShopData(goods.id, 1);
        Assert.Equal(merits - goods.meritConsume, MeritsManager.Instance.merits);
        MeritsManager.Instance.ChangeMerits(before - MeritsManager.Instance.merits);
    }

    [AvaloniaFact]
    public void The_recipe_under_way_is_chosen_at_first()
    {
        SampleFamily.Join();
        SelectProduceView.SetData(ProduceChoice.RecipesOf(BuildingInfo.Find(5003)!), null, null);
        SelectProduceView.SetProduce(5012);
        var view = new SelectProduceView();
        view.OnOpend();
        var window = WindowTesting.Open(view);
        window.SavePicture(nameof(SelectProduceView));

        Assert.Equal(5012, SelectProduceView.produceId);
        window.Close();
    }
}
