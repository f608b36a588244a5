namespace Cangming.Checker.Tables;

/// <summary>A new realm clears all that was added to the chance of a break-through, and only skills and buffs add theirs again.</summary>
static class BreakChanceRules
{
    private const string Fault = "must not change attribute 19: every change of realm would wipe that out";

    public static void Check(Content content)
    {
        foreach (var talent in content.Rows<RoleTalent>().Where(talent => Changes(talent.attrValueId)))
        {
            content.Report(talent, nameof(talent.attrValueId), Fault);
        }

        foreach (var character in content.Rows<CharacterTmpl>().Where(character => Changes(character.attrValueId)))
        {
            content.Report(character, nameof(character.attrValueId), Fault);
        }

        foreach (var roll in content.Rows<EquipGenerateInfo>().Where(roll => roll.attributeType1 == AttrShowType.attr_level_prob))
        {
            content.Report(roll, nameof(roll.attributeType1), Fault);
        }

        bool Changes(int group) => content.Find<RoleAttributeUp>(group)?.attributeType.Contains(AttrShowType.attr_level_prob) == true;
    }
}
