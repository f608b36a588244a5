using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the family's hall of merits has to offer.</summary>
public sealed partial class BuildMeritShopPanel : ListeningControl, DataCache.IMeritShopListener
{
    private int level;

    public BuildMeritShopPanel()
    {
        InitializeComponent();
        meritContent.OnSelectIndexChanged = _ => buyBtn.IsEnabled = meritContent.SelectedItem is TdStoreInfo;
        buyBtn.Click += (_, _) => OnBuyMeritItemClicked();
    }

    public void UpdateMeritShopInfo(BuildData build)
    {
        if (level != BuildingKind.LevelOf(build.typeId))
        {
            level = BuildingKind.LevelOf(build.typeId);
            meritContent.SetItems(TdStoreInfo.configs.Values.Where(it => it.buildLv <= level));
            meritContent.SelectedIndex = -1;
        }

        emptyText.IsVisible = meritContent.ItemCount == 0;
        Refresh();
    }

    void DataCache.IMeritShopListener.OnUpdated() => RedrawSoon();

    /// <summary>Why the goods can't be bought now; none when they can.</summary>
    public static string? Refuse(TdStoreInfo goods) =>
        MeritsManager.Instance.merits < goods.meritConsume ? "Tip_13"
        : !Household.HasRoom ? "Tip_3"
        : MeritPurchase.CountOf(goods) >= goods.itemNum ? "Tip_14"
        : null;

    protected override void Redraw() => Refresh();

    private void Refresh()
    {
        meritPoint.Text = $"{MeritsManager.Instance.merits}";
        meritContent.RebindItemsControl();
    }

    private void OnBuyMeritItemClicked()
    {
        if (MeritPurchase.Current is not null || meritContent.SelectedItem is not TdStoreInfo goods || ItemTmpl.Find(goods.itemId) is null)
        {
            return;
        }

        if (Refuse(goods) is { } reason)
        {
            Tip.Show(StringConfig.GetValue(reason));
            return;
        }

        MeritPurchase.Begin(goods);
        Refresh();
    }
}
