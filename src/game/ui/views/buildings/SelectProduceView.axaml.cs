using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>
/// Lets the player choose what to make. Whoever opens it calls <see cref="SetData"/>, <see cref="SetProduce"/> and
/// <see cref="SetActorId"/> first, and reads <see cref="produceId"/> when called back.
/// </summary>
public sealed partial class SelectProduceView : PickerView, DataPool.IItemListener, DataCache.IForceDataListener
{
    private static List<MakingItemInfo>? produceList;
    private static Action<byte, object?>? resultCallback;
    private static object? obj;

    private int shownTime;

    public SelectProduceView()
    {
        InitializeComponent();
        Instance = this;
        panel.CloseClicked += (_, _) => Close();
        okBtn.Click += (_, _) => OnClicked();
        produceListView.OnSelectIndexChanged = OnProduceSelectChanged;
    }

    public static SelectProduceView? Instance { get; private set; }

    /// <summary>The recipe chosen at first, then the one chosen last; 0 for none.</summary>
    public static int produceId { get; private set; }

    /// <summary>Who leads the work.</summary>
    public static int actorId { get; private set; }

    protected override object? Subject => obj;

    public static void SetData(List<MakingItemInfo> list, Action<byte, object?>? callBack, object? o) =>
        (produceId, produceList, resultCallback, obj) = (0, list, callBack, o);

    public static void SetProduce(int id) => produceId = id;

    public static void SetActorId(int id) => actorId = id;

    public static void OnClicked()
    {
        resultCallback?.Invoke(MessageBox.Confirmed, obj);
        GameUI.CloseView(nameof(SelectProduceView));
    }

    public override void OnOpend()
    {
        var chosen = produceId;
        produceListView.SetItems(produceList ?? []);
        produceListView.SelectedIndex = Math.Max(produceList?.FindIndex(it => it.id == chosen) ?? -1, 0);

        // A great workshop has more recipes than are in sight, and the quest's is looked for first.
        var wanted = produceList?.FindIndex(it => it.id == GuidedBuilding.Recipe) is >= 0 and var index ? index : produceListView.SelectedIndex;
        var lastRow = Math.Max((produceListView.ItemCount - 1) / produceListView.groupNum, 1);
        produceListView.SetScrollPosition(0, 1 - (double)(wanted / produceListView.groupNum) / lastRow);
    }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_MONEY));

    protected override void Redraw()
    {
        produceListView.RebindItemsControl();
        UpdateProduce();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GameScene.Current?.nowWorldTime is { } now && now != shownTime)
        {
            // Nobody tells how far the work is that a change would waste.
            shownTime = now;
            UpdateProduce();
        }
    }

    private void OnProduceSelectChanged(int index)
    {
        produceId = (produceListView.SelectedItem as MakingItemInfo)?.id ?? 0;
        UpdateProduce();
    }

    private void UpdateProduce()
    {
        var recipe = produceListView.SelectedItem as MakingItemInfo;
        details.IsVisible = recipe is not null;
        emptyText.IsVisible = recipe is null;
        if (recipe is null)
        {
            return;
        }

        itemName.Text = recipe.itemName;
        desc.Text = recipe.describe;
        cost.Text = ProduceCost.Describe(recipe) is { Length: > 0 } text ? text : "无";
        time.Text = recipe.makingTime > 0 ? $"{recipe.makingTime}旬" : "即刻";
        product.Text = RewardText.PartsOf(recipe.successfulReward) is [_, ..] goods ? string.Join('\n', goods) : recipe.itemName;
        var made = ItemTmpl.Find(recipe.itemId);
        gain.Text = made is null ? "" : ItemPopupTextBuilder.BuildGainInfo(made);
        gainLine.IsVisible = gain.Text.Length > 0;
        usersLine.IsVisible = made is not null && ItemPopupTextBuilder.IsForPeople(made);
        users.Text = made is null ? "" : ItemPopupTextBuilder.BuildItemNeedLevelInfo(made);
        var build = obj as BuildData;
        lossText.Text = build is null ? "" : ProduceChoice.DescribeLoss(build, recipe);
        lossText.IsVisible = lossText.Text.Length > 0;
        pace.Text = recipe.makingTime < 1 ? ""
            : build is not null && ProduceTime.DescribePace(build, recipe) is { } often ? $"眼下{often}" : "人多、本领高则更快";
        realmLine.IsVisible = BuildingInfo.Find(build?.typeId ?? 0) is not { minPeople: 0 };
        craft.Text = ProduceNeeds.CraftFor(recipe) is { } grade ? $"且是{grade.name}" : "";
        craft.Classes.Set("warning", build is not null && ProduceNeeds.Lacks(build, WorkLack.Profession, recipe));
        prob.Text = $"{recipe.successfulPro / 100}%";
        realmText.Text = DescribeRealm(recipe);
    }

    private static string? DescribeRealm(MakingItemInfo recipe)
    {
        if (recipe.needState < 1 || RoleState.Find(recipe.needState) is not { } realm)
        {
            return "无";
        }

        var hasRealm = DataPool.Instance.TryGetActorData(actorId)?.realm >= recipe.needState;
        return StringConfig.GetFormatValue(hasRealm ? "Making_3" : "Making_4", realm.stateName);
    }
}
