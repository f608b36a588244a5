using Avalonia;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.actor;
using vrel.game.contest;
using vrel.game.rank;

namespace Cangming.Game.Tests.UI;

/// <summary>Where the screen and the world could come to disagree.</summary>
public sealed class AgreementTests : IDisposable
{
    private const int FirstMethod = 100101;

    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Escape_does_not_leave_the_end_of_a_run()
    {
        var view = family.Open<GameOverView>();
        family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        Assert.True(view.IsOpened);
    }

    [AvaloniaFact]
    public void Who_goes_to_a_contest_is_foretold_as_the_world_decides()
    {
        const int Duel = 3;
        const int Founded = 11;
        var row = ActivityTmpl.Find(Duel)!;
        family.AddActor(1, "林清月", it => it.realm = Founded);
        Assert.Equal("照眼下看，家族等级不够，谁也去不成。", Describe());

        for (var id = 2; ForcesLvTmpl.GetPowerLvTmpl(DataCache.Instance.GetTotalActorsPower())!.id < row.forcesLv; id++)
        {
            family.AddActor(id, "林阿满");
        }

        family.AddActor(100, "林小舟", it => (it.realm, it.islandId) = (Founded, 0));
        Assert.Equal("照眼下看，去的是林清月。", Describe());

        string Describe() => ContestTeam.Describe(row, new ContestData { id = Duel, joinState = 1 });
    }

    [AvaloniaFact]
    public void Escape_closes_nothing_below_an_advert()
    {
        var view = family.Open<WarehouseView>();
        family.Window.Top.Children.Add(new AdvertCard { Rest = 60 });
        family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        Assert.True(view.IsOpened);

        MessageBox.Show("留着");
        family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        Assert.True(AppGUI.Instance.MessageBoxView.IsVisible);
        AppGUI.Instance.MessageBoxView.ClearAll();
    }

    [AvaloniaFact]
    public void A_setting_is_stored_while_its_view_is_open()
    {
        family.Open<SetView>();
        family.Click("每二十年");
        Assert.Equal(2, StoredSettings.Instance.GetInt("AutoSaveRecordTime"));
        family.Click("每五年");
        Assert.Equal(0, StoredSettings.Instance.GetInt("AutoSaveRecordTime"));
    }

    [AvaloniaFact]
    public void The_box_for_the_full_screen_follows_the_window()
    {
        var view = family.Open<SetView>();
        FullScreen.Toggle();
        FrameClock.Advance(0.02);
        Assert.True(view.screenSwitch.IsChecked);
        family.Click(view.screenSwitch);
        Assert.False(FullScreen.IsOn);
    }

    [AvaloniaFact]
    public void A_second_click_before_the_answer_is_sent_too()
    {
        var view = family.Open<RoleInfoView>(family.AddActor(1, "林清月"));
        family.Click(view.autoEquipToggle);
        family.Click(view.autoEquipToggle);
        Assert.Equal([true, false], family.Asked<C2S_ActorChangeAutoEquip>().Select(it => it.auto));
    }

    [AvaloniaTheory]
    [InlineData(1)]
    [InlineData(5)]
    public void No_book_is_offered_during_a_study_and_nothing_to_a_stranger(int force)
    {
        family.Prepare<SelectItemView>();
        family.Prepare<WarehouseView>();
        var view = family.Open<RoleInfoView>(family.AddActor(7, "卫长风", it => (it.forceId, it.learnSkillTypeId) = (force, FirstMethod)));
        var study = (SkillNode)view.gongfaTrans.Children[0];
        family.Click(study);
        Assert.False(GameUI.IsViewOpened(nameof(SelectItemView)));
        Assert.Equal(force == 1, study.removeBtn.IsVisible);

        family.Click(view.equipNodes.Children[0]);
        Assert.Equal(force == 1, GameUI.IsViewOpened(nameof(WarehouseView)));
    }

    [AvaloniaFact]
    public void The_warehouse_shows_stones_that_come_after_the_item()
    {
        var view = family.Open<WarehouseView>();
        family.Tell("GS.UpdateForceData", TestFamily.Flagged(new ForceData { id = TestFamily.Force.id, money = 96 }));
        TestFamily.Pass();
        Assert.Equal("96", view.lingshiTxt.Text);
    }

    [AvaloniaTheory]
    [InlineData(1, 1)]
    [InlineData(5, 0)]
    public void Goods_go_on_sale_only_in_a_market_of_the_family(int host, int requests)
    {
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(new IslandData { id = 9, hostForce = host }));
        family.Tell("GS.AddBuildData", TestFamily.Flagged(new BuildData { buildId = 4, islandId = 9, typeId = 17001 }));
        var item = family.AddItem(1, ItemTmpl.configs.Keys.First());
        var box = GameUI.Instance!.itemPopupBox;
        box.ShowItem(item, new Point(1200, 700), GameItemPopupBox.kMenuFlagSell, item);
        family.Click("上架");
        Assert.Equal(requests, family.Asked<C2S_SellUpItem>().Count);
        Assert.False(box.IsVisible);
    }

    [AvaloniaFact]
    public void A_stranger_in_a_ranking_is_asked_for()
    {
        var view = family.Open<RankListView>();
        DataPool.Instance.SetActorName(77, "卫长风");
        view.UpdateActorRankList([new ActorRankData { id = 77, realm = 1 }]);
        TestFamily.Pass();
        var name = view.GetVisualDescendants().OfType<PooledNameLabel>().Single(it => it.IsEffectivelyVisible);
        family.ClickAt(name.TranslatePoint(new Point(9, name.Bounds.Height / 2), family.Window)!.Value);
        Assert.Equal(77, Assert.Single(family.Asked<C2S_LookActor>()).actorId);
    }
}
