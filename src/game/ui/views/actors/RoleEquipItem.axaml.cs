namespace Cangming.Game.UI.Views;

/// <summary>A place for equipment. A click shows what is worn there, or opens the warehouse for something to wear.</summary>
public sealed partial class RoleEquipItem : LiveControl
{
    private int actorId;
    private ItemData? item;

    public RoleEquipItem()
    {
        InitializeComponent();
        PointerReleased += (_, _) => OnClicked();
    }

    /// <summary>What is worn here.</summary>
    public string part
    {
        get => partText.Text ?? "";
        set => partText.Text = value;
    }

    public void SetData(ItemData? data, int id)
    {
        (item, actorId) = (data, id);
        show.Show(data);
        partText.IsVisible = data is null;
    }

    private void OnClicked()
    {
        var isOwn = Household.Has(actorId);
        if (item is not null)
        {
            GameUI.Instance?.itemPopupBox.ShowItem(item, this, isOwn ? GameItemPopupBox.kMenuFlagPutToBag : 0, item);
            GameUI.Instance?.itemPopupBox.SetActorId(actorId);
        }
        else if (isOwn)
        {
            WarehouseView.actorId = actorId;
            GameUI.Open<WarehouseView>(GSConstants.IT_Equip);
        }
    }
}
