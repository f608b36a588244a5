/*
 * Tests the skills in SkillInfo: each row for its levels, its stages and the chances that its
 * description names, then all fight skills together for their priority. Check first collects the
 * ids in activationSkillId, as only other rows tell whether a skill is brought by a method.
 * IsBasicAttack decides what counts as a basic attack, both for CheckPriority here and for
 * UnitCreateTmplRules, which wants one for each unit.
 */
using System.Text.RegularExpressions;

namespace Cangming.Checker.Tables;

static class SkillInfoRules
{
    private const int Fight = 2;
    /// <summary>
    /// A bit of targetLimit, as is Others: 129 holds both. CheckStages tests this bit alone, while
    /// IsBasicAttack wants exactly 128.
    /// </summary>
    private const int Oneself = 1;
    private const int Others = 128;

    /// <summary>Reaches across the whole formation: fighters never move.</summary>
    private const int Everywhere = 1000;

    /// <summary>A skill that its user can always use, on anybody.</summary>
    public static bool IsBasicAttack(SkillInfo skill) => skill is
    {
        // All of these must hold at once. The message in UnitCreateTmplRules.CheckSkills puts them
        // into words, so a change here needs one there.
        skillCategory: Fight, skillType: 1, skillCd: 0, needHp: 0, needMp: 0, needSpirit: 0, hpValueRelease: 0, mpValueRelease: 0,
        damegePro.Length: 1, targetLimit: Others, skillDistance: Everywhere,
    };

    public static void Check(Content content)
    {
        // Gathered before the loop, since a skill may stand before or after the one that brings
        // it.
        var brought = content.Rows<SkillInfo>().SelectMany(skill => skill.activationSkillId).ToHashSet();
        foreach (var skill in content.Rows<SkillInfo>())
        {
            CheckLevels(content, skill);
            CheckStages(content, skill);
            CheckChances(content, skill);
            if (brought.Contains(skill.id) && skill.isForgotten != 1)
            {
                content.Report(skill, nameof(skill.isForgotten), "must be 1 for a skill that a method brings: the method's next level replaces it");
            }

            if (skill.skillType == 1 && skill.skillActionId == 0)
            {
                content.Report(skill, nameof(skill.skillActionId), "must be a row of SkillActionTmpl for a skill used in fights");
            }

            // Null does not fit the pattern, so an id without a row is passed over here. Each
            // wrong id gets its own report.
            foreach (var other in skill.activationSkillId.Where(other => content.Find<SkillInfo>(other) is { skillCategory: not Fight }))
            {
                content.Report(skill, nameof(skill.activationSkillId), $"must be fight skills, with skillCategory 2; {other} is not");
            }
        }
        CheckPriority(content);
    }

    private static void CheckLevels(Content content, SkillInfo skill)
    {
        // The levels of a skill have consecutive ids. If 301 and 302 exist but 303 does not, 301
        // must name 302 and 302 must hold 0.
        var next = content.Find<SkillInfo>(skill.id + 1) is null ? 0 : skill.id + 1;
        if (skill.nextSkillId != next)
        {
            content.Report(skill, nameof(skill.nextSkillId), $"must be {next}, {(next == 0 ? "as this is the top level" : "the next level")}");
        }

        // The last two digits are the level: 501 gives 1 and passes, 502 gives 2 and is reported.
        if (skill.skillCategory == Fight && skill.id % 100 > 1)
        {
            content.Report(skill, nameof(skill.id), "a fight skill has one level only: make a stronger form a skill of its own, which a higher level of its method brings");
        }
    }

    private static void CheckStages(Content content, SkillInfo skill)
    {
        // Each entry of damegePro is a stage; without any, the rules below have nothing to apply
        // to.
        if (skill.damegePro.Length == 0)
        {
            return;
        }

        if ((skill.targetLimit & Oneself) != 0)
        {
            content.Report(skill, nameof(skill.targetLimit), "may not contain 1 with damegePro: its stages skip the user but waste a target on him");
        }

        // A skillDistance above 0 serves all stages. Otherwise each stage needs its own reach: for
        // 3 stages, 2 ranges are too few, and 3 ranges with a 0 among them are reported as well.
        if (skill.skillDistance <= 0 && (skill.damegeRange.Length < skill.damegePro.Length || skill.damegeRange.Any(range => range <= 0)))
        {
            content.Report(skill, nameof(skill.skillDistance), "must be above 0, or each entry of damegeRange: a stage without a reach hits nobody");
        }

        if (skill.maxTarget < 1)
        {
            content.Report(skill, nameof(skill.maxTarget), "must be at least 1 with damegePro, or it hits nobody");
        }

        if (skill.damageType is < 1 or > 3)
        {
            content.Report(skill, nameof(skill.damageType), "must be 1 to 3 with damegePro: physical, magical, healing");
        }
    }

    /// <summary>A buff that only some hits lay may not read as certain.</summary>
    private static void CheckChances(Content content, SkillInfo skill)
    {
        // Zip pairs each trigger with the buff at the same place and stops at the end of the
        // shorter list.
        foreach (var (trigger, buff) in skill.triggerId.Zip(skill.triggerBuff))
        {
            // Only a description that mentions the buff in this form is judged, by its first
            // mention. The optional group takes the word for the chance; if there is none its
            // value is "", which is what InWords gives for a certain buff. So a bare mention with
            // probability 5000 is reported, as 半数 is missing.
            if (content.Find<TriggerInfo>(trigger) is { } chance && content.Find<BuffInfo>(buff) is { } laid
                && Regex.Match(skill.skillDescribe, $"(半数|.成)?附「{laid.name}」") is { Success: true } told
                && told.Groups[1].Value != InWords(chance.probability))
            {
                content.Report(skill, nameof(skill.skillDescribe),
                    $"must say {InWords(chance.probability)}附「{laid.name}」: {content.NameOf(chance)} has the probability {chance.probability}");
            }
        }
    }

    /// <summary>
    /// The thousands pick the numeral: 3000 / 1000 = 3 gives 三成, and so does 3500, as the division
    /// rounds down. 5000 has its own word and must come before the general arm.
    /// </summary>
    private static string InWords(int probability) => probability switch
    {
        >= 10000 => "",
        5000 => "半数",
        _ => $"{"零一二三四五六七八九"[probability / 1000]}成",
    };

    private static void CheckPriority(Content content)
    {
        // Splits the fight skills into basic attacks (true) and the rest (false). A lookup gives
        // an empty sequence for a missing key, so neither side has to exist.
        var skills = content.Rows<SkillInfo>().Where(skill => skill.skillType == 1).ToLookup(IsBasicAttack);
        foreach (var basic in skills[true])
        {
            // The highest of the other skills stands for them all. A tie is reported too, as the
            // basic attack must be strictly above it.
            if (skills[false].MaxBy(skill => skill.skillPriority) is { } last && last.skillPriority >= basic.skillPriority)
            {
                content.Report(basic, nameof(basic.skillPriority), $"must be above that of all other fight skills, or they are never used; {content.NameOf(last)} has {last.skillPriority}");
            }
        }
    }
}
