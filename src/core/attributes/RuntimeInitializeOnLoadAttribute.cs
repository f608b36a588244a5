namespace tovu.CoreModule.Attributes;

/// <summary>Marks a class whose work is done once, when the game starts.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RuntimeInitializeOnLoadAttribute : Attribute;
