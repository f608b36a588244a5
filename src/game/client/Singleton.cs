namespace Cangming.Game.Client;

/// <summary>The base of a class that has one object, made when it is first wanted.</summary>
public abstract class Singleton<T> where T : new()
{
    private static readonly Lazy<T> instance = new(() => new T());

    public static T Instance => instance.Value;
}
