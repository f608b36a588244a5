/*
 * Runs one effect from a reusable entry. Init claims the entry by giving it a type and a start
 * time, Show sets its place and asks the pool for the object, and OnLoadFinish puts that on the
 * stage and starts its animation. Update then ends it, lets go of its fighter or moves it,
 * depending on the type. Clear gives the object back and makes the entry free. What Init does not
 * take, such as speed, destination and damage, is set through the properties.
 */
using Avalonia;
using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

partial class BattleEffectManager
{
    /// <summary>One entry: free, waiting for its object, or showing it. Times are the replay's; an end at 0 or below never comes.</summary>
    public sealed partial class Effect(BattleEffectManager manager) : ABObjectPool.ILoadObjectCallback
    {
        public const int ET_BIND_ACTOR = 1;
        public const int ET_TARGET_LOCATION = 2;
        public const int ET_BALLISTIC_DESTINATION = 3;
        public const int ET_BALLISTIC_DIRECTION = 4;
        public const int ET_BALLISTIC_LOCK_TARGET = 5;
        public const int ET_BALLISTIC_TIMED_MOTION = 6;
        public const int ET_BUFF = 7;

        private const string Animation = "act_effect";

        private static readonly List<ModelNode> models = [];

        public BattleEffectManager manager { get; } = manager;

        public int effectType { get; private set; }

        public int effectPlayId { get; private set; }

        public int effectId { get; private set; }

        public double lifeTime { get; private set; }

        public double passTime { get; private set; }

        public double startTime { get; private set; }

        public double endTime { get; private set; }

        public Node? effectShow { get; private set; }

        /// <summary>
        /// The uid at the time of binding. Slots are used again for other fighters, so a difference
        /// from bindActor.uid shows that the bound one is gone.
        /// </summary>
        public int bindActorId { get; private set; }

        public BattleViewActor? bindActor { get; private set; }

        /// <summary>
        /// After this an effect of type ET_BIND_ACTOR stays where it is and plays on until endTime.
        /// </summary>
        public double unbindTime { get; private set; }

        public int buffId { get; set; }

        public int buffShowPosition { get; set; }

        public Point initPosition { get; set; }

        public double initRotation { get; set; }

        public Vector initScale { get; set; } = Vector.One;

        public double playSpeed { get; set; } = 1;

        public bool IsFree => effectType == 0;

        private string BundleName => $"effects/{effectId}";

        /// <summary>
        /// Loads nothing yet. The life counts from here, so the time spent loading is part of it.
        /// </summary>
        public void Init(int effectType, int effectPlayId, int effectId, double duration, BattleViewActor? bindActor)
        {
            ReleaseObject();
            (this.effectType, this.effectPlayId, this.effectId) = (effectType, effectPlayId, effectId);
            (lifeTime, passTime, startTime) = (duration, 0, manager.currentTime);
            endTime = After(duration);
            Bind(bindActor);
        }

        public void LoadEffectObject() => ABObjectPool.Instance.Load(BundleName, this);

        public bool OnLoadFinish(Node? go, string abName)
        {
            // The entry may have been freed, and even taken again, while this was loading.
            if (IsFree || effectShow is not null || abName != BundleName)
            {
                return false;
            }

            if (go is null)
            {
                // A failed load frees the entry, which would otherwise stay taken with nothing to
                // show.
                Clear();
                return false;
            }

            effectShow = manager.Add(go);
            // The object's own times replace the end that Init reckoned. They too count from
            // startTime, and one of 0 or less means that this end does not come.
            if (effectType == ET_BIND_ACTOR && go.Get<EffectTime>() is { } time)
            {
                (unbindTime, endTime) = (After(time.bindTargetTime), After(time.duration));
            }

            (go.Position, go.Turn, go.Scale, go.Layer) = (initPosition, initRotation, initScale, null);
            ApplySpeed();
            foreach (var model in Models())
            {
                model.Stop();
                model.Play(Animation, loop: false);
            }

            return true;
        }

