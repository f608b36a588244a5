using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The offices of the family for drop-downs: the first entry is none.</summary>
public static class Offices
{
    public static string[] GetNames() =>
        ["无", .. DataCache.Instance.playerForceData.positions.Select((it, i) => string.IsNullOrEmpty(it.name) ? $"职位{i + 1}" : it.name)];
}
