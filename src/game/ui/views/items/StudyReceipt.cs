using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Tells the player that somebody has begun a book, which stays where it is.</summary>
public sealed class StudyReceipt : DataPool.IActorDataListener
{
    private const double Patience = 1;

    private readonly int actorId;
    private readonly ItemTmpl book;
    private readonly double deadline = FrameClock.Now + Patience;

    private StudyReceipt(int actorId, ItemTmpl book) => (this.actorId, this.book) = (actorId, book);

    /// <summary>To be called with the request.</summary>
    public static void Await(int actorId, ItemTmpl book) => DataPool.Instance.AddActorDataListener(new StudyReceipt(actorId, book));

    void DataPool.IActorDataListener.OnUpdated(ActorData data)
    {
        if (FrameClock.Now > deadline)
        {
            DataPool.Instance.RemoveActorDataListener(this);
        }
        else if (data.id == actorId && data.learnSkillTypeId == book.skillId)
        {
            DataPool.Instance.RemoveActorDataListener(this);
            Tip.Show(RichText.Escape($"{DataPool.Instance.TryGetActorName(actorId)}开始研习{book.name}。"));
        }
    }
}
