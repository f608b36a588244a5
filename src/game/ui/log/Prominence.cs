using System.Text.RegularExpressions;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Whose weddings and births all the family talks about: everybody's, until there are too many of them.</summary>
static partial class Prominence
{
    private const int GreatFamily = 100;
    private const int Elder = 1;    // the first office

    /// <summary>Whether the text names somebody who matters. Of a child's parents it names only the mother.</summary>
    public static bool IsTold(string content) => DataCache.Instance.GetActorList().Count < GreatFamily
        || ActorLink.Matches(content).Select(static link => DataCache.Instance.TryGetActor(int.Parse(link.Groups[1].Value)))
            .Any(static actor => IsOfRankOrTheirChild(actor) || IsOfRankOrTheirChild(DataCache.Instance.TryGetActor(actor?.spouse ?? 0)));

    private static bool IsOfRankOrTheirChild(ActorData? actor) => actor is not null
        && (IsOfRank(actor) || IsOfRank(DataCache.Instance.TryGetActor(actor.father)) || IsOfRank(DataCache.Instance.TryGetActor(actor.mother)));

    private static bool IsOfRank(ActorData? actor) =>
        actor is not null && (actor.id == DataCache.Instance.playerForceData.actorLeaderId || actor.position == Elder);

    [GeneratedRegex(@"<link=actor:(\d+)>")]
    private static partial Regex ActorLink { get; }
}
