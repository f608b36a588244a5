using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Tests.UI;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>Orders for many at once, given to a running world and found again in its save.</summary>
public class OrderTests
{
    private const int Field = 7001;
    private const int Seed = 104012;
    private const int Book = 106001;
    private const int Sword = 102111;
    private const int Gift = 100121;

    private static IslandData Home => DataPool.Instance.TryGetIslandData(Estate.Family.homeCenterIslandId)!;

    private static List<BuildData> Fields => Home.builds.FindAll(it => BuildingKind.Of(it.typeId) == BuildingKind.Of(Field));

    private static ActorData Leader => DataCache.Instance.TryGetLeaderActor()!;

    [AvaloniaFact]
    public async Task Ten_fields_are_raised_sown_staffed_and_cleared()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        Estate.Change((_, home) =>
        {
            for (var i = 0; i < 12; i++)
            {
                Assert.Equal(0, home.CreateBuild(Field, 10 + i, 20, false, true));
            }
        });
        await window.Until(() => Fields.Count >= 12);
        await estate.Give(Seed, 25);

        await estate.Open<IslandDetailView>(Home);
        window.Click("升级");
        var levels = await estate.See<BuildLevelView>();
        levels.levelContent.SetScrollPosition(0, 0);
        Frames.Pass();
        window.Click("升级10座");
        await window.Until(() => Fields.Count(it => it.typeId == Field + 1) == 10);
        levels.Close();

        window.Click("播种");
        var seeds = await estate.See<SelectSeedView>();
        await estate.Pick<ItemData>(it => it.itemTmplId == Seed);
        window.Click("种下");
        await window.Until(() => Sown() == 10);
        GameUI.CloseAllView();

        window.Click("作坊");
        var list = await estate.See<BuildView>();
        window.Click(list.tab.GetTabItem(3)!);
        var row = (ProduceTeamNode)list.ProduceContent.GetItemControl(0)!;
        window.Click(row.setBtn);
        await window.Until(() => row.build.produces[0].endTime != 0 && row.unsetBtn.IsVisible && row.progressBar.Value > 0);
        Assert.StartsWith(DataPool.Instance.RequestIslandName(Home.id)!, row.titleText.Text);
        await estate.Photograph("orders-fields");

        await estate.SaveAndLoad();
        Assert.Equal((10, 10), (Fields.Count(it => it.typeId == Field + 1), Sown()));
        await estate.Open<SelectSeedView>(Home);
        window.Click("1阶种子");
        Assert.Equal("是否确认铲除所有1阶种子", window.TakeMessage());
        await window.Until(() => Sown() == 0);

