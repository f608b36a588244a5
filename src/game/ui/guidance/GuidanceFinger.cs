using Avalonia;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>A hand whose finger taps at its upper left corner.</summary>
public sealed class GuidanceFinger : LiveControl
{
    private const double Length = 54;
    private const double Reach = 7;
    private const double TapsInSecond = 1.3;

    /// <summary>Where it taps in the middle of its way, from its corner.</summary>
    public static readonly Point Tip = new(Reach / 2 + 3, Reach / 2 + 3);

    /// <summary>What the hand covers while it taps.</summary>
    public static readonly Size Room = new(Length + Reach, Length + Reach);

    private readonly TranslateTransform reach = new();

    public GuidanceFinger()
    {
        Width = Height = Length;
        IsHitTestVisible = false;
        RenderTransform = reach;
        NeedsFrames = true;
    }

    protected override void OnEnable() => Content ??= new SpriteImage { Sprite = Frame.Find("finger") };

    protected override void OnFrame() =>
        reach.X = reach.Y = Reach * (1 + Math.Sin(FrameClock.Now * TapsInSecond * 2 * Math.PI)) / 2;
}
