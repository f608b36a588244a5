using Avalonia.Controls.Presenters;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Input.TextInput;
using Avalonia.VisualTree;
using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

public class DialogTests
{
    [AvaloniaFact]
    public void The_newest_box_is_answered_first()
    {
        using var family = new TestFamily();
        List<string> answers = [];
        foreach (var name in new[] { "甲", "甲", "乙", "丙" })
        {
            MessageBox.Show(name, "好", "不", Answer, "x", id: name[0]);
        }

        Assert.True(MessageBox.IsShowing('丙'));
        family.Click("好");
        Assert.True(MessageBox.IsShowing('乙'));
        family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        TestFamily.Pass();
        family.Click("好");

        // The second 甲 was the first one again; the answer to 乙 asks once more, above 甲.
        Assert.Equal(["1x", "0x", "1", "1x"], answers);
        Assert.False(AppGUI.Instance.MessageBoxView.IsVisible);

        void Answer(byte result, object? param)
        {
            answers.Add($"{result}{param}");
            if (result == MessageBox.Cancelled)
            {
                MessageBox.Show("真的？", "好", null, (again, _) => answers.Add($"{again}"));
                family.Click("好");
            }
        }
    }

    [AvaloniaFact]
    public void Boxes_closed_by_id_go_unanswered_wherever_they_wait()
    {
        using var family = new TestFamily();
        foreach (var (index, id) in new[] { 1, 2, 3, 2 }.Index())
        {
            MessageBox.Show($"{index}", "好", null, (_, _) => Assert.Fail("It was answered."), id: id);
        }

        MessageBox.Close(2);
        Assert.True(MessageBox.IsShowing(3));
        MessageBox.Close(3);
        Assert.True(MessageBox.IsShowing(1));
        MessageBox.CloseAll();
        Assert.False(AppGUI.Instance.MessageBoxView.IsVisible);
    }

    [AvaloniaFact]
    public void Keys_do_not_reach_a_field_behind_a_box()
    {
        using var family = new TestFamily();
        var answers = 0;
        MessageInputBox.Show("", "好", "不", (_, _, _) => answers++);
        TestFamily.Pass();
        family.Window.KeyTextInput("甲");

        MessageBox.Show("且慢");
        family.Window.KeyTextInput("乙");
        family.Window.KeyPressQwerty(PhysicalKey.Tab, RawInputModifiers.None);
        family.Window.KeyTextInput("丙");
        family.Window.KeyPressQwerty(PhysicalKey.Enter, RawInputModifiers.None);
        Assert.False(AppGUI.Instance.MessageBoxView.IsVisible);

        family.Window.KeyTextInput("丁");
        Assert.Equal(("甲丁", 0), (AppGUI.Instance.MessageInputBoxView.content.Text, answers));
    }

    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void A_key_says_yes_to_one_box_however_long_it_is_held(PhysicalKey key)
    {
        using var family = new TestFamily();
        List<string> answers = [];
        foreach (var name in new[] { "甲", "乙" })
        {
            MessageBox.Show(name, "好", "不", (result, _) => answers.Add($"{name}{result}"));
        }

        TestFamily.Pass();
        family.Window.KeyPressQwerty(key, RawInputModifiers.None);
        family.Window.KeyPressQwerty(key, RawInputModifiers.None);
        Assert.Equal(["乙1"], answers);
        family.Window.KeyReleaseQwerty(key, RawInputModifiers.None);
        family.Window.KeyPressQwerty(key, RawInputModifiers.None);
        Assert.Equal(["乙1", "甲1"], answers);
    }

    [AvaloniaFact]
    public void An_input_box_opened_by_an_answer_is_not_lost()
    {
        using var family = new TestFamily();
        List<string> answers = [];
        MessageInputBox.Show("请输入", "好", "不", (result, text, _) =>
        {
            answers.Add($"{result}{text}");
            MessageInputBox.Show("再来", "好", "不", (again, other, _) => answers.Add($"{again}{other}"));
        });
        TestFamily.Pass();
        family.Click(AppGUI.Instance.MessageInputBoxView.content);
        family.Window.KeyTextInput("听潮");
        family.Click("好");
        Assert.True(AppGUI.Instance.MessageInputBoxView.IsVisible);
        family.Click("不");
        Assert.Equal(["1听潮", "0再来"], answers);
        Assert.False(AppGUI.Instance.MessageInputBoxView.IsVisible);
    }

