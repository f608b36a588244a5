using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>A place in a group of awards; <paramref name="kindOf"/> tells the type of item that a group has on the screen.</summary>
public sealed class AutoRewardNode(Func<int, int> kindOf) : GroupSlot("＋ 添东西")
{
    public int itemTypeId { get; private set; }

    public static void OnSelectItemCallBack(byte isOk, object? param)
    {
        if (SelectItemView.selectItem is { } item && param is int group)
        {
            GameApp.Instance.Send(new C2S_AddItemAwardItem { group = (byte)group, itemId = item.id });
        }
    }

    public void SetData(int group, int itemTypeId)
    {
        this.itemTypeId = itemTypeId;
        var proto = ItemTmpl.Find(itemTypeId);
        Show(group, itemTypeId, proto?.name, proto?.iconId);
    }

    /// <summary>What the warehouse has of the group's type, and the group does not hand out yet.</summary>
    public List<ItemData> CheckItemList()
    {
        var (items, held, kind) = (DataCache.Instance.playerForceData.items, DataCache.Instance.itemAwardList[group].items, kindOf(group));
        return ItemShelf.OneOfEach((kind > 0 ? ItemShelf.OfType(items, kind) : items).Where(it => !held.Contains(it.itemTmplId)));
    }

    public override void OnSelectClicked() => Pick(CheckItemList(), OnSelectItemCallBack);

    public override void OnRemoveClicked() => GameApp.Instance.Send(new C2S_RemoveItemAwardItem { group = (byte)group, itemTypeId = itemTypeId });

    public override void OnShowClicked()
    {
        if (ItemTmpl.Find(itemTypeId) is { } proto)
        {
            DescView.Show(proto.describe);
        }
    }
}
