/*
 * Reports rows of QuestTmpl that a player could not fulfil, that pay nothing certain or whose
 * chain runs in a circle. Check walks the rows once. For each it leaves the columns that depend on
 * the type to CheckTarget, tests the reward, the view and the guide steps itself, and follows
 * nextQuest through LeadsBack. Where the next quest has a row, the pair goes on to QuestNeeds.
 */
namespace Cangming.Checker.Tables;

static class QuestTmplRules
{
    /// <summary>Views that a quest can open. Others refuse silently.</summary>
    private static readonly string[] views =
    [
        "IslandDetailView", "ActorListView", "AutoRewardView", "BuildView", "CangjingGeView", "ContestListView", "EquipView",
        "ExplorationView", "ExploreView", "FamilyLogView", "FamilyView", "FightMailView", "HelpView", "IslandListView",
        "PositionView", "RankListView", "RecruitView", "RoleListView", "SetView", "ShopView", "WJForceView", "WarehouseView",
        "WorkView",
    ];

    /// <summary>The steps that lead the player through the first field. They work for that quest alone.</summary>
    private static readonly string[] firstFieldSteps = ["build-0", "build-1", "build-2", "build-3", "build-4"];

    private const int FirstField = 2;
    private const int AnyIsland = -1;

    public static void Check(Content content)
    {
        foreach (var quest in content.Rows<QuestTmpl>())
        {
            CheckTarget(content, quest);
            // Here && binds tighter than ||: rewardId 0 is reported at once, any other only if its
            // row exists and Gains finds nothing in it. While RewardGroup is not read, that second
            // test is skipped.
            if (quest.rewardId == 0 || content.Has<RewardInfo>(quest.rewardId) && content.TableOf<RewardGroup>().IsRead && !new Gains(content, quest.rewardId).IsSomething)
            {
                content.Report(quest, nameof(quest.rewardId), "must be a reward that always gives something, as the game names it");
            }

            if (quest.openTheUi.Length > 0 && !views.Contains(quest.openTheUi))
            {
                content.Report(quest, nameof(quest.openTheUi), $"must be a view that a quest can open: {string.Join(", ", views)}");
            }

            // SequenceEqual wants the same steps in the same order and number, so an empty or
            // shortened guide is reported too.
            if (quest.id == FirstField && !quest.constraintGuide.SequenceEqual(firstFieldSteps))
            {
                content.Report(quest, nameof(quest.constraintGuide), $"must be {string.Join(", ", firstFieldSteps)} for quest {FirstField}, the first field");
            }

            if (quest.id != FirstField && quest.constraintGuide.Length > 0)
            {
                content.Report(quest, nameof(quest.constraintGuide), $"must be left out: its steps work for quest {FirstField} alone");
            }

            if (LeadsBack(content, quest))
            {
                content.Report(quest, nameof(quest.nextQuest), "leads back to this quest, but a finished quest is never taken again");
            }

            // A nextQuest without a row fits no pattern and is passed over, so QuestNeeds gets
            // only pairs in which both quests exist.
            if (content.Find<QuestTmpl>(quest.nextQuest) is { } next)
            {
                QuestNeeds.Check(content, quest, next);
            }
        }
    }

    private static void CheckTarget(Content content, QuestTmpl quest)
    {
        // Null means that the target is in order. A type without an arm of its own ends there too,
        // so its parameter is not tested; a new type with a target needs its own arm.
        var fault = quest.type switch
        {
            1 => "use type 12 rather than 1, which does not count what is there already",
            2 => content.Has<BuildingInfo>(quest.parameter) ? null : "must be a row of BuildingInfo for type 2",
            3 => content.Has<MakingItemInfo>(quest.parameter) ? null : "must be a row of MakingItemInfo for type 3",
            8 => quest.parameter == AnyIsland || content.Has<IslandTmpl>(quest.parameter) ? null : "must be a row of IslandTmpl for type 8, or -1 for any",
            12 => BuildingFault(content, quest.parameter),
            13 => content.Has<ItemTmpl>(quest.parameter) ? null : "must be a row of ItemTmpl for type 13",
            _ => null,
        };
        if (fault != null)
        {
            // Type 1 is at fault whatever its parameter, so the report points at the type; for the
            // others the parameter is wrong.
            content.Report(quest, quest.type == 1 ? nameof(quest.type) : nameof(quest.parameter), fault);
        }

        // This judges number rather than parameter, so it stands apart from the switch: 10 passes,
        // 11 is reported.
        if (quest.type == 14 && quest.number > 10)
        {
            content.Report(quest, nameof(quest.number), "may be at most 10 for type 14, the places for equipment");
        }
    }

    private static string? BuildingFault(Content content, int id)
    {
        if (!content.Has<BuildingInfo>(id) || BuildingKind.LevelOf(id) != 1)
        {
            return "must be the first level of a building for type 12";
        }

        // Either limit above 0 is enough for the fault. The quest counts first levels, so a
        // building raised to level 2 no longer counts, and the limit may forbid another.
        return content.Find<BuildingInfo>(id) is { } building && (building.IslandMaxBuilding > 0 || building.forcesMaxBuilding > 0)
            ? $"{content.NameOf(building)} must have IslandMaxBuilding and forcesMaxBuilding 0: who has raised his only one could never fulfil the quest"
            : null;
    }

    private static bool LeadsBack(Content content, QuestTmpl quest)
    {
        // Ends the walk in a circle that does not contain this quest. For 5 → 6 → 7 → 6 the second
        // 6 can't be added, so quest 5 gets false; quests 6 and 7 get true and are reported.
        // Without the set, quest 5 would loop for ever.
        var seen = new HashSet<int>();
        // A quest that names itself never enters the loop and gets true at once. A missing row
        // yields 0, which ends the chain like a written 0.
        for (var next = quest.nextQuest; next != quest.id; next = content.Find<QuestTmpl>(next)?.nextQuest ?? 0)
        {
            if (next == 0 || !seen.Add(next))
            {
                return false;
            }
        }
        return true;
    }
}
