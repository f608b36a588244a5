namespace vrel.game;

/// <summary>The shop gets new stock; its entries follow.</summary>
[Record]
public sealed partial class S2C_ClearShopItem;
