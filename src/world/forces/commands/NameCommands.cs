/*
 * Answers the window's requests for names of actors, forces and islands. Names builds the three
 * commands alike, differing in routes, lookup and the text for an unknown id.
 */
using vrel.game.namepool;

namespace Cangming.World;

/// <summary>Names that the window does not know yet.</summary>
static class NameCommands
{
    public static readonly ForceCommand[] All =
    [
        Names("GS.GetActorsName", "GS.SetActorsName", "已死亡", static (world, id) => world.GetActorName(id)),
        Names("GS.GetForcesName", "GS.SetForcesName", "未知势力", static (world, id) => world.GetForceName(id)),
        Names("GS.GetIslandsName", "GS.SetIslandsName", "未知岛屿", static (world, id) => world.GetIslandName(id)),
    ];

    private static ForceCommand Names(string route, string answerRoute, string unknown, Func<GSWorld, int, string?> find) =>
        ForceCommand.Of<GetName>(route, (force, request) =>
        {
            var answer = DataObjectCache<SetName>.Get();
            answer.GetIds(true).AddRange(request.ids);
            // Each id yields exactly one entry, so names and ids match by position even when a
            // lookup finds nothing.
            answer.GetNames(true).AddRange(request.ids.Select(id => find(force.world, id) ?? unknown));
            force.Send(answerRoute, answer);
            // The request goes back to the cache last, after its ids have been read, and must not
            // be touched afterwards.
            DataObjectCache<GetName>.Put(request);
        });
}
