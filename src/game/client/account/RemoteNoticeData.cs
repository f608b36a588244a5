namespace Cangming.Game.Client;

/// <summary>News to read on the start screen.</summary>
public sealed record RemoteNoticeData(string? tittle, string? content);
