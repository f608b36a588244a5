using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;
using static Cangming.Game.Tests.Journeys.Estate;
using static Cangming.Game.Tests.Journeys.Seafarers;

namespace Cangming.Game.Tests.Journeys;

/// <summary>A family puts to sea, by clicks, in a running world.</summary>
public class SeaTests
{
    private const int Crabs = 1;
    private const int StrandedBoat = 101;

    private static FightMailData LastReport => DataCache.Instance.fightMailList.MaxBy(it => it.time)!;

    [AvaloniaFact]
    public async Task A_party_explores_and_comes_back()
    {
        using var estate = await Embark();
        var party = await estate.AddChampions();
        estate.Window.Click("探险");
        var view = await estate.See<ExploreView>();
        estate.Window.Click("出海");
        await estate.Read(StringConfig.GetValue("Expedition_103"));

        var tabs = view.Get<Engine.UIKit.TabView>("tab");
        estate.Window.Click(tabs.GetTabItem(2)!);
        await estate.Read(ExpeditionTmpl.Find(3)!.description);
        await estate.Enlist(view, party);

        // Twice before the world has answered once.
        Change((_, _) =>
        {
            estate.Window.Click(view.Get<CheckBox>("toggle"));
            estate.Window.Click(view.Get<CheckBox>("toggle"));
        });
        estate.Window.Click("出海");
        await estate.Read("船在海上");
        Assert.Equal((3, false, false), (Family.exploreId, Family.autoExplore, view.Get<CheckBox>("toggle").IsChecked));

        estate.Window.Click(tabs.GetTabItem(0)!);
        await estate.Read(StringConfig.GetValue("Expedition_100"));
        Assert.Equal(2, tabs.SelectedIndex);

        await estate.SkipTo(Family.exploreEndTime + 1);
        await estate.Window.Until(() => !view.Get<Control>("timeNode").IsVisible);
    }

    [AvaloniaTheory]
    [InlineData("掠夺", 0)]
    [InlineData("攻占", GSWorld.kCustomPlayerForceId)]
    public async Task An_army_plunders_or_takes_an_island(string order, int owner)
    {
        using var estate = await Embark();
        var party = await estate.AddChampions();
        var island = FindFreeIsland();
        var view = await estate.Choose<AttackView>(island, "进攻");
        Assert.False(view.Get<Button>("captureBtn").IsEnabled);
        await estate.Enlist(view, party);
        var estimate = view.Get<TextBlock>("timeTxt").Text;
        estate.Window.Click(order);

        var team = await estate.SeeArmy(Family.id);
        Assert.False(view.IsOpened);
        Assert.Equal($"{team.endTime - team.startTime}旬", estimate);
        Assert.Equal(party.Select(it => (it.id, island.Position)), Map.GetWar(team.id)!.warActors.Select(it => (it.actorId, it.endPositon)));
        Assert.NotNull(island.showWarSatateObject);

        await estate.SkipTo(team.endTime);
        await estate.Read($"{order}{DataPool.Instance.RequestIslandName(island.id)}成功");
        Assert.Equal((owner, true), (island.hostForce, LastReport.win));
        await estate.SkipTo(team.endTime);
        await estate.Window.Until(() => Map.GetWar(team.id) is null && party.All(it => it.state == GSConstants.EAST_IDLE));
    }

    [AvaloniaFact]
    public async Task Moving_to_another_island_takes_as_long_as_its_list_says()
    {
        using var estate = await Embark();
        var sailor = Sea.FindActor((await estate.AddChampions())[0].id)!;
        var home = Map.GetPlayerForceHomeCenterIsland()!;
        var ways = from island in Sea.islands.Values
                   let onMap = Map.FindIsland(island.id)
                   where onMap is not null && onMap != home
                   select (MoveToDestination.GetDuration(sailor, island.col, island.row), GameIsland.GetMovingTime(home, onMap));
        Assert.NotEmpty(ways);
        Assert.All(ways, it => Assert.Equal(it.Item1, it.Item2));
    }

