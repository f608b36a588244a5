namespace Cangming.Game.Client;

/// <summary>What a new account is made of, in the order in which the service wants it.</summary>
public sealed record RegisterData(string username, string password, string phone, string identity);
