/*
 * Finds a building by id and passes the order on to its GSBuild; an id that is not on this island
 * has no effect. Orders for several buildings walk buildMap in its order and act on each match
 * through SetTeamProduce, where a recipe id plants and 0 clears. SeedGradeOf ties a recipe back to
 * its seed, so that plants can be picked by grade.
 */
namespace Cangming.World;

/// <summary>The player's orders for one building or several.</summary>
partial class GSBuildMgr
{
    internal const int MostPlantedAtOnce = 10;
    private const int NothingPlanted = 1;

    public void BuildAutoSupplyReiki(GSForce force, int buildId, bool auto)
    {
        if (FindBuild(buildId) is { } build)
        {
            build.autoSupplyReiki = auto;
            force.PushBuildDataUpdated(build);
        }
    }

    public void SetTeamActor(int buildId, int actorId, int index, bool autoProduce) =>
        FindBuild(buildId)?.SetTeamActor(actorId, index, autoProduce);

    public void SetTeamProduce(int buildId, int produceId) => FindBuild(buildId)?.SetTeamProduce(produceId);

    public void SetProduceStart(int buildId, bool start) => FindBuild(buildId)?.SetProduceStart(start);

    public void UseItem(int buildId, int itemId) => FindBuild(buildId)?.UseItem(itemId);

    /// <summary>Plants a seed in as many idle buildings of its kind.</summary>
    public void BatchPlant(GSForce force, int itemId, int num)
    {
        if (force.itemMgr.GetBagItem(itemId)?.proto is not { type: GSConstants.IT_Plant } seed)
        {
            return;
        }

        var planted = 0;
        foreach (var (_, build) in buildMap)
        {
            // The smaller of num and the ceiling counts: 25 asked for stops at 10, 3 at 3. With
            // num at 0 or below the loop ends at once, and the error below is sent.
            if (planted >= Math.Min(num, MostPlantedAtOnce))
            {
                break;
            }

            // itemValue is reduced to its kind before it is compared, so the building's own typeId
            // need not equal it. The recipe must also be in range for the building's present row,
            // and its team must have none yet.
            if (build.GetBuildType() == GetBuildType(seed.itemValue) && BuildingInfo.Find(build.typeId) is { } row
                && GSBuild.IsInRange(row, seed.makingId) && build.TryGetProduceTeam().produceId <= 0)
            {
                build.SetTeamProduce(seed.makingId);
                planted++;
            }
        }

        // The client hears from here only when no building took the seed.
        if (planted == 0)
        {
            force.channel?.Send("S2C_BatchPlant", new S2C_BatchPlant { error = NothingPlanted });
        }
    }

    /// <summary>Digs up everything that grows from seeds of that grade.</summary>
    public void RemoveBuildPlant(byte lv)
    {
        foreach (var (_, build) in buildMap)
        {
            foreach (var (_, team) in build.produceMap)
            {
                // A recipe without a seed gives null, which equals no grade, not even 0, so such
                // teams are left alone.
                if (SeedGradeOf(team.produceId) == lv)
                {
                    build.SetTeamProduce(0);
                }
            }
        }
    }

    /// <summary>The grade of the seed that a recipe grows from; none when it grows from no seed.</summary>
    internal static int? SeedGradeOf(int produceId) =>
        MakingItemInfo.Find(produceId) is { plantGrowth.Length: > 0, needItem: [int seed, ..] } ? ItemTmpl.Find(seed)?.colorLv : null;
}
