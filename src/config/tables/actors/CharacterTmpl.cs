/*
 * Keys each character by its id, through which Find returns the row or null.
 */
namespace Cangming.Config;

/// <summary>The characters that people have.</summary>
public sealed class CharacterTmpl : MapTable<int, CharacterTmpl>
{
    [Between(1, short.MaxValue)] public int id;
    [Filled] public string name = "";
    [Filled] public string characteDescribe = "";
    [LastingGroup] public int attrValueId;
    /// <summary>
    /// Skill ids without their level, or −1 alone for all.
    /// </summary>
    [SkillsOrAll] public int[] skillSpeedId = [];
    public int skillSpeedValue;

    protected override int Key => id;
}
