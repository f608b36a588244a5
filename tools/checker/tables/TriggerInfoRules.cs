/*
 * Tests each TriggerInfo for a stateType that can hold and, where that type asks about a buff, for
 * the row of the buff.
 */
namespace Cangming.Checker.Tables;

static class TriggerInfoRules
{
    /// <summary>
    /// The message lists the states from here, so a new one has to be added only once.
    /// </summary>
    private static readonly int[] states = [0, 1, 2, 3, 4, 9, 10, 16, 17];

    public static void Check(Content content)
    {
        foreach (var trigger in content.Rows<TriggerInfo>())
        {
            if (!states.Contains(trigger.stateType))
            {
                content.Report(trigger, nameof(trigger.stateType), $"must be one of {string.Join(", ", states)}; others never hold");
            }

            // For 9 and 10 stateParam1 is the id of a buff; for other states it is left untested.
            if (trigger.stateType is 9 or 10 && !content.Has<BuffInfo>(trigger.stateParam1))
            {
                content.Report(trigger, nameof(trigger.stateParam1), $"must be a row of BuffInfo with stateType {trigger.stateType}");
            }
        }
    }
}
