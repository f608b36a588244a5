using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>Quests that ask for work in a building. Who has none is led to a new one first, whoever has one straight to it.</summary>
public static class GuidedBuilding
{
    private const int Staffing = GSQuest.QET_BuildActor;
    private const int Producing = GSQuest.QET_BuildProduce;

    private static QuestTmpl? Quest => QuestTmpl.Find(OptionalGuidancePanel.CurrentQuest);

    /// <summary>Whether the quest's fingers go on inside such a building: not where nothing counts for it.</summary>
    public static bool LeadsInto(int typeId) => Quest is not { } row || !row.guide.Any(IsVisit) || Suits(typeId);

    /// <summary>The quest counts people who are sent in, so that some who are there already don't end it.</summary>
    public static bool CountsPeople => Quest is { type: Staffing };

    /// <summary>What the quest wants made; 0 when it wants something else.</summary>
    public static int Recipe => Quest is { type: Producing } row ? row.parameter : 0;

    /// <summary>Whether a building of that level can do what the quest asks for.</summary>
    public static bool Suits(int typeId) => Quest is { } row && row.type switch
    {
        Staffing => typeId == row.parameter,
        Producing => BuildingInfo.Find(typeId) is { } building && GSBuild.IsInRange(building, row.parameter),
        _ => false,
    };

    /// <summary>
    /// Those first that can do what the quest asks for, then those that can still be raised to it; of these the best, and
    /// the newest of its level.
    /// </summary>
    public static IEnumerable<BuildData> Sort(IEnumerable<BuildData> builds) => builds.Reverse()
        .OrderByDescending(it => Suits(it.typeId))
        .ThenBy(it => Quest is { type: Staffing } row && it.typeId > row.parameter)
        .ThenByDescending(it => it.typeId);

    /// <summary>Whether a step is done by what stands at home, or comes only after it.</summary>
    public static bool Skips(string step) =>
        step != "home" && Quest is { type: Staffing or Producing } row && row.guide.FirstOrDefault(it => it.StartsWith("kind-")) is { } kind
        && Stands(row, kind) != (IsVisit(step) || step is "workers" or "produce");

    /// <summary>
    /// Work is chosen after the people for it: whoever saw both fingers at once would leave the place empty. And nobody has
    /// to go home who is in the right building already.
    /// </summary>
    public static bool Waits(string step) => step switch
    {
        "produce" => OptionalGuidancePanel.FindGuidanceItem("workers") is { IsPointedAt: true, IsReached: false },
        "home" => HasFinger("workers") || HasFinger("produce"),
        _ => false,
    };

    private static bool HasFinger(string step) => OptionalGuidancePanel.FindGuidanceItem(step)?.HasFinger == true;

    private static bool IsVisit(string step) => step.StartsWith("built-");

    private static bool Stands(QuestTmpl row, string kind) =>
        DataPool.Instance.TryGetIslandData(DataCache.Instance.playerForceData.homeCenterIslandId)?.builds
            .Exists(it => $"kind-{BuildingKind.Of(it.typeId)}" == kind && (row.type != Staffing || it.typeId <= row.parameter)) == true;
}
