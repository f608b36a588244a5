/*
 * Describes the functions that an event can call by number: whom each is for, which may end the
 * event, and what its three values must be. EventTmplRules asks For first and calls ValueFault
 * only when the function exists and suits all executors of the event. ValueFault returns the first
 * complaint or null, leaning on small helpers that each judge one kind of value. A new function
 * needs an arm in For, or it is reported as unknown, and a case in ValueFault if its values have
 * rules.
 */
using Cangming.Checker.Columns;

namespace Cangming.Checker.Events;

/// <summary>The numbered functions that events call, with three values each.</summary>
static class EventFunctions
{
    public const int Save = 8;
    public const int Legacy = 10;

    /// <summary>Raids that a force or an island starts by itself.</summary>
    public static readonly int[] raids = [7, 25, 26];

    /// <summary>Functions that find nothing to do now and then, which ends the event.</summary>
    public static readonly int[] mayFail = [4, 7, 8, 9, 11, 12, 13, 14, 17, 18, 19, 20, 24, 25, 26, 27];

    private const Executors all = Executors.Actor | Executors.Force | Executors.Island | Executors.World;

    /// <summary>Whom the function is for.</summary>
    public static Executors For(int function) => function switch
    {
        0 or 1 or 18 => Executors.Actor | Executors.Force,
        2 or 7 => Executors.Force | Executors.Island,
        Save => all,
        11 => Executors.Actor | Executors.Force | Executors.World,
        12 or 13 or 14 or 25 or 26 => Executors.Island,
        24 => Executors.Island | Executors.World,
        3 or 4 or 5 or 9 or 10 or 16 or 17 or (>= 19 and <= 23) or 27 or 28 or 30 or 31 => Executors.Actor,
        _ => Executors.None,
    };

    /// <summary>What is wrong with the values of a call.</summary>
    public static string? ValueFault(Content content, Executors executors, int function, int p1, int p2, int p3)
    {
        switch (function)
        {
            case 0:
                return PersonFault(content, executors, p1, p2) ?? Row<BloodTmpl>(p3, orNone: true);
            case 1:
                // RewardFault lets 0 pass as no reward, so 0 has to be refused before it.
                return p1 == 0 ? "its first value must be a reward" : References.RewardFault(content, p1);
            case 2:
                return Row<MonsterGroup>(p1);
            case 3 or 4:
                return Row<BuffInfo>(p1);
            case 5:
                return Between(1, p1, 1, 2);
            case 7 or 25 or 26:
                return Range(p1, p2) ?? Between(3, p3, 1, 6);
            case 9:
                return Between(1, p1, 0, 1);
            case Legacy:
                return Between(1, p1, 1, 4);
            case 11:
                // Only an event for actors alone takes 1 to 4 here; with a force or the world
                // among the executors, the value must be a row of DisasterTmpl.
                return executors == Executors.Actor ? Between(1, p1, 1, 4) : Row<DisasterTmpl>(p1);
            case 12 or 13:
                // The first value is the lower bound of the second, so 3 and 2 fail while 3 and 3
                // pass. The order matters: the second check relies on a first value already found
                // in range.
                return Between(1, p1, 0, RoleState.kMaxRealm) ?? Between(2, p2, p1, RoleState.kMaxRealm) ?? Between(3, p3, 1, short.MaxValue);
            case 14:
                return Between(1, p1, 2, 3) ?? (content.Has<BuildingInfo>(p2) ? null : "its second value must be a row of BuildingInfo");
            case 16:
                return Row<SkillInfo>(p1);
            case 17:
                return Row<ItemTmpl>(p1);
            case 18:
                return Between(1, p1, 0, 7) ?? Between(2, p2, short.MinValue, short.MaxValue);
            case 19 or 20:
                return Between(1, p1, 0, 7) ?? Between(2, p2, 0, 7);
            case 21:
                return Between(1, p1, 1, 5) ?? (content.HasValue<RoleTalent>(nameof(RoleTalent.typeValue), p2) ? null : "its second value must be the typeValue of some row of RoleTalent");
            case 22 or 30:
                return Between(1, p1, 1, 2) ?? Range(p2, p3);
            case 23:
                // With 0 as the first value only the third is checked; otherwise the first must
                // name a row and the third is not looked at.
                return p1 == 0 ? p3 is 1 or -1 ? null : "its third value must be 1 or -1 when the first is 0" : Row<RoleSpiritRoot>(p1);
            case 24:
                return Row<EntityTmpl>(p1) ?? Between(2, p2, 0, 1024);
            case 28:
                // The third value is checked as a character only when the first is 2.
                return Between(1, p1, 0, 2) ?? CharacterFault(content, p1 == 2 ? [p2, p3] : [p2]);
            case 31:
                return Range(p1, p2);
            // Functions without a rule on their values, such as 8 and 27, end here and pass.
            default:
                return null;
        }

        string? Row<TRow>(int id, bool orNone = false) =>
            orNone && id == 0 || content.Has<TRow>(id) ? null : $"{id} must be a row of {typeof(TRow).Name}";
    }

    /// <summary>
    /// Checks the first two values of function 0 together, because the second decides which
    /// eventType the row named by the first must have.
    /// </summary>
    private static string? PersonFault(Content content, Executors executors, int template, int kind)
    {
        if (!content.Has<UnitCreateTmpl>(template))
        {
            return $"{template} must be a row of UnitCreateTmpl";
        }

        // One force among several executors is enough for the narrower choice. Without a force, 2
        // and 3 are allowed as well.
        if ((executors & Executors.Force) != 0 && kind is not (0 or 1))
        {
            return "its second value must be 0 or 1 for a force: a person of the family or from outside";
        }

        // Only kind 3 asks for a pet's row; 0, 1 and 2 ask for a role's.
        var type = kind == 3 ? GSConstants.EAT_Pet : GSConstants.EAT_Role;
        return Between(2, kind, 0, 3)
            ?? (content.Find<UnitCreateTmpl>(template) is { } unit && unit.eventType != type ? $"{content.NameOf(unit)} must have eventType {type}" : null);
    }

    private static string? CharacterFault(Content content, int[] characters) =>
        characters.All(character => content.Has<CharacterTmpl>(character)) ? null : "its characters must be rows of CharacterTmpl";

    /// <summary>
    /// Both ends are allowed, and the place only chooses the word in the message.
    /// </summary>
    private static string? Between(int place, int value, int least, int most) =>
        value >= least && value <= most ? null : $"its {(place switch { 1 => "first", 2 => "second", _ => "third" })} value must be {least} to {most}, not {value}";

    /// <summary>
    /// Equal ends pass, as a range of one value.
    /// </summary>
    private static string? Range(int least, int bound) =>
        least <= bound ? null : $"its range {least} to {bound} must begin with the least value";
}
