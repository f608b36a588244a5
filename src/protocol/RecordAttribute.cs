namespace vrel.game;

/// <summary>
/// Marks the declaration of a record: its members stand in wire order, one line each, and the
/// generator writes the rest (flags, accessors, codec, merging, copies, debug text, type code).
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class RecordAttribute : Attribute;

/// <summary>The fixed number of elements of an array field.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class LengthAttribute(int length) : Attribute
{
    public int Length { get; } = length;
}

/// <summary>What a number starts at, and returns to when the record is cleared, where that is not 0.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class InitialAttribute(long value) : Attribute
{
    public long Value { get; } = value;
}
