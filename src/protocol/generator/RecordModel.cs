namespace Cangming.Generator;

/// <summary>What the generator knows of one declaration.</summary>
internal sealed record RecordModel(
    string Namespace,
    string Name,
    bool IsPlain,
    EquatableArray<Field> Fields,
    EquatableArray<Fault> Faults);
