using Avalonia;

namespace Cangming.Engine.UIKit;

/// <summary>Items in a row, each as long as it needs to be.</summary>
public class CustomListView : ScrollItemsView
{
    private readonly List<double> ends = [];
    private Func<CustomListView, object, double>? itemSizeFitter;

    /// <summary>The gap between two items.</summary>
    public double spacing { get; set; }

    /// <summary>Gives the length of each item; without it all are as long as the template.</summary>
    public void SetItemsSizeFitter(Func<CustomListView, object, double>? fitter) => itemSizeFitter = fitter;

    public virtual double GetItemSpace(object item) =>
        itemSizeFitter?.Invoke(this, item) ?? (IsDirectionVertical ? TemplateSize.Height : TemplateSize.Width);

    // Each end counts from the first item, so that a new line at the end costs the same in a list of any length.
    protected override double ResetItemsBound(int changedFrom)
    {
        ends.RemoveRange(Math.Min(changedFrom, ends.Count), Math.Max(0, ends.Count - changedFrom));
        while (ends.Count < ItemCount)
        {
            ends.Add(Begin(ends.Count) + GetItemSpace(Items[ends.Count]));
        }

        return ends.Count > 0 ? ends[^1] : 0;
    }

    protected override Rect GetItemPlace(int index) => new(0, Begin(index), Across, ends[index] - Begin(index));

    private double Begin(int index) => index == 0 ? 0 : ends[index - 1] + spacing;
}
