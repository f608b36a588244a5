using Avalonia.Controls;

namespace Cangming.Game.Client;

/// <summary>A picture to look at for a while. It leaves the window when the time is over.</summary>
public sealed partial class AdvertCard : LiveControl
{
    public AdvertCard()
    {
        InitializeComponent();
        NeedsFrames = true;
    }

    public event Action? Ended;

    /// <summary>Seconds that are left.</summary>
    public double Rest
    {
        get;
        set
        {
            field = value;
            countdown.Text = $"灯火渐远，还有{Math.Ceiling(Math.Max(value, 0))}息";
        }
    }

    protected override void OnFrame()
    {
        Rest -= FrameClock.RealDelta;
        if (Rest <= 0)
        {
            (Parent as Panel)?.Children.Remove(this);
            Ended?.Invoke();
        }
    }
}
