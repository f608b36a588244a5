/*
 * Moves the effects that fly and settles what happens when they arrive. Fly, called from Update,
 * picks the way by type: towards a goal at ballisticSpeed, to a goal within lifeTime, or straight
 * on along the present turn. The first two end in OnDestoryBallistic, which frees the entry, may
 * use it again for the burst, and hands the damage to the target.
 */
using Avalonia;

namespace Cangming.Game.Display;

partial class BattleEffectManager
{
    /// <summary>Effects that fly. Unturned, they point to the right.</summary>
    partial class Effect
    {
        public double ballisticSpeed { get; set; }

        public Point ballisticDestination { get; set; }

        public int ballisticDestructionEffect { get; set; }

        public double ballisticDestructionTime { get; set; }

        public FightDmgData? ballisticDamage { get; set; }

        /// <summary>
        /// Those that fly by time still have to arrive when their end has passed; the others are
        /// simply cleared. A locked target counts as long as its slot holds the same fighter.
        /// </summary>
        private bool ArrivesAtEnd => effectType == ET_BALLISTIC_TIMED_MOTION
            || (effectType == ET_BALLISTIC_LOCK_TARGET && ballisticSpeed <= 0 && bindActor?.uid == bindActorId);

        /// <summary>
        /// Without a lifetime the flight is complete at once, which also avoids dividing by zero.
        /// </summary>
        private double FlownShare => lifeTime > 0 ? Math.Clamp(passTime / lifeTime, 0, 1) : 1;

        /// <summary>It has arrived: shows its damage, and bursts or vanishes.</summary>
        public void OnDestoryBallistic()
        {
            // Copied first, since Clear wipes these fields and the burst then takes the same
            // entry.
            var (place, playId, burst, burstTime) = (effectShow?.Position ?? initPosition, effectPlayId, ballisticDestructionEffect, ballisticDestructionTime);
            var (target, damage) = (bindActor, ballisticDamage);
            Clear();
            if (burst > 0 && burstTime > 0)
            {
                Init(ET_TARGET_LOCATION, playId, burst, burstTime, null);
                Show(place, 0, Vector.One);
            }

            if (damage is not null)
            {
                target?.ShowDamageInfo(damage);
            }
        }

        private static void Face(Node show, Vector way)
        {
            // A way of no length has no direction, so the last turn stays.
            if (way != default)
            {
                // Turn runs against the angle of the stage, where y counts upwards: a way of (0,
                // 1) gives -90. The default case of Fly turns the sign back.
                show.Turn = -double.RadiansToDegrees(Math.Atan2(way.Y, way.X));
            }
        }

        private void Fly(Node show, double dt)
        {
            switch (effectType, bindActor)
            {
                case (ET_BALLISTIC_DESTINATION, _):
                    FlyTowards(show, ballisticDestination, dt);
                    break;
                case (ET_BALLISTIC_LOCK_TARGET, { } target) when ballisticSpeed > 0:
                    FlyTowards(show, target.Position, dt);
                    break;
                case (ET_BALLISTIC_LOCK_TARGET, { } target):
                    Face(show, target.Position - show.Position);
                    // Starts from the present place, so a moving target is followed. The share is
                    // taken of what is left: 100 units in four equal steps leave 75, 37.5, 9.375
                    // and 0.
                    FlyInTime(show, show.Position, target.Position);
                    break;
                case (ET_BALLISTIC_TIMED_MOTION, _):
                    FlyInTime(show, initPosition, ballisticDestination);
                    break;
                // Also takes a locked effect whose target is gone: it flies on in its last
                // direction until its end.
                default:
                    var (sin, cos) = Math.SinCos(-double.DegreesToRadians(show.Turn));
                    show.Position += new Vector(cos, sin) * (ballisticSpeed * dt);
                    break;
            }
        }

        private void FlyTowards(Node show, Point goal, double dt)
        {
            Vector way = goal - show.Position;
            Face(show, way);
            // At speed 600 and a dt of 0.05 a step is 30 units; with 25 left it would overshoot,
            // so it lands on the goal instead.
            if (way.Length > ballisticSpeed * dt)
            {
                show.Position += way.Normalize() * (ballisticSpeed * dt);
                return;
            }

            show.Position = goal;
            OnDestoryBallistic();
        }

        private void FlyInTime(Node show, Point from, Point to)
        {
            show.Position = from + (to - from) * FlownShare;
            if (passTime >= lifeTime)
            {
                OnDestoryBallistic();
            }
        }
    }
}
