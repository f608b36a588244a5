/*
 * Checks the families that forces are founded from. Row 0 is the player's and has its own rules in
 * CheckPlayer; the other rows need a weight and, unless they are evil, room for at least the
 * smallest island. CheckPeople runs for both sorts, and a last test looks at the table as a whole.
 */
namespace Cangming.Checker.Tables;

static class FamilyTmplRules
{
    private const int Evil = 2;

    public static void Check(Content content)
    {
        // Min would throw on an empty sequence of numbers. DefaultIfEmpty makes the smallest area
        // 0 when there are no islands, and then no size of 0 or more is reported.
        var smallest = content.Rows<IslandTmpl>().Select(island => island.width * island.height).DefaultIfEmpty().Min();
        foreach (var family in content.Rows<FamilyTmpl>())
        {
            CheckPeople(content, family);
            if (family.id == 0)
            {
                CheckPlayer(content, family);
            }
            else
            {
                if (family.weight < 1)
                {
                    content.Report(family, nameof(family.weight), "must be at least 1");
                }

                if (family.camp != Evil && family.size < smallest)
                {
                    content.Report(family, nameof(family.size), $"must be at least the area of the smallest island, {smallest}, or no further good force is founded");
                }
            }
        }

        // A lookup gives an empty sequence for a key that it lacks, so both sides can be asked
        // below even if no row is evil.
        var others = content.Rows<FamilyTmpl>().Where(family => family.id != 0).ToLookup(family => family.camp == Evil);
        if (content.TableOf<FamilyTmpl>().IsRead && (!others[true].Any() || !others[false].Any()))
        {
            content.Report<FamilyTmpl>("besides row 0 there must be a good and an evil row (camp 2)");
        }
    }

    private static void CheckPlayer(Content content, FamilyTmpl family)
    {
        if (family.forcesType != 1)
        {
            content.Report(family, nameof(family.forcesType), "must be 1 for the player's family");
        }

        if (family.camp == Evil)
        {
            content.Report(family, nameof(family.camp), "may not be 2 for the player's family");
        }

        // Without a row for island 1 there is no area to compare with, and the test is passed
        // over.
        if (content.Find<IslandTmpl>(1) is { } island && family.size > island.width * island.height)
        {
            content.Report(family, nameof(family.size), $"may be at most the area of the first island, {island.width * island.height}, as the player starts with that alone");
        }
    }

    private static void CheckPeople(Content content, FamilyTmpl family)
    {
        // Chunk leaves a short last group when the length is no multiple of 3. It is dropped, so
        // that the indexes 1 and 2 below exist.
        var people = family.godswornCreateRules.Chunk(3).Where(group => group.Length == 3).ToList();
        if (people.Any(group => group[1] > group[2]))
        {
            content.Report(family, nameof(family.godswornCreateRules), "triples (realm, least, bound): the bound may not be below the least number");
        }

        // Only the least numbers count, as more than those is not certain: 1, 0, 4, 2, 0, 3 may
        // bring up to seven people but sums to 0 and is reported.
        if (family.id != 0 && people.Sum(group => group[1]) < 1)
        {
            content.Report(family, nameof(family.godswornCreateRules), "must bring at least one person, or the force dies at once");
        }
    }
}
