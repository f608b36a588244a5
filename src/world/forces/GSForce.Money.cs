namespace Cangming.World;

/// <summary>Money and mortals.</summary>
partial class GSForce
{
    private const int MortalsPerCell = 10000;
    private const float MortalsGrowth = 0.012f;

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

        mortalsCount = Narrow.ToInt(Math.Clamp((long)mortalsCount + v, 0, (long)totalIslandAreaSize * MortalsPerCell));
        PushForceUpdateMortalsCount();
        world.eventProc.OnForceMortalsCountChanged(this);
    }

    public void GrowMortalsCount()
    {
        float growth = mortalsCount * MortalsGrowth;
        int whole = (int)growth;
        bool isRoundedUp = GSWorld.ran.Next(10000) < (int)((growth - whole) * 10000);
        ChageMortalsCount(isRoundedUp ? whole + 1 : whole);
    }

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
