using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Cangming.Game.UI;

/// <summary>A button that stays pressed until another of its group is.</summary>
public class ChoiceButton : RadioButton
{
    protected override Type StyleKeyOverride => typeof(ToggleButton);

    public void ShowSelect(bool isOn) => IsChecked = isOn;
}
