using Cangming.Engine.Bundles;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>
/// The base of every view: a control that <see cref="GameViewManager"/> opens by its class's name. It is made once and
/// shown again and again, with the state it was closed in.
/// </summary>
[InBundles("ui")]
public class GameView : ListeningControl
{
    public string openAudio { get; set; } = "view_open";

    public string closeAudio { get; set; } = "view_close";

    /// <summary>How much deeper the views below it lie. The bar lies at depth 0.</summary>
    public int zDepthSize { get; set; }

    public bool IsOpened => IsVisible;

    /// <summary>It takes the place of the sea: the bar lies above it, and only views opened later above the bar.</summary>
    public virtual bool IsGround => false;

    private GameViewManager? Manager => GameUI.Instance?.viewManager;

    /// <summary>Checks and keeps what the view is opened with; false keeps it closed.</summary>
    public virtual bool OnBeforeOpen(object? param) => true;

    /// <summary>True when the view took the event and nobody else shall.</summary>
    public virtual bool OnViewEvent(string eventType, object? param) => false;

    /// <summary>The view has just been opened.</summary>
    public virtual void OnOpend()
    {
    }

    public virtual void OnClosed()
    {
    }

    /// <summary>What Escape does while the view is on top.</summary>
    public virtual void GoBack() => Close();

    /// <summary>Shows the view on top. One that is open already only comes to the top.</summary>
    public void Open(object? param)
    {
        if (IsOpened)
        {
            SetTop();
            return;
        }

        if (!OnBeforeOpen(param))
        {
            Log.Warning($"{GetType().Name} does not open with {param ?? "nothing"}.");
        }
        else
        {
            SetTop();
            IsVisible = true;
            Manager?.AdjustAllViewsZPosition();
            GameAudioManager.Instance.PlayUIAudio(openAudio);
            OnOpend();
        }
    }

    public void Close()
    {
        if (IsOpened)
        {
            IsVisible = false;
            Manager?.AdjustAllViewsZPosition();
            GameAudioManager.Instance.PlayUIAudio(closeAudio);
            OnClosed();
        }
    }

    /// <summary>Brings the view above all others; false when it was there.</summary>
    public bool SetTop() => Manager?.SetTop(this) ?? false;

    public void RefreshZPosition() => Manager?.RefreshAllViewsZPosition();

    /// <summary>Moves the view to a depth; false when it lay there.</summary>
    public bool SortZPosition(int depth, out int depthSize)
    {
        var isMoved = ZIndex != -depth;
        (ZIndex, depthSize) = (-depth, zDepthSize);
        return isMoved;
    }

    /// <summary>Opens another view, named as in <see cref="GameUI.OpenView(string)"/>.</summary>
    public void OpenAnotherView(string nameAndParam) => GameUI.OpenView(nameAndParam);

    public void OpenConfirmBox(string name) => GameUI.Instance?.OpenConfirmBox(name);

    /// <summary>The first opening, which is like any other: the view was added hidden.</summary>
    internal void OpenAfterABLoaded(object? param) => Open(param);
}
