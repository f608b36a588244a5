using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>
/// Lets the player choose one item. Whoever opens it calls <see cref="SetData"/> first, and reads
/// <see cref="selectItem"/> when called back.
/// </summary>
public sealed partial class SelectItemView : PickerView, DataPool.IItemListener
{
    private static List<ItemData> itemList = [];
    private static Action<byte, object?>? resultCallback;
    private static object? obj;
    private static string title = "";

    private int describedId;

    public SelectItemView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
    }

    /// <summary>The choice; none until there is one.</summary>
    public static ItemData? selectItem { get; private set; }

    protected override object? Subject => obj;

    /// <summary>Prepares the next opening: the items offered, who hears of the choice, and what is handed back to them.</summary>
    public static void SetData(List<ItemData> list, Action<byte, object?>? callback, object? context)
    {
        selectItem = null;
        (itemList, resultCallback, obj, title) = (list, callback, context, "选一样");
    }

    /// <summary>Says what the item is for; until the next <see cref="SetData"/>.</summary>
    public static void SetTitle(string value) => title = value;

    public static void SetSelectItem(ItemData item) => selectItem = item;

    public static void OnClicked()
    {
        resultCallback?.Invoke(MessageBox.Confirmed, obj);
        GameUI.CloseView(nameof(SelectItemView));
    }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    /// <summary>A click chooses at once, so what an item does has to be told before.</summary>
    internal void Describe(ItemData? item)
    {
        describedId = item?.id ?? 0;
        var proto = ItemTmpl.Find(item?.itemTmplId ?? 0);
        card.IsVisible = proto is not null;
        if (proto is not null)
        {
            icon.SetIconId(proto.iconId);
            (itemName.Text, itemName.Foreground) = (ItemPopupTextBuilder.GetName(item, proto), ItemQuality.Of(proto));
            stock.Text = $"现有{item!.num}";
            users.IsVisible = ItemPopupTextBuilder.IsForPeople(proto);
            users.Text = $"可用境界 {ItemPopupTextBuilder.BuildItemNeedLevelInfo(proto)}";
            itemDesc.Text = ItemPopupTextBuilder.BuildPropDesc(item, proto);
        }
    }

    protected override void OnEnable()
    {
        panel.Header = title;
        describedId = 0;
        ShowItems(isTidy: true);
        ItemContent.SetScrollPosition(0, 1);
    }

    protected override void Redraw()
    {
        var stock = DataCache.Instance.playerForceData.items;
        itemList = [.. itemList.Select(it => stock.Find(other => other.id == it.id)).OfType<ItemData>()];
        ShowItems();
    }

    private void ShowItems(bool isTidy = false)
    {
        Describe(itemList.Find(it => it.id == describedId) ?? itemList.FirstOrDefault());
        ItemShelf.SetItems(ItemContent, itemList, isTidy);
        emptyTxt.IsVisible = itemList.Count == 0;
    }
}
