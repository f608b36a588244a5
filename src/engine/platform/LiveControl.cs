using Avalonia;
using Avalonia.Controls;

namespace Cangming.Engine.Platform;

/// <summary>The base of views, panels and rows: hears when it comes into sight and leaves it, together with all around it.</summary>
public class LiveControl : UserControl
{
    /// <summary>True below a window's stage; each hidden live control makes it false for itself and all within.</summary>
    public static readonly AttachedProperty<bool> IsActiveProperty =
        AvaloniaProperty.RegisterAttached<LiveControl, Control, bool>("IsActive", inherits: true);

    private bool isActive;
    private bool isStale;

    public bool IsActive => isActive;

    /// <summary>Whether <see cref="OnFrame"/> is called while the control is active.</summary>
    protected bool NeedsFrames
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                FollowFrames();
            }
        }
    }

    /// <summary>Lets <see cref="Redraw"/> be called in the next frame, once, however often it is asked for.</summary>
    protected void RedrawSoon(bool when = true)
    {
        if (when && !isStale)
        {
            isStale = true;
            FollowFrames();
        }
    }

    protected virtual void Redraw()
    {
    }

    /// <summary>Called before <see cref="OnEnable"/> and <see cref="OnDisable"/>, for base classes whose part nobody shall forget.</summary>
    protected virtual void OnActiveChanged(bool isActive)
    {
    }

    /// <summary>The control has come into sight: the time to listen and to fill itself. Its layout may not exist yet.</summary>
    protected virtual void OnEnable()
    {
    }

    /// <summary>It has left, or its window closed.</summary>
    protected virtual void OnDisable()
    {
    }

    /// <summary>Once a frame, see <see cref="FrameClock"/>.</summary>
    protected virtual void OnFrame()
    {
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IsVisibleProperty)
        {
            if (IsVisible)
            {
                ClearValue(IsActiveProperty);
            }
            else
            {
                SetValue(IsActiveProperty, false);
            }
        }
        else if (change.Property == IsActiveProperty && isActive != change.GetNewValue<bool>())
        {
            isActive = !isActive;
            FollowFrames();
            OnActiveChanged(isActive);
            FrameClock.Guard(isActive ? OnEnable : OnDisable);
        }
    }

    private void FollowFrames()
    {
        FrameClock.Update -= NextFrame;
        if (isActive && (NeedsFrames || isStale))
        {
            FrameClock.Update += NextFrame;
        }
    }

    private void NextFrame()
    {
        if (isStale)
        {
            isStale = false;
            FollowFrames();
            Redraw();
        }

        if (NeedsFrames)
        {
            OnFrame();
        }
    }
}
