using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>When the first of the armies that march on the family arrives.</summary>
public sealed class AttackCountdown : LiveControl
{
    private readonly RichText text = new() { FontSize = 20 };

    public AttackCountdown()
    {
        Content = text;
        NeedsFrames = true;
    }

    protected override void OnFrame()
    {
        var attacks = DataPool.Instance.GetIncomingAttacks().ToList();
        if (attacks.Count > 0 && GameScene.Current is { } scene)
        {
            text.Text = Describe(attacks.Count, attacks.Min(it => it.endTime) - scene.nowWorldTime);
        }
    }

    public static string Describe(int armies, int periods) =>
        (armies > 1 ? $"{armies}路人马，" : "") + (periods > 0 ? $"还有{periods}旬到" : "已到岛前");
}
