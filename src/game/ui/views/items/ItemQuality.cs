using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.UI.Views;

/// <summary>The colours of the grades of items. The two lowest are ink: white could not be read on parchment.</summary>
public static class ItemQuality
{
    public static IBrush[] ItemQualityColors { get; } =
        [.. new uint[] { 0xFF2B2016, 0xFF2B2016, 0xFF409820, 0xFF3636DE, 0xFF9932CC, 0xFFFF4D12, 0xFFF84FAA, 0xFFDD0000 }.Select(it => new ImmutableSolidColorBrush(it))];

    public static IBrush Of(ItemTmpl proto) => ItemQualityColors[Math.Clamp(proto.colorLv, 0, ItemQualityColors.Length - 1)];
}
