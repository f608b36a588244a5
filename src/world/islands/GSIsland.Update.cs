/*
 * Runs the yearly duties first, then the buildings, and the reiki last, so that the balance is
 * struck with the people and work of this very period.
 */
namespace Cangming.World;

/// <summary>The island's part of a period.</summary>
partial class GSIsland
{
    public void Update(bool passYear)
    {
        if (passYear)
        {
            PassYear();
        }

        buildMgr.Update();
        UpdateReiki();
    }

    private void PassYear()
    {
        var events = world.eventProc;
        events.OnIslandPassTime(this);
        GrowMortalsCount();
        // With an anchor of 7, the ten-year duties fall in years 3, 13 and 23, and the thirty-year
        // ones in 23 and 53.
        var year = anchorTime + world.nowWorldTimeYear;
        if (year % 10 != 0)
        {
            return;
        }

        var isFull = force is { isPlayerForce: false } && TrySupplementaryNpcActor() == 0;
        events.OnIslandPassTime10Y(this);
        if (year % 30 != 0)
        {
            return;
        }

        events.OnIslandPassTime30Y(this);
        if (isFull && force?.IsCanInvade() == true)
        {
            events.OnIslandStartInvade(this);
        }
    }
}
