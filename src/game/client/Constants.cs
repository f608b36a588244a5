using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.Client;

public static class Constants
{
    /// <summary>By <see cref="ActorData.sex"/>.</summary>
    public static readonly string[] SEX_NAMES = ["未知", "男", "女"];

    /// <summary>By the grade of an item.</summary>
    public static ISolidColorBrush[] ItemQualityColors { get; } =
        [.. new uint[] { 0xFFFFFFFF, 0xFFFFFFFF, 0xFF409820, 0xFF3636DE, 0xFF9932CC, 0xFFFF4D12, 0xFFF84FAA, 0xFFDD0000 }.Select(it => new ImmutableSolidColorBrush(it))];
}
