namespace Cangming.Config;

/// <summary>Something worked out on first use. Threads that ask at once get the same, and never half of it.</summary>
public sealed class Derived<T>(Func<T> build) where T : class
{
    private readonly Lock building = new();

    private volatile T? value;

    public T Value
    {
        get
        {
            if (value is { } known)
            {
                return known;
            }

            lock (building)
            {
                return value ??= build();
            }
        }
    }

    /// <summary>Works it out now, and not when somebody waits for it.</summary>
    public void Renew()
    {
        lock (building)
        {
            value = build();
        }
    }

    /// <summary>The next use works it out again.</summary>
    public void Forget() => value = null;
}
