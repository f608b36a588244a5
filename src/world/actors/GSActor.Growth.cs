/*
 * Runs one period of an actor: first a year of age if one has passed, then the living part with
 * experience, behaviour, buffs and items, and last the yearly events. Several of these steps can
 * kill, so IsDead is asked again after them. Changes gather in syncData, and Update sends them at
 * its end, also for an actor who has just died.
 */
namespace Cangming.World;

/// <summary>An actor's period, and how it grows older and more experienced.</summary>
partial class GSActor
{
    private const int YearsOfSpiritDevelop = 5;

    /// <summary>One period. It ends where the actor dies.</summary>
    public void Update(bool passYear)
    {
        if (!IsDead && passYear)
        {
            AddOneAge();
        }

        if (!IsDead && state != GSConstants.EAST_BuildWorkLife)
        {
            Live(passYear);
        }

        SendSyncActorData();
    }

    /// <summary>Experience, which may carry the actor into the next realm. People of other forces gain it at the world's rate.</summary>
    public void AddExp(int v)
    {
        // A world rate below 1 counts as no rate, so others then gain the full amount too.
        // Otherwise it is a percentage: 40 at a rate of 150 gives 60. The sum is made in long, so
        // it cannot overflow before it is narrowed.
        var isAsIs = force is { isPlayerForce: true } || world.npcExpSpeedAdd < 1;
        exp = Narrow.ToInt(exp + (isAsIs ? v : (long)v * world.npcExpSpeedAdd / 100));
        TryBreakRealm();
        if (syncData != null)
        {
            syncData.exp = exp;
        }
    }

    public void AddOneAge()
    {
        age++;
        if (syncData != null)
        {
            syncData.age = age;
        }

        if (age >= GetLife())
        {
            OnDying(EventProc.kTrigType_Actor_Dying);
        }
    }

    private void Live(bool passYear)
    {
        if (island != null)
        {
            var gain = attValue[AttrShowType.attr_exp_addition];
            // On an island with no reiki the gain is halved and rounded down: 15 becomes 7.
            AddExp(island.reiki < 1 ? gain >> 1 : gain);
            if (IsDead)
            {
                return;
            }
        }

        UpdateBehaviour();
        UpdateRecover();
        UpdateAllBuff();
        if (IsDead)
        {
            return;
        }

        UpdateSkillExp();
        itemMgr.UpdateSpiritDevelopExp();
        if (passYear && !IsDead)
        {
            PassYear();
        }
    }

    private void PassYear()
    {
        if (force is { isPlayerForce: true })
        {
            itemMgr.UseWhatArrived();
            itemMgr.TryUseItem(kAutoUseTypeYear);
            if (IsDead)
            {
                return;
            }
        }

        if (world.showWorldTimeYear % YearsOfSpiritDevelop == 0)
        {
            itemMgr.CheckAutoSpriteDevelop();
        }

        world.eventProc.OnPassTime(this);
        // The longer events come on top of the shorter ones: at 40 the actor gets the yearly and
        // the ten-year event, at 60 all three.
        if (age % 10 == 0)
        {
            world.eventProc.OnPassTime10Y(this);
            if (age % 30 == 0)
            {
                world.eventProc.OnPassTime30Y(this);
            }
        }
    }
}
