using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>Which of the armies and sea monsters that come for the family arrives first, and when.</summary>
public sealed class AttackCountdown : LiveControl
{
    private readonly RichText text = new() { FontSize = 20 };

    public AttackCountdown()
    {
        Content = text;
        NeedsFrames = true;
    }

    public static bool IsNeeded => DataPool.Instance.GetIncomingAttacks().Any() || GameScene.Current?.Raiders.Any() == true;

    protected override void OnFrame()
    {
        if (GameScene.Current is not { } scene)
        {
            return;
        }

        var army = DataPool.Instance.GetIncomingAttacks().MinBy(it => it.endTime);
        var monster = scene.Raiders.MinBy(it => it.moveEndTime);
        if (monster is not null && !(army?.endTime <= monster.moveEndTime))
        {
            text.Text = DescribeMonsters(Names.Island(monster.TargetIsland, ""), monster.moveEndTime - scene.nowWorldTime);
        }
        else if (army is not null)
        {
            text.Text = DescribeArmies(DataPool.Instance.GetIncomingAttacks().Count(), army.endTime - scene.nowWorldTime);
        }
    }

    /// <summary>As many as the list behind the sign has. The others come later.</summary>
    public static string DescribeArmies(int armies, int periods) => (armies > 1 ? $"{armies}路人马，头一路" : "") + Arrival(periods);

    /// <summary>That list has no monsters: what they come for has to be said here.</summary>
    public static string DescribeMonsters(string? island, int periods) => $"{island}海兽来袭，{Arrival(periods)}";

    private static string Arrival(int periods) => periods > 0 ? $"还有{periods}旬到" : "已到岛前";
}
