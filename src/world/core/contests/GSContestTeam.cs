namespace Cangming.World;

/// <summary>The fighters whom a force sends to a contest.</summary>
public sealed record GSContestTeam(GSForce force, List<GSActor> actors);
