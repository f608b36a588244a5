using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>The family is led by clicks; each order takes effect, and is there again after the window was closed.</summary>
public class LeadingTests
{
    private const int Field = 7001;

    private static GSWorld World => GameApp.Instance.CustomGSWorld!;

    private static GSForce Family => World.GetForce(GSWorld.kCustomPlayerForceId)!;

    [AvaloniaFact]
    public async Task An_office_is_earned_by_a_newcomer_who_is_then_put_to_work()
    {
        using var estate = await Enter();
        var window = estate.Window;
        await estate.Visit(Field);
        window.Click("选种子");
        await estate.See<SelectProduceView>();
        window.Click("就做这个");
        GameUI.CloseAllView();

        // The first office is everybody's whose skills are above nothing, and learns to plant.
        var offices = await estate.Open<PositionView>();
        window.Click(offices.Rows[0].edit);
        window.Click(offices.buildNode.Children[2]);
        offices.Thresholds.ForEach(it => window.Click(it.toggle));
        window.Type(offices.Thresholds[1].input, "1");
        window.Click("就这样定");
        await window.Until(() => offices.Rows[0].desc.Text == "炼丹、炼器、种植、制符、阵法");
        GameUI.CloseAllView();
        var newcomer = await TakeIn(estate, GSConstants.ES_Man);
        Assert.Equal(1, newcomer.position);

        Estate.Change((family, _) => family.GetActors().FindAll(it => it.id != newcomer.id).ForEach(it => it.ChangePosition(0)));
        var work = await estate.Open<WorkView>();
        window.Click("种植");
        window.Click("炼气");
        work.rootNode.Boxes.ToList().ForEach(window.Click);
        window.Click("每五年");
        await window.Until(() => newcomer.state == BuildingKind.Of(Field));
        GameUI.CloseAllView();

        await estate.Open<PositionView>();
        window.Type(offices.Rows[0].nameInput, "田头");
        window = await CloseAndLoad(window);
        var office = Family.positionProduces[0];
        Assert.Equal(("田头", true, true, 1), (office.name, office.produce[2], office.attType[1], office.attValue[1]));
        GameUI.OpenView(nameof(WorkView), null);
        await window.Until(() => window.Find<WorkView>() is not null);
        Frames.Pass();
        Assert.Equal(
            ["每五年", "种植", "炼气", "1种", "2种", "3种", "4种", "5种"],
            window.Find<WorkView>()!.GetVisualDescendants().OfType<ToggleButton>().Where(it => it.IsChecked == true).Select(it => it.Content));
        Leave(window);
    }

    [AvaloniaFact]
    public async Task Two_are_married_and_the_heir_succeeds()
    {
        using var estate = await Enter();
        var window = estate.Window;
        var (man, woman) = (await TakeIn(estate, GSConstants.ES_Man), await TakeIn(estate, GSConstants.ES_Woman));
        var money = Estate.Family.money;
        var view = await estate.Open<FamilyView>();
        window.Click("指定继任");
        await estate.Pick<ActorData>(it => it == woman);
        await estate.Read(woman.name);

        window.Click("指婚");
        window.Click(view.assignMarriagePanel.manBtn);
        await estate.Pick<ActorData>(it => it == man);
        window.Click(view.assignMarriagePanel.womenBtn);
        await estate.Pick<ActorData>(it => it == woman);
        window.Click("结为道侣");
        await estate.Read("结成了道侣");
        Assert.Equal(money - 5000, Estate.Family.money);

        window = await CloseAndLoad(window);
        Assert.Equal(woman.id, Family.FindActor(man.id)!.spouse);
        Estate.Change((family, _) => family.ActorLeader!.OnDead());
        GameApp.Instance.PauseOrResumeGame();
        await window.Until(() => Estate.Family.actorLeaderId == woman.id);
        Leave(window);
    }

