using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Where on an island the current quest is done, for players who want to be told.</summary>
public static class QuestTask
{
    private static QuestTmpl? Open =>
        PlayerSetting.Instance.showQuest && DataCache.Instance.quest is { id: > 0 } quest && QuestTmpl.Find(quest.id) is { } row && quest.num < row.number
            ? row : null;

    /// <summary>The building to put up; 0 when none is asked for.</summary>
    public static int Building => Open is { type: GSQuest.QET_CreateBuild or GSQuest.QET_HaveBuild } row ? row.parameter : 0;

    /// <summary>Whether somebody is to work in that building, or something to be made there.</summary>
    public static bool IsAt(BuildData build) => Open switch
    {
        { type: GSQuest.QET_BuildActor } row => build.typeId == row.parameter,
        { type: GSQuest.QET_BuildProduce } row =>
            BuildingInfo.Find(build.typeId)?.buildingId is [var first, .., var last] && row.parameter >= first && row.parameter <= last,
        _ => false,
    };
}
