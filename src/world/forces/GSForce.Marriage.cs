/*
 * Finds a spouse for a member among the force's own people and decides who counts as close kin.
 * RandomDistributionSpouse puts the asking actor through IsFreeToMarry, then scans the member list
 * once, applying the same test and the pair rules to the others. It only returns the match; nobody
 * is changed here, and despite the name nothing is drawn at random.
 */
namespace Cangming.World;

/// <summary>Marriages within the force.</summary>
partial class GSForce
{
    internal const int MarriageAge = 18;
    private const int MostYearsApart = 50;

    /// <summary>The member nearest in age whom the actor may marry.</summary>
    public GSActor? RandomDistributionSpouse(GSActor actor)
    {
        if (!IsFreeToMarry(actor))
        {
            return null;
        }

        GSActor? nearest = null;
        // One above the limit, so that the strict comparison below accepts a gap of exactly 50
        // years and refuses 51. Of equal gaps the member nearest the list's end wins.
        var leastApart = MostYearsApart + 1;
        for (var i = actors.Count - 1; i >= 0; i--)
        {
            var other = actors[i];
            var apart = Math.Abs(other.age - actor.age);
            // The player's leader is never offered as a match, though he may be the one who asks.
            // Two members who both have a generation of 1 or more are refused, so one side must be
            // below 1.
            if (apart < leastApart
                && IsFreeToMarry(other)
                && !(isPlayerForce && other == ActorLeader)
                && other.sex != actor.sex
                && !(other.generation >= 1 && actor.generation >= 1)
                && !AreCloseKin(actor, other))
            {
                nearest = other;
                leastApart = apart;
            }
        }

        return nearest;
    }

    /// <summary>Parent and child, or brother and sister.</summary>
    public static bool AreCloseKin(GSActor a, GSActor b) => AreCloseKin((a.id, a.father, a.mother), (b.id, b.father, b.mother));

    /// <inheritdoc cref="AreCloseKin(GSActor, GSActor)"/>
    public static bool AreCloseKin((int id, int father, int mother) a, (int id, int father, int mother) b) =>
        a.id == b.mother || a.id == b.father || b.id == a.mother || b.id == a.father
        || (a.mother != 0 && a.mother == b.mother)
        || (a.father != 0 && a.father == b.father);

    private static bool IsFreeToMarry(GSActor actor) =>
        actor.age >= MarriageAge && actor.spouse == 0 && !actor.HasChild() && actor.IsRole() && !actor.IsDead;
}
