using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>When the first of the armies and sea monsters that come for the family arrives.</summary>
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
        if (GameScene.Current is { } scene)
        {
            List<int> armies = [.. DataPool.Instance.GetIncomingAttacks().Select(it => it.endTime)];
            List<int> monsters = [.. scene.Raiders.Select(it => it.moveEndTime)];
            if (armies.Count + monsters.Count > 0)
            {
                text.Text = Describe(armies.Count, monsters.Count, armies.Concat(monsters).Min() - scene.nowWorldTime);
            }
        }
    }

    public static string Describe(int armies, int monsters, int periods)
    {
        var who = (armies, monsters) switch
        {
            ( <= 1, 0) => "",
            (_, 0) => $"{armies}路人马，",
            (0, 1) => "海兽来袭，",
            (0, _) => $"{monsters}群海兽，",
            _ => $"{armies + monsters}路来敌，",
        };
        return who + (periods > 0 ? $"还有{periods}旬到" : "已到岛前");
    }
}
