/*
 * Tests RoleTalent first row by row, for id, chance and root, and then as a whole: founders need a
 * talent they can pay for, and each sex needs enough ordinary talents, which CheckOrdinary counts.
 */
namespace Cangming.Checker.Tables;

static class RoleTalentRules
{
    public static void Check(Content content)
    {
        foreach (var talent in content.Rows<RoleTalent>())
        {
            // The not covers the whole bracket: 1999 and 3000 pass, while 2000 to 2999 and
            // everything from 4000 on are reported.
            if (talent.id is not (< 2000 or (>= 3000 and < 4000)))
            {
                content.Report(talent, nameof(talent.id), "must be 1 to 999 for all, 1000 to 1999 for people only, 3000 to 3999 for pets only");
            }

            if (talent.bloodId > 0 && talent.randomPro < 1)
            {
                content.Report(talent, nameof(talent.randomPro), "must be at least 1 for a talent of a bloodline");
            }

            if (!content.IsWritten(talent, nameof(talent.spiritRootId)))
            {
                content.Report(talent, nameof(talent.spiritRootId), "must be written in every row, -1 for none: left out it makes its holder's root 0");
            }
        }

        var offered = content.Rows<RoleTalent>().Where(talent => talent.playerTalent > 0).ToList();
        // One cheap talent is enough. The test of Count is needed because All is true for an empty
        // list, and offered[0] would then throw.
        if (offered.Count > 0 && offered.All(talent => talent.costMerit > 5))
        {
            content.Report(offered[0], nameof(RoleTalent.costMerit), "some talent offered to founders must cost 0 to 5, as a first player has 5 merits");
        }

        for (var sex = 1; sex <= 2; sex++)
        {
            CheckOrdinary(content, sex);
        }
    }

    private static void CheckOrdinary(Content content, int sex)
    {
        // A table that was not read would count as 0 talents and bring a misleading second report.
        if (!content.TableOf<RoleTalent>().IsRead)
        {
            return;
        }

        // Talents that exclude each other count once, by their exclusiveId. The flag in the key
        // keeps groups and single talents apart: talent 7 without a group and talents 8 and 9 in
        // group 7 give the keys (false, 7) and (true, 7), so 2 and not 1.
        var ordinary = content.Rows<RoleTalent>()
            .Where(talent => talent.id < 2000 && talent.bloodId == 0 && talent.randomPro > 0 && (talent.sexLimit == 0 || talent.sexLimit == sex))
            .DistinctBy(talent => talent.exclusiveId > 0 ? (true, talent.exclusiveId) : (false, talent.id))
            .Count();
        if (ordinary < 5)
        {
            content.Report<RoleTalent>($"there must be 5 ordinary talents for sex {sex} that do not exclude each other, not {ordinary}");
        }
    }
}
