using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The trading ship: what it sells, what it buys, and when it comes again.</summary>
public sealed partial class ShopView : GameView, DataCache.IShopItemListener, DataCache.IForceDataListener, DataPool.IItemListener
{
    private const int Restock = 10 * GSWorld.PeriodsOfYear;
    private const int RefreshAdvert = 1;

    public ShopView()
    {
        InitializeComponent();
        NeedsFrames = true;
        panel.CloseClicked += (_, _) => Close();
        tab.OnSelectedChanged += _ =>
        {
            ItemContent.SelectedIndex = -1;
            ItemContent.SetScrollPosition(0, 1);
            UpdateShopList();
        };
        ItemContent.itemBinding = (cell, _, item) => ((ShopItemNode)cell).SetData((ShopItemData)item, IsBuying);
        ItemContent.OnSelectIndexChanged = _ => UpdateButtons();
        buyBtn.Click += (_, _) => OnBuyClicked();
        saleBtn.Click += (_, _) => OnSaleClicked();
        refreshBtn.Click += (_, _) => OnRefreshClicked();
        advertBtn.Click += (_, _) => OnShowAdVideoClicked();
    }

    private bool IsBuying => tab.SelectedIndex <= 0;

    /// <summary>The words for how long the present stock stays.</summary>
    public static string DescribeRestock(int worldTime) =>
        $"{(worldTime % Restock == 0 ? 0 : Restock - worldTime % Restock)}旬后刷新";

    /// <summary>Takes the number of a tab, also as text.</summary>
    public override bool OnBeforeOpen(object? param)
    {
        if (int.TryParse(param?.ToString(), out var index))
        {
            tab.SelectedIndex = index;
        }

        return true;
    }

    void DataCache.IShopItemListener.OnUpdated(ShopItemData updateData) => RedrawSoon();

    void DataCache.IShopItemListener.OnClear() => RedrawSoon();

    void DataCache.IForceDataListener.OnInited() => UpdateMoney();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => UpdateMoney();

    // The goods that the ship buys tell how many the family has.
    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon(!IsBuying);

    protected override void OnEnable()
    {
        UpdateMoney();
        UpdateShopList();
        ItemContent.SetScrollPosition(0, 1);
    }

    protected override void OnFrame() => time.Text = DescribeRestock(GameScene.Current?.nowWorldTime ?? 0);

    // New stock comes piece by piece: it is shown once.
    protected override void Redraw() => UpdateShopList();

    private static void OnRefreshClicked() => GameApp.Instance.Send(new C2S_ShopRefresh());

    private static void OnShowAdVideoClicked() => GameApp.Instance.PlayAdVideo(RefreshAdvert, null, 0);

    private void UpdateMoney()
    {
        var family = DataCache.Instance.playerForceData;
        lingshiTxt.Text = $"{family.money}";
        refreshText.Text = $"{family.shopRefreshTimes}次";
        refreshBtn.IsEnabled = family.shopRefreshTimes > 0;
        specialText.Text = StringConfig.GetFormatValue("Tip_9", family.shopSpecialTimes);
    }

    private void UpdateShopList()
    {
        // The mark stays on its goods, and goes with them.
        var marked = ItemContent.SelectedItem;
        ItemContent.SetItems(DataCache.Instance.shopItemList.Where(it => CountOf(it) >= 0));
        ItemContent.SelectedIndex = marked is null ? -1 : ItemContent.GetItemSourceIndex(marked);
        emptyText.Text = ItemContent.ItemCount > 0 ? "" : IsBuying ? "货已售空，等下一次刷新吧。" : "商铺这一回什么也不收。";
        DataCache.Instance.isShopRefresh = false;
        GameUI.Instance?.ShowShopRedPoint();
        UpdateButtons();
    }

    private void UpdateButtons()
    {
        buyBtn.IsVisible = IsBuying;
        saleBtn.IsVisible = !IsBuying;
        var shop = ItemContent.SelectedItem as ShopItemData;
        buyBtn.IsEnabled = saleBtn.IsEnabled = shop is not null && CountOf(shop) > 0;

        // The list may have been scrolled away from it.
        chosenTxt.Text = shop is null ? "" : $"选中 {ItemTmpl.Find(shop.typeId)?.name}";
    }

    private int CountOf(ShopItemData shop) => IsBuying ? shop.buyNum : shop.saleNum;
}
