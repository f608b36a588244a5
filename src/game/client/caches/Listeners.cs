namespace Cangming.Game.Client;

/// <summary>Who wants to hear of one kind of change. The last to come hears first, and may leave while it hears.</summary>
internal sealed class Listeners<T>
{
    private readonly List<T> all = [];

    public void Add(T listener) => all.Add(listener);

    public void Remove(T listener) => all.Remove(listener);

    /// <summary>Enters or removes whoever has the interface for this kind of change.</summary>
    public void Set(object listener, bool isListening)
    {
        if (listener is T it)
        {
            if (isListening)
            {
                Add(it);
            }
            else
            {
                Remove(it);
            }
        }
    }

    public void Tell(Action<T> news)
    {
        for (var i = all.Count - 1; i >= 0; i--)
        {
            if (i < all.Count)
            {
                news(all[i]);
            }
        }
    }
}
