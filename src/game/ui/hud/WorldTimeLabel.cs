using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>The world's date.</summary>
public sealed class WorldTimeLabel : LiveControl
{
    private const int PeriodsOfMonth = 3;

    private static readonly string[] d_desc = ["上旬", "中旬", "下旬"];

    private readonly RichText text = new() { FontSize = 20 };
    private int showingWorldTime = -1;

    public WorldTimeLabel()
    {
        Content = text;
        NeedsFrames = true;
    }

    public static string Describe(int time)
    {
        var ofYear = time % GSWorld.PeriodsOfYear;
        return $"第{time / GSWorld.PeriodsOfYear + 1}年 {ofYear / PeriodsOfMonth + 1}月 {d_desc[ofYear % PeriodsOfMonth]}";
    }

    protected override void OnFrame()
    {
        if (GameScene.Current?.nowWorldTime is { } now && now != showingWorldTime)
        {
            showingWorldTime = now;
            text.Text = Describe(now);
        }
    }
}
