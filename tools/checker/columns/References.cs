/*
 * Judges one number from a table cell that stands for something elsewhere, and returns the words
 * of the complaint, or null when the number holds. Fault chooses the check by the type of the
 * rule: named rules have their own arm, while generic ones go to TableFault, which gets the table
 * from the rule's type argument. EventFunctions also calls RewardFault directly for the values of
 * an event's call. A rule that no arm knows throws instead of passing unchecked.
 */
namespace Cangming.Checker.Columns;

/// <summary>Rules on numbers that name something else.</summary>
static class References
{
    /// <summary>Attributes that change at once instead of lasting: life, magic points, toxicity, experience.</summary>
    private static readonly int[] actAtOnce = [AttrShowType.attr_hp, AttrShowType.attr_mp, AttrShowType.attr_drug, AttrShowType.attr_exp];

    public static string? Fault(Content content, ColumnRuleAttribute rule, long number) => rule switch
    {
        RewardAttribute => RewardFault(content, number),
        LastingGroupAttribute => LastingGroupFault(content, number),
        BuildingKindAttribute => number == 0 || content.Has<BuildingInfo>(BuildingKind.FirstLevel((int)number))
            ? null
            : "must be a kind of building, which is a row's id in BuildingInfo without the level, or 0",
        TextOfAttribute text => text.OrNone && number == 0 || content.Texts.Has($"{text.Family}_{number}")
            ? null
            : $"the text {text.Family}_{{number}} must exist in textConfig.txt",
        _ when rule.GetType() is { IsGenericType: true } type => TableFault(content, rule, type.GetGenericArguments()[0], number),
        _ => throw new NotSupportedException($"No check for {rule.GetType().Name} on a number."),
    };

    /// <summary>What is wrong with a number that names a reward; an item's number means one piece of it.</summary>
    public static string? RewardFault(Content content, long number) =>
        number == 0 || (number >= 100000 ? content.Has<ItemTmpl>(number) : content.Has<RewardInfo>(number))
            ? null
            : "must be a row of RewardInfo, or one of ItemTmpl for a piece of it, or 0";

    private static string? LastingGroupFault(Content content, long number)
    {
        if (number == 0)
        {
            return null;
        }

        if (!content.Has<RoleAttributeUp>(number))
        {
            return "must be a row of RoleAttributeUp, or 0";
        }

        // Intersect names an attribute once even if the row changes it several times. When Find
        // gives no row the list is null, and the number passes.
        var wrong = content.Find<RoleAttributeUp>(number)?.attributeType.Intersect(actAtOnce).ToList();
        return wrong is { Count: > 0 }
            ? $"must be a group that can last, but its row in RoleAttributeUp changes {string.Join(", ", wrong)}, which acts at once"
            : null;
    }

    private static string? TableFault(Content content, object rule, Type table, long number)
    {
        var generic = rule.GetType().GetGenericTypeDefinition();
        if (generic == typeof(RowOfAttribute<>))
        {
            return content.Has(table, number) ? null : $"must be a row of {table.Name}";
        }

        if (generic == typeof(RowOfOrNoneAttribute<>))
        {
            // The number that stands for none is set on each rule, so it need not be 0, and the
            // message shows the one in force.
            var none = Property<int>(rule, "None");
            return number == none || content.Has(table, number) ? null : $"must be a row of {table.Name}, or {none}";
        }
        if (generic == typeof(ValueOfAttribute<>))
        {
            var column = Property<string>(rule, "Column");
            return Property<bool>(rule, "OrNone") && number == 0 || content.HasValue(table, column, number)
                ? null
                : $"must be the {column} of some row of {table.Name}";
        }
        throw new NotSupportedException($"No check for {generic.Name}.");
    }

    /// <summary>
    /// The type argument is known only at run time, so the rule can't be cast and its properties
    /// are read by name. Renaming None, Column or OrNone on the attributes would still compile, but
    /// fail here.
    /// </summary>
    private static T Property<T>(object rule, string name) => (T)rule.GetType().GetProperty(name)!.GetValue(rule)!;
}
