namespace vrel.game;

/// <summary>Asks for new stock in the shop, while refreshes are left.</summary>
[Record]
public sealed partial class C2S_ShopRefresh;
