namespace vrel.game;

/// <summary>What a number starts at, and returns to when the record is cleared, where that is not 0.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class InitialAttribute(long value) : Attribute
{
    public long Value { get; } = value;
}
