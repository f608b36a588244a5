using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the family offers on its own market.</summary>
public sealed partial class BuildStallPanel : ListeningControl, DataCache.ISellItemListener
{
    private BuildShopSell[] shown = [];

    public BuildStallPanel()
    {
        InitializeComponent();
        sellToggle.Click += (_, _) => OnEquipSwitchChanged(sellToggle.IsChecked == true);
    }

    private static ForceData Family => DataCache.Instance.playerForceData;

    public void UpdateShopInfo()
    {
        if (shown.SequenceEqual(Family.sellUpItems))
        {
            shopContent.RebindItemsControl();
        }
        else
        {
            shown = [.. Family.sellUpItems];
            shopContent.SetItems(shown);
        }

        emptyText.IsVisible = Family.sellUpItems.Count == 0;
        sellToggle.IsChecked = Family.autoSellSpriteEquip;
    }

    void DataCache.ISellItemListener.OnUpdated(int typeId) => RedrawSoon();

    void DataCache.ISellItemListener.OnRemove(int typeId) => RedrawSoon();

    protected override void Redraw() => UpdateShopInfo();

    // Every click is sent: the record may not know of the last one yet.
    private static void OnEquipSwitchChanged(bool isSelect) => GameApp.Instance.Send(new C2S_ChangeSellSpriteEquip { auto = isSelect });
}
