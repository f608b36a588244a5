using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.UI.Views;

/// <summary>The colours of the grades of items, to be read on parchment.</summary>
public static class ItemQuality
{
    public static IBrush[] ItemQualityColors { get; } =
        [.. new uint[] { 0xFF2B2016, 0xFF2B2016, 0xFF2F7A1A, 0xFF2A4FB0, 0xFF8A2BB8, 0xFFC2470C, 0xFFC42F80, 0xFFB80000 }.Select(it => new ImmutableSolidColorBrush(it))];

    public static IBrush Of(ItemTmpl proto) => ItemQualityColors[Math.Clamp(proto.colorLv, 0, ItemQualityColors.Length - 1)];
}
