namespace Cangming.World;

/// <summary>Relations with other forces.</summary>
partial class GSForce
{
    public readonly List<ForceForeignData> foreign = [];    // nothing fills it yet

    /// <summary>Of different camps, or one alone that is evil.</summary>
    public static bool IsEnemyCamp(GSForce? f1, GSForce? f2) => f1 != null && f2 != null
        ? f1.tmpl.camp != f2.tmpl.camp
        : (f1 ?? f2)?.tmpl.IsEvil == true;

    /// <summary>The forces that this one has a history with, then the others in view.</summary>
    public ForceFriendShip GetFriendShipData()
    {
        var data = new ForceFriendShip();
        world.GetForceFriendshipData(id, data);
        var inView = new List<GSForce>();
        GetOtherForceInFov(inView, 0);
        foreach (var other in inView)
        {
            if (!world.ExistForcesFriendship(id, other.id))
            {
                data.AddToData(new FriendShipData
                {
                    forceId = (short)other.id,
                    forcePower = other.GetPower(),
                    forceType = (byte)other.tmpl.forcesType,
                });
            }
        }

        return data;
    }

    public int GetForcesFriendship(int otherForceId) => world.GetForcesFriendship(id, otherForceId);

    /// <summary>Adds to the friendship, which may have consequences.</summary>
    public int ChangeForcesFriendship(int otherForceId, int value)
    {
        var change = world.ChangeForcesFriendship(id, otherForceId, value);
        world.eventProc.OnForceFriendshipChanged(this, otherForceId, value);
        return change;
    }

    /// <summary>Makes the other an enemy, or a worse one.</summary>
    public int DecreaseEnemyForcesFriendship(int otherForceId, int value)
    {
        var change = world.DecreaseEnemyForcesFriendship(id, otherForceId, value);
        world.eventProc.OnForceFriendshipChanged(this, otherForceId, value);
        return change;
    }

    /// <summary>What an envoy and the strength of both forces do for an offer, in ten-thousandths.</summary>
    private static int GetForeignChance(ForcesLvTmpl mine, ForcesLvTmpl theirs, int envoyChance, Func<ForcesLvTmpl, int> weight) =>
        envoyChance + (mine.id > theirs.id ? weight(mine) : mine.id < theirs.id ? -weight(theirs) : 0);

    private void TellOfForeign(string text)
    {
        PushShowMessage(text, GSConstants.SMT_Force);
        PushShowTip(text);
    }
}
