/*
 * Keeps the force's money and mortals within their bounds and reports changes. Money passes
 * through ChangeMoney, which pushes only a real difference; mortals pass through
 * ChageMortalsCount, which also notifies the event processor.
 */
namespace Cangming.World;

/// <summary>Money and mortals.</summary>
partial class GSForce
{
    private const int MortalsPerCell = 10000;

    /// <summary>False when nothing changed.</summary>
    public bool AddMoney(int v) => v > 0 && ChangeMoney(Narrow.ToInt((long)money + v));

    /// <summary>Pays what is there, at most all; false when nothing changed.</summary>
    public bool DecreaseMoney(int v) => v > 0 && ChangeMoney(Math.Max(money - v, 0));

    public void ChageMortalsCount(int v)
    {
        if (v == 0)
        {
            return;
        }

        // Summed as long, so a large gain cannot wrap before the clamp. With 2 cells the ceiling
        // is 20000: 19990 plus 50 gives 20000. The push and the event follow even when the clamp
        // leaves the count as it was.
        mortalsCount = Narrow.ToInt(Math.Clamp((long)mortalsCount + v, 0, (long)totalIslandAreaSize * MortalsPerCell));
        PushForceUpdateMortalsCount();
        world.eventProc.OnForceMortalsCountChanged(this);
    }

    public void GrowMortalsCount() => ChageMortalsCount(GSIsland.DrawBirths(mortalsCount));

    private bool ChangeMoney(int newMoney)
    {
        if (newMoney == money)
        {
            return false;
        }

        money = newMoney;
        PushForceUpdateMoney();
        return true;
    }
}
