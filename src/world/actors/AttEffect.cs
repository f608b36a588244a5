namespace Cangming.World;

/// <summary>What an item does to one attribute; a value beyond <see cref="AttrHelper.PercentageAttValue"/> is a share.</summary>
public readonly record struct AttEffect(byte type, int value);
