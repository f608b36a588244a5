/*
 * Checks the five sets of monsters in each row: a set with a chance must have monsters, and the
 * five chances must sum to 10000. The columns are first gathered in an array, so that both tests
 * can run over them and a report can still name the column.
 */
namespace Cangming.Checker.Tables;

static class MonsterGroupRules
{
    public static void Check(Content content)
    {
        foreach (var group in content.Rows<MonsterGroup>())
        {
            (int[] Monsters, int Chance, string Column)[] sets =
            [
                (group.monsterId1, group.pro1, nameof(group.monsterId1)),
                (group.monsterId2, group.pro2, nameof(group.monsterId2)),
                (group.monsterId3, group.pro3, nameof(group.monsterId3)),
                (group.monsterId4, group.pro4, nameof(group.monsterId4)),
                (group.monsterId5, group.pro5, nameof(group.monsterId5)),
            ];
            // A set with the chance 0 may stay empty.
            foreach (var set in sets.Where(set => set.Chance > 0 && set.Monsters.Length == 0))
            {
                content.Report(group, set.Column, "must have 1 to 10 monsters, as its chance is above 0");
            }

            var sum = sets.Sum(set => set.Chance);
            // A sum above 10000 is refused as well as one below: 5000, 3000 and 2000 pass, 5000,
            // 3000 and 1000 make 9000 and don't.
            if (sum != 10000)
            {
                content.Report(group, nameof(group.pro1), $"the chances pro1 to pro5 must sum to 10000, not {sum}, or sometimes nobody comes");
            }
        }
    }
}
