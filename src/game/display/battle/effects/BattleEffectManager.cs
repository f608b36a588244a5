/*
 * Runs the timed effects of a battle replay from a table of 128 reusable entries. The Play methods
 * go through Start, which takes a free entry and runs Init on it; the caller then adds its own
 * values and calls Show. DoUpdate carries the replay's clock to the entries that have an
 * effectShow, while the Stop methods and Clear pick entries by a condition and hand them to Free.
 * The table is filled by the first AcquireEffect, or earlier by InitEffectList.
 */
using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The effects on the stage of a replay: a fixed table of entries, whose objects are lent by the pool.</summary>
public sealed partial class BattleEffectManager : Node
{
    public const int NO_EFFECT_PLAY_ID = 0;

    private const int Capacity = 128;

    public Effect[] effectList { get; private set; } = [];

    /// <summary>Seconds since the replay began to play, by its own clock.</summary>
    public double currentTime { get; private set; }

    /// <summary>How fast that clock runs.</summary>
    public double TimeScale
    {
        get;
        set
        {
            // Stored before the loop, so an entry that reads TimeScale in ApplySpeed finds the new
            // value. Before the table is filled the loop has nothing to visit.
            field = value;
            Array.ForEach(effectList, it => it.ApplySpeed());
        }
    } = 1;

    public void PlayInActor(int effectPlayId, int effectId, BattleViewActor actor, double playSpeed, double duration)
    {
        if (Start(Effect.ET_BIND_ACTOR, effectPlayId, effectId, duration, actor) is { } effect)
        {
            effect.playSpeed = playSpeed;
            effect.Show(actor.Position, actor.Turn, actor.Scale);
        }
    }

    /// <summary>
    /// Frees every shown bound entry with this id, so effects started under one id end together.
    /// </summary>
    public void StopBindActorEffect(int effectPlayId) =>
        Free(it => it is { effectType: Effect.ET_BIND_ACTOR, effectShow: not null } && it.effectPlayId == effectPlayId);

    public void PlayBuffEffect(BuffTmpl? buffTmpl, double duration, BattleViewActor actor)
    {
        if (buffTmpl is not null && Start(Effect.ET_BUFF, NO_EFFECT_PLAY_ID, buffTmpl.effectId, duration, actor) is { } effect)
        {
            // Set after Init and before Show; StopPlayBuffEffect later finds the entry by this id
            // and its actor.
            effect.buffId = buffTmpl.id;
            effect.Show(actor.Position, actor.Turn, actor.Scale);
        }
    }

    public void StopPlayBuffEffect(int buffTmplId, BattleViewActor actor) =>
        Free(it => it.effectShow is not null && it.bindActor == actor && it.buffId == buffTmplId);

    public void PlayLocation(int effectId, Point targetPoint, double targetDirection, double duration) =>
        Start(Effect.ET_TARGET_LOCATION, NO_EFFECT_PLAY_ID, effectId, duration, null)?.Show(targetPoint, targetDirection, Vector.One);

    public void DoUpdate(double ct, double dt)
    {
        currentTime = ct;
        for (var i = effectList.Length - 1; i >= 0; i--)
        {
            if (effectList[i].effectShow is not null)
            {
                // An array keeps its length, so an entry freed during its own Update shifts no
                // other.
                effectList[i].Update(ct, dt);
            }
        }
    }

    /// <summary>Frees every entry, also those that are still loading.</summary>
    public void Clear()
    {
        Free(it => !it.IsFree);
        currentTime = 0;
    }

    /// <summary>A free entry; none when all are in use.</summary>
    public Effect? AcquireEffect()
    {
        InitEffectList();
        return Array.FindLast(effectList, it => it.IsFree);
    }

    public void InitEffectList()
    {
        if (effectList.Length == 0)
        {
            effectList = [.. Enumerable.Range(0, Capacity).Select(_ => new Effect(this))];
        }
    }

    /// <summary>
    /// Gives null for effect id 0, without a log, and when all entries are taken, with one. In both
    /// cases the callers skip Show, so nothing appears.
    /// </summary>
    private Effect? Start(int effectType, int effectPlayId, int effectId, double duration, BattleViewActor? actor)
    {
        if (effectId == 0)
        {
            return null;
        }

        if (AcquireEffect() is not { } effect)
        {
            Log.Error("effect num overflows!");
            return null;
        }

        effect.Init(effectType, effectPlayId, effectId, duration, actor);
        return effect;
    }

    private void Free(Func<Effect, bool> isMeant)
    {
        foreach (var effect in effectList.Where(isMeant))
        {
            effect.Clear();
        }
    }
}
