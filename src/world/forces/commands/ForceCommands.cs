/*
 * Joins the command arrays of the subject classes into one lookup by route. A new subject answers
 * nothing until its array is listed here, and a route may occur only once across them, as it is
 * the key.
 */
using System.Collections.Frozen;

namespace Cangming.World;

/// <summary>Everything that a window can ask of its force.</summary>
static class ForceCommands
{
    public static readonly FrozenDictionary<string, ForceCommand> ByRoute = new[]
    {
        NameCommands.All,
        IslandCommands.All,
        BuildCommands.All,
        ActorCommands.All,
        FamilyCommands.All,
        RecruitCommands.All,
        SkillCommands.All,
        ProduceCommands.All,
        ItemCommands.All,
        EquipCommands.All,
        ShopCommands.All,
        AwardCommands.All,
        AbroadCommands.All,
    }.SelectMany(static subject => subject).ToFrozenDictionary(static command => command.Route);
}
