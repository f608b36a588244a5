/*
 * Watches one stack after a request and tells the player of success once it has shrunk. Await ends
 * the receipt before it, prepares the text and registers with the pool; each update then compares
 * the number left with the one noted at the start. An update that comes after the deadline ends
 * the receipt silently. When the use should lead straight to an attempt at the next realm,
 * AttemptReceipt takes over.
 */
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Tells the player that somebody got an item. The world says nothing when it agrees: the stack just shrinks.</summary>
public sealed class ItemReceipt : DataPool.IItemListener
{
    /// <summary>
    /// Looked at only when an update arrives, so that a later shrinking is not credited to this
    /// request.
    /// </summary>
    private const double Patience = 1;

    private static ItemReceipt? awaited;

    private readonly List<ItemData> holder;
    private readonly int itemId;
    private readonly string text;
    private readonly double deadline = FrameClock.Now + Patience;
    private readonly int before;
    private readonly ActorData? climber;

    private ItemReceipt(List<ItemData> holder, int itemId, string text, ActorData? climber)
    {
        (this.holder, this.itemId, this.text, this.climber) = (holder, itemId, text, climber);
        // Counted last, since Left reads the holder and itemId set above.
        before = Left;
    }

    /// <summary>
    /// A listed item counts as at least 1, so one whose num is 0 can still be told from one that is
    /// gone.
    /// </summary>
    private int Left => holder.Find(it => it.id == itemId) is { } item ? Math.Max(item.num, 1) : 0;

    /// <summary>To be called with the request. <paramref name="deed"/> stands between the person's name and the item's.</summary>
    public static void Await(ItemData item, int actorId, string deed, bool isUsed = false)
    {
        awaited?.End();
        var pool = DataPool.Instance;
        // Chests, unknown persons and items whose list the pool lacks get no receipt, yet the
        // former one has ended all the same.
        if (pool.TryGetActorData(actorId) is { } actor && ItemTmpl.Find(item.itemTmplId) is { rewardId: < 1 } proto
            && pool.TryGetItemList(item.playerId, item.forceId, item.pos) is { } holder)
        {
            var text = RichText.Escape(actor.name + deed + ItemPopupTextBuilder.GetName(item, proto));
            var isFull = isUsed && FillsMeasure(proto, actor);
            var missing = isFull ? ActorDataPanel.DescribeMissing(actor) : null;
            // The person is kept as climber only if the measure is full and nothing is missing for
            // the attempt.
            awaited = new ItemReceipt(holder, item.id, isFull ? text + DescribeAttempt(missing) : text, isFull && string.IsNullOrEmpty(missing) ? actor : null);
            pool.AddItemListener(awaited);
        }
    }

    private static string DescribeAttempt(string? missing) =>
        missing is { Length: > 0 } ? $"，修为已满，还不能突破{missing}" : "，修为已满，当即冲击下一境";

    /// <summary>
    /// Follows the item's buff to the experience it gives at once. With 90 of 100 reached, a gain
    /// of 10 fills the measure and 9 does not; at the summit nothing does.
    /// </summary>
    private static bool FillsMeasure(ItemTmpl proto, ActorData actor) =>
        BuffInfo.Find(proto.buffId) is { } buff && RoleAttributeUp.Find(buff.instantAttribute) is { } gain
        && Array.IndexOf(gain.attributeType, AttrShowType.attr_exp) is >= 0 and var place
        && RoleState.Find(actor.realm) is { } row && actor.exp + gain.attributeValue[place] >= row.exp
        && !ActorDataPanel.IsAtSummit(actor);

    /// <summary>Has the person use one piece.</summary>
    public static void Use(ItemData item, int actorId)
    {
        Await(item, actorId, "用了", isUsed: true);
        GameApp.Instance.SendUseItem(actorId, item.id, 1);
    }

    void DataPool.IItemListener.OnUpdated(ItemData? data)
    {
        if (FrameClock.Now > deadline)
        {
            End();
        }
        else if (Left < before)
        {
            // Ended before the tip, so that further updates do not announce the same deed again.
            End();
            var notice = Left > 0 ? $"{text}，还剩{Left}。" : $"{text}。";
            Tip.Show(notice);
            if (climber is not null)
            {
                AttemptReceipt.Await(climber, notice);
            }
        }
    }

    private void End() => DataPool.Instance.RemoveItemListener(this);
}
