/*
 * Gives the text and settings rules one small file at a time and looks for the expected complaint.
 * Exactly one finding must match, but others may stand beside it, because a file of one line also
 * lacks texts that the rules demand.
 */
using Cangming.Checker.Texts;

namespace Cangming.Checker.Tests;

public class TextRuleTests
{
    /// <summary>
    /// Update_1 is defined in the main text file here and is still missed, as the start screen
    /// reads its own file under texts/resource.
    /// </summary>
    [Theory]
    [InlineData("没有冒号的一行", "line 1: must read key:text")]
    [InlineData("Skill_0:无", "Skill_0 must not be defined")]
    [InlineData("Making_3:境界", "Making_3 must have the places {0}, and has none")]
    [InlineData("Tip_2:{0}", "Tip_2 must have no places, not {0}")]
    [InlineData("A_1:一\nA_1:二", "line 2: A_1 is there already")]
    [InlineData("A_1 :一", "the key \"A_1 \" has blanks at its ends")]
    [InlineData("Update_1:甲", "texts/resource/textConfig.txt: the text Update_1 is missing: the start screen needs it")]
    [InlineData("A_1:一", "the text Tip_2 is missing")]
    public void A_fault_is_told(string text, string expected) =>
        Assert.Single(SmallContent.Findings(TextRules.Check, ("texts/textConfig.txt", text)), finding => finding.Contains(expected));

    /// <summary>
    /// The last case breaks off within the JSON, so the settings rules must report unreadable files
    /// too.
    /// </summary>
    [Theory]
    [InlineData("texts/resource/appConfig.json", """{"LoginAddr":"http://x","UpdateConfigURL":"","UpdateABURL":"","GameWebSite":"","PrivacyPolicySite":"","ABPath":"","ConfigsPath":"","HotFixPath":""}""", "LoginAddr must be \"\"")]
    [InlineData("texts/ABOCRCFG.json", """{"rules":[{"abNameMatch":"","priority":1,"cacheSize":1},{"abNameMatch":"a","priority":1,"cacheSize":1}]}""", "rule 1 fits everything, so it must be the last")]
    [InlineData("texts/ABOCRCFG.json", """{"rules":[""", "is no JSON from here on")]
    public void A_fault_in_the_settings_is_told(string file, string text, string expected) =>
        Assert.Single(SmallContent.Findings(SettingsRules.Check, (file, text)), finding => finding.Contains(expected));
}
