/*
 * Describes the photographs of fight reports and battle replays. Report shots make sure that there
 * is a mail, or none, before the view opens. Replay shots hold a sample fight in the world, open
 * its log and let frames pass until the blow that hurts the most targets is half played.
 */
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Gallery;

/// <summary>The reports of fights, and their replays.</summary>
sealed class ReplayShots : IShots
{
    private const int ShoreCrabs = 11;
    private const int DragonOfTheDeep = 1701;
    private const int AncientLeviathan = 1801;

    public IEnumerable<Shot> Shots =>
    [
        new(nameof(FightMailView)) { Arrange = RaidUnlessThereAreMails, Then = _ => ChooseNewestMail() },
        new(nameof(FightMailView), "empty") { Arrange = world => world.playerForce!.DelFightMail(0) },
        new(nameof(FightView)),
        Replay(null, world => SampleFights.Between(world, 10)),
        Replay("duel", world => SampleFights.Between(world, 1)),
        Replay("monsters", world => SampleFights.Against(world, 5, DragonOfTheDeep, AncientLeviathan)),
    ];

    private static void RaidUnlessThereAreMails(GSWorld world)
    {
        // Matches only an empty list, so a family that already has reports keeps them and is not
        // raided.
        if (world.playerForce is { fightMailList: [] } family)
        {
            GSFightMgr.MonsterAttackIsland(family, ShoreCrabs, family.GetHomeCenterIsland());
        }
    }

    private static void ChooseNewestMail()
    {
        // Takes the last mail in the list; with no mail, nothing is chosen.
        if (DataCache.Instance.fightMailList is [.., var mail])
        {
            FightMailView.Instance!.ShowFightInfo(mail);
        }
    }

    private static Shot Replay(string? variant, Func<GSWorld, S2C_FightResult> fight)
    {
        // Shared by the three lambdas: Arrange stores the result, then Param and Then read it.
        // Studio calls them in that order, so the log is set by then.
        S2C_FightResult? log = null;
        return new(nameof(BattleView), variant) { Arrange = world => log = fight(world), Param = () => log, Then = _ => Rehearse(log!) };
    }

    /// <summary>The first time, the clock runs on while effects are loading.</summary>
    private static void Rehearse(S2C_FightResult log)
    {
        // This first pass makes the effects load, and Settle waits for them. Opening the view
        // again restarts the replay, and the second pass stops at the right moment with the
        // effects ready.
        PlayToWidestBlow(log);
        Studio.Settle();
        GameUI.OpenView(nameof(BattleView), log);
        PlayToWidestBlow(log);
    }

    private static void PlayToWidestBlow(S2C_FightResult log)
    {
        var view = GameUI.FindView<BattleView>()!;
        // Looks through the first two entries of sInfo for the action with the most hits that
        // lower HP. An action with three such hits beats one with two.
        var blow = log.sInfo.Take(2).SelectMany(it => it.data).MaxBy(it => it.dmgs.Count(hit => hit.changeHP2 < 0))!;
        // Stops when that very action is more than half over, such as past 1 of a duration of 2,
        // or when the replay ends, so it cannot run forever on a missed moment.
        while (!view.isPlayFinished && !(view.GetActor(blow.actorId1)!.playingBehaviour is BattleViewActor.PlayingAbility ability
            && ability.actionData == blow && ability.passTime / ability.duration > 0.5))
        {
            // Exactly one frame, so the condition is checked after every step.
            Studio.Pass(FrameClock.FixedStep);
        }
    }
}
