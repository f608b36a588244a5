using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>How many are left to defend the islands that a party leaves.</summary>
public sealed class HomeGuard : TextBlock
{
    private const int MostIslands = 3;

    public HomeGuard() => ToolTip.SetTip(this, "他们走后，岛上还有几人能应战");

    protected override Type StyleKeyOverride => typeof(TextBlock);

    /// <summary>The members of the family who would fight for the island today.</summary>
    public static int Count(int islandId, List<ActorData>? leaving = null) => DataCache.Instance.GetActorList()
        .Count(it => it.islandId == islandId && DefenceRules.Admits(it.state) && leaving?.Contains(it) != true);

    public void Show(List<ActorData> party)
    {
        // The barest first: a party may come from many islands.
        List<(int Island, int Left)> homes =
            [.. party.Select(it => it.islandId).Distinct().Select(it => (it, Left: Count(it, party))).OrderBy(it => it.Left).Take(MostIslands)];
        Text = homes.Count == 0 ? "" : "留守：" + string.Join('、', homes.Select(it =>
            DataPool.Instance.RequestIslandName(it.Island) + (it.Left == 0 ? "无人" : $"{it.Left}人")));
        Classes.Set("warning", homes.Exists(it => it.Left == 0));
    }
}
