using Avalonia;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Display;
using vrel.game;
using static Cangming.Game.Display.BattleEffectManager.Effect;
using static Cangming.Game.Tests.Display.Theatre;

namespace Cangming.Game.Tests.Display;

public sealed class BattleEffectTests : IDisposable
{
    private readonly Theatre theatre = new();

    // Not the view's own, so that the test keeps its time.
    private readonly BattleEffectManager effects = new();

    private IEnumerable<BattleEffectManager.Effect> Used => effects.effectList.Where(it => !it.IsFree);

    [AvaloniaFact]
    public async Task An_entry_takes_only_the_object_that_it_waits_for()
    {
        ABObjectPool.Instance.DefaultCleanCache();
        effects.PlayLocation(1, default, 0, 1.5);
        Assert.Null(Used.Single().effectShow);
        effects.Clear();
        effects.PlayLocation(2, default, 0, 1.5);
        effects.Clear();
        effects.PlayLocation(2, new Point(3, 4), 0, 1.5);
        await Loaded();
        effects.TimeScale = 5;

        var shown = Assert.IsType<ModelNode>(Assert.Single(effects.Children));
        Assert.Equal(("2", "act_effect", new Point(3, 4), 5), (shown.Name, shown.Playing, shown.Position, shown.Speed));
        effects.DoUpdate(1.5, 1.5);
        Assert.Single(Used);
        effects.DoUpdate(1.6, 0.1);
        Assert.Empty(Used);
        Assert.Empty(effects.Children);
    }

    [AvaloniaFact]
    public async Task A_full_table_refuses_more_and_a_failed_load_frees_its_entry()
    {
        effects.PlayLocation(9999, default, 0, 1);
        await Loaded();
        Assert.Empty(Used);
        theatre.Errors.Clear();
        for (var i = 0; i < 129; i++)
        {
            effects.PlayLocation(1, default, 0, 1);
        }

        Assert.Equal(["effect num overflows!"], theatre.Errors);
        Assert.Equal(128, Used.Count());
    }

    [AvaloniaFact]
    public async Task Bound_effects_follow_their_fighter_and_end_in_their_own_ways()
    {
        await theatre.Open(Duel());
        var actor = theatre.View.GetActor(1)!;
        effects.PlayInActor(5, 1, actor, 1, 9);
        effects.PlayInActor(6, 1, actor, 1, 9);
        effects.PlayBuffEffect(new BuffTmpl { id = 3, effectId = 9 }, -1, actor);
        effects.PlayBuffEffect(new BuffTmpl { id = 4, effectId = 9 }, -1, actor);
        await Loaded();
        actor.Position = new Point(7, 7);
        effects.DoUpdate(0.1, 0.1);
        Assert.Equal(4, Used.Count(it => it.effectShow!.Position == actor.Position));

        effects.StopBindActorEffect(5);
        effects.StopPlayBuffEffect(3, actor);
        Assert.Equal([(0, 4), (6, 0)], Used.Select(it => (it.effectPlayId, it.buffId)));

        // The effect's own half second goes before the nine that were asked for.
        effects.DoUpdate(0.6, 0.5);
        Assert.Equal(ET_BUFF, Used.Single().effectType);
        actor.Init(new FightActorData { id = 77, hp = 1 }, 0, false);
        effects.DoUpdate(0.7, 0.1);
        Assert.Empty(Used);
    }

    [AvaloniaTheory]
    [InlineData(ET_BALLISTIC_DESTINATION, 100, -1, 50)]
    [InlineData(ET_BALLISTIC_LOCK_TARGET, 100, -1, 50)]
    [InlineData(ET_BALLISTIC_LOCK_TARGET, 0, 1.9, 200 * 0.5 / 1.9)]
    [InlineData(ET_BALLISTIC_TIMED_MOTION, 0, 1.9, 200 * 0.5 / 1.9)]
    public async Task A_projectile_arrives_shows_its_damage_and_bursts(int kind, double speed, double life, double firstStep)
    {
        await theatre.Open(Duel());
        var (target, shot) = (theatre.View.GetActor(2)!, effects.AcquireEffect()!);
        shot.Init(kind, 8, 1, life, target);
        (shot.initPosition, shot.ballisticSpeed, shot.ballisticDestination) = (new Point(0, 50), speed, target.Position);
        (shot.ballisticDamage, shot.ballisticDestructionEffect, shot.ballisticDestructionTime) = (new FightDmgData { hp2 = 40 }, 2, 1);
        shot.LoadEffectObject();
        await Loaded();

        effects.DoUpdate(0.5, 0.5);
        Assert.Equal(firstStep, shot.effectShow!.Position.X, 6);
        effects.DoUpdate(1, 0.5);
        effects.DoUpdate(1.5, 0.5);
        Assert.Equal(100, target.hp);
        effects.DoUpdate(2, 0.5);
        Assert.Equal((40, ET_TARGET_LOCATION, 2, 8, target.Position), (target.hp, shot.effectType, shot.effectId, shot.effectPlayId, shot.initPosition));
    }

    public void Dispose()
    {
        effects.Clear();
        theatre.Dispose();
    }
}
