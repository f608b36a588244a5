namespace Cangming.Game.CSDK;

/// <summary>An object of the Java side of a phone, spoken to by the names of its methods.</summary>
public interface IJavaObject
{
    T? Call<T>(string method, params object?[] args);

    void Call(string method, params object?[] args);

    T? Get<T>(string field);
}
