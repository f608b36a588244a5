using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>In sight only while the spring of an island runs, or with <see cref="isDry"/> once it gives nothing until it is repaired.</summary>
public sealed class SpringSign : Decorator, IslandDataAttrEntry
{
    public bool isDry { get; set; }

    /// <summary>Elsewhere than with the family reiki neither comes nor goes.</summary>
    public static bool IsDry(IslandData? data) => data is { reiki: < 1, reikiMax: > 0 } && data.hostForce == DataCache.Instance.playerForceData.id;

    public long GetListenDataFieldsMask() =>
        1L << IslandData._FLAG_HOSTFORCE | 1L << IslandData._FLAG_REIKI | 1L << IslandData._FLAG_REIKIMAX;

    public void Show(IslandData? data) => IsVisible = isDry == IsDry(data);
}
