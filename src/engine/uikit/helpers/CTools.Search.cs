using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Cangming.Engine.UIKit;

/// <summary>Searches among nodes and controls. The roots of a scene are the children of its panel.</summary>
partial class CTools
{
    /// <summary>The first T on a node of that name, here or below.</summary>
    public static T? TryGetChildComponent<T>(this Node t, string name, StringComparison comparisonType, bool includeInactive) where T : class =>
        (includeInactive ? t.All() : Active(t))
            .Where(node => node.Name.Equals(name, comparisonType)).Select(node => node.Get<T>()).FirstOrDefault(it => it is not null);

    /// <summary>The first T of that name, here or below.</summary>
    public static T? TryGetChildComponent<T>(this Control t, string name, StringComparison comparisonType, bool includeInactive) where T : Control =>
        t.GetSelfAndLogicalDescendants().OfType<T>()
            .FirstOrDefault(it => name.Equals(it.Name, comparisonType) && (includeInactive || it.IsEffectivelyVisible));

    /// <summary>The T of the child at a path of names joined by "/"; with <paramref name="bAddComp"/> it gets one if it has none.</summary>
    public static T? FindChildGetComponet<T>(this Node t, string path, bool bAddComp = false) where T : class, new() =>
        t.Find(path) is { } child ? child.Get<T>() ?? (bAddComp ? child.Attach(new T()) : null) : null;

    public static MapCamera? FindSceneMainCamera(Panel scn) =>
        scn.Children.SelectMany(root => root.GetSelfAndLogicalDescendants()).OfType<NodeView>().FirstOrDefault()?.Camera;

    public static T? FindInSceneRootObjects<T>(Panel scn) where T : class => scn.Children.OfType<T>().FirstOrDefault();

    public static void GetAllInSceneRootObjects<T>(Panel scn, List<T> result)
    {
        result.Clear();
        result.AddRange(scn.Children.OfType<T>());
    }

    /// <summary>Puts all that draws something, here and below, on a <see cref="Node.HitLayer"/>.</summary>
    public static void ChangeAllChildRenderNodeLayer(this Node t, int layer)
    {
        foreach (var node in t.All().Where(it => it.Extent != default))
        {
            node.HitLayer = layer;
        }
    }

    private static IEnumerable<Node> Active(Node node) => node.IsActive ? node.Children.SelectMany(Active).Prepend(node) : [];
}