        public void Update(double curTime, double dt)
        {
            // Without an object neither the end nor passTime is looked at. One that loads after
            // its end is dealt with in the next update.
            if (effectShow is not { } show)
            {
                return;
            }

            // What flies for exactly its life is past its end in the frame in which it arrives.
            if (endTime > 0 && curTime > endTime)
            {
                if (ArrivesAtEnd)
                {
                    // passTime stood still while the object loaded: with a life of 1 and 0.3 spent
                    // loading, it is near 0.7 here. Set to the full life, Fly covers the whole way
                    // and arrives.
                    passTime = lifeTime;
                    Fly(show, dt);
                }
                else
                {
                    Clear();
                }

                return;
            }

            passTime += dt;
            // Without a fighter this is true as well, since null differs from 0, and binding to
            // null again changes nothing. It comes before the switch so that a buff effect ends in
            // the same update in which its fighter is gone.
            if (bindActor?.uid != bindActorId || (effectType == ET_BIND_ACTOR && unbindTime > 0 && curTime > unbindTime))
            {
                Bind(null);
            }

            // ET_TARGET_LOCATION has no case, as it stays where it was put; a bound effect that
            // has been let go does the same.
            switch (effectType, bindActor)
            {
                case (ET_BIND_ACTOR, { } actor):
                    (show.Position, show.Turn, show.Scale) = (actor.Position, actor.Turn, actor.Scale);
                    break;
                // The turn is left out: a buff effect keeps its own when the fighter turns.
                case (ET_BUFF, { } actor):
                    (show.Position, show.Scale) = (actor.Position, actor.Scale);
                    break;
                case (ET_BUFF, null):
                    Clear();
                    break;
                case ( >= ET_BALLISTIC_DESTINATION and <= ET_BALLISTIC_TIMED_MOTION, _):
                    Fly(show, dt);
                    break;
            }
        }

        /// <summary>
        /// The type 0 is what makes the entry free. The buff and ballistic fields must be wiped
        /// here, because Init leaves them alone and the next effect would inherit them.
        /// </summary>
        public void Clear()
        {
            (effectType, effectPlayId, effectId, buffId) = (0, 0, 0, 0);
            (lifeTime, passTime, startTime, endTime, unbindTime, playSpeed) = (0, 0, 0, 0, 0, 1);
            (ballisticSpeed, ballisticDestination, ballisticDamage) = (0, default, null);
            (ballisticDestructionEffect, ballisticDestructionTime) = (0, 0);
            Bind(null);
            ReleaseObject();
        }

        internal void Show(Point position, double rotation, Vector scale)
        {
            (initPosition, initRotation, initScale) = (position, rotation, scale);
            // Comes after the three values, which OnLoadFinish reads when the object arrives.
            LoadEffectObject();
        }

        internal void ApplySpeed()
        {
            foreach (var model in Models())
            {
                // Sets the pace of the animation alone: a playSpeed of 2 at a TimeScale of 5 gives
                // 10. The flight goes by the dt given to Update.
                model.Speed = playSpeed * manager.TimeScale;
            }
        }

        /// <summary>
        /// Fills one list shared by all effects, so the result holds until the next call and must
        /// not be kept.
        /// </summary>
        private List<ModelNode> Models()
        {
            models.Clear();
            models.AddRange(effectShow?.All().OfType<ModelNode>() ?? []);
            return models;
        }

        /// <summary>
        /// Started at 10, 2 seconds give 12; 0 gives -1, which the tests for an end above 0 pass
        /// over.
        /// </summary>
        private double After(double seconds) => seconds > 0 ? startTime + seconds : -1;

        private void Bind(BattleViewActor? actor) => (bindActor, bindActorId) = (actor, actor?.uid ?? 0);

        private void ReleaseObject()
        {
            ABObjectPool.Instance.TryRecycleOrDestory(effectShow);
            effectShow = null;
        }
    }
}
