namespace Cangming.Game.Client;

/// <summary>Who wants to hear of one kind of change. The last to come hears first, and may leave while it hears.</summary>
internal sealed class Listeners<T>
{
    private readonly List<T> all = [];

    public void Add(T listener) => all.Add(listener);

    public void Remove(T listener) => all.Remove(listener);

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
