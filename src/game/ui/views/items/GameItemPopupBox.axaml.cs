/*
 * Runs the life of the item popup once it is placed: its menu, its timers and its updates.
 * InitMenusShow stores the flags and the item and makes the buttons; a click hides the box and
 * passes the action on to ItemActions. While the control is enabled, presses in the window are
 * watched, and OnFrame carries out the delayed showing of the menu and hiding of the box. When the
 * pool reports a change, Redraw renews the texts, or closes the box if the item has left its list.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>
/// Tells all about an item beside the place where it was clicked, and what can be done with it. Any press elsewhere
/// closes it, and still does what it was meant for: a click on the next item shows that one.
/// </summary>
public sealed partial class GameItemPopupBox : ListeningControl, DataCache.IActorListDataListener, DataPool.IItemListener
{
    /// <summary>
    /// Flags are single bits that can be combined, and the bit's position is the index of its label
    /// in menus: kMenuFlagEquip is 8, or 1 &lt;&lt; 3, and menus[3] is 装备. A new flag needs its
    /// label at the matching index.
    /// </summary>
    public const int kMenuFlagSell = 1;
    public const int kMenuFlagUse = 2;
    public const int kMenuFlagPutToWare = 4;
    public const int kMenuFlagEquip = 8;
    public const int kMenuFlagPutToBag = 16;
    public const int kMenuFlagLearnSkill = 32;
    public const int kMenuFlagEat = 64;
    public const int kMenuFlagAward = 128;
    public const int kMenuFlagAllUse = 256;

    private const double TimeToShowMenu = 0.1;
    private const double TimeToHide = 0.15;

    private static readonly string[] menus = ["上架", "使用", "入库", "装备", "卸下", "研习", "食用", "赏赐", "全部使用"];

    private TopLevel? window;
    private double menuTime;
    /// <summary>
    /// The largest double means that no hiding is pending, as the clock does not get there.
    /// </summary>
    private double hideTime = double.MaxValue;
    private int menuShowFlag;
    private object? menuContext;
    /// <summary>
    /// The pool's list in which the shown item lay when the box opened. When it is null, Redraw
    /// neither renews nor closes the box.
    /// </summary>
    private List<ItemData>? holder;

    public GameItemPopupBox()
    {
        InitializeComponent();
        NeedsFrames = true;
    }

    /// <summary>Whose the item is or shall be, 0 for the family's. Every showing resets it.</summary>
    public int actorId { get; set; }

    /// <summary>
    /// Made anew at each reading, so it works with the record last stored by Redraw and the current
    /// actorId. It is null when the box was opened without an item as context, and then a button
    /// only closes the box.
    /// </summary>
    private ItemActions? Actions =>
        menuContext is ItemData item && ItemTmpl.Find(item.itemTmplId) is { } proto ? new ItemActions(item, proto, actorId) : null;

    /// <summary>
    /// The sell flag yields two entries, putting up for sale in its place and selling outright at
    /// the end. Flags 1 and 4 together give 上架, 入库 and then the sale. Redraw relies on this order
    /// staying the same for the same flags.
    /// </summary>
    private IEnumerable<(string Name, Action Action)> Menus
    {
        get
        {
            foreach (var (index, name) in menus.Index().Where(it => (menuShowFlag & 1 << it.Index) != 0))
            {
                yield return (1 << index == kMenuFlagPutToWare ? Actions?.StoreText ?? name : name, () => OnMenuClicked(index));
            }

            if ((menuShowFlag & kMenuFlagSell) != 0 && Actions is { } actions)
            {
                yield return (actions.SaleText, OnSellClicked);
            }
        }
    }

    public void SetActorId(int id) => actorId = id;

    public void Hide()
    {
        IsVisible = false;
        ClearMenusInfo();
    }

    public void DelayHide(double seconds) => hideTime = FrameClock.Now + seconds;

    public void CancelDelayHide() => hideTime = double.MaxValue;

    public void ClearMenusInfo() => InitMenusShow(0, null);

    /// <summary>Runs the action of the flag with that bit.</summary>
    public void OnMenuClicked(int index)
    {
        // Read before Hide, which clears menuContext and would leave no actions to run.
        var actions = Actions;
        Hide();
        if (index >= 0 && index < menus.Length)
        {
            actions?.Run(1 << index);
        }
        else
        {
            Tip.Show("未实现的选项");
        }
    }

    public void OnSellClicked()
    {
        var actions = Actions;
        Hide();
        actions?.Sell();
    }

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
    }

    void DataCache.IActorListDataListener.OnRemoved(int id)
    {
        if (id == actorId)
        {
            Hide();
        }
    }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon(holder is not null);

    /// <summary>The item grows, shrinks and goes as the world has it.</summary>
    protected override void Redraw()
    {
        // Looked up again by id, so that a record replaced in the list is picked up too.
        if (menuContext is ItemData shown && holder?.Find(it => it.id == shown.id) is { } item)
        {
            menuContext = item;
            ShowTexts(item, ItemTmpl.Find(item.itemTmplId)!);
            // The buttons were made from Menus with the same flags, so pairing them by position is
            // enough to renew labels such as the sale's number and price.
            foreach (var (button, menu) in menuPanel.Children.Zip(Menus))
            {
                ((Button)button).Content = menu.Name;
            }
        }
        else if (holder is not null)
        {
            Hide();
        }
    }

    protected override void OnEnable()
    {
        window = TopLevel.GetTopLevel(this);
        // Tunnelling lets the box see a press before the control beneath it does, and
        // handledEventsToo includes those already handled. The press is not marked as handled, so
        // it travels on.
        window?.AddHandler(PointerPressedEvent, OnPressed, RoutingStrategies.Tunnel, handledEventsToo: true);
    }

    protected override void OnDisable() => window?.RemoveHandler(PointerPressedEvent, OnPressed);

    protected override void OnFrame()
    {
        if (!menuPanel.IsVisible && FrameClock.Now >= menuTime)
        {
            ShowMenu();
        }

        if (FrameClock.Now >= hideTime)
        {
            Hide();
        }
    }

    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        if (IsPointerClose(e.GetPosition(window)))
        {
            // The short delay gives the click time to act. If it shows another item, Show calls
            // CancelDelayHide and the box stays open with the new content.
            DelayHide(TimeToHide);
        }
    }

    /// <summary>
    /// True for a press outside the box, and also for one on the description when that has nothing
    /// to scroll. A longer text must stay open to be scrolled.
    /// </summary>
    private bool IsPointerClose(Point point)
    {
        var hit = GameUI.PointerTest(point);
        var isWithin = hit is not null && popupPanel.IsVisualAncestorOf(hit);
        var isOnShortText = hit == itemPropDesc && scroll.ScrollBarMaximum.Y <= 0;
        return !isWithin || isOnShortText;
    }

    private void InitMenusShow(int flags, object? context)
    {
        (menuShowFlag, menuContext) = (flags, context);
        holder = context is ItemData item ? DataPool.Instance.TryGetItemList(item.playerId, item.forceId, item.pos) : null;
        // The menu has to be visible with no minimum height while Show measures the box. DelayMenu
        // hides it afterwards and keeps the measured height, so the box does not grow when the
        // menu appears.
        ShowMenu();
        menuPanel.Children.Clear();
        foreach (var (name, action) in Menus)
        {
            AddMenu(name, action);
        }
    }

    private void ShowMenu() => (menuPanel.IsVisible, popupPanel.MinHeight) = (true, 0);

    /// <summary>The menu comes a moment after the box, which keeps its room.</summary>
    private void DelayMenu()
    {
        menuTime = FrameClock.Now + TimeToShowMenu;
        (menuPanel.IsVisible, popupPanel.MinHeight) = (false, popupPanel.DesiredSize.Height);
    }

    private void AddMenu(string name, Action action)
    {
        var entry = new Button { Content = name, Classes = { "small" }, Margin = new Thickness(0, 4, 6, 0) };
        entry.Click += (_, _) => action();
        menuPanel.Children.Add(entry);
    }
}