    [AvaloniaFact]
    public async Task A_recalled_army_sails_home_from_where_it_is()
    {
        using var estate = await Embark();
        var party = await estate.AddChampions();
        var (home, island) = (Map.GetPlayerForceHomeCenterIsland()!, FindFreeIsland());
        await estate.Enlist(await estate.Choose<AttackView>(island, "进攻"), party[0]);
        estate.Window.Click("攻占");
        var team = await estate.SeeArmy(Family.id);
        await estate.SkipTo((team.startTime + team.endTime) / 2);

        estate.Window.Click("召回");
        Assert.Equal("是否召回所有出征队伍", estate.Window.TakeMessage());
        await estate.Window.Until(() => team.isBack);
        var boat = Map.GetWar(team.id)!.FindWarActor(party[0].id)!;
        Assert.Equal(home.Position, boat.endPositon);
        Assert.InRange(Point.Distance(boat.GetStartPosition(), home.Position) / Point.Distance(island.Position, home.Position), 0.3, 0.8);

        await estate.SkipTo(team.endTime);
        await estate.Window.Until(() => boat.IsDestroyed && party[0].state == GSConstants.EAST_IDLE);
        Assert.Equal(0, island.hostForce);
    }

    [AvaloniaFact]
    public async Task An_attack_is_seen_coming()
    {
        using var estate = await Embark();
        await estate.AddChampions();
        Change((_, _) => WarAtSea.SendArmies(Sea, 1, againstFamily: 1));
        await estate.Window.Until(() => DataPool.Instance.GetIncomingAttacks().Any());
        var team = DataPool.Instance.GetIncomingAttacks().Single();
        Assert.True(GameUI.Instance!.Get<Control>("redbox").IsVisible);
        Assert.All(Map.GetWar(team.id)!.warActors, it => Assert.Equal(Colors.Red, it.pathRenderColor));

        await estate.Read($"一路人马还有{team.endTime - Map.nowWorldTime}旬到");
        estate.Window.Click("敌袭");
        await estate.See<ExplorationView>();
        await estate.Read(StringConfig.GetTimeString(team.endTime));
        estate.Window.Click("看来人");
        await estate.See<ActorListView>();
        Assert.Equal(team.actors.Select(it => it.actorId), ActorListView.showActorList.Select(it => it.id));
        GameUI.CloseView(nameof(ActorListView));

        await estate.SkipTo(team.endTime);
        await estate.Read("没有人来犯");
        Assert.StartsWith("守卫", LastReport.title);
    }

    [AvaloniaFact]
    public async Task A_monster_is_looked_at_and_hunted()
    {
        using var estate = await Embark();
        var party = await estate.AddChampions();
        var monster = await estate.AddEntity(Crabs);
        var card = await estate.Choose<MonsterView>(monster, "查看");
        await estate.Read(monster.tmpl!.describe1);
        card.Close();

        var view = await estate.Choose<AttackView>(monster, "进攻");
        await estate.Enlist(view, party);
        var estimate = view.Get<TextBlock>("timeTxt").Text;
        estate.Window.Click("讨伐");
        var team = await estate.SeeArmy(Family.id);
        Assert.Equal($"{team.endTime - team.startTime}旬", estimate);

        // A second party is being chosen when the first has won.
        view = await estate.Choose<AttackView>(monster, "进攻");
        estate.ClickPlace(view, 0);
        var picker = await estate.See<SelectRoleListView>();
        await estate.SkipTo(team.endTime + 1);
        await estate.Window.Until(() => !view.IsOpened && !picker.IsOpened);
        Assert.Null(Map.GetEntity(monster.id));
        Assert.Equal(("攻打跳潮蟹群战报", true), (LastReport.title, LastReport.win));
    }

    [AvaloniaFact]
    public async Task A_relic_is_explored_to_its_end()
    {
        using var estate = await Embark();
        var party = await estate.AddChampions();
        var relic = await estate.AddEntity(StrandedBoat);
        Assert.Equal(relic.tmpl!.exploreTime, relic.RelicLength);
        relic.StartExplore(new EntityRelicExploreProgress { relicExploreStartTime = 9, relicExploreProgress = 10 });
        var view = await estate.Choose<YiJiView>(relic, "探索");
        await estate.Read($"要探{relic.tmpl.exploreTime - 10}旬");
        estate.Window.Click("出发");
        Assert.Equal("请选择探索遗迹的人员!", estate.Window.TakeMessage());

        estate.ClickPlace(view, 0);
        await estate.Pick<ActorData>(it => it == party[0]);
        await estate.Pick<ActorData>(it => it == party[1]);
        estate.Window.Click("就选他们");
        await SetExplorer(party[1].id);
        estate.Window.Click("出发");
        Assert.StartsWith(party[1].name, estate.Window.TakeMessage());
        await SetExplorer(0);

        estate.Window.Click("出发");
        await estate.Window.Until(() => relic.headInfo!.Text.EndsWith("(探索中)"));
        Assert.Equal(2, Map.unitListNode.Children.OfType<GameMoveActorEvent>().Count(it => it.warActors[0].endPositon == relic.Position));
        await estate.SkipTo(relic.relicExploreStartTime + 12);
        view = await estate.Choose<YiJiView>(relic, "探索");
        await estate.Read("探索中...");
        Assert.Equal(("12旬", 0.5), (view.Get<TextBlock>("progressLastTime").Text, Math.Round(view.Get<ProgressBar>("progressBar").Value, 3)));

        await estate.SkipTo(relic.relicExploreEndTime);
        await estate.Window.Until(() => !view.IsOpened);
        Assert.Null(Map.GetEntity(relic.id));

        Task SetExplorer(int id)
        {
            Change((family, _) => family.SetExploreActor(id, 0));
            return estate.Window.Until(() => party[1].state == (id == 0 ? GSConstants.EAST_IDLE : GSConstants.EAST_Explore));
        }
    }

