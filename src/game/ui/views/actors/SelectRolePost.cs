namespace Cangming.Game.UI.Views;

/// <summary>
/// The post that <see cref="SelectRoleListView"/> looks for somebody for: what it is called, why nobody may be fit, and
/// the skill to show beside each candidate. Its candidates stay in the order given, unless the player sorts them.
/// </summary>
public sealed record SelectRolePost(string Title, string WhyNobody, BuildTrade? Trade);
