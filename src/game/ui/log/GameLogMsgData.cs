using System.Text.RegularExpressions;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>One line of the log.</summary>
public sealed partial record GameLogMsgData(string header, string content, int messageType)
{
    /// <summary>The content as its row shows it.</summary>
    public string Shown { get; } = SpoilsList.Shorten(content);

    /// <summary>Its height; 0 until it was measured.</summary>
    public double contentSize { get; set; }

    public bool IsAlarm { get; } = IsAlarming(content, messageType);

    /// <summary>An island was won, or held against another force.</summary>
    public bool IsVictory { get; } = Victory.IsMatch(content);

    /// <summary>
    /// Less than a headline, though it stands among them: somebody has joined, explorers have fought, a contest brought the
    /// family nothing, one of hundreds has married or was born, or a spring is still dry.
    /// </summary>
    public bool IsAside { get; init; } = Trifle.IsMatch(content) || Household.IsMatch(content) && !Prominence.IsTold(content)
        || Places.IsMatch(content) && !content.Contains($"名为{DataPool.Instance.TryGetForceName(GSWorld.kCustomPlayerForceId)}，");

    /// <summary>The island whose spring gives nothing, or "".</summary>
    public string DryIsland => Dry.Match(content).Groups[1].Value;

    /// <summary>An enemy is coming, or has taken something from the family. The world gives such news no kind of their own.</summary>
    public static bool IsAlarming(string content, int messageType) => messageType == GSConstants.SMT_Island && Alarm.IsMatch(content);

    [GeneratedRegex("【敌袭】|【主岛失守】|被占领|被掠夺|被袭击|^守卫.*失败,")]
    private static partial Regex Alarm { get; }

    [GeneratedRegex("^(攻占|守卫).*成功,")]
    private static partial Regex Victory { get; }

    [GeneratedRegex("</color>加入家族$|带领的小队在.+探险，")]
    private static partial Regex Trifle { get; }

    [GeneratedRegex("【成亲】|【添丁】")]
    private static partial Regex Household { get; }

    [GeneratedRegex("【灵气】<link=island:([0-9]+)>")]
    private static partial Regex Dry { get; }

    [GeneratedRegex("第一名为.+，获得")]
    private static partial Regex Places { get; }
}
