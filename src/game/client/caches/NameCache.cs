namespace Cangming.Game.Client;

/// <summary>Names by id, and the ids whose names the world is still to be asked for.</summary>
internal sealed class NameCache
{
    private readonly Dictionary<int, string> names = [];
    private readonly HashSet<int> missing = [];

    public string? TryGet(int id) => names.GetValueOrDefault(id);

    public void Set(int id, string? name) => names[id] = name ?? "";

    /// <summary>The name, or none yet: then it is asked for with the next step.</summary>
    public string? Request(int id)
    {
        if (id is 0 or -1)
        {
            return null;
        }

        if (!names.TryGetValue(id, out var name))
        {
            missing.Add(id);
        }

        return name;
    }

    public void Send(Action<IReadOnlyCollection<int>> request)
    {
        if (missing.Count > 0)
        {
            request(missing);
            missing.Clear();
        }
    }

    public void Clear()
    {
        names.Clear();
        missing.Clear();
    }
}
