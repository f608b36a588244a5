/*
 * Looks through the window's controls and the nodes inside its maps, and picks targets by chance
 * weighted against boredom. Both Collect methods walk a tree and give each target a kind, a text
 * that similar targets share. Choose orders the kinds and returns the first target that the
 * pointer can reach, or whose map can be dragged. Remember is to be called after a target was
 * used, as it feeds the boredom that the next Choose reads. Situation names what lies open, which
 * lets a caller see what an action changed.
 */
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.VisualTree;
using Cangming.Engine.UIKit;
using Cangming.Game.Display;
using Cangming.Game.UI.Views;

namespace Cangming.Monkey;

/// <summary>Finds what the pointer can reach, and prefers what was seldom tried.</summary>
public sealed class Eyes(GameWindow window, Random random)
{
    /// <summary>
    /// By kind, the sum of weariness from past uses; a kind not yet used counts as 0.
    /// </summary>
    private readonly Dictionary<string, double> boredom = [];
    /// <summary>
    /// By name of what opened, how often it did so.
    /// </summary>
    private readonly Dictionary<string, int> openings = [];

    public static IEnumerable<string> OpenViews => from view in Views where view.IsOpened select view.GetType().Name;

    public static bool IsAdvertShown => GameWindow.Current!.Top.Children.OfType<AdvertCard>().Any();

    /// <summary>What lies open, the topmost last.</summary>
    public string Situation => string.Join(' ', OpenViews.Concat(
        from it in Covers where it.IsVisible select it.GetType().Name).Prepend(GameScene.Current is null ? "start" : "sea"));

    /// <summary>The bare sea or the start screen, where the pointer reaches the button that leads on.</summary>
    public bool IsOutside => !Situation.Contains(' ')
        && All().Any(it => (it.Control.Tag is nameof(SetView) || it.Control.Name == "enterBtn") && Reaches(it, it.Place()));

    private static IEnumerable<GameView> Views => GameUI.Instance?.viewRoot.Children.OfType<GameView>() ?? [];

    /// <summary>
    /// Parts of the interface may not exist yet, and OfType drops those nulls. Hidden covers are
    /// still in here, so Situation filters them.
    /// </summary>
    private IEnumerable<Control> Covers => new Control?[] { GameUI.Instance?.menuPopup, GameUI.Instance?.itemPopupBox, GameUI.Instance?.confirmBoxManager.TopBox }
        .OfType<Control>()
        .Concat(AppGUI.Instance.Children.Where(it => it is not (TippingView or FPSInfo)))
        .Concat(window.Top.Children.OfType<AdvertCard>());

    /// <summary>
    /// The topmost hit must be the control itself or something inside it, so a target under a popup
    /// is out of reach.
    /// </summary>
    public bool Reaches(Target target, Point point) =>
        window.InputHitTest(point) is Visual hit && (hit == target.Control || target.Control.IsVisualAncestorOf(hit));

    public Target? Choose(Func<Target, bool>? isWanted = null)
    {
        const int TriesOfKind = 6;
        // A logarithm of chance times a factor makes a draw in which a kind comes first with odds
        // inverse to its factor. After three uses that opened nothing, boredom is 3 and the factor
        // 4, so the kind leads a quarter as often as a fresh one of equal shyness.
        var kinds = All().Where(isWanted ?? (_ => true)).GroupBy(it => it.Kind)
            .OrderBy(it => -Math.Log(random.NextDouble()) * (1 + boredom.GetValueOrDefault(it.Key)) * Shyness(it.First()));
        // Evaluated lazily, so hit tests stop at the first success, and six tries bound the cost
        // of a long list that is scrolled out of sight. A node off the screen counts as well if
        // its map has a grip, because Hands can drag it closer.
        return kinds.SelectMany(kind => kind.OrderBy(_ => random.Next()).Take(TriesOfKind))
            .FirstOrDefault(it => it.Node is null ? Reaches(it, it.Place()) : Grip(it) is not null);
    }

