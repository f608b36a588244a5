using System.Text;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the family's people on an island take of its reiki.</summary>
public static class IslandReiki
{
    private static readonly string[] stages = ["炼气期", "筑基期", "金丹期", "元婴期", "化神期"];

    public static string Describe(int islandId)
    {
        var text = new StringBuilder("每旬消耗灵气：");
        var realms = DataCache.Instance.GetActorList().Where(it => it.islandId == islandId).Select(it => RoleState.Find(it.realm)).ToList();
        foreach (var (i, stage) in stages.Index())
        {
            var people = realms.FindAll(it => it?.stateLv == i + 1);
            text.Append($"\r\n{stage}修士人数：{people.Count}人    {-people.Sum(it => it!.reikiCost)}");
        }

        return text.ToString();
    }
}
