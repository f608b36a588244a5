using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>When each step is worth taking. They lead to the first field.</summary>
partial class ForceGuidancePanel
{
    private const int FieldQuest = 2;

    /// <summary>More than a field costs, so that something is left.</summary>
    private const int EnoughMoney = 1000;

    /// <summary>It asks the world for the field: what follows can be judged only by the answer. A refusal sends none.</summary>
    private const string AskingStep = "build-3";
    private const double LongestAnswer = 10;

    private double answerDue;

    public static bool IsNeedGuidance(string? stepKey) => stepKey switch
    {
        "build-0" => GameUI.Instance?.viewManager.GetOpenedTopView() is not IslandDetailView,
        "build-1" => GameUI.FindView<IslandDetailView>()?.IsBuildsNodeOpened() != true,
        "build-2" => true,
        "build-3" => DataCache.Instance.playerForceData.money >= EnoughMoney,
        "build-4" => DataCache.Instance.quest is { id: FieldQuest } quest && quest.num >= QuestTmpl.Find(FieldQuest)?.number,
        _ => false,
    };
}
