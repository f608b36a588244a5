using System.Text.RegularExpressions;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>One line of the log.</summary>
public sealed partial record GameLogMsgData(string header, string content, int messageType)
{
    /// <summary>Its height; 0 until it was measured.</summary>
    public double contentSize { get; set; }

    public bool IsAlarm { get; } = IsAlarming(content, messageType);

    /// <summary>An island was won, or held against another force.</summary>
    public bool IsVictory { get; } = Victory.IsMatch(content);

    /// <summary>No headline, whatever its kind: a contest in which the family has won no place, or a birth told once more.</summary>
    public bool IsAside { get; set; } = Places.IsMatch(content) && !content.Contains($"名为{DataPool.Instance.TryGetForceName(GSWorld.kCustomPlayerForceId)}，");

    /// <summary>Who has joined the family, if the line tells of that.</summary>
    public string? Newcomer => Joining.Match(content) is { Success: true } match ? match.Groups[1].Value : null;

    public bool IsBirthOf(string name) => content.Contains("【添丁】") && content.Contains(name);

    /// <summary>An enemy is coming, or has taken something from the family. The world gives such news no kind of their own.</summary>
    public static bool IsAlarming(string content, int messageType) => messageType == GSConstants.SMT_Island && Alarm.IsMatch(content);

    [GeneratedRegex("【敌袭】|被占领|被掠夺|被袭击|^守卫.*失败,")]
    private static partial Regex Alarm { get; }

    [GeneratedRegex("^(攻占|守卫).*成功,")]
    private static partial Regex Victory { get; }

    [GeneratedRegex("第一名为.+，获得")]
    private static partial Regex Places { get; }

    [GeneratedRegex("^<color=[^>]*>(.+)</color>加入家族$")]
    private static partial Regex Joining { get; }
}
