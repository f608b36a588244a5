/*
 * Shows the input controls on one sheet, a line for each kind with fixed sample values. Most lines
 * go through InStates, which takes a factory so that each sample is a control of its own. Controls
 * that can be checked are shown in two sets, off and on.
 */
namespace Cangming.Gallery.Sheets;

sealed class Inputs : Sheet
{
    public Inputs()
    {
        // The last box has no text, because a placeholder is seen only in an empty one.
        Line("文字", InStates(() => new TextBox { Text = "林清月", Width = 160 }).Append(new TextBox { PlaceholderText = "请输入名字", Width = 160 }));
        Line("下拉", InStates(() => new ComboBox { ItemsSource = new[] { "全部境界", "炼气" }, SelectedIndex = 0, Width = 160 }));
        Line("勾选", InStates(() => new CheckBox { Content = "优先" }).Concat(InStates(() => new CheckBox { Content = "优先", IsChecked = true })));
        Line("单选", InStates(() => new RadioButton { Content = "男" }).Concat(InStates(() => new RadioButton { Content = "女", IsChecked = true })));
        Line("开关", InStates(() => new ToggleSwitch { Content = "音乐" }).Concat(InStates(() => new ToggleSwitch { Content = "音乐", IsChecked = true })));
        Line("滑块", InStates(() => new Slider { Value = 60, Width = 180 }));
        Line("进度", new[] { 0, 5, 60, 100 }.Select(value => new ProgressBar { Value = value, Width = 180 }));
        Line("名单", new ListBox { ItemsSource = new[] { "灵药园", "炼丹房", "藏经阁", "灵兽苑", "论剑台" }, SelectedIndex = 1, Width = 200, Height = 130 });
    }
}
