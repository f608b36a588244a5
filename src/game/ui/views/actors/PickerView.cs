using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The base of views that let the player choose something for a person or a building. They close when the family has lost those.</summary>
public abstract class PickerView : GameView, DataPool.IBuildDataListener
{
    protected PickerView() => NeedsFrames = true;

    /// <summary>For whom or what; none when it is for nobody in particular.</summary>
    protected abstract object? Subject { get; }

    void DataPool.IBuildDataListener.OnUpdated(BuildData data)
    {
    }

    void DataPool.IBuildDataListener.OnRemoved(BuildData data)
    {
        if (Subject is BuildData build && build.buildId == data.buildId)
        {
            Close();
        }
    }

    protected override void OnFrame()
    {
        if (Household.HasLost(Subject))
        {
            Close();
        }
    }
}
