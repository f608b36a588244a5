/*
 * Checks how the HUD's three kinds of notices share their space over time: floating tips, the
 * scrolling bar and the lines of records. Each test queues texts and then moves FrameClock on in
 * fixed frames, so positions and moments can be calculated exactly.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

public sealed class NoticeTests : IDisposable
{
    /// <summary>
    /// An eighth is exact in binary, so adding up frames brings no rounding error and a span of
    /// 1.125 is exactly nine frames.
    /// </summary>
    private const double Frame = 0.125;

    private readonly TestFamily family = new();

    private static GameUI Hud => GameUI.Instance!;

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Tips_rise_one_after_the_other()
    {
        Hud.floatingTips.Show("甲");
        Hud.floatingTips.Show("乙");
        Pass(1.625);
        Assert.Equal([-100, -58], Hud.floatingTips.Children.Select(it => Math.Round(((TranslateTransform)it.RenderTransform!).Y)));
        Pass(1.5);
        Assert.Equal([false, true], Hud.floatingTips.Children.Select(it => it.IsVisible));
        Pass(0.625);
        Assert.False(Hud.floatingTips.IsVisible);
    }

    [AvaloniaFact]
    public void A_tip_is_seen_even_when_the_one_before_has_gone_already()
    {
        // There is a single tip, and its 0.2 seconds end within two frames. The second text
        // therefore has to bring back a tip that has already hidden itself.
        var tips = new GameFloatingTips { Children = { new GameFloatingTip { showDuration = 0.2, IsVisible = false } } };
        tips.Show("甲");
        tips.Show("乙");
        List<string?> seen = [];
        for (var i = 0; i < 20; i++)
        {
            tips.UpdateByGameUI(Frame);
            seen.AddRange(tips.Children.Cast<GameFloatingTip>().Where(it => it.IsEffectivelyVisible).Select(it => it.mText.Text));
        }

        // A tip is recorded in each frame it is visible; Distinct removes the repeats and keeps
        // the order of first appearance.
        Assert.Equal(["甲", "乙"], seen.Distinct());
    }

    [AvaloniaFact]
    public void A_text_crosses_the_whole_bar_before_the_next_starts()
    {
        var bar = Hud.scrollerTip;
        (bar.Width, bar.scrollSpeed, bar.mText.FontSize) = (110, 200, 18);
        bar.Show("一二三四五");
        bar.Show("六");
        Pass(1.125);
        Assert.Equal(("一二三四五", -200), (bar.mText.Text, ((TranslateTransform)bar.mText.RenderTransform!).X));
        Pass(0.125);
        Assert.Equal("六", bar.mText.Text);
        Pass(1);
        Assert.False(bar.IsVisible);
    }

    [AvaloniaFact]
    public void An_alarm_takes_the_place_of_those_that_wait_and_goes_when_it_is_over()
    {
        const double Crossing = 1.375;
        var (bar, isOver) = (Hud.scrollerTip, false);
        (bar.Width, bar.scrollSpeed, bar.mText.FontSize) = (110, 110, 18);
        bar.Show("一");
        Pass(Frame);
        bar.ShowAlarm("二");
        // Of two waiting alarms the later one wins, so the second text is never seen. This one
        // stays until isOver turns true.
        bar.ShowAlarm("三", () => isOver);
        Assert.Equal("一", bar.mText.Text);
        Pass(Crossing);
        Assert.Equal("三", bar.mText.Text);

        bar.Show("四");
        // The alarm goes in the next frame without finishing its way. isOver stays true from here
        // on, so the later alarms that ask it are over before they start and displace nothing.
        isOver = true;
        Pass(Frame);
        Assert.Equal("四", bar.mText.Text);
        bar.ShowAlarm("五", () => isOver);
        Pass(Crossing);
        Assert.Equal(("四", false), (bar.mText.Text, bar.IsVisible));

        bar.ShowAlarm("六");
        bar.ShowAlarm("七", () => isOver);
        Pass(Frame);
        Assert.Equal("六", bar.mText.Text);

        // The pushed message must take the bar within one frame, although the text there has only
        // just started.
        Hud.PushMessage("", "【主岛失守】八", 1);
        Pass(Frame);
        Assert.Equal("【主岛失守】八", bar.mText.Text);
    }

    /// <summary>
    /// Only equal neighbours are counted together, and only if collapsing is on. At most six lines
    /// stay, so a seventh pushes out the top one, while an empty text adds none. With 0 seconds no
    /// frame runs, so the lines must be in place straight after Show.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("a,a,a", true, 0, "ax3")]
    [InlineData("a,a", false, 0, "a a")]
    [InlineData("a,b,a", true, 0, "a b a")]
    [InlineData("a,a,b,c,d,e,f,g", true, 0, "b c d e f g")]
    [InlineData("a,b,c,d,e,f,", true, 0, "a b c d e f")]
    [InlineData("a,b,c", true, 1.5, "a b c")]
    [InlineData("a,b,c", true, 2, "b c")]
    [InlineData("a,b,c", true, 3.5, "c")]
    [InlineData("a,b,c", true, 6, "")]
    public void Lines_are_counted_and_leave_from_the_top(string lines, bool collapse, double seconds, string shown)
    {
        Array.ForEach(lines.Split(','), it => Hud.textRecords.Show(it, collapse));
        Pass(seconds);
        // Sorts by position on screen, because the order of the children need not be the order in
        // which the lines are read.
        var column = Hud.textRecords.Children.Cast<GameTextRecord>().Where(it => it.IsVisible).OrderBy(Canvas.GetTop);
        Assert.Equal(shown, string.Join(' ', column.Select(it => it.textContent.Text + it.textCollapse!.Text)));
    }

    private static void Pass(double seconds)
    {
        for (var time = 0.0; time < seconds; time += Frame)
        {
            Cangming.Engine.Platform.FrameClock.Advance(Frame);
        }
    }
}
