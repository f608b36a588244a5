namespace tovu.CoreModule;

public static class TypeUtil
{
    /// <summary>The attribute that the class itself carries, or null.</summary>
    public static A? TryGetAttribute<A>(Type type) where A : Attribute =>
        type.GetCustomAttributes(typeof(A), inherit: false).FirstOrDefault() as A;
}
