namespace vrel.game;

/// <summary>
/// Marks the declaration of a record: its members stand in wire order, one line each, and the
/// generator writes the rest (flags, accessors, codec, merging, copies, debug text, type code).
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class RecordAttribute : Attribute;
