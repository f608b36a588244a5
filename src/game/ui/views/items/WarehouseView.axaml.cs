using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the family has in store. Opened for one person, the items are used and worn by them.</summary>
public sealed partial class WarehouseView : BelongingsView, DataCache.IForceDataListener
{
    private const double Patience = 1;

    private int tabType;
    private double tidyUntil; // the world merges the stacks a moment after the click

    public WarehouseView()
    {
        InitializeComponent();
        ItemShelf.AddTabs(tab);
        panel.CloseClicked += (_, _) => Close();
        tab.OnSelectedChanged += _ => OnTabChanged();
        stack.Click += (_, _) => OnStackClicked();
        equip.Click += (_, _) => OnOpenEquipView();
        ItemContent.itemBinding = (cell, _, _) => ((WarehouseItem)cell).SetActorId(Owner?.id ?? 0);
    }

    /// <summary>The person for whom it is opened next; 0 for the whole family.</summary>
    public static int actorId { get; set; }

    public static void SetActorId(int id) => actorId = id;

    /// <summary>Takes the number of a tab, also as text.</summary>
    public override bool OnBeforeOpen(object? param)
    {
        (Owner, actorId) = (DataCache.Instance.TryGetActor(actorId), 0);
        if (int.TryParse(param?.ToString(), out var type))
        {
            tabType = type;
        }
        else if (!ItemShelf.OfType(DataCache.Instance.playerForceData.items, tabType).Any())
        {
            tabType = 0;
        }

        return true;
    }

    public override void OnOpend()
    {
        panel.Header = Owner is not null ? $"仓库 · 给{Owner.name}取用" : "仓库";
        tab.SelectedIndex = tabType;
    }

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) =>
        RedrawSoon(data.TestMaskValue(1L << ForceData._FLAG_MONEY | 1L << ForceData._FLAG_WARESIZE));

    private void OnStackClicked()
    {
        GameApp.Instance.Send(new C2S_ItemStack());
        tidyUntil = FrameClock.Now + Patience;
        ListAnew(ItemContent);
    }

    private static void OnOpenEquipView() => GameUI.Open<EquipView>();

    private void OnTabChanged()
    {
        tabType = tab.SelectedIndex;
        ListAnew(ItemContent);
    }

    private void ShowTotals()
    {
        var family = DataCache.Instance.playerForceData;
        lingshiTxt.Text = $"{family.money}";
        emptyTxt.Text = $"{family.items.Count}/{family.wareSize}";
    }

    protected override void UpdateItemList()
    {
        ShowTotals();
        ItemShelf.Show(tab, ItemContent, DataCache.Instance.playerForceData.items, tabType, isTidy: FrameClock.Now < tidyUntil);
        noneTxt.IsVisible = ItemContent.ItemCount == 0;
    }
}
