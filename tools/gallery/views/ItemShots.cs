using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

sealed class ItemShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(WarehouseView)),
        new(nameof(ShopView)),
        new(nameof(ShopView), "sell") { Then = _ => GameUI.FindView<ShopView>()!.tab.SelectedIndex = 1 },
        new(nameof(SelectItemView))
        {
            Param = () =>
            {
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
                reward.num.AddRange([3, 1, 12, 5, 1, 2, 8]);
                return reward;
            },
        },
    ];
}
