using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Tells the player that somebody got an item. The world says nothing when it agrees: the stack just shrinks.</summary>
public sealed class ItemReceipt : DataPool.IItemListener
{
    private const double Patience = 1;

    private static ItemReceipt? awaited;

    private readonly List<ItemData> holder;
    private readonly int itemId;
    private readonly string text;
    private readonly double deadline = FrameClock.Now + Patience;
    private readonly int before;

    private ItemReceipt(List<ItemData> holder, int itemId, string text)
    {
        (this.holder, this.itemId, this.text) = (holder, itemId, text);
        before = Left;
    }

    private int Left => holder.Find(it => it.id == itemId) is { } item ? Math.Max(item.num, 1) : 0;

    /// <summary>To be called with the request. <paramref name="deed"/> stands between the person's name and the item's.</summary>
    public static void Await(ItemData item, int actorId, string deed)
    {
        awaited?.End();
        var pool = DataPool.Instance;
        if (pool.TryGetActorData(actorId) is { } actor && ItemTmpl.Find(item.itemTmplId) is { rewardId: < 1 } proto
            && pool.TryGetItemList(item.playerId, item.forceId, item.pos) is { } holder)
        {
            awaited = new ItemReceipt(holder, item.id, RichText.Escape(actor.name + deed + ItemPopupTextBuilder.GetName(item, proto)));
            pool.AddItemListener(awaited);
        }
    }

    /// <summary>Has the person use one piece.</summary>
    public static void Use(ItemData item, int actorId)
    {
        Await(item, actorId, "用了");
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
            End();
            Tip.Show(Left > 0 ? $"{text}，还剩{Left}。" : $"{text}。");
            if (Left == 0)
            {
                // There is nothing more to hand out.
                GameUI.FindOpenView<SelectRoleListView>()?.Close();
            }
        }
    }

    private void End() => DataPool.Instance.RemoveItemListener(this);
}
