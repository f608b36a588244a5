using System.Globalization;
using System.Numerics;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Goods on the family's own stall.</summary>
public sealed partial class SellItemNode : ScrollItemsViewItem
{
    private const int MostOffered = 9999;

    private BuildShopSell? data;

    public SellItemNode()
    {
        InitializeComponent();
        remove.Click += (_, _) => OnRemoveClicked();
        change.Click += (_, _) => OnChangeClicked();
    }

    public void SetData(BuildShopSell entry)
    {
        data = entry;
        if (ItemTmpl.Find(entry.itemId) is { } proto)
        {
            icon.iconId = proto.iconId;
            name.Text = proto.name;
            num.Text = $"{DataPool.Instance.GetForceItemNum(entry.itemId)}个/{entry.num}个";
            price.Text = $"{proto.salePrice}灵石";
        }
    }

    /// <summary>The number to offer for what the player typed; none when that is no number.</summary>
    public static short? ReadNumber(string text) =>
        BigInteger.TryParse(NumberField.Narrow(text), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? (short)BigInteger.Clamp(number, 1, MostOffered)
            : null;

    protected override void OnItemSourceChanged() => SetData((BuildShopSell)ItemSource!);

    private void OnRemoveClicked() => GameApp.Instance.Send(new C2S_SellDownItem { typeId = data!.itemId });

    private void OnChangeClicked() => MessageInputBox.Show("请输入出售道具数量", GSConstants.STR_Ok, GSConstants.STR_Cancel, OnChangeCallback, data);

    private static void OnChangeCallback(byte result, string text, object? param)
    {
        if (result != MessageBox.Confirmed || param is not BuildShopSell entry)
        {
            return;
        }

        if (ReadNumber(text.Trim()) is { } number)
        {
            GameApp.Instance.Send(new C2S_SellUpItem { itemId = entry.itemId, num = number });
        }
        else
        {
            Tip.Show("数目没有改：只填数字，比如30。");
        }
    }
}
