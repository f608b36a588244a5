/*
 * Lists the equipment somebody wears or carries, or the warehouse's, and keeps one piece selected
 * while the list changes. The opener sets the static actor and isEquip, and OnBeforeOpen moves
 * them into the instance. UpdateItemList fills the list and sets the selection;
 * OnItemSelectChanged then redraws the details for the tab in front. The piece is remembered by id
 * in selectItemId, because its index shifts as items come and go.
 */
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Wakes and tends the spirits of equipment, and forges it anew. Whoever opens it says first whose it shall list.</summary>
public sealed partial class EquipView : BelongingsView
{
    private const int UpgradeTab = 1;

    private readonly PressGuard press;
    private bool isWorn;
    private int spriteDevelopNum;
    private int selectItemId;

    public EquipView()
    {
        InitializeComponent();
        press = new PressGuard(piece);
        panel.CloseClicked += (_, _) => Close();
        tab.OnSelectedChanged += _ => ShowFirst();
        itemView.OnSelectIndexChanged = _ => OnItemSelectChanged();
        spiritBtn.Click += (_, _) => OnSpriteClicked();
        upgradeBtn.Click += (_, _) => OnUpgradeClicked();
        nameBtn.Click += (_, _) => OnChangeNameClicked();
        developToggle.Click += (_, _) => OnSpiritDevelopClicked(developToggle.IsChecked == true);
    }

    /// <summary>Whose equipment the next opening lists; none for the warehouse's.</summary>
    public static ActorData? actor { get; set; }

    /// <summary>Whether it lists what they wear, or what lies in their bag.</summary>
    public static bool isEquip { get; set; }

    private ItemData? Selected => itemView.SelectedItem as ItemData;

    /// <summary>
    /// The statics are used up here, so an opening that sets neither lists the warehouse. isWorn
    /// can be true only with an actor, which is what lets UpdateItemList dereference Owner.
    /// </summary>
    public override bool OnBeforeOpen(object? param)
    {
        (Owner, isWorn) = (actor, actor is not null && isEquip);
        (actor, isEquip) = (null, false);
        return true;
    }

    public override void OnOpend()
    {
        panel.Header = Owner is null ? "炼养 · 仓库里的法器" : $"炼养 · {Owner.name}{(isWorn ? "身上" : "行囊里")}的法器";
        ShowFirst();
    }

    protected override void UpdateItemList()
    {
        var items = isWorn ? Owner!.equips : [.. ItemShelf.OfType(Owner?.items ?? DataCache.Instance.playerForceData.items, GSConstants.IT_Equip)];
        // This must be set before the selection, whose handler reads it for the bonus.
        spriteDevelopNum = isWorn ? items.Count(it => it.spriteDevelop) : 0;
        ItemShelf.SetItems(itemView, items);
        // The remembered piece stays selected while it is listed; once it is gone, the first takes
        // its place.
        itemView.SelectedIndex = ItemShelf.IndexOf(itemView, items.Exists(it => it.id == selectItemId) ? selectItemId : items.FirstOrDefault()?.id);
        emptyTxt.IsVisible = items.Count == 0;
    }

    private void ShowFirst()
    {
        // Forgetting the id makes UpdateItemList choose the first piece.
        selectItemId = 0;
        ListAnew(itemView);
    }

    private void OnItemSelectChanged()
    {
        selectItemId = Selected?.id ?? 0;
        press.Show(selectItemId);
        var proto = ItemTmpl.Find(Selected?.itemTmplId ?? 0);
        // An item whose template is unknown is shown as if nothing were selected.
        var item = proto is null ? null : Selected;
        ShowPiece(item, proto);
        node2.IsVisible = tab.SelectedIndex == UpgradeTab;
        node1.IsVisible = !node2.IsVisible;
        if (node2.IsVisible)
        {
            UpdateUpgradeInfo(proto);
        }
        else
        {
            UpdateSpiritInfo(item);
        }
    }
}
