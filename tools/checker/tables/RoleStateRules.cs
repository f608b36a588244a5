/*
 * Tests each realm in RoleState, partly by its own values and partly against UnitCreateTmpl: the
 * people who start in the realm, the template for rebirth and the skills that others can bring.
 * Only the last of these needs a search over all people, which OthersLearn does.
 */
namespace Cangming.Checker.Tables;

static class RoleStateRules
{
    public static void Check(Content content)
    {
        foreach (var realm in content.Rows<RoleState>())
        {
            // The arms are tried from the top, so each begins where the one before it ends: realm
            // 10 is tier 1, 11 is tier 2, 22 is tier 4, 23 and above are tier 5. Realm 0 counts as
            // tier 1.
            var tier = realm.id switch { <= 10 => 1, <= 14 => 2, <= 18 => 3, <= 22 => 4, _ => 5 };
            if (realm.stateLv != tier)
            {
                content.Report(realm, nameof(realm.stateLv), $"must be {tier} for realm {realm.id}");
            }

            if (realm.id > 0 && realm.skillAddExp < 1)
            {
                content.Report(realm, nameof(realm.skillAddExp), "must be at least 1 from realm 1 on");
            }

            if (realm.id > 0 && realm.forcesIntegral < 1)
            {
                content.Report(realm, nameof(realm.forcesIntegral), "must be at least 1 from realm 1 on");
            }

            // Only the first such person is named, so another may turn up once that one is
            // corrected.
            if (content.Rows<UnitCreateTmpl>().FirstOrDefault(unit => unit.state == realm.id && unit.maxAge > realm.life) is { } old)
            {
                content.Report(realm, nameof(realm.life), $"must be above the ages of those who start in this realm: {content.NameOf(old)} is up to {old.maxAge}");
            }

            // 0 means no template here, but UnitCreateTmpl can have a row 0, the founder; the test
            // for above 0 keeps that row out.
            if (content.Find<UnitCreateTmpl>(realm.reincarnationTemplate) is { reincarnationRules.Length: 0 } reborn && realm.reincarnationTemplate > 0)
            {
                content.Report(realm, nameof(realm.reincarnationTemplate), $"{content.NameOf(reborn)} must have reincarnationRules");
            }

            if (realm.needSkillId > 0 && !OthersLearn(content, realm.needSkillId))
            {
                content.Report(realm, nameof(realm.needSkillId),
                    $"binds everybody, so people whom other forces get (UnitCreateTmpl with a weight) must be able to bring a skill of skillQuality {realm.needSkillId} or more");
            }
        }
    }

    /// <summary>
    /// Looks only at people who can be drawn, with a weight and stateMax not below state. An id
    /// without a row gives null, and null &gt;= quality is false, so it does not count as a skill.
    /// </summary>
    private static bool OthersLearn(Content content, int quality) => content.Rows<UnitCreateTmpl>()
        .Where(unit => unit.weight > 0 && unit.stateMax >= unit.state)
        .SelectMany(unit => unit.ownSkill.Concat(unit.bornSkillId))
        .Any(skill => content.Find<SkillInfo>(skill)?.skillQuality >= quality);
}
