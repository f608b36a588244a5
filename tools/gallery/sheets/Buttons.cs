/*
 * Shows the looks of the game's buttons on one sheet, a line for each style class and one for the
 * toggle button. The constructor hands InStates a factory instead of a button, because a control
 * can have only one parent and each sample must be its own. The toggle line joins two such sets,
 * unchecked and checked.
 */
using Avalonia.Controls.Primitives;

namespace Cangming.Gallery.Sheets;

sealed class Buttons : Sheet
{
    public Buttons()
    {
        Line("平常", InStates(() => new Button { Content = "任职" }));
        Line("jade", InStates(() => new Button { Content = "赐丹药", Classes = { "jade" } }));
        Line("cinnabar", InStates(() => new Button { Content = "逐出", Classes = { "cinnabar" } }));
        Line("small", InStates(() => new Button { Content = "查看", Classes = { "small" } }));
        Line("small jade", InStates(() => new Button { Content = "接纳_新", Classes = { "small", "jade" } }));
        Line("plain", InStates(() => new Button { Content = "青云宗", Classes = { "plain" } }));
        Line("close", InStates(() => new Button { Classes = { "close" } }));
        Line("medal", InStates(() => new Button { Content = "家族", Classes = { "medal" } }));
        Line("开关", InStates(() => new ToggleButton { Content = "自动" }).Concat(InStates(() => new ToggleButton { Content = "自动", IsChecked = true })));
    }
}
