/*
 * Tests the three times of each SkillActionTmpl, which are shares of its animation, and reports
 * each bad column by itself.
 */
namespace Cangming.Checker.Tables;

static class SkillActionTmplRules
{
    public static void Check(Content content)
    {
        foreach (var action in content.Rows<SkillActionTmpl>())
        {
            CheckShare(content, action, nameof(action.ReadyTime), action.ReadyTime);
            CheckShare(content, action, nameof(action.oneselfEffectDelay), action.oneselfEffectDelay);
            CheckShare(content, action, nameof(action.skillEffectDelay), action.skillEffectDelay);
        }
    }

    private static void CheckShare(Content content, SkillActionTmpl action, string column, float share)
    {
        // Written with not so that NaN, which fails both comparisons, is reported too. 0 passes
        // and 1 does not.
        if (share is not (>= 0 and < 1))
        {
            content.Report(action, column, "must be a share of the animation, from 0 to below 1; later it never comes");
        }
    }
}