        static int Sown() => Fields.Count(it => BuildTeam.RecipeOf(it)?.id == ItemTmpl.Find(Seed)!.makingId);
    }

    [AvaloniaFact]
    public async Task The_pavilion_is_stocked_and_awards_are_handed_out()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var skill = ItemTmpl.Find(Book)!.skillId;
        await estate.Give(Book, 1);
        await estate.Give(Gift, 50);

        window.Click("藏经");
        var shelves = (await estate.See<CangjingGeView>()).groups;
        string[] learners = ["筑基", "客座弟子", "三灵根", Offices.GetNames()[4]];
        foreach (var (place, option) in learners.Index())
        {
            window.Choose(shelves.Dropdown(1, place), option);
        }

        window.Click(shelves.Slots(1)[0].select);
        await estate.Pick<ItemData>(it => it.itemTmplId == Book);
        await window.Until(() => shelves.Slots(1).Count == 2);
        window.Click(shelves.Slots(1)[0].show);
        await estate.Read(SkillInfo.Find(skill)!.skillDescribe);
        window.Click(window.Find<DescView>()!);
        GameUI.CloseAllView();

        window.Click("分赏");
        var awards = (await estate.See<AutoRewardView>()).groups;
        window.Choose(awards.Dropdown(2, 3), "每年");
        window.Choose(awards.Dropdown(2, 4), "材料");
        window.Click(awards.Slots(2)[0].select);
        await estate.Pick<ItemData>(it => it.itemTmplId == Gift);
        await window.Until(() => awards.Slots(2).Count == 2);
        Estate.Change((family, _) =>
        {
            for (var end = family.world.nowWorldTime + GSWorld.PeriodsOfYear; family.world.nowWorldTime <= end;)
            {
                family.world.Update(1);
            }
        });
        await window.Until(() => DataPool.Instance.IsHaveItem(Leader, Gift, 1));

        // Saved while the view is still open.
        await estate.SaveAndLoad();
        var learn = GameApp.Instance.CustomGSWorld!.playerForce!.skillLearns[1];
        Assert.Equal((2, 2, 3, 4, skill), (learn.lvLimit, (int)learn.statusLimit, (int)learn.rootLimit, (int)learn.positionLimit, learn.skills.Single()));
        shelves = (await estate.Open<CangjingGeView>()).groups;
        Assert.Equal(learners, Enumerable.Range(0, 4).Select(it => shelves.Dropdown(1, it).SelectedItem));
        awards = (await estate.Open<AutoRewardView>()).groups;
        Assert.Equal(["不限", "不限", "无", "每年", "材料"], Enumerable.Range(0, 5).Select(it => awards.Dropdown(2, it).SelectedItem));
        Assert.Equal(ItemTmpl.Find(Gift)!.name, awards.Slots(2)[0].nameText.Text);
        window.Click(awards.Slots(2)[0].remove);
        await window.Until(() => awards.Slots(2).Count == 1);
    }

    [AvaloniaFact]
    public async Task A_weapon_gets_a_spirit_a_name_and_a_better_form()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        var (spirit, better) = (EquipSpiritualTmpl.Find(1)!, EquipPromoteTmpl.Find(ItemTmpl.Find(Sword)!.nextEquipId)!);
        Estate.Change((family, _) =>
        {
            var leader = family.actors.First(it => it.id == Leader.id);
            leader.itemMgr.AddNewItem(Sword, 1);
            leader.itemMgr.AddNewItem(Gift, 2);
        });
        await estate.Open<RoleInfoView>(Leader);
        window.Click("行囊");
        var bag = await estate.See<BagView>();
        await estate.Pick<ItemData>(it => it.itemTmplId == Gift);
        await estate.Do("入库");
        await window.Until(() => Estate.Stock(Gift) == 2 && bag.ItemContent.All<ItemData>().All(it => it.itemTmplId != Gift));
        var id = Leader.equips.Find(it => it.itemTmplId == Sword)!.id;
        bag.Close();

        window.Click("炼养");
        var view = await estate.See<EquipView>();
        await estate.Pick<ItemData>(it => it.id == id);
        window.Click("启灵");
        await estate.Read(StringConfig.GetValue("Item_21"));
        foreach (var (item, count) in spirit.costItem.Zip(spirit.costNum).Concat(better.costItem.Zip(better.costNum)))
        {
            await estate.Give(item, count);
        }

        window.Click("启灵");
        await window.Until(() => view.stateText is { IsVisible: true } state && state.Text == spirit.name);
        window.Click(view.developToggle);
        await window.Until(() => Piece().spriteExp > 0);
        window.Click("改名");
        AppGUI.Instance.MessageInputBoxView.content.Text = "听潮";
        window.Click("确定");
        await window.Until(() => view.nameText.Text == "听潮");

        Estate.Change((family, _) => family.actors.First(it => it.id == Leader.id).produceProfessionId[better.needLifeLv / 1000 - 1] = better.needLifeLv);
        window.Click(view.tab.GetTabItem(1)!);
        await estate.Pick<ItemData>(it => it.id == id);
        window.Click(view.upgradeBtn);
        await window.Until(() => view.stateText.Text == "2阶");
        await estate.Photograph("orders-weapon");

        await estate.SaveAndLoad();
        Assert.Equal((better.id, "听潮", 1, true), (Piece().itemTmplId, Piece().name, (int)Piece().spriteLv, Piece().spriteDevelop));

        ItemData Piece() => Leader.equips.Single(it => it.id == id);
    }
}
