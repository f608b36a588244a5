using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>An item in a warehouse or a bag. A click shows it, with all that can be done with it there.</summary>
public sealed partial class WarehouseItem : ScrollItemsViewItem
{
    public WarehouseItem() => InitializeComponent();

    /// <summary>For whom the items are looked at; 0 for nobody.</summary>
    public int actorId { get; set; }

    /// <summary>Whether a click shows the item.</summary>
    public bool showItemTip { get; set; } = true;

    protected override object? Identity => (ItemSource as ItemData)?.id;

    public void SetActorId(int id) => actorId = id;

    public void ShowItemTip(bool show) => showItemTip = show;

    /// <summary>What can be done with an item where it lies.</summary>
    public static int GetMenuFlags(ItemData item, ItemTmpl proto)
    {
        if (proto.rewardId > 0)
        {
            return GameItemPopupBox.kMenuFlagUse | GameItemPopupBox.kMenuFlagAllUse;
        }

        var place = item.playerId >= 1 ? GameItemPopupBox.kMenuFlagPutToWare : GameItemPopupBox.kMenuFlagSell | GameItemPopupBox.kMenuFlagAward;
        var use = proto.type switch
        {
            GSConstants.IT_Medicine when proto.buffId >= 1 => GameItemPopupBox.kMenuFlagUse,
            GSConstants.IT_Equip => GameItemPopupBox.kMenuFlagEquip,
            GSConstants.IT_Gongfu => GameItemPopupBox.kMenuFlagLearnSkill,
            _ => 0,
        };
        return place | use | (proto.eatItem >= 1 ? GameItemPopupBox.kMenuFlagEat : 0);
    }

    public void RefreshUI()
    {
        // What has run out leaves a gap: an empty slot would look like room, also in a full store.
        IsHitTestVisible = show.IsVisible = ItemSource is ItemData;
        show.Show(ItemSource as ItemData);
    }

    protected override void OnItemSourceChanged() => RefreshUI();

    protected override void OnPointerClick()
    {
        if (ItemSource is ItemData item)
        {
            ShowItemPopup(item);
            ParentView!.SelectedIndex = ItemIndex;
        }
    }

    private void ShowItemPopup(ItemData item)
    {
        if (showItemTip && ItemTmpl.Find(item.itemTmplId) is { } proto)
        {
            GameUI.Instance?.itemPopupBox.ShowItem(item, this, GetMenuFlags(item, proto), item);
            GameUI.Instance?.itemPopupBox.SetActorId(actorId);
        }
    }
}
