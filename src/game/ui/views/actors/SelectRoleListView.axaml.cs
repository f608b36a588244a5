using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Lets the player choose one person for a task, see <see cref="Ask"/>.</summary>
public sealed partial class SelectRoleListView : PickerView, DataCache.IActorListDataListener
{
    private static Action<byte, object?>? resultCallback;
    private static object? obj;
    private static bool autoClose = true;
    private static bool clickSelect;
    private static int selectType;

    private List<ActorData> shown = [];
    private bool isFilling;

    public SelectRoleListView()
    {
        InitializeComponent();
        Instance = this;
        tabView.Children.AddRange(RealmTiers.Tabs.Select(it => new TabItem { Content = it }));
        dropdown.ItemsSource = ActorFilter.Names;
        panel.CloseClicked += (_, _) => Close();
        dropdown.SelectionChanged += (_, _) => OnFilterChanged();
        positionDropdown.SelectionChanged += (_, _) => OnFilterChanged();
        tabView.OnSelectedChanged += _ => OnFilterChanged();
    }

    public static SelectRoleListView? Instance { get; private set; }

    /// <summary>The candidates.</summary>
    public static List<ActorData> allActorList { get; private set; } = [];

    public static HashSet<int> selectRole { get; } = [];

    public static bool showSelect { get; private set; } = true;

    /// <summary>None for a task that is no post.</summary>
    public static SelectRolePost? post { get; private set; }

    protected override object? Subject => obj;

    /// <summary>
    /// Opens with these people and answers with the id of the one chosen, or with 0 when the present holder (0 for nobody)
    /// shall lose the task. With <paramref name="isRepeated"/> it stays open for the next choice. The task ends with its
    /// <paramref name="subject"/>: a person, a building, or an item of the store.
    /// </summary>
    public static void Ask(List<ActorData> people, SelectRolePost question, int holder, Action<int> answer, bool isRepeated = false, int filter = 0, object? subject = null)
    {
        SetData(people, (_, _) => answer(GetFirstSelect()), subject);
        SetPost(question);
        (autoClose, showSelect, clickSelect, selectType) = (!isRepeated, !isRepeated, isRepeated, filter);
        if (holder > 0)
        {
            AddSelect(holder);
        }

        GameUI.Open<SelectRoleListView>();
    }

    /// <summary>Prepares the next opening: the candidates, who hears of each choice, and what is handed back to them.</summary>
    public static void SetData(List<ActorData> list, Action<byte, object?>? callBack, object? o)
    {
        selectRole.Clear();
        (allActorList, resultCallback, obj) = (list, callBack, o);
        (autoClose, showSelect, clickSelect, post) = (true, true, false, null);
    }

    /// <summary>For callers who find that somebody chosen was called away while the list was open: the world would only ignore the order.</summary>
    public static void TellBusy() => Tip.Show("此人刚有了别的差事，换一位吧。");

    public static void SetPost(SelectRolePost value) => post = value;

    public static void AddSelect(int id) => selectRole.Add(id);

    public static void DelSelect(int id) => selectRole.Remove(id);

    public static void ClearSelect() => selectRole.Clear();

    /// <summary>The person chosen, or 0 when the task shall be nobody's.</summary>
    public static int GetFirstSelect() => selectRole.FirstOrDefault();

    public static void SetAutoClose(bool isOn) => autoClose = isOn;

    public static void SetShowSelect(bool isOn) => showSelect = isOn;

    /// <summary>With it, a second click on a person chooses them again.</summary>
    public static void SetClickSelect(bool isOn) => clickSelect = isOn;

    /// <summary>The entry of <see cref="ActorFilter"/> that the next opening begins with.</summary>
    public static void SetSelectType(int type) => selectType = type;

    public static void RefreshShow() => Instance?.roleListView.RebindItemsControl();

    public override void OnOpend()
    {
        // Filling the drop-downs is no choice of the player's: it must not forget who holds the task now.
        isFilling = true;
        var office = positionDropdown.SelectedIndex;
        positionDropdown.ItemsSource = Offices.GetNames();
        positionDropdown.SelectedIndex = Math.Max(office, 0);
        (dropdown.SelectedIndex, selectType) = (selectType, 0);
        panel.Header = post?.Title ?? "选一位族人";
        roleListView.SetScrollPosition(0, 1);
        UpdateRoleList();
        if (shown.Count == 0)
        {
            tabView.SelectedIndex = 0;
            UpdateRoleList();
        }

        isFilling = false;
    }

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) => RedrawSoon(updateData.CheckMaskFlag(ActorData._FLAG_REALM));

    void DataCache.IActorListDataListener.OnRemoved(int id)
    {
        selectRole.Remove(id);
        RedrawSoon(allActorList.RemoveAll(it => it.id == id) > 0);
    }

    internal static void Choose(int id)
    {
        var isCleared = !clickSelect && selectRole.Contains(id);
        selectRole.Clear();
        if (!isCleared)
        {
            selectRole.Add(id);
        }

        if (showSelect)
        {
            RefreshShow();
        }

        OnClicked();
    }

    public static void OnClicked()
    {
        resultCallback?.Invoke(MessageBox.Confirmed, obj);
        if (autoClose)
        {
            GameUI.CloseView(nameof(SelectRoleListView));
        }
    }

    protected override void Redraw() => UpdateRoleList(isOpen: true);

    private void OnFilterChanged()
    {
        if (!isFilling)
        {
            selectRole.Clear();
            UpdateRoleList();
        }
    }

    private void UpdateRoleList(bool isOpen = false)
    {
        var (filter, office, tier) = (dropdown.SelectedIndex, positionDropdown.SelectedIndex, tabView.SelectedIndex);
        var kept = allActorList
            .Where(it => RoleState.Find(it.realm) is not null && ActorFilter.Keeps(filter, it) && (office <= 0 || it.position == office))
            .ToList();
        for (var i = 0; i < RealmTiers.Tabs.Length; i++)
        {
            tabView.GetTabItem(i)!.Content = $"{RealmTiers.Tabs[i]} {kept.Count(it => RealmTiers.Holds(it, i))}人";
        }

        var listed = kept.FindAll(it => RealmTiers.Holds(it, tier) || (isOpen && shown.Contains(it)));
        shown = isOpen ? OpenList.Keep(listed, shown, it => it.id)
            : post is null || ActorFilter.IsSorting(filter) ? [.. ActorFilter.Sort(filter, listed)]
            : listed;
        roleListView.SetItems(shown);
        holderTxt.IsVisible = showSelect && !clickSelect && selectRole.Count > 0;

        // Whoever sees only the present holder asks why, too.
        var isNobodyElse = allActorList.TrueForAll(it => post is not null && holderTxt.IsVisible && selectRole.Contains(it.id));
        emptyTxt.IsVisible = shown.Count == 0 || isNobodyElse;
        emptyTxt.Text = isNobodyElse ? post?.WhyNobody ?? "眼下没有人能去。" : "这样挑下来没有人。换个境界或条件看看。";
    }
}
