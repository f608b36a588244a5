using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>When the first of the armies and of the sea monsters that come for the family arrive.</summary>
public sealed class AttackCountdown : LiveControl
{
    private readonly RichText text = new();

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
        var monsters = monster is null ? null : DescribeMonsters(Names.Island(monster.TargetIsland, ""), monster.moveEndTime - scene.nowWorldTime);
        var armies = army is null ? null : DescribeArmies(DataPool.Instance.GetIncomingAttacks().Count(), army.endTime - scene.nowWorldTime);

        // Neither hides the other: monsters come so often in later centuries. Two lines are as high as one alone.
        string[] lines = [.. new[] { armies, monsters }.OfType<string>()];
        (text.FontSize, text.Text) = (lines.Length > 1 ? 15 : 20, string.Join('\n', lines));
    }

    /// <summary>As many as the list behind the sign has. The others come later.</summary>
    public static string DescribeArmies(int armies, int periods) => (armies > 1 ? $"{armies}路人马，头一路" : "一路人马") + Arrival(periods);

    /// <summary>That list has no monsters: what they come for has to be said here.</summary>
    public static string DescribeMonsters(string? island, int periods) => $"{island}海患来袭，{Arrival(periods)}";

    private static string Arrival(int periods) => periods > 0 ? $"还有{periods}旬到" : "已到岛前";
}