    [AvaloniaFact]
    public async Task A_second_island_is_staffed_renamed_and_made_the_home()
    {
        using var estate = await Enter();
        var window = estate.Window;
        var list = await estate.Open<IslandListView>();
        var id = 0;
        Estate.Change((family, _) =>
        {
            var won = World.islands.Values.First(it => it.force is null && DataPool.Instance.TryGetIslandData(it.id) is not null);
            won.SetHostForce(family.id, true);
            id = won.id;
        });
        await window.Until(() => IslandListView.islandList.Count == 2);
        Frames.Pass();
        var row = list.GetVisualDescendants().OfType<IslandNode>().Single(it => it.island?.id == id);

        window.Click(row.dispatch);
        await estate.See<ActorListView>();
        var sent = ActorListView.showActorList[0];
        await estate.Pick<ActorData>(it => it == sent);
        window.Click("就选他们");
        await window.Until(() => Travellers() == 1);

        window.Click(row.weiRen);
        var rules = await estate.See<WeirenView>();
        var before = DataPool.Instance.TryGetIslandData(id)!.actorsCount;
        window.Type(rules.lvNumInputs[0], $"{before + 1}");
        window.Click("自动调遣");
        await window.Until(() => Travellers() == 2);
        window.Click("5种");
        window.Click("收起");

        window.Click(row.islandDataPanel.FindDescendantOfType<IslandDataIconImage>()!);
        var card = await estate.See<IslandView>();
        window.Click("改名");
        window.Type(window.Find<MessageInputBoxView>()!.Get<TextBox>("content"), "新家");
        window.Click("确定");
        await estate.Read("新家");
        window.Click("定居");
        await window.Until(() => !card.btnSetHomeCenter.IsVisible && row.baseText.IsVisible);
        card.Close();

        window.Click(row.weiRen);
        window.Type(rules.lvNumInputs[2], "7");
        window = await CloseAndLoad(window);
        var home = Family.GetHomeCenterIsland()!;
        Assert.Equal((id, "新家", true, false, 7), (home.id, home.name, home.isAutoDispatch, home.autoDispatchRootLimit[4], (int)home.autoDispatchLvNum[2]));
        Leave(window);

        int Travellers() => DataCache.Instance.GetActorList().Count(it => it.islandId == id || it.state > GSConstants.EAST_BuildWorkEnd);
    }

    /// <summary>Time stands still, so that nothing happens but what is asked for.</summary>
    private static async Task<Estate> Enter()
    {
        var estate = await Estate.Enter();
        GameApp.Instance.PauseGame();
        return estate;
    }

    private static async Task<ActorData> TakeIn(Estate estate, int sex)
    {
        var id = 0;
        Estate.Change((family, _) =>
        {
            GSActor guest;
            while ((guest = World.AddOutsiderDiscipleActor(family, 1)).sex != sex)
            {
                family.RecruitActor(guest, false);
            }

            (id, guest.age) = (guest.id, 20);
            family.RecruitActor(guest, true);
            guest.Send("GS.AddOrUpdateActor", guest.GetSnapData().CopyForSend());
        });
        await estate.Window.Until(() => DataCache.Instance.TryGetActor(id) is { islandId: not 0, age: 20 });
        return DataCache.Instance.TryGetActor(id)!;
    }

    /// <summary>With the views open and the pointer still in its field.</summary>
    private static async Task<GameWindow> CloseAndLoad(GameWindow window)
    {
        var slot = World.recordIndex;
        window.Close();
        window = await Journey.Begin();
        Assert.Null(GameApp.Instance.LoadSavedWorld(slot, out _));
        GameApp.Instance.PauseGame();
        await window.Until(() => GameScene.Current is not null && Estate.Family.positions.Count > 0);
        return window;
    }

    private static void Leave(GameWindow window)
    {
        GameUI.CloseAllView();
        GameApp.Instance.ClearCurrentCustomWorld();
        window.Close();
    }
}