    [AvaloniaFact]
    public async Task The_family_decides_how_it_enters_a_contest()
    {
        using var estate = await Embark();
        var contest = new GSContest(ActivityTmpl.configs.Values.First(it => it.isDie != 0)) { time = 1, joinForce = { [Family.id] = 1 } };
        Change((family, _) =>
        {
            Sea.contestMgr.contestMap[contest.id] = contest;
            Sea.contestMgr.PushContestData(family, contest);
        });
        estate.Window.Click("大比");
        var view = await estate.See<ContestListView>();
        await estate.Read("会死人");
        await estate.Read($"头名得{RewardText.Describe(contest.proto.activityReward[0])}");
        await estate.Read("照眼下看");
        await estate.Read("第2年 1月 上旬");

        estate.Window.Click("抽签");
        await estate.Window.Until(() => DataCache.Instance.TryGetContestData(contest.id)!.joinState == 2);

        // Back to what the record says, before the world has answered.
        Change((family, _) =>
        {
            estate.Window.Click("不去");
            estate.Window.Click("抽签");
            family.ProcCustomChannelMessageQueue();
        });
        Assert.Equal(2, contest.joinForce[Family.id]);

        estate.Window.Click("规矩");
        await estate.Read(contest.proto.playText);
        view.Close();
        await estate.Open<ContestListView>();
        Assert.False(view.Get<Control>("descNode").IsVisible);
        await estate.SkipTo(GSWorld.PeriodsOfYear);
        await estate.Read("没有收到帖子");
    }

    [AvaloniaFact]
    public async Task A_loaded_save_shows_everything_where_it_was()
    {
        using var estate = await Embark();
        var party = await estate.AddChampions();
        var lair = await estate.AddEntity(Crabs);
        var (outward, homeward) = (0, 0);
        Change((family, home) =>
        {
            var far = Sea.islands.Values.MaxBy(it => Math.Abs(it.col - home.col))!;
            Sea.GetEntity(lair.id)!.SetOut(home);
            (outward, homeward) = (SetOut(party[0]), SetOut(party[1]));

            int SetOut(ActorData member)
            {
                Assert.True(Sea.StartExpedition(family, far, null, [family.FindActor(member.id)!], true));
                return Sea.maxFightTeamCreateId;
            }
        });
        await estate.SkipTo(Map.nowWorldTime + 12);
        Change((family, _) => Sea.CancelExpedition(family, homeward));
        await estate.Window.Until(() => DataPool.Instance.TryGetFightTeamData(homeward)!.isBack);
        await estate.SkipTo(Map.nowWorldTime + 4);
        var (map, before) = (Map, Places());
        Assert.All(before, it => Assert.True(Point.Distance(it, Map.GetPlayerForceHomeCenterIsland()!.Position) > 2));
        Assert.True(Point.Distance(lair.Position, lair.CellPosition) > 1);

        SetView.OnGotoLogin();
        await estate.Window.Until(() => estate.Window.Find<LoginScene>() is not null);
        Assert.Null(GameApp.Instance.LoadSavedWorld(0, out _));
        GameApp.Instance.PauseGame();
        await estate.Window.Until(() => GameScene.Current?.GetWar(homeward) is not null);

        Assert.NotSame(map, Map);
        Assert.All(before.Zip(Places()), it => Assert.InRange(Point.Distance(it.First, it.Second), 0, 0.6));

        // Once the boats have glided as far as the paused world lets them.
        Point[] Places()
        {
            Studio.Pass(1.1);
            return [Map.GetWar(outward)!.warActors[0].Position, Map.GetWar(homeward)!.warActors[0].Position, Map.GetEntity(lair.id)!.Position];
        }
    }
}
