using Avalonia.LogicalTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Lists people for whoever opens it, who also says how many of them can be chosen.</summary>
public sealed partial class ActorListView : GameView, DataCache.IActorListDataListener, DataPool.INamesListener
{
    public interface ICallBack
    {
        /// <summary>What the list is for.</summary>
        string Title => "族人";

        /// <summary>What an empty list says, before anything is filtered.</summary>
        string WhyNobody => "这里没有人。";

        /// <summary>What else there is to say of somebody on the list.</summary>
        string? GetNote(ActorData data) => null;

        /// <summary>Fills the list, which still holds who was listed last.</summary>
        void GetShowActorList(List<ActorData> toList);

        void OnClicked(ActorData data);

        /// <summary>Below 2 nobody can be chosen.</summary>
        int MaxSupportSelectCount();

        /// <summary>The choice is made; it stands in <see cref="selectedActors"/>.</summary>
        void OnSelectFinishClicked(ActorListView alv);
    }

    private readonly ActorListPanelTabFilter[] allActorFilters;
    private ICallBack callback = new ShowPlayerActorList();
    private List<ActorData> listed = [];

    public ActorListView()
    {
        InitializeComponent();
        allActorFilters = [.. actorFilterTabView.GetLogicalDescendants().OfType<ActorListPanelTabFilter>()];
        dropdown.ItemsSource = ActorFilter.Names;
        dropdown.SelectedIndex = 0;
        panel.CloseClicked += (_, _) => Close();
        dropdown.SelectionChanged += (_, _) => RefreshUI();
        positionDropdown.SelectionChanged += (_, _) => RefreshUI();
        actorFilterTabView.OnSelectedChanged += _ => RefreshUI();
        btnSelectFinish.Click += (_, _) => OnSelectFinishClicked();
        btnSelectAll.Click += (_, _) => OnSelectAllClicked();
        actorList.itemBinding = (row, _, item) =>
        {
            ((ActorListPanelItem)row).OnSelectedChanged(selectedActors.Contains(((ActorData)item).id));
            ((ActorListPanelItem)row).note.Text = callback.GetNote((ActorData)item);
        };
    }

    /// <summary>Who is or was listed last, in that order, here or elsewhere: a person's own view steps through it.</summary>
    public static List<ActorData> showActorList { get; } = [];

    public List<int> selectedActors { get; } = [];

    /// <summary>For whatever list opens somebody: the player goes on to its others.</summary>
    public static void LeaveList(IEnumerable<ActorData> people)
    {
        showActorList.Clear();
        showActorList.AddRange(people);
    }

    public override bool OnBeforeOpen(object? param)
    {
        callback = param as ICallBack ?? callback;
        if (param is null)
        {
            callback = new ShowPlayerActorList();
        }

        return param is null or ICallBack;
    }

    public override void OnOpend()
    {
        selectedActors.Clear();
        panel.Header = callback.Title;
        UpdatePosition();
        RefreshUI();
        if (listed.Count == 0)
        {
            actorFilterTabView.SelectedIndex = 0;
        }

        actorList.SetScrollPosition(0, 1);
    }

    public override void OnClosed() => selectedActors.Clear();

    /// <summary>Closes the list when it is this opener's, who has no more use for it.</summary>
    public void CloseFor(ICallBack opener)
    {
        if (callback == opener)
        {
            Close();
        }
    }

    public void RefreshUI() => RefreshUI(isOpen: false);

    private void RefreshUI(bool isOpen)
    {
        // Another list, opened above this one, may have left its people there.
        var isLast = !isOpen || showActorList.SequenceEqual(listed);
        List<ActorData> people = [.. listed];
        callback.GetShowActorList(people);
        emptyTxt.Text = people.Count == 0 ? callback.WhyNobody : "这里没有合适的人。换个筛选看看？";

        // Nobody could take back whom the opener lists no longer.
        selectedActors.RemoveAll(id => !people.Exists(it => it.id == id));
        var (filter, office) = (dropdown.SelectedIndex, positionDropdown.SelectedIndex);
        people.RemoveAll(it => !ActorFilter.Keeps(filter, it) || (office > 0 && it.position != office));
        foreach (var tab in allActorFilters)
        {
            tab.ShowActorNum(people.Count(tab.Match));
        }

        if (actorFilterTabView.SelectedItem is ActorListPanelTabFilter current)
        {
            people.RemoveAll(it => !current.Match(it));
        }

        // An order that the player chose is restored as soon as the pointer is elsewhere.
        var sorted = ActorFilter.IsSorting(filter) ? ActorFilter.Sort(filter, people).ToList() : people;
        listed = ActorFilter.IsSorting(filter) && !actorList.IsPointerOver ? sorted : OpenList.Keep(sorted, isOpen ? listed : [], it => it.id);
        if (isLast)
        {
            LeaveList(listed);
        }

        actorList.SetItems(listed);
        emptyTxt.IsVisible = listed.Count == 0;
        selection.IsVisible = callback.MaxSupportSelectCount() > 1;
    }

    void DataCache.IActorListDataListener.OnAdded(int id) => RedrawSoon();

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon();

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
        RedrawSoon(updateData.TestMaskValue(1L << ActorData._FLAG_ISLANDID | 1L << ActorData._FLAG_REALM));
        if (updateData.CheckMaskFlag(ActorData._FLAG_STATE))
        {
            (actorList.GetItemControl(listed.FindIndex(it => it.id == updateData.id)) as ActorListPanelItem)?.ShowUnset();
        }
    }

    // The title may name an island.
    void DataPool.INamesListener.OnNamesArrived() => panel.Header = callback.Title;

    /// <summary>Tells the opener, and then chooses the person or no longer, where that is possible.</summary>
    internal void OnRowClicked(ActorData actor)
    {
        LeaveList(listed);
        callback.OnClicked(actor);
        var most = callback.MaxSupportSelectCount();
        if (most < 2 || selectedActors.Remove(actor.id))
        {
            return;
        }

        if (selectedActors.Count < most)
        {
            selectedActors.Add(actor.id);
        }
        else
        {
            ShowTooMany(most);
        }
    }

    protected override void Redraw() => RefreshUI(isOpen: true);

    private static void ShowTooMany(int most) => MessageBox.Show($"已超出人数上限,最多支持选择{most}人!");

    private void UpdatePosition()
    {
        var office = positionDropdown.SelectedIndex;
        positionDropdown.ItemsSource = Offices.GetNames();
        positionDropdown.SelectedIndex = Math.Max(office, 0);
    }

    private void OnSelectFinishClicked() => callback.OnSelectFinishClicked(this);

    private void OnSelectAllClicked()
    {
        var most = callback.MaxSupportSelectCount();
        var added = listed.Select(it => it.id).Except(selectedActors).ToList();
        if (most < selectedActors.Count + added.Count)
        {
            ShowTooMany(most);
            return;
        }

        selectedActors.AddRange(added);
        actorList.RebindItemsControl();
    }

    /// <summary>The members of the family, each of whom a click shows.</summary>
    private sealed class ShowPlayerActorList : ICallBack
    {
        public void GetShowActorList(List<ActorData> toList)
        {
            toList.Clear();
            toList.AddRange(DataCache.Instance.GetActorList().Where(it => it.islandId != 0).OrderByDescending(it => it.realm));
        }

        public void OnClicked(ActorData data) => GameUI.Open<RoleInfoView>(data);

        public int MaxSupportSelectCount() => 1;

        public void OnSelectFinishClicked(ActorListView alv)
        {
        }
    }
}
