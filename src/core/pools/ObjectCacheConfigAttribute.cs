namespace tovu.CoreModule;

/// <summary>How many records of a class its cache keeps.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ObjectCacheConfigAttribute : Attribute
{
    public ushort PoolSize { get; set; }
}
