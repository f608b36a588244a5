using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Cangming.Game.UI;

/// <summary>Tells how many frames a second the game shows.</summary>
public sealed class FPSInfo : LiveControl
{
    private readonly TextBlock fpsLabel = new();

    public FPSInfo()
    {
        Content = fpsLabel;
        IsHitTestVisible = false;
        HorizontalAlignment = HorizontalAlignment.Left;
        VerticalAlignment = VerticalAlignment.Top;
        Margin = new Thickness(8, 4);
        NeedsFrames = true;
    }

    public static string Describe(double frameTime) => $"FPS:{(int)Math.Clamp(Math.Round(1 / frameTime), 0, 999):D3}";

    protected override void OnFrame() => fpsLabel.Text = Describe(FrameClock.RealDelta);
}
