using System.Text.RegularExpressions;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Whose weddings and births all the family talks about: everybody's, until there are too many of them.</summary>
static partial class Prominence
{
    private const int GreatFamily = 100;
    private const int Elder = 1;    // the first office

    /// <summary>Whether the text names somebody who matters.</summary>
    public static bool IsTold(string content) => DataCache.Instance.GetActorList().Count < GreatFamily
        || ActorLink.Matches(content).Any(static link => IsOfRankOrTheirChild(int.Parse(link.Groups[1].Value)));

    private static bool IsOfRankOrTheirChild(int actorId) => DataCache.Instance.TryGetActor(actorId) is { } actor
        && (IsOfRank(actor) || IsOfRank(DataCache.Instance.TryGetActor(actor.father)) || IsOfRank(DataCache.Instance.TryGetActor(actor.mother)));

    private static bool IsOfRank(ActorData? actor) =>
        actor is not null && (actor.id == DataCache.Instance.playerForceData.actorLeaderId || actor.position == Elder);

    [GeneratedRegex(@"<link=actor:(\d+)>")]
    private static partial Regex ActorLink { get; }
}
