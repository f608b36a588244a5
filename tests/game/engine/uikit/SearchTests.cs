/*
 * Checks two searches over a node tree: finding components by path or by name, and finding the
 * nodes that should fade. The first needs no window and works on a tree of two nested nodes. The
 * second opens a NodeView and lets frames pass, since AutoFadeCamera does its work while the view
 * runs.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Tests.UIKit;

public class SearchTests
{
    [Fact]
    public void Parts_are_found_by_name_and_path()
    {
        var root = new Node();
        // The arm is inactive and Hand lies below it, so each search has to decide whether an
        // inactive parent hides its children.
        var hand = root.Add(new Node { Name = "arm", IsActive = false }).Add(new Node { Name = "Hand" });

        Assert.Null(root.FindChildGetComponet<List<int>>("arm/Hand"));
        // Only the component may be created, not the node: a wrong path gives null even with
        // bAddComp.
        Assert.Null(root.FindChildGetComponet<List<int>>("arm/Foot", bAddComp: true));
        var part = root.FindChildGetComponet<List<int>>("arm/Hand", bAddComp: true);
        // If nothing was attached, the fallback is a fresh list, which cannot be the same object,
        // so the check fails.
        Assert.Same(hand.Get<List<int>>() ?? [], part);
        Assert.Same(part, root.TryGetChildComponent<List<int>>("hand", StringComparison.OrdinalIgnoreCase, includeInactive: true));
        Assert.Null(root.TryGetChildComponent<List<int>>("hand", StringComparison.Ordinal, includeInactive: true));
        // The name matches here; the inactive arm alone makes the result null.
        Assert.Null(root.TryGetChildComponent<List<int>>("Hand", StringComparison.Ordinal, includeInactive: false));
    }

    [AvaloniaFact]
    public void Only_what_covers_the_middle_on_a_tested_layer_fades()
    {
        var view = new NodeView();
        var (tree, house, aside) = (Add(0), Add(0), Add(300));
        tree.ChangeAllChildRenderNodeLayer(3);
        aside.ChangeAllChildRenderNodeLayer(3);
        // testFadeLayer is a bit mask, so layer 3 is written as 1 << 3. The house stays opaque
        // because its layer was not changed.
        _ = new AutoFadeCamera(view) { testFadeLayer = 1 << 3 };
        var window = WindowTesting.Open(view);
        Frames.Pass();

        Assert.Equal([true, false, false], new[] { tree, house, aside }.Select(it => it.Opacity < 1));
        window.Close();

        Node Add(double x)
        {
            var node = view.Root.Add(new Square { Position = new Point(x, 0) });
            node.Attach(new AutoFade(node));
            return node;
        }
    }

    private sealed class Square : Node
    {
        /// <summary>
        /// Centred on the node's position: at x = 0 it spans the middle, at x = 300 it covers 250
        /// to 350 and misses it.
        /// </summary>
        public override Rect Extent => new(-50, -50, 100, 100);
    }
}
