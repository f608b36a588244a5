namespace vrel.game;

/// <summary>The fixed number of elements of an array field.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class LengthAttribute(int length) : Attribute
{
    public int Length { get; } = length;
}
