namespace Cangming.World;

/// <summary>What a save holds and this game can't take up: once the world is saved over it, it is gone.</summary>
/// <remarks>Quests, contests and disasters don't count: others take their place.</remarks>
partial class GSWorld
{
    private readonly OrderedDictionary<string, int> losses = [];

    /// <summary>What loading left out, such as "物品*3、功法*1"; null when everything came back.</summary>
    public string? DescribeLosses() =>
        losses.Count > 0 ? string.Join('、', losses.Select(static it => $"{it.Key}*{it.Value}")) : null;

    /// <summary>Passes on the row that a save names, and counts a loss when the tables don't have it.</summary>
    internal T? Known<T>(T? row, string kind) where T : class
    {
        if (row == null)
        {
            CountLoss(kind);
        }

        return row;
    }

    /// <summary>Reads a <see cref="SaveBlock"/>, and counts a loss when something in it made no sense.</summary>
    internal void ReadBlock(IReadableBuffer br, string kind, Action<IReadableBuffer> body)
    {
        if (!SaveBlock.Read(br, body))
        {
            CountLoss(kind);
        }
    }

    private void CountLoss(string kind) => losses[kind] = losses.GetValueOrDefault(kind) + 1;
}
