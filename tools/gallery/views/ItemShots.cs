/*
 * Describes the photographs of the warehouse, bags, shop, item selection and rewards. The popup
 * shots search the open window for the slot with the largest number or worth, then show the item
 * box beside it, so they need Then, when the slots exist. Other shots prepare their data in Param,
 * just before the view opens.
 */
using Avalonia.VisualTree;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

sealed class ItemShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(WarehouseView)),
        new(nameof(WarehouseView), "item")
        {
            Then = window =>
            {
                // Slots without an ItemData count as 0, so a filled slot wins; at least one must
                // be filled, since the item is used below.
                var largest = window.GetVisualDescendants().OfType<WarehouseItem>().MaxBy(it => (it.ItemSource as ItemData)?.num ?? 0)!;
                GameUI.Instance!.itemPopupBox.ShowItem((ItemData)largest.ItemSource!, largest, GameItemPopupBox.kMenuFlagSell | GameItemPopupBox.kMenuFlagAward, largest.ItemSource);
            },
        },
        new(nameof(BagView), "item")
        {
            Param = () => Members.Where(it => it.id != Leader.id).MaxBy(it => it.items.Max(Worth)),
            Then = window =>
            {
                var dearest = window.GetVisualDescendants().OfType<WarehouseItem>().MaxBy(it => it.ItemSource is ItemData item ? Worth(item) : 0)!;
                var item = (ItemData)dearest.ItemSource!;
                GameUI.Instance!.itemPopupBox.ShowItem(item, dearest, WarehouseItem.GetMenuFlags(item, ItemTmpl.Find(item.itemTmplId)!), item);
            },
        },
        new(nameof(ShopView)),
        new(nameof(ShopView), "sell") { Then = _ => GameUI.FindView<ShopView>()!.tab.SelectedIndex = 1 },
        new(nameof(SelectItemView))
        {
            Param = () =>
            {
                // This view takes its data through a static call, so Param sets it and returns
                // null as the opening parameter.
                SelectItemView.SetData(Family.items, null, null);
                return null;
            },
        },
        new(nameof(RewardView))
        {
            Param = () =>
            {
                var reward = new S2C_ShowRewardItem { money = 320 };
                reward.itemTypeId.AddRange(ItemTmpl.configs.Keys.Take(7));
                // Counts belong to the seven ids above by position: the third id gets 12.
                reward.num.AddRange([3, 1, 12, 5, 1, 2, 8]);
                return reward;
            },
        },
    ];

    /// <summary>
    /// Loyalty times number, so 3 items of loyalty 20 are worth 60. An item without a template
    /// gives null, which Max and MaxBy rank below any number; an empty bag also gives null instead
    /// of throwing.
    /// </summary>
    private static int? Worth(ItemData item) => ItemTmpl.Find(item.itemTmplId)?.loyalty * item.num;
}
