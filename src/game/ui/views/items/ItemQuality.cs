using Avalonia.Media;
using Avalonia.Media.Immutable;
using static Cangming.Game.Client.Constants;

namespace Cangming.Game.UI.Views;

/// <summary>The colour in which an item's name is written.</summary>
public static class ItemQuality
{
    // White could not be read on parchment.
    private static readonly IBrush ink = new ImmutableSolidColorBrush(0xFF2B2016);

    public static IBrush Of(ItemTmpl proto) =>
        ItemQualityColors[Math.Clamp(proto.colorLv, 0, ItemQualityColors.Length - 1)] is var brush && brush.Color == Colors.White ? ink : brush;
}
