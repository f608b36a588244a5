using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;
using Avalonia.Threading;

namespace Cangming.Monkey;

/// <summary>All that Avalonia measures time with. It stands still between two frames.</summary>
public sealed class WindowClock : IDispatcherImpl
{
    private readonly int thread = Environment.CurrentManagedThreadId;
    private readonly List<Stopwatch> watches = [];
    private long? due;

    public event Action? Timer;

    // The monkey runs what waits after each frame anyway.
    event Action? IDispatcherImpl.Signaled
    {
        add { }
        remove { }
    }

    public bool CurrentThreadIsLoopThread => Environment.CurrentManagedThreadId == thread;

    /// <summary>In milliseconds.</summary>
    public long Now => (long)(FrameClock.Now * 1000);

    /// <summary>For the dispatcher's timers. To be called before the application starts.</summary>
    public static WindowClock Install()
    {
        var clock = new WindowClock();
        Dispatcher.InitializeUIThreadDispatcher(clock);
        return clock;
    }

    /// <summary>To be called once the application has started, and before it shows anything.</summary>
    public void TakeOverAnimations()
    {
        var context = Type.GetType("Avalonia.Media.MediaContext, Avalonia.Base")!;
        TakeOver(context.GetProperty("Instance")!.GetValue(null)!, "_time");

        // A tip opens at once when another has just closed, by the time of day.
        ToolTip.TipProperty.Changed.AddClassHandler<Control>((owner, _) => ToolTip.SetBetweenShowDelay(owner, -1));
    }

    /// <summary>Tells double clicks.</summary>
    public void TakeOverInput(Window window) => TakeOver(window.PlatformImpl!, "_st");

    /// <summary>Brings Avalonia to the frame's time.</summary>
    public void Follow()
    {
        foreach (var watch in watches)
        {
            Elapsed(watch) = (long)(FrameClock.Now * Stopwatch.Frequency);
        }

        if (due <= Now)
        {
            Timer?.Invoke();
        }
    }

    void IDispatcherImpl.Signal()
    {
    }

    void IDispatcherImpl.UpdateTimer(long? dueTimeInMs) => due = dueTimeInMs;

    private void TakeOver(object owner, string watch)
    {
        var field = owner.GetType().GetField(watch, BindingFlags.NonPublic | BindingFlags.Instance);
        watches.Add((Stopwatch)field!.GetValue(owner)!);
        watches[^1].Stop();
        Follow();
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_elapsed")]
    private static extern ref long Elapsed(Stopwatch watch);
}
