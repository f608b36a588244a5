namespace Cangming.Game.UI;

/// <summary>Shows real seconds as hours, minutes and seconds.</summary>
public abstract class ClockLabel : LiveControl
{
    private int? preShowTime;

    protected ClockLabel()
    {
        Content = showText;
        NeedsFrames = true;
    }

    public RichText showText { get; } = new();

    protected abstract double Seconds { get; }

    /// <summary>It stops at zero.</summary>
    public static string GetShowTimeText(int seconds) => seconds < 1 ? "00:00:00" : $"{seconds / 3600:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}";

    public void SetShowText(string text) => showText.Text = text;

    protected override void OnFrame()
    {
        var seconds = (int)Seconds;
        if (seconds != preShowTime)
        {
            preShowTime = seconds;
            SetShowText(GetShowTimeText(seconds));
        }
    }
}
