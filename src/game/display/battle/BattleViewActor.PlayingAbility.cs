/*
 * Plays one use of a skill from its record. OnStart begins the animation, settles when the blow
 * falls and marks those who take part; OnUpdate turns the time passed into a share of the
 * animation and lets TriggeringSkillEvent fire what is due; OnEnd takes the marks away and returns
 * to idling. The damage is read from actionData, and the animation merely decides when it is
 * shown.
 */
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

partial class BattleViewActor
{
    /// <summary>Uses a skill: one animation, and what happens at certain shares of it.</summary>
    public sealed class PlayingAbility : IPlayingBehaviour
    {
        /// <summary>
        /// These are bits that add up in trigedEventFlag: 10 means that the fighter's own effect
        /// and the damage have been fired.
        /// </summary>
        public const int kTrigedSkillEventShowEffect = 1;
        public const int kTrigedSkillEventShowOneselfEffect = 2;
        public const int kTrigedSkillEventBallistic = 4;
        public const int kTrigedSkillEventShowDamage = 8;

        /// <summary>Where the blow lies in the animations of every model.</summary>
        private const double ModelHitPoint = 0.65;

        /// <summary>
        /// Shared by all uses, so that each has its own id and StopSkillOneselfEffect can name its
        /// effect; the first gets 1.
        /// </summary>
        private static int lastObjectId;

        /// <summary>Its effects are played under this id.</summary>
        public int objectId { get; } = ++lastObjectId;

        public required SkillActionTmpl skillActionTmpl { get; init; }

        public required FightData actionData { get; init; }

        public int trigedEventFlag { get; private set; }

        public double playSpeed { get; private set; } = 1;

        public double duration { get; private set; } = 1;

        public double passTime { get; private set; }

        public double animationDelay { get; private set; } = 0.6;

        public static PlayingAbility Create(FightData action, SkillActionTmpl skillActionTmpl) => new() { actionData = action, skillActionTmpl = skillActionTmpl };

        public bool IsBlocking() => true;

        public void OnStart(BattleViewActor actor)
        {
            playSpeed = actor.mBattle.PlayingSpeed;
            // Act returns null for a fallen fighter or one without a model. The use then lasts 1,
            // so its damage still comes and nothing is divided by zero.
            duration = actor.Act(skillActionTmpl.action, loop: false)?.Length ?? 1;
            actor.SetAnimSpeed(playSpeed);
            (passTime, trigedEventFlag) = (0, 0);
            // A share of the animation, not seconds: at 0.65, an animation of 2 seconds strikes
            // after 1.3.
            animationDelay = skillActionTmpl.useModelAnimationDelay is 1 or 2 ? ModelHitPoint : skillActionTmpl.ReadyTime;
            foreach (var target in Targets(actor))
            {
                target.Mark(target.camp == actor.camp ? BattleRole.Helped : BattleRole.Struck);
            }

            // After the targets, so that a fighter who is among its own targets ends up marked as
            // acting.
            actor.Mark(BattleRole.Acting);
        }

        public bool OnUpdate(BattleViewActor actor, double dt)
        {
            // Counts in the animation's own seconds: a length of 1.2 at a playSpeed of 2 is over
            // after 0.6 of dt.
            passTime += playSpeed * dt;
            var isFinished = passTime >= duration;

            // A long frame may leap over the blow: at the end everything is due.
            TriggeringSkillEvent(actor, isFinished ? double.PositiveInfinity : passTime / duration);
            return isFinished;
        }

        public void OnEnd(BattleViewActor actor)
        {
            foreach (var fighter in Targets(actor).Append(actor))
            {
                fighter.Mark(BattleRole.None);
            }

            actor.Act(Idle, loop: true);
            actor.SetAnimSpeed(1);
        }

        /// <summary>Fires, once each, what is due at that share of the animation.</summary>
        public void TriggeringSkillEvent(BattleViewActor actor, double aniTime)
        {
            var (look, effects) = (skillActionTmpl, actor.mBattle.effectManager);
            // Fire must stand last in these conditions, as it uses up the event: asked earlier, it
            // would spend the effect before its time, and it would not play at all.
            if (look.oneselfEffect != 0 && aniTime > look.oneselfEffectDelay && Fire(kTrigedSkillEventShowOneselfEffect))
            {
                effects.PlayInActor(objectId, look.oneselfEffect, actor, playSpeed, EffectDuration);
            }

            if (look.skillEffect != 0 && aniTime > look.skillEffectDelay && Fire(kTrigedSkillEventShowEffect))
            {
                // A target with two entries in dmgs gets the effect twice.
                foreach (var target in Targets(actor))
                {
                    effects.PlayLocation(look.skillEffect, target.Position, target.Turn, EffectDuration);
                }
            }

            if (aniTime > animationDelay && Fire(kTrigedSkillEventShowDamage))
            {
                // In the order of the record, so the hit points set last are those of the last
                // entry. The attacker's are set even if the target is not found.
                foreach (var dmg in actionData.dmgs)
                {
                    actor.ShowAttackerDamageHpChanged(dmg);
                    actor.mBattle.GetActor(dmg.actorId2)?.ShowDamageInfo(dmg);
                }
            }
        }

        public void StopSkillOneselfEffect(BattleViewActor actor)
        {
            if (CTools.TestFlag(trigedEventFlag, kTrigedSkillEventShowOneselfEffect))
            {
                actor.mBattle.effectManager.StopBindActorEffect(objectId);
            }
        }

        /// <summary>
        /// Looked up afresh at each call; OfType drops the entries whose fighter is not on the
        /// stage.
        /// </summary>
        private IEnumerable<BattleViewActor> Targets(BattleViewActor actor) =>
            actionData.dmgs.Select(dmg => actor.mBattle.GetActor(dmg.actorId2)).OfType<BattleViewActor>();

        /// <summary>False when it was fired before.</summary>
        private bool Fire(int flag)
        {
            var isNew = !CTools.TestFlag(trigedEventFlag, flag);
            trigedEventFlag |= flag;
            return isNew;
        }
    }
}
