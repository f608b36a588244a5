/*
 * Follows raids from the world to the player's mail and the replay. Estate.Change makes the fights
 * while the world's thread stands still, and the tests then wait until the client has heard of
 * them. The first test walks through reading, replaying and deleting mails; the second brings a
 * replay and the end of the game together. Both watch whether time runs, because a replay pauses
 * the game and must restore the earlier state when it closes.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

public class FightMailTests
{
    private const int ShoreCrabs = 11;

    [AvaloniaFact]
    public async Task A_raid_is_read_replayed_and_deleted()
    {
        using var estate = await Estate.Enter();
        var window = estate.Window;
        Estate.Change((family, home) =>
        {
            // This mail has a fight id but no recorded fight behind it, which is the case in which
            // no replay can be shown.
            family.AddFightMail(new FightMailData { fightId = GSFightMgr.CreateFightId(), title = "旧事", content = "无人应战" });
            GSFightMgr.MonsterAttackIsland(family, ShoreCrabs, home);
        });
        // The mails reach the client's cache only after the world runs again, in the order they
        // were added.
        await window.Until(() => DataCache.Instance.fightMailList.Count == 2);
        var (old, raid) = (DataCache.Instance.fightMailList[0], DataCache.Instance.fightMailList[1]);

        window.Click(GameUI.Instance!.Get<Button>("btnMail"));
        var mails = await estate.See<FightMailView>();
        // The view shows the newest mail on top, the reverse of the cache.
        Assert.Same(raid, mails.mailView.GetItemSource(0));
        await estate.Pick<FightMailData>(it => it == old);
        await estate.Read("旧事（失败）");
        window.Click("回放");
        await estate.Read("没有回放");

        await estate.Pick<FightMailData>(it => it == raid);
        await estate.Read(raid.content);
        window.Click("回放");
        var replay = await estate.See<BattleView>();
        Assert.True(GameApp.Instance.IsPausingGame);
        // The button is found by its caption, which changes with the speed: the first click turns
        // 1× into 3×, and the second finds it under that name.
        window.Click("速度 1×");
        window.Click("速度 3×");
        await window.Until(() => replay.isPlayFinished);
        // raid.win decides who must lie on the ground at the end: camp 0 if it is true, otherwise
        // camp 1.
        Assert.All(replay.actors.Where(it => it.camp == (raid.win ? 0 : 1)), it => Assert.True(it.IsDown));
        Assert.Equal("播放结束!", window.TakeMessage());
        // At its end the replay closes by itself, leaves the mail view open and lets the game go
        // on.
        Assert.Equal((false, true, false), (replay.IsOpened, mails.IsOpened, GameApp.Instance.IsPausingGame));

        // A world that the player has paused stays so.
        GameApp.Instance.PauseGame();
        window.Click("回放");
        await estate.See<BattleView>();
        window.Click("返回");
        Assert.Equal((false, true), (replay.IsOpened, GameApp.Instance.IsPausingGame));

        window.Click(mails.GetVisualDescendants().OfType<FightMailNode>().Single(it => it.IsEffectivelyVisible && it.fightMail == raid).btnDelete);
        await window.Until(() => mails.mailView.ItemCount == 1);
        // The deleted mail was the one being read, so its details have to vanish with it.
        Assert.False(mails.infoNode.IsVisible);
        window.Click("全部删除");
        await window.Until(() => mails.emptyTxt.IsVisible);
    }

    /// <summary>Its family can end in the moment in which a replay was asked for.</summary>
    [AvaloniaFact]
    public async Task No_replay_that_closes_behind_the_end_lets_time_go_on()
    {
        using var estate = await Estate.Enter();
        // The lambda fills this in before Change returns; the first value is there because the
        // compiler does not count assignments made in a lambda.
        var fight = new S2C_FightResult();
        Estate.Change((family, home) =>
        {
            GSFightMgr.MonsterAttackIsland(family, ShoreCrabs, home);
            fight = family.fightResultMap.Values.Last();
        });
        // The order matters: the replay opens first and the end of the game covers it, so the
        // replay later closes behind GameOverView.
        GameApp.Instance.OnMessage("S2C_FightResult", fight);
        GameApp.Instance.OnMessage("GS.GameOver", null);
        var replay = await estate.See<BattleView>();
        Assert.IsType<GameOverView>(GameUI.Instance!.viewManager.GetOpenedTopView());

        replay.Close();
        GameApp.Instance.SetCurrentCustomGSWorldAccelerationSpeed(5);
        var end = GameApp.Instance.CustomGSWorld!.nowWorldTime;
        // The world runs on its own thread, so real time has to pass to show that its clock stands
        // still, even with a speed set.
        await Task.Delay(1000);
        Assert.Equal(end, GameApp.Instance.CustomGSWorld.nowWorldTime);
    }
}
