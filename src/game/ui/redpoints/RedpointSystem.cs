namespace Cangming.Game.UI;

/// <summary>Where something new waits for the player. An opened key "a.b" lights the markers of "a.b" and of "a".</summary>
public sealed class RedpointSystem
{
    private readonly HashSet<Redpoint> redPoints = [];
    private readonly HashSet<string> openedKeys = [];

    public void EnableRedpoint(string? key)
    {
        if (!string.IsNullOrEmpty(key) && openedKeys.Add(key))
        {
            RefreshRedpoints();
        }
    }

    /// <summary>The keys below it stay open.</summary>
    public void DisableRedpoint(string? key)
    {
        if (key is not null && openedKeys.Remove(key))
        {
            RefreshRedpoints();
        }
    }

    public bool IsRedpointOpen(string? key) => !string.IsNullOrEmpty(key) && (openedKeys.Contains(key)
        || openedKeys.Any(it => it.Length > key.Length + 1 && it[key.Length] == '.' && it.StartsWith(key, StringComparison.Ordinal)));

    public bool AddRedpoint(Redpoint rp) => redPoints.Add(rp);

    public bool RemoveRedpoint(Redpoint rp) => redPoints.Remove(rp);

    public void RefreshRedpoints()
    {
        foreach (var point in redPoints)
        {
            point.RefreshShow();
        }
    }
}