    [AvaloniaTheory]
    [InlineData(PhysicalKey.End)]
    [InlineData(PhysicalKey.ArrowRight)]
    [InlineData(PhysicalKey.Home)]
    public void What_is_typed_takes_the_place_of_the_prompt_wherever_the_caret_was_led(PhysicalKey key)
    {
        using var family = new TestFamily();
        var answer = "";
        MessageInputBox.Show("请输入出售道具数量", "好", "不", (_, text, _) => answer = text);
        TestFamily.Pass();
        family.Window.KeyPressQwerty(key, RawInputModifiers.None);
        family.Window.KeyTextInput("1");
        family.Window.KeyPressQwerty(key, RawInputModifiers.None);
        family.Window.KeyTextInput("2");
        family.Click("好");
        Assert.Equal(key == PhysicalKey.Home ? "21" : "12", answer);
    }

    [AvaloniaFact]
    public void A_prompt_that_undoing_brought_back_goes_with_the_first_letter_again()
    {
        using var family = new TestFamily();
        var answer = "";
        MessageInputBox.Show("请输入要修改的名字", "好", "不", (_, text, _) => answer = text);
        TestFamily.Pass();
        family.Window.KeyPressQwerty(PhysicalKey.Delete, RawInputModifiers.None);
        family.Window.KeyPressQwerty(PhysicalKey.Z, RawInputModifiers.Control);
        TestFamily.Pass();
        family.Window.KeyTextInput("听潮");
        family.Click("好");
        Assert.Equal("听潮", answer);
    }

    [AvaloniaTheory]
    [InlineData("请输入要修改的名字")]
    [InlineData("雾锁屿")]
    public void What_an_input_method_composes_takes_the_place_of_the_prompt_or_the_old_name(string content)
    {
        using var family = new TestFamily();
        var answer = "";
        MessageInputBox.Show(content, "好", "不", (_, text, _) => answer = text);
        TestFamily.Pass();
        var field = AppGUI.Instance.MessageInputBoxView.content;
        var request = new TextInputMethodClientRequestedEventArgs { RoutedEvent = InputElement.TextInputMethodClientRequestedEvent };
        field.RaiseEvent(request);
        request.Client!.SetPreeditText("tingchao");
        TestFamily.Pass();
        Assert.Equal(("tingchao", "", false), (field.GetVisualDescendants().OfType<TextPresenter>().Single().PreeditText, field.Text, field.Classes.Contains("prompt")));

        request.Client.SetPreeditText(null);
        family.Window.KeyTextInput("听潮");
        family.Click("好");
        Assert.Equal("听潮", answer);
    }

    [AvaloniaFact]
    public void Waiting_ends_with_the_last_thing_that_is_waited_for()
    {
        using var family = new TestFamily();
        var waiting = AppGUI.Instance.WaitingView;
        Waitting.Start("a", 5);
        Waitting.Start("a", 50);
        Waitting.Start("b", 1);
        Waitting.End("a");
        Assert.True(waiting.IsVisible);
        TestFamily.Pass(0.5);
        Assert.True(waiting.IsVisible);
        TestFamily.Pass(0.6);
        Assert.False(waiting.IsVisible);
        Assert.Equal(0, waiting.ConditionsCount());
    }

    [AvaloniaFact]
    public void A_tip_fades_in_its_last_half_second()
    {
        using var family = new TestFamily();
        var tip = AppGUI.Instance.TippingView;
        Tip.Show("存档成功!", 0.3f);
        Assert.Equal(1, tip.Opacity);
        TestFamily.Pass(0.1);
        Assert.Equal(0.6, tip.Opacity, 3);
        Tip.Show(null, 3);
        TestFamily.Pass(0.2);
        TestFamily.Pass(0.1);
        TestFamily.Pass(0.1);
        Assert.False(tip.IsVisible);
    }
}
