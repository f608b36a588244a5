/*
 * Feeds small EventTmpl tables to EventTmplRules.Check. The first test expects exactly one finding
 * in all, so a row must be sound apart from its fault. The second follows a gift from the event
 * through the reward tables and compares its size with the place where the story finds it.
 */
using Cangming.Checker.Events;

namespace Cangming.Checker.Tests;

/// <summary>Events with one fault each. Trigger 1 is an actor's, 999 follows on another event.</summary>
public class EventRuleTests
{
    /// <summary>
    /// What an actor's event needs to pass, without braces, to be put into a longer row. Leaving
    /// ageMax out is a fault of its own, as the second case shows.
    /// </summary>
    private const string Actors = "\"trigType\":1,\"maxState\":30,\"ageMax\":9999";

    /// <summary>
    /// A row is given without its outer braces. Where a case has "},{" inside, it closes the first
    /// event and opens a second, which the first reaches through nextEventGroupId 8; so a death in
    /// the first can forbid a function in the second.
    /// </summary>
    [Theory]
    [InlineData("\"id\":1,\"trigType\":7777", "nothing raises this trigger")]
    [InlineData("\"id\":1,\"trigType\":1,\"maxState\":30", "ageMax (left out): must be filled")]
    [InlineData($"\"id\":1,{Actors},\"execFunc\":[12,1,2,3]", "an actor's event has no function 12")]
    [InlineData($"\"id\":1,{Actors},\"execFunc\":[3,9,0,0]", "function 3: 9 must be a row of BuffInfo")]
    [InlineData($"\"id\":1,{Actors},\"execFunc\":[4,1,0,0,10,1,0,0]", "function 4 must stand last or alone")]
    [InlineData($"\"id\":1,{Actors},\"rewardAttr\":[5,1,1]", "an actor's event can change no attribute 5")]
    [InlineData($"\"id\":1,{Actors},\"desc\":\"{{name}}拾得{{道具奖励}}。\",\"messageType\":2", "an actor's event can't fill {道具奖励}")]
    [InlineData($"\"id\":1,{Actors},\"desc\":\"{{name}}看了一天海。\",\"messageType\":5", "must be 7, 6 or 2 for a story")]
    [InlineData($"\"id\":1,{Actors},\"nextEventGroupId\":5", "must be an event group of trigger 999, or 0")]
    [InlineData($"\"id\":1,{Actors},\"nextEventGroupId\":8}},{{\"id\":2,\"trigType\":999,\"eventGroupId\":8,\"maxState\":30,\"ageMax\":9999,\"nextEventGroupId\":8", "leads back to its own group 8")]
    [InlineData($"\"id\":1,{Actors},\"varCdt\":\"a>=3 \"", "must read a>=3")]
    [InlineData($"\"id\":1,{Actors},\"changeVar\":\"b=1\"", "the variable b must have a row in VarTmpl")]
    [InlineData("\"id\":1,\"trigType\":6,\"maxState\":30,\"ageMax\":9999,\"execFunc\":[10,2,0,0]", "function 10 must not follow a death")]
    [InlineData("\"id\":1,\"trigType\":9,\"maxState\":30,\"ageMax\":9999,\"nextEventGroupId\":8},{\"id\":2,\"trigType\":999,\"eventGroupId\":8,\"maxState\":30,\"ageMax\":9999,\"execFunc\":[10,2,0,0]", "function 10 must not follow a death")]
    [InlineData($"\"id\":1,{Actors},\"includeSpiritBeast\":1,\"attrCdt\":[503,0,0],\"nextEventGroupId\":8}},{{\"id\":2,\"trigType\":999,\"eventGroupId\":8,\"maxState\":30,\"ageMax\":9999", "includeSpiritBeast (left out): must be 1")]
    [InlineData($"\"id\":1,{Actors},\"desc\":\"{{name}}被蚊子咬醒。\",\"messageType\":2", "no 「蚊」, unless it was 去年")]
    public void A_fault_is_told_once(string row, string expected)
    {
        // VarTmpl knows only a, and BuffInfo only 1, which is why the variable b and the buff 9
        // are faults above.
        var finding = Assert.Single(SmallContent.Findings(EventTmplRules.Check,
            ("EventTmpl", $"{{{row}}}"), ("VarTmpl", """{"name":"a"}"""), ("BuffInfo", """{"id":1}""")));
        Assert.Contains(expected, finding);
    }

    /// <summary>
    /// The amount is found by way of function 1 with reward 5, its group 7 and that group's
    /// itemNumMax: one piece can fall out of a sleeve, eleven can't.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(11, 1)]
    public void A_gift_fits_where_the_story_finds_it(int most, int findings) => Assert.Equal(findings, SmallContent.Findings(
        EventTmplRules.Check,
        ("EventTmpl", $"{{\"id\":1,{Actors},\"execFunc\":[1,5,0,0],\"desc\":\"{{name}}的袖里掉出{{道具奖励}}。\",\"messageType\":2}}"),
        ("RewardInfo", """{"id":5,"itemReward":[7]}"""),
        ("RewardGroup", $"{{\"id\":7,\"itemNumMax\":[{most}]}}")).Count());
}
