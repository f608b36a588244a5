/*
 * Collects the faults that Proofreader finds in a window as it stands, then turns through the last
 * visible ViewPanel. Its lists are paged down first, then each other tab of its first visible
 * TabView is opened and paged for up to two pages. The local functions Scroll and Read add to one
 * shared list, which is returned without duplicates. The selected tab and the offsets of the lists
 * are put back.
 */
using Avalonia.VisualTree;

namespace Cangming.Gallery;

/// <summary>Proofreads what a photograph doesn't show as well: every tab, and every list to its end.</summary>
public static class Leafing
{
    private const int MostPages = 20;

    public static List<string> ReadAll(GameWindow window)
    {
        var faults = Proofreader.Read(window.Stage);
        if (Shown<ViewPanel>(window).LastOrDefault() is not { } panel)
        {
            return faults;
        }

        Scroll();
        foreach (var tabs in Shown<TabView>(panel).Take(1))
        {
            var first = tabs.SelectedIndex;
            foreach (var index in Enumerable.Range(0, tabs.TabCount).Where(it => it != first))
            {
                tabs.SelectedIndex = index;
                Read();
                Scroll(pages: 2);
            }

            tabs.SelectedIndex = first;
        }

        return [.. faults.Distinct()];

        void Read()
        {
            Studio.Pass(0.03);
            window.UpdateLayout();
            faults.AddRange(Proofreader.Read(window.Stage));
        }

        void Scroll(int pages = MostPages)
        {
            foreach (var list in Shown<ScrollViewer>(panel))
            {
                var start = list.Offset;
                // The 1 forgives rounding near the bottom, and the page limit ends the loop for a
                // list that is very long or grows while it is read.
                for (var page = 0; page < pages && list.Offset.Y < list.ScrollBarMaximum.Y - 1; page++)
                {
                    list.Offset += new Vector(0, list.Viewport.Height);
                    Read();
                }

                list.Offset = start;
            }
        }
    }

    /// <summary>
    /// Copied into a list, so that turning pages can't disturb the loops that run over it.
    /// </summary>
    private static List<T> Shown<T>(Visual root) where T : Visual => [.. root.GetVisualDescendants().OfType<T>().Where(it => it.IsEffectivelyVisible)];
}
