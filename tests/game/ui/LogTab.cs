using Cangming.Game.UI;

namespace Cangming.Game.Tests.UI;

/// <summary>The tabs of the log, by what stands on them.</summary>
static class LogTab
{
    public static void Open(string name)
    {
        var tabs = GameUI.Instance!.mLogTypeSelector;
        tabs.SelectedItem = tabs.InitTabItems().Single(it => Equals(it.Content, name));
    }
}
