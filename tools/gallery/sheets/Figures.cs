/*
 * Lays out the figures of all bundles under units/ in one NodeView and moves them into their
 * attack. The constructor loads each template, places the figure with its name and starts the
 * animation. The clock is advanced only when the sheet is loaded, after all figures have been
 * started.
 */
using Avalonia.Media;
using Cangming.Engine.Bundles;

namespace Cangming.Gallery.Sheets;

/// <summary>Every fighter at the moment of its blow.</summary>
sealed class Figures : UserControl, ISheet
{
    private const int Columns = 10;

    public Figures()
    {
        var view = new NodeView();
        var units = ABManager.Instance.loader.manifest!.GetAllAssetBundles().Where(name => name.StartsWith("units/")).Order(StringComparer.Ordinal);
        foreach (var (i, name) in units.Index())
        {
            var template = (Template)ABManager.Instance.Load(name)!.Load(ABLoadType.Template, Path.GetFileName(name))!;
            var figure = (ModelNode)view.Root.Add((Node)template.Instantiate());
            // Ten to a row, the rows going down: index 23 is column 3 of row 2 and stands at
            // (-174, 20).
            figure.Position = new Point(-540 + i % Columns * 122, 250 - i / Columns * 115);
            figure.Scale = new Vector(0.42, 0.42);
            figure.Play("act_attack", loop: false);
            figure.Add(new TextNode { Text = Path.GetFileName(name), FontSize = 13, Position = new Point(0, -18) });
        }

        Loaded += (_, _) =>
        {
            for (var frame = 0; frame < 32; frame++)
            {
                FrameClock.Advance(FrameClock.FixedStep);
            }
        };
        (Background, Content) = (new SolidColorBrush(Color.Parse("#7FA08C")), view);
    }
}
