/*
 * Keeps the switches that decide who is sent to work by itself, where, and how often. InitProduce
 * fills the offices of a player's force from the table; the Change methods set a switch and push
 * the new state. The staffing is done by TryActorAutoProduce, run as soon as a rhythm other than 0
 * is chosen and then by UpdateActorAutoProduce in the years that fit.
 */
namespace Cangming.World;

/// <summary>How the family wants its buildings staffed.</summary>
partial class GSForce
{
    private const int Offices = 12;

    /// <summary>The kinds of production that can be switched on.</summary>
    public static readonly int[] autoBuildProduce = [5000, 6000, 7000, 8000, 9000, 10000, 12000, 13000, 14000];

    // Years between two rounds, by autoProduceTime − 1.
    private static readonly int[] autoProduceYears = [1, 5, 10];

    public byte autoProduceTime;    // 0 never, then every year, every 5, every 10
    /// <summary>
    /// Same order as autoBuildProduce: index 2 switches 7000.
    /// </summary>
    public readonly bool[] autoProduceBuildLimit = new bool[autoBuildProduce.Length];
    public readonly bool[] autoProduceLvLimit = new bool[5];    // by realm grade − 1
    public readonly bool[] autoProduceRootLimit = new bool[5];  // by number of spirit roots − 1
    public readonly List<GSPosition> positionProduces = [];

    public void InitProduce()
    {
        // A force that is not a player's gets no offices here.
        for (var k = 1; k <= Offices && isPlayerForce; k++)
        {
            var office = new GSPosition();
            // Added before the row is looked up, so an office without one still takes its place
            // and position k stays at index k − 1.
            positionProduces.Add(office);
            if (EditProfession.Find(k) is not { } row)
            {
                continue;
            }

            office.name = row.positionName;
            foreach (var work in row.workId)
            {
                // Work ids count from 1: a 3 allows produce[2], the kind 7000.
                office.produce[work - 1] = true;
            }

            for (var i = 0; i < row.efficiencyValue.Length; i++)
            {
                // A value of 0 or less leaves the attribute switched off, with 0 stored.
                office.attType[i] = row.efficiencyValue[i] > 0;
                office.attValue[i] = Math.Max(row.efficiencyValue[i], 0);
            }
        }
    }

    public void ChangeAutoProduceBuild(int index, bool auto) => ChangeAutoProduce(autoProduceBuildLimit, index, auto);

    public void ChangeAutoProduceLv(int index, bool auto) => ChangeAutoProduce(autoProduceLvLimit, index, auto);

    public void ChangeAutoProduceRoot(int index, bool auto) => ChangeAutoProduce(autoProduceRootLimit, index, auto);

    public void ChangeAutoProduceTime(byte index)
    {
        autoProduceTime = index;
        PushForceAutoProduceData();
        if (index != 0)
        {
            TryActorAutoProduce();
        }
    }

    public void PushForceAutoProduceData() => PushForceUpdateData(PutAutoProduce);

    /// <summary>At the start of a year.</summary>
    public void UpdateActorAutoProduce()
    {
        // A value outside 1 to 3 never starts a round. The calendar year counts, not the time
        // since the last round: with 2, the years divisible by 5 do, so 105 but not 106.
        if (autoProduceTime >= 1 && autoProduceTime <= autoProduceYears.Length
            && world.nowWorldTimeYear % autoProduceYears[autoProduceTime - 1] == 0)
        {
            TryActorAutoProduce();
        }
    }

    private void ChangeAutoProduce(bool[] flags, int index, bool auto)
    {
        // An index outside the array changes nothing and pushes nothing. A valid one takes effect
        // at the next round, as nobody is sent to work from here.
        if (index >= 0 && index < flags.Length)
        {
            flags[index] = auto;
            PushForceAutoProduceData();
        }
    }
}
