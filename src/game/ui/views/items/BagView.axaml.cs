using Avalonia.Controls;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What one person carries.</summary>
public sealed partial class BagView : BelongingsView
{
    private int tabType;

    public BagView()
    {
        InitializeComponent();
        ItemShelf.AddTabs(tab);
        panel.CloseClicked += (_, _) => Close();
        equip.Click += (_, _) => OnOpenEquipView();
        ItemContent.itemBinding = BindingInfo;
        tab.OnSelectedChanged += _ =>
        {
            tabType = tab.SelectedIndex;
            ListAnew(ItemContent);
        };
    }

    public override bool OnBeforeOpen(object? param)
    {
        if (param is not ActorData actor)
        {
            return false;
        }

        Owner = actor;
        actorPanel.SetData(actor);
        return true;
    }

    public override void OnOpend() => tab.SelectedIndex = ItemShelf.OfType(Owner!.items, tabType).Any() ? tabType : 0;

    public void OnOpenEquipView()
    {
        EquipView.actor = Owner;
        GameUI.Open<EquipView>();
    }

    protected override void UpdateItemList()
    {
        var items = Owner?.items ?? [];
        emptyTxt.Text = $"{items.Count}/{GSItemMgr.ActorBagSize}";
        ItemShelf.Show(tab, ItemContent, items, tabType);
        noneTxt.IsVisible = ItemContent.ItemCount == 0;
    }

    private void BindingInfo(Control itemControl, int itemIndex, object itemData) => ((WarehouseItem)itemControl).actorId = Owner!.id;
}
