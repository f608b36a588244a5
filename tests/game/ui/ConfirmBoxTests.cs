using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

public sealed class ConfirmBoxTests : IDisposable
{
    private readonly TestFamily family = new();

    private static GameUI Hud => GameUI.Instance!;

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public async Task A_cost_box_may_ask_again_from_its_answer()
    {
        List<string> answers = [];
        Hud.OpenConfirmBox(nameof(GameCostConfirmBox), _ => false);
        Hud.OpenConfirmBox(nameof(GameCostConfirmBox));
        await Frames.Until(() => Hud.GetConfirmBox<GameCostConfirmBox>() is not null);
        Assert.False(Assert.Single(Hud.confirmBoxManager.mRect.Children).IsVisible);

        Ask("甲");
        family.Click("不再提醒");
        family.Click("确定");
        family.ClickAt(new Point(5, 5));
        family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        Assert.Equal(["1True甲", "0False乙"], answers);
        Assert.False(Hud.confirmBoxManager.IsVisible);

        void Ask(string content) => Hud.OpenConfirmBox("gamecostconfirmbox", box =>
        {
            ((GameCostConfirmBox)box).Init("要吗？", content, Answer);
            return true;
        });

        void Answer(byte result, bool noRemind, object? content)
        {
            answers.Add($"{result}{noRemind}{content}");
            if (result == MessageBox.Confirmed)
            {
                Ask("乙");
            }
        }
    }

    [AvaloniaFact]
    public void A_click_outside_closes_one_box_the_oldest_first()
    {
        Box[] boxes = [new(), new()];
        Hud.confirmBoxManager.mRect.Children.AddRange(boxes);
        Hud.confirmBoxManager.RefreshBoxList();
        Array.ForEach(boxes, it => it.Open());

        family.Click(boxes[1]);
        family.Click(Hud.btnSet);
        Assert.Equal([false, true], boxes.Select(it => it.IsVisible));
        family.Click(Hud.btnSet);
        Assert.False(Hud.confirmBoxManager.IsVisible);
    }

    private sealed class Box : GameConfirmBox
    {
        public Box() => (closeOnClickOutArea, Content) = (true, new Border { Width = 100, Height = 100, Background = Brushes.Red });
    }
}
