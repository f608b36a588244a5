/*
 * Turns recorded actions into behaviours and plays them one at a time. StartPlayAction sets the
 * hit points at once, then queues the run before the skill, so that the fighter arrives before
 * striking. Each call of DoUpdate makes one step: it either starts the next behaviour or updates
 * the current one, and calls OnEnd once OnUpdate returns true.
 */
using Avalonia;

namespace Cangming.Game.Display;

/// <summary>What the fighter does, one thing after the other.</summary>
partial class BattleViewActor
{
    public interface IPlayingBehaviour
    {
        /// <summary>Whether the fight waits for it.</summary>
        bool IsBlocking();

        void OnStart(BattleViewActor actor);

        /// <summary>True when it is finished.</summary>
        bool OnUpdate(BattleViewActor actor, double dt);

        void OnEnd(BattleViewActor actor);
    }

    /// <summary>Units of the stage a second.</summary>
    private const double RunSpeed = 1000;

    private readonly Queue<IPlayingBehaviour> playingQueue = [];

    public IPlayingBehaviour? playingBehaviour { get; private set; }

    public int playingQueueSize => playingQueue.Count;

    public void StartPlayAction(FightData action)
    {
        // What the skill costs.
        if (action.CheckMaskFlag(FightData._FLAG_HP))
        {
            SetHp(action.hp);
        }

        // One flag is enough for a run, and both coordinates are then read. From (0, 0) to (300,
        // 400) is 500 units, so half a second.
        if (action.CheckMaskFlag(FightData._FLAG_POSX) || action.CheckMaskFlag(FightData._FLAG_POSY))
        {
            var target = new Point(action.posX, action.posY);
            PushPlayingBehaviour(PlayingMoveTo.Create(target, Point.Distance(Position, target) / RunSpeed));
        }

        if (action.skillId != 0)
        {
            StartPlayUseSkillAction(action);
        }
    }

    public void StartPlayUseSkillAction(FightData action)
    {
        // Each test makes the next one possible: dmgs must have an entry before its first target
        // is looked up. If one fails, the skill is not queued and its damage is not shown. Further
        // targets are not tested here; PlayingAbility passes over those it can't find.
        if (SkillInfo.Find(action.skillId) is not { } skill)
        {
            Log.Error($"can't find skill tmpl[{action.skillId}]!");
        }
        else if (SkillActionTmpl.Find(skill.skillActionId) is not { } look)
        {
            Log.Error($"can't find skill action tmpl[{skill.skillActionId}]!");
        }
        else if (action.dmgs.Count == 0)
        {
            Log.Error("sDmg 为空!");
        }
        else if (mBattle.GetActor(action.dmgs[0].actorId2) is null)
        {
            Log.Error($"找不到目标[{action.dmgs[0].actorId2}]!");
        }
        else
        {
            PushPlayingBehaviour(PlayingAbility.Create(action, look));
        }
    }

    public void PushPlayingBehaviour(IPlayingBehaviour? behaviour)
    {
        if (behaviour is not null)
        {
            playingQueue.Enqueue(behaviour);
        }
    }

    public bool IsPlayingQueueHadBlocking() => playingQueue.Any(it => it.IsBlocking());

    public void DoUpdate(double dt, out bool blocking)
    {
        if (playingBehaviour is { } current)
        {
            // Read before the update, so the call in which the last behaviour ends still reports
            // blocking; the next one, with an empty queue, reports false.
            blocking = current.IsBlocking() || IsPlayingQueueHadBlocking();
            if (current.OnUpdate(this, dt))
            {
                current.OnEnd(this);
                playingBehaviour = null;
            }
        }
        else
        {
            // A start counts as blocking whatever the behaviour says, and its dt is not used.
            blocking = playingQueue.TryDequeue(out var next);
            playingBehaviour = next;
            next?.OnStart(this);
        }
    }

    /// <summary>
    /// OnEnd is not called, so marks, pose and animation speed stay as they are until Init sets
    /// them again.
    /// </summary>
    internal void ForgetBehaviours()
    {
        playingQueue.Clear();
        playingBehaviour = null;
    }
}
