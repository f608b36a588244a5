/*
 * Walks the texts under the top level of a control and reports those that are small, trimmed,
 * outside their box, overlapping or covered by a button, and also rows with no words but those on
 * small buttons. Read measures in the coordinates of the stage. Clip cuts each line down to what
 * its scrollers show, and LayerOf sorts the lines, so that only those of one layer are compared.
 * Nothing is kept between calls, and the layout must be up to date before one.
 */
using Avalonia.Controls.Presenters;
using Avalonia.Controls.Primitives;
using Avalonia.VisualTree;
using Cangming.Game.UI;

namespace Cangming.Gallery;

/// <summary>Finds the texts of a window that are too small, cut off, out of their box, or in each other's way.</summary>
public static class Proofreader
{
    private const double LeastSize = 13;
    private const double Slack = 1;

    /// <summary>A line for each fault. Sizes and places are measured in the units of the stage.</summary>
    public static List<string> Read(Control stage)
    {
        var faults = new List<string>();
        var seen = new List<(ShownText Text, Visual Layer, Rect Line)>();
        foreach (var text in ShownText.Under(TopLevel.GetTopLevel(stage)!))
        {
            var toStage = text.Owner.TransformToVisual(stage) ?? Matrix.Identity;
            // The root of the determinant is the mean scale of both axes: a font of 20 scaled by
            // 0.5 each way has the determinant 0.25 and counts as 10. The smallest run decides for
            // the whole text. Min would throw without runs, but Under yields only texts that have
            // some.
            var size = text.Runs.Min(it => it.Properties.FontRenderingEmSize) * Math.Sqrt(Math.Abs(toStage.GetDeterminant()));
            // The 0.05 forgives rounding: 12.96 passes, 12.9 is reported.
            if (size < LeastSize - 0.05)
            {
                faults.Add($"small ({size:0.#}): {Describe(text)}");
            }

            if (text.IsTrimmed)
            {
                faults.Add($"trimmed: {Describe(text)}");
            }

            foreach (var line in text.Lines)
            {
                // A line that is scrolled out of sight comes back as an empty rectangle, which
                // Meet refuses, so it overlaps nothing.
                var (shown, box) = Clip(text.Owner, line.TransformToAABB(toStage), stage);
                if (box is not null)
                {
                    faults.Add($"beyond its {box.GetType().Name}: {Describe(text)}");
                }

                seen.Add((text, LayerOf(text.Owner, stage), shown));
            }
        }

        foreach (var layer in seen.GroupBy(it => it.Layer))
        {
            var lines = layer.ToList();
            // The second line is taken from behind the first, so each pair is tested once. Lines
            // of the same control are not held against each other.
            faults.AddRange(
                from one in lines.Index()
                from other in lines.Skip(one.Index + 1)
                where one.Item.Text.Owner != other.Text.Owner && Meet(one.Item.Line, other.Line)
                select $"overlap: {Describe(one.Item.Text)} and {Describe(other.Text)}");
            // A button counts only in its own layer and if it holds a text there. Its own texts
            // are left out, and so are those whose nearest button encloses this one, as with a
            // small button inside a large one.
            faults.AddRange(
                from button in layer.Key.GetVisualDescendants().OfType<Button>()
                where button.IsEffectivelyVisible && LayerOf(button, stage) == layer.Key && lines.Exists(it => button.IsVisualAncestorOf(it.Text.Owner))
                let place = Clip(button, PlaceOf(button, stage), stage).Shown
                from it in lines
                where Meet(place, it.Line) && !button.IsVisualAncestorOf(it.Text.Owner) && it.Text.Owner.FindAncestorOfType<Button>()?.IsVisualAncestorOf(button) != true
                select $"under a button: {Describe(it.Text)}");
        }

        // All is true of nothing too, so a row without any text is reported. Words count only
        // outside buttons or in a wide one: in a row of 400, a button of 150 doesn't save the row,
        // one of 250 does. Rows without an item are passed over.
        faults.AddRange(
            from row in stage.GetVisualDescendants().OfType<ScrollItemsViewItem>()
            where row is { IsEffectivelyVisible: true, ItemSource: not null }
                && ShownText.Under(row).All(it => it.Owner.FindAncestorOfType<Button>() is { } button && row.IsVisualAncestorOf(button) && button.Bounds.Width < row.Bounds.Width / 2)
            select $"a row without words: {row.GetType().Name}");
        return [.. faults.Distinct()];
    }

    /// <summary>What scrolling leaves to be seen of a line, and the first box that it does not fit into.</summary>
    private static (Rect Shown, Visual? Box) Clip(Visual owner, Rect line, Control stage)
    {
        Visual? tooSmall = null;
        // Goes outwards from the owner up to the stage itself. An owner outside the stage is
        // followed until the parent of the stage or the root is reached.
        foreach (var box in owner.GetSelfAndVisualAncestors().TakeWhile(it => it != stage.GetVisualParent()))
        {
            var place = PlaceOf(box, stage);
            if (box is ScrollContentPresenter scroller)
            {
                // Only what can be scrolled to may be out of sight.
                var isLost = scroller.Extent.Width <= scroller.Viewport.Width + Slack && (line.Left < place.Left - Slack || line.Right > place.Right + Slack);
                tooSmall ??= isLost ? box : null;
                // Cut before the next box outwards is asked, so that what is scrolled away is not
                // held against that box.
                line = line.Intersect(place);
                if (line.Height <= 0)
                {
                    return (default, tooSmall);
                }
            }
            else if (IsBox(box, stage) && !place.Inflate(Slack).Contains(line))
            {
                tooSmall ??= box;
            }
        }

        return (line, tooSmall);
    }

    private static bool IsBox(Visual visual, Control stage) =>
        visual == stage || visual.ClipToBounds || visual is Button or Frame or ScrollItemsViewItem or Border { Background: not null };

    /// <summary>Texts of different layers may cover each other: a view lies over the bar, a box over the view.</summary>
    private static Visual LayerOf(Visual visual, Control stage) => visual.GetSelfAndVisualAncestors().First(it =>
        it is ViewPanel or GameView or OverlayPopupHost or TopLevel or Frame { Kind: "panel" or "note" } || it.GetVisualParent()?.GetVisualParent() == stage
        || it.GetVisualParent() is AppGUI || it.Parent?.Parent is GameUI);

    /// <summary>
    /// Only the size goes in, because the transform already adds the position. Without a common
    /// ancestor there is no transform, and the place stays in the visual's own units.
    /// </summary>
    private static Rect PlaceOf(Visual visual, Control stage) => new Rect(visual.Bounds.Size).TransformToAABB(visual.TransformToVisual(stage) ?? Matrix.Identity);

    /// <summary>
    /// Both sides must overlap by more than the slack: 30 by 0.8 counts as touching only.
    /// </summary>
    private static bool Meet(Rect one, Rect other) => one.Intersect(other) is { Width: > Slack, Height: > Slack };

    private static string Describe(ShownText text)
    {
        // Names the nearest ancestor from the game's namespaces, but passes over an ActorDataPanel
        // that has a name and takes the next one further out.
        var home = text.Owner.GetVisualAncestors().FirstOrDefault(it => it.GetType().Namespace?.StartsWith("Cangming.Game") == true && it is not ActorDataPanel { Name: not null });
        return $"「{text.Words[..Math.Min(text.Words.Length, 16)].ReplaceLineEndings(" ")}」 in {home?.GetType().Name} {text.Owner.Name}".TrimEnd();
    }
}
