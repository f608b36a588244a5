/*
 * Runs the fighter in a straight line to targetPosition within duration, then lets it idle. The
 * start is read in OnStart and not in Create, because a behaviour queued earlier may still move
 * the fighter.
 */
using Avalonia;

namespace Cangming.Game.Display;

partial class BattleViewActor
{
    /// <summary>Runs to another place of the stage.</summary>
    public sealed class PlayingMoveTo : IPlayingBehaviour
    {
        public Point actorStartPosition { get; private set; }

        public Point targetPosition { get; init; }

        public double duration { get; init; } = 0.2;

        public double passTime { get; private set; }

        public double playSpeed { get; private set; } = 1;

        public static PlayingMoveTo Create(Point targetPosition, double duration) => new() { targetPosition = targetPosition, duration = duration };

        public bool IsBlocking() => true;

        public void OnStart(BattleViewActor actor)
        {
            (passTime, actorStartPosition, playSpeed) = (0, actor.Position, actor.mBattle.PlayingSpeed);
            actor.Act(Run, loop: true);
            actor.SetAnimSpeed(playSpeed);
        }

        public bool OnUpdate(BattleViewActor actor, double dt)
        {
            passTime += dt;
            var hasArrived = passTime >= duration;
            // The last step lands exactly on the target, and a duration of 0 arrives without a
            // division. Going from 100 to 500, 0.1 of 0.4 seconds gives 200.
            actor.Position = hasArrived ? targetPosition : actorStartPosition + (targetPosition - actorStartPosition) * (passTime / duration);
            return hasArrived;
        }

        public void OnEnd(BattleViewActor actor) => actor.Act(Idle, loop: true);
    }
}
