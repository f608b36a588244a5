namespace Cangming.Game.CSDK;

/// <summary>An account at the phone maker's shop.</summary>
public sealed record MiAccountInfo(long uid, string? sessionId, string? nikename)
{
    public static MiAccountInfo? parse(IJavaObject? parms) =>
        parms is null ? null : new MiAccountInfo(parms.Get<long>("uid"), parms.Get<string>("sessionId"), parms.Get<string>("nikename"));
}