    /// <summary>A point at which the map that holds a node can be dragged.</summary>
    public Point? Grip(Target target) => new Point[] { new(0.5, 0.5), new(0.6, 0.3), new(0.4, 0.6) }
        .Select(it => new Point(it.X * window.Bounds.Width, it.Y * window.Bounds.Height)).Where(it => Reaches(target, it)).Cast<Point?>().FirstOrDefault();

    /// <summary>What opens something that was seldom seen stays interesting for longer.</summary>
    public void Remember(Target target, string? opened)
    {
        // Opening the same thing for the third time costs 3/60 = 0.05, and from the sixtieth time
        // on the full 1, as much as opening nothing.
        var weariness = opened is null ? 1 : Math.Min(1, (openings[opened] = openings.GetValueOrDefault(opened) + 1) / 60.0);
        boredom[target.Kind] = boredom.GetValueOrDefault(target.Kind) + (target.Node is null ? weariness : Math.Min(weariness, 0.3));
    }

    // Without it the monkey leaves each place before it has seen it, and mostly clicks on what is only there to be read.
    private static double Shyness(Target target) => target switch
    {
        { Control.Name: "loginBtn" or "restartBtn" } => 10,
        { Control.Name: "PART_Close" or "btnDelete" or "btnDeleteAll" } => 3,
        { Control: Button button } when button.Classes.Contains("jade") => 0.4,
        { Control: RichText or LiveControl and not ScrollItemsViewItem } => 3,
        { Kind: ['/', ..] } when OpenViews.Any() => 3,
        _ => 1,
    };

    /// <summary>
    /// A control that is hidden, disabled or closed to hits ends the walk for its whole subtree.
    /// </summary>
    private static void Collect(Visual visual, string owner, List<Target> found)
    {
        if (visual is not Control { IsVisible: true, IsHitTestVisible: true, IsEnabled: true } control)
        {
            return;
        }

        var type = control.GetType();
        // Nodes are not part of the visual tree, so they are walked on their own.
        if (control is NodeView map)
        {
            Collect(map.Root, map, found);
        }
        else if (control is Button or TextBox or RangeBase or Thumb or ComboBox or ListBoxItem or RichText or SelectableButton or Engine.UIKit.TabItem
            || control is LiveControl and not GameView)
        {
            // Gives kinds such as "SetView/Button:name". Without an owner the kind begins with a
            // slash, by which Shyness knows controls outside the views.
            found.Add(new Target($"{owner}/{type.Name}:{control.Name ?? control.Tag as string ?? Caption(control)}", control));
        }

        // Changed after the control was recorded, so a list item belongs to the outer owner and
        // its contents to the item.
        owner = control is GameView or ScrollItemsViewItem or MenuPopup or MessageBoxView or CreateRoleTalentPanel ? type.Name : owner;
        foreach (var child in control.GetVisualChildren())
        {
            Collect(child, owner, found);
        }
    }

    /// <summary>
    /// Longer texts give null, so controls that differ only in them share one kind.
    /// </summary>
    private static string? Caption(Control control) =>
        control is ContentControl { Content: string { Length: <= 4 } text } and not (TraitLabel or CreateRoleNameBloodItem) ? text : null;

    private static void Collect(Node node, NodeView map, List<Target> found)
    {
        if (!node.IsActive)
        {
            return;
        }

        var kind = node switch
        {
            GameIsland island => island.IsPlayers ? "own island" : "island",
            GameEntity { IsTouchable: true } entity => $"entity {entity.tmpl?.type}",
            IslandDetailBuildsItem => "building",
            IslandDetailBuildingDragingItem or IslandDetailBuildingDragingItemExtend => node.GetType().Name,
            _ => null,
        };
        if (kind is not null)
        {
            found.Add(new Target(kind, map, node));
        }

        // Also done for nodes of no kind, since their children may be targets.
        foreach (var child in node.Children)
        {
            Collect(child, map, found);
        }
    }

    private List<Target> All()
    {
        List<Target> found = [];
        Collect(window, "", found);
        return found;
    }
}
