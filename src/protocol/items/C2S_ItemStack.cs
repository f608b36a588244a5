namespace vrel.game.item;

/// <summary>Merges the partial stacks of the family warehouse.</summary>
[Record]
public sealed partial class C2S_ItemStack;
