using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the family has in store. Opened for one person, the items are used and worn by them.</summary>
public sealed partial class WarehouseView : GameView, DataPool.IItemListener, DataCache.IForceDataListener
{
    private static readonly string[] types = ["全部", "丹药", "材料", "法器", "符箓", "宝匣", "功法", "灵宠", "种子", "杂物"];

    private int user;
    private int tabType;

    public WarehouseView()
    {
        InitializeComponent();
        tab.Children.AddRange(types.Select(it => new Engine.UIKit.TabItem { Content = it }));
        panel.CloseClicked += (_, _) => Close();
        tab.OnSelectedChanged += _ => OnTabChanged();
        stack.Click += (_, _) => GameApp.Instance.Send(new C2S_ItemStack());
        equip.Click += (_, _) => GameUI.OpenView(nameof(EquipView), null);
        ItemContent.itemBinding = (cell, _, _) => ((WarehouseItem)cell).actorId = user;
    }

    /// <summary>The person for whom it is opened next; 0 for the whole family.</summary>
    public static int actorId { get; set; }

    /// <summary>Takes the number of a tab, also as text.</summary>
    public override bool OnBeforeOpen(object? param)
    {
        (user, actorId) = (actorId, 0);
        tabType = int.TryParse(param?.ToString(), out var type) ? type : tabType;
        return true;
    }

    public override void OnOpend()
    {
        panel.Header = DataCache.Instance.TryGetActor(user) is { } actor ? $"仓库 · 给{actor.name}取用" : "仓库";
        tab.SelectedIndex = tabType;
    }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => UpdateItemList();

    void DataCache.IForceDataListener.OnInited() => UpdateItemList();

    void DataCache.IForceDataListener.OnUpdated(ForceData data)
    {
        if (data.TestMaskValue(1L << ForceData._FLAG_MONEY | 1L << ForceData._FLAG_WARESIZE))
        {
            ShowTotals();
        }
    }

    protected override void OnEnable()
    {
        DataPool.Instance.AddItemListener(this);
        DataCache.Instance.AddForceDataListener(this);
    }

    protected override void OnDisable()
    {
        DataPool.Instance.RemoveItemListener(this);
        DataCache.Instance.RemoveForceDataListener(this);
    }

    private void OnTabChanged()
    {
        tabType = tab.SelectedIndex;
        UpdateItemList();
    }

    private void ShowTotals()
    {
        var family = DataCache.Instance.playerForceData;
        lingshiTxt.Text = $"{family.money}";
        emptyTxt.Text = $"{family.items.Count}/{family.wareSize}";
    }

    private void UpdateItemList()
    {
        ShowTotals();
        var known = DataCache.Instance.playerForceData.items.Select(it => (Item: it, Proto: ItemTmpl.Find(it.itemTmplId))).Where(it => it.Proto is not null).ToList();
        for (var i = 1; i < types.Length; i++)
        {
            var count = known.Count(it => it.Proto!.type == i);
            tab.GetTabItem(i)!.Content = count > 0 ? $"{types[i]} {count}" : types[i];
        }

        var shown = known.Where(it => tabType == 0 || it.Proto!.type == tabType).OrderByDescending(it => it.Proto!.itemScore).Select(it => it.Item).ToList();
        var marked = ItemContent.SelectedItem as ItemData;
        ItemContent.SetItems(shown);
        ItemContent.SelectedIndex = shown.FindIndex(it => it.id == marked?.id);
        noneTxt.IsVisible = shown.Count == 0;
    }
}
