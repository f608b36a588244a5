using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Tells how somebody's attempt at the next realm has ended, as soon as the world has told of them.</summary>
public sealed class AttemptReceipt : DataPool.IActorDataListener
{
    private const double Patience = 1;

    private static AttemptReceipt? awaited;

    private readonly ActorData actor;
    private readonly int before;
    private readonly string notice;
    private readonly double deadline = FrameClock.Now + Patience;

    private AttemptReceipt(ActorData actor, string notice) => (this.actor, before, this.notice) = (actor, actor.realm, notice);

    /// <param name="notice">What has just been told of the pill. The end comes so soon that it would hide it.</param>
    public static void Await(ActorData actor, string notice)
    {
        awaited?.End();
        awaited = new AttemptReceipt(actor, notice);
        DataPool.Instance.AddActorDataListener(awaited);
    }

    void DataPool.IActorDataListener.OnUpdated(ActorData data)
    {
        if (FrameClock.Now > deadline)
        {
            End();
        }
        else if (data.id == actor.id && data.CheckMaskFlag(ActorData._FLAG_EXP))
        {
            End();
            var end = actor.realm > before ? $"冲关成了，如今是{RoleState.Find(actor.realm)?.stateName}" : "冲关没成，修为又要从头积起";
            Tip.Show($"{notice}{end}。");
        }
    }

    private void End() => DataPool.Instance.RemoveActorDataListener(this);
}
