using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Cangming.Game.UI.Views;

/// <summary>
/// Tells all about an item beside the place where it was clicked, and what can be done with it. Any press elsewhere
/// closes it, and still does what it was meant for: a click on the next item shows that one.
/// </summary>
public sealed partial class GameItemPopupBox : LiveControl
{
    public const int kMenuFlagSell = 1;
    public const int kMenuFlagUse = 2;
    public const int kMenuFlagPutToWare = 4;
    public const int kMenuFlagEquip = 8;
    public const int kMenuFlagPutToBag = 16;
    public const int kMenuFlagLearnSkill = 32;
    public const int kMenuFlagEat = 64;
    public const int kMenuFlagAward = 128;
    public const int kMenuFlagAllUse = 256;

    private const double Gap = 6;
    private const double TimeToHide = 0.15;

    private static readonly string[] menus = ["上架", "使用", "入库", "装备", "卸下", "研习", "食用", "赏赐", "全部使用"];

    private TopLevel? window;
    private double hideTime = double.MaxValue;

    public GameItemPopupBox()
    {
        InitializeComponent();
        NeedsFrames = true;
    }

    /// <summary>Shows a kind of item.</summary>
    public void ShowItem(ItemTmpl proto, Control beside) => Show(null, proto, beside, 0, 0);

    /// <summary>Shows an item with the actions flagged; <paramref name="actorId"/> is whose it is or shall be, 0 for the family's.</summary>
    public void ShowItem(ItemData item, Control beside, int menuShowFlag = 0, int actorId = 0)
    {
        if (ItemTmpl.Find(item.itemTmplId) is { } proto)
        {
            Show(item, proto, beside, menuShowFlag, actorId);
        }
    }

    public void Hide() => IsVisible = false;

    protected override void OnEnable()
    {
        window = TopLevel.GetTopLevel(this);
        window?.AddHandler(PointerPressedEvent, OnPressed, RoutingStrategies.Tunnel, handledEventsToo: true);
    }

    protected override void OnDisable() => window?.RemoveHandler(PointerPressedEvent, OnPressed);

    protected override void OnFrame()
    {
        if (FrameClock.Now >= hideTime)
        {
            Hide();
        }
    }

    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        var hit = GameUI.PointerTest(e.GetPosition(window));
        var isWithin = hit is not null && popupPanel.IsVisualAncestorOf(hit);
        var isOnShortText = hit == itemPropDesc && scroll.ScrollBarMaximum.Y <= 0;
        if (!isWithin || isOnShortText)
        {
            hideTime = FrameClock.Now + TimeToHide;
        }
    }

    private void Show(ItemData? item, ItemTmpl proto, Control beside, int menuShowFlag, int actorId)
    {
        hideTime = double.MaxValue;
        itemName.Text = ItemPopupTextBuilder.GetName(item, proto);
        itemName.Foreground = ItemQuality.Of(proto);
        itemLevel.Text = ItemPopupTextBuilder.BuildItemNeedLevelInfo(proto);
        itemPropDesc.Text = ItemPopupTextBuilder.BuildPropDesc(item, proto);
        scroll.Offset = default;
        menuPanel.Children.Clear();
        if (item is not null)
        {
            AddMenu(new ItemActions(item, proto, actorId), menuShowFlag);
        }

        IsVisible = true;
        Place(beside);
    }

    private void AddMenu(ItemActions actions, int menuShowFlag)
    {
        for (var i = 0; i < menus.Length; i++)
        {
            var flag = 1 << i;
            if ((menuShowFlag & flag) != 0)
            {
                AddMenu(menus[i], () => actions.Run(flag));
            }
        }

        if ((menuShowFlag & kMenuFlagSell) != 0)
        {
            AddMenu($"卖出 {actions.Price}", actions.Sell);
        }
    }

    private void AddMenu(string name, Action action)
    {
        var entry = new Button { Content = name, Classes = { "small" }, Margin = new Thickness(0, 4, 6, 0) };
        entry.Click += (_, _) =>
        {
            Hide();
            action();
        };
        menuPanel.Children.Add(entry);
    }

    // Towards the middle of the window, and never over its upper or lower edge.
    private void Place(Control beside)
    {
        var layer = (Visual)Parent!;
        var room = layer.Bounds.Size;
        var area = new Rect(beside.TranslatePoint(default, layer) ?? default, beside.Bounds.Size);
        popupPanel.Measure(Size.Infinity);
        var size = popupPanel.DesiredSize;
        var isRight = area.Center.X > room.Width / 2;
        var top = area.Center.Y > room.Height / 2 ? area.Bottom - size.Height : area.Top;
        Canvas.SetLeft(popupPanel, isRight ? area.Left - size.Width - Gap : area.Right + Gap);
        Canvas.SetTop(popupPanel, Math.Clamp(top, 0, Math.Max(room.Height - size.Height, 0)));
    }
}
