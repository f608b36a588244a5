using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Sows the idle fields of an island, or clears all that grow a seed of one grade.</summary>
public sealed partial class SelectSeedView : OwnIslandView, DataPool.IItemListener, DataPool.IBuildDataListener
{
    private const int HighestGrade = 5;

    private readonly Dictionary<int, Button> clearBtns = [];

    public SelectSeedView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        plantBtn.Click += (_, _) => OnClicked();
        ItemContent.itemBinding = BindingInfo;
        ItemContent.OnSelectIndexChanged = _ => ShowSeed();
        foreach (var lv in Enumerable.Range(1, HighestGrade))
        {
            var button = new Button { Content = $"{lv}阶种子", Classes = { "small" } };
            button.Click += (_, _) => OnRemovePlantClicked(lv);
            removeBtns.Children.Add(button);
            clearBtns.Add(lv, button);
        }
    }

    public void OnClicked()
    {
        if (ItemContent.SelectedItem is ItemData seed)
        {
            GameApp.Instance.Send(new C2S_BatchPlant { islandId = island.id, itemId = seed.id, num = Math.Min(seed.num, GSBuildMgr.MostPlantedAtOnce) });
        }
    }

    public void OnRemovePlantClicked(int lv) => MessageBox.Show($"是否确认铲除所有{lv}阶种子", "确认", "取消", OnRemovePlantCallback, (byte)lv);

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    void DataPool.IBuildDataListener.OnUpdated(BuildData data) => RedrawSoon(data.islandId == island.id);

    void DataPool.IBuildDataListener.OnRemoved(BuildData data) => RedrawSoon();

    protected override void OnEnable()
    {
        ItemContent.ClearItems();
        Redraw();
        ItemContent.SelectedIndex = 0;
    }

    protected override void Redraw()
    {
        UpdateItemList();
        var growing = island.builds.SelectMany(it => it.produces).Select(it => GSBuildMgr.SeedGradeOf(it.produceId)).ToHashSet();
        foreach (var (lv, button) in clearBtns)
        {
            button.IsEnabled = growing.Contains(lv);
        }
    }

    private static void BindingInfo(Control itemControl, int itemIndex, object itemData) => ((WarehouseItem)itemControl).ShowItemTip(false);

    private void OnRemovePlantCallback(byte isOk, object? param)
    {
        if (isOk == MessageBox.Confirmed)
        {
            GameApp.Instance.Send(new C2S_RemoveBuildPlant { islandId = island.id, lv = (byte)param! });
        }
    }

    private void UpdateItemList()
    {
        ItemShelf.Fill(ItemContent, [.. ItemShelf.OfType(DataCache.Instance.playerForceData.items, GSConstants.IT_Plant).OrderByDescending(it => it.itemTmplId)]);
        emptyTxt.IsVisible = ItemContent.ItemCount == 0;
    }

    // Sowing takes no seed until somebody works the field, so this alone shows that it was done.
    private string DescribeFields(ItemTmpl seed)
    {
        var idle = island.builds.FindAll(it => BuildingKind.Of(it.typeId) == BuildingKind.Of(seed.itemValue) && BuildTeam.RecipeOf(it) is null);
        var fit = idle.Count(it => BuildingInfo.Find(it.typeId) is { } row && GSBuild.IsInRange(row, seed.makingId));
        return idle.Count == 0 ? "岛上没有空田。" : $"空田{idle.Count}块，种得了它的{fit}块。";
    }

    private void ShowSeed()
    {
        var proto = ItemContent.SelectedItem is ItemData seed ? ItemTmpl.Find(seed.itemTmplId) : null;
        nameText.Text = proto?.name;
        gradeText.Text = proto is null ? "还没有选种子。" : $"{proto.colorLv}阶种子";
        descText.Text = proto?.describe;
        fieldText.Text = proto is null ? null : DescribeFields(proto);
        plantBtn.IsEnabled = proto is not null;
        if (proto is not null)
        {
            nameText.Foreground = ItemQuality.Of(proto);
        }
    }
}
