using Avalonia.Media;
using Avalonia.Media.Immutable;
using static Cangming.Game.Client.Constants;

namespace Cangming.Game.UI.Views;

/// <summary>The colour in which an item's name is written.</summary>
public static class ItemQuality
{
    // White could not be read on parchment.
    private static readonly IBrush[] inks =
        [.. ItemQualityColors.Select(it => new ImmutableSolidColorBrush(Ink.OnPaper(it.Color == Colors.White ? Color.FromUInt32(0xFF2B2016) : it.Color)))];

    public static IBrush Of(ItemTmpl proto) => inks[Math.Clamp(proto.colorLv, 0, inks.Length - 1)];
}
