/*
 * Works out the guaranteed part of a reward, for rules that may not count on luck. The constructor
 * does all the work: it looks the id up both as an item and as a RewardInfo row, and adds up what
 * has a chance of 10000 or more.
 */
namespace Cangming.Checker.Tables;

/// <summary>What a reward gives for certain, whatever is drawn.</summary>
sealed class Gains
{
    private const int Certain = 10000;

    public Gains(Content content, int reward)
    {
        if (content.Find<ItemTmpl>(reward) is { } piece)
        {
            Add(piece.id, 1);
        }

        if (content.Find<RewardInfo>(reward) is not { } row)
        {
            return;
        }

        Money = row.moneyPro >= Certain ? row.money.FirstOrDefault() : 0;
        IsSomething |= Money > 0;
        // Zip ends with the shortest of the three columns, so a group that has no chance or no
        // number beside it gives nothing.
        foreach (var ((id, chance), draws) in row.itemReward.Zip(row.itemPro).Zip(row.itemNumMin))
        {
            if (chance < Certain || draws < 1 || content.Find<RewardGroup>(id) is not { } group)
            {
                continue;
            }

            // A first entry at 10000 is certain: 2 draws of at least 3 pieces count as 6. If only
            // the sum of the chances reaches 10000, something comes but nobody knows what, so
            // Items stays as it is.
            if (group.itemPro is [>= Certain, ..])
            {
                Add(group.itemID[0], draws * group.itemNumMin[0]);
            }
            else if (group.itemPro.Sum() >= Certain && group.itemNumMin.All(count => count > 0))
            {
                IsSomething = true;
            }
        }
    }

    public int Money { get; }

    /// <summary>The least number of each item; what is drawn from several isn't there.</summary>
    public Dictionary<int, int> Items { get; } = [];

    public bool IsSomething { get; private set; }

    private void Add(int item, int count)
    {
        Items[item] = Items.GetValueOrDefault(item) + count;
        IsSomething |= count > 0;
    }
}
