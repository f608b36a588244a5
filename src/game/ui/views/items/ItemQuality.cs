using Avalonia.Media;
using static Cangming.Game.Client.Constants;

namespace Cangming.Game.UI.Views;

/// <summary>The colour in which an item's name is written.</summary>
public static class ItemQuality
{
    public static IBrush Of(ItemTmpl proto) => ItemQualityColors[Math.Clamp(proto.colorLv, 0, ItemQualityColors.Length - 1)];
}
