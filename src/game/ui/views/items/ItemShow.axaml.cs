namespace Cangming.Game.UI.Views;

/// <summary>An item as it lies in a bag, a shop or a hand: picture, number and name in the colour of its grade.</summary>
public sealed partial class ItemShow : LiveControl
{
    public ItemShow() => InitializeComponent();

    /// <summary>Shows an item or a stack; nothing for null.</summary>
    public void Show(ItemData? item) => Show(item, ItemTmpl.Find(item?.itemTmplId ?? 0), item is { num: > 1 } ? item.num : 0);

    /// <summary>Shows so many of a kind; without a number when there is 0.</summary>
    public void Show(ItemTmpl? proto, int num) => Show(null, proto, num);

    private void Show(ItemData? item, ItemTmpl? proto, int num)
    {
        itemIcon.IsVisible = proto is not null;
        itemIcon.iconId = proto?.iconId ?? 0;
        itemName.Text = proto is null ? "" : ItemTexts.GetName(item, proto);
        itemName.Foreground = proto is null ? null : ItemQuality.Of(proto);
        itemNum.Text = $"{num}";
        numPlate.IsVisible = num > 0;
        var spirit = EquipSpiritualTmpl.Find(item?.spriteLv ?? 0);
        spriteIcon.IsVisible = spirit is not null;
        spriteIcon.iconId = spirit?.spiritualState ?? 0;
    }
}
