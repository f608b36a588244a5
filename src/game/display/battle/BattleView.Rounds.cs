using Cangming.Game.Client;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>Round after round, and one action at a time.</summary>
partial class BattleView
{
    private readonly Queue<FightRoundData> roundQueue = new(256);
    private readonly Queue<FightData> playingQueue = new(256);
    private FightRoundData? playingRoudData;
    private double preparingTime;
    private double passedTime;

    // Without a log there is nothing to play.
    public bool isPlayFinished { get; private set; } = true;

    public void Init(S2C_FightResult record)
    {
        isPlayFinished = false;
        InitActorList();
        roundQueue.Clear();
        playingQueue.Clear();
        init_cache_actors.ForEach(it => it.ForgetBehaviours());
        LineUp(record.actors1, 0, record.isAttack);
        LineUp(record.actors2, 1, !record.isAttack);
        attackers.Text = $"攻方　{NameOf(record.actors1, record.isAttack)}";
        defenders.Text = $"{NameOf(record.actors2, !record.isAttack)}　守方";
        SortActorList();
        record.sInfo.ForEach(roundQueue.Enqueue);
        (playingRoudData, preparingTime, passedTime) = (null, 1, 0);
        effectManager.Clear();
    }

    /// <summary>Their family, if it is known, or who leads them. Some may have joined the player's since.</summary>
    private static string? NameOf(List<FightActorData> side, bool isPlayerForce)
    {
        var (pool, own) = (DataPool.Instance, DataCache.Instance.playerForceData.id);
        return isPlayerForce ? pool.TryGetForceName(own)
            : side.Select(it => pool.TryGetActorData(it.id)).FirstOrDefault(it => it?.forceId > 0 && it.forceId != own) is { } member && pool.RequestForceName(member.forceId) is { Length: > 0 } name ? name
            : side.Count > 1 ? $"{side[0].name}领头"
            : side.FirstOrDefault()?.name;
    }

    public void OnPlayingFinished() => MessageBox.Show("播放结束!", "确定", null, (_, _) => Close());

    private void Play()
    {
        var dt = FrameClock.Delta * TimeScale;
        if (preparingTime > 0)
        {
            preparingTime -= dt;
            return;
        }

        passedTime += dt;
        effectManager.DoUpdate(passedTime, dt);
        if (UpdateActors(dt))
        {
            return;
        }

        if (playingQueue.TryDequeue(out var action))
        {
            Expect(action.actorId1)?.StartPlayAction(action);
        }
        else if (roundQueue.TryDequeue(out var round))
        {
            playingRoudData?.end.ForEach(it => Expect(it.actorId)?.RemoveBuff(it.delBuff));
            playingRoudData = round;
            round.data.ForEach(playingQueue.Enqueue);
            round.start.ForEach(it => Expect(it.actorId)?.AddBuff(it.buff));
        }
        else if (!isPlayFinished)
        {
            isPlayFinished = true;
            OnPlayingFinished();
        }
    }

    /// <summary>True while somebody holds up the fight.</summary>
    private bool UpdateActors(double dt)
    {
        var isBlocked = false;
        for (var i = actors.Count - 1; i >= 0; i--)
        {
            actors[i].DoUpdate(dt, out var blocking);
            isBlocked |= blocking;
        }

        return isBlocked;
    }

    private BattleViewActor? Expect(int actorId)
    {
        var actor = GetActor(actorId);
        if (actor is null)
        {
            Log.Error($"找不对对象[{actorId}]!");
        }

        return actor;
    }
}
