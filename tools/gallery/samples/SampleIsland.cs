/*
 * Puts buildings, workers and products on the home island of the sample family and hands out its
 * client data. Join has SampleFamily make the world first, builds once for each world and then
 * reads the island from the DataPool. Build changes the world, lets some periods pass and calls
 * SampleFamily.Listen, which has to come before the pool is read for the new buildings. Find goes
 * through Join, so it can be called first.
 */
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Gallery;

/// <summary>A home island at work, for photographs.</summary>
public static class SampleIsland
{
    private const int Periods = 8;

    /// <summary>What is put up, who works there, and what they make.</summary>
    private static readonly (int Id, int Workers, int Recipe)[] buildings =
    [
        (32003, 0, 0), (5001, 2, 5011), (6001, 1, 6011), (7001, 1, 7011), (7001, 1, 7011), (7001, 1, 7012), (7001, 1, 0),
        (17001, 0, 0), (21003, 0, 0), (25001, 1, 25011), (1001, 1, 0), (10001, 0, 10011), (33001, 0, 0),
    ];

    /// <summary>
    /// The world that was last built on. A new family brings a new world, which then gets its
    /// buildings too, while the same world is not built on twice.
    /// </summary>
    private static GSWorld? builtIn;

    public static IslandData Join()
    {
        SampleFamily.Join();
        var family = SampleFamily.World!.GetForce(GSWorld.kCustomPlayerForceId)!;
        var island = SampleFamily.World.islands[family.homeCenterIslandId];
        if (builtIn != SampleFamily.World)
        {
            builtIn = SampleFamily.World;
            Build(family, island);
        }

        return DataPool.Instance.TryGetIslandData(island.id)!;
    }

    /// <summary>The first building of a kind on it.</summary>
    public static BuildData Find(int kind)
    {
        var island = Join();
        return DataPool.Instance.GetBuildMap().Values.First(it => it.islandId == island.id && BuildingKind.Of(it.typeId) == kind);
    }

    private static void Build(GSForce family, GSIsland island)
    {
        var grid = StaggeredBlockData.GetBlockData(island.tmpl.staticRes)!;
        // What stands already is marked before places are sought, and each new building right
        // after its place is found, so that the next search takes account of it.
        foreach (var (_, build) in island.buildMgr.buildMap)
        {
            var row = BuildingInfo.Find(build.typeId)!;
            grid.SetDynamicBlockValue(new Point(build.x, build.y), row.width, row.height);
        }

        // A window that closed has left the world.
        GameApp.Instance.ListenTo(SampleFamily.World!);
        family.AddMoney(200000);
        foreach (var (i, (id, workers, recipe)) in buildings.Index())
        {
            var row = BuildingInfo.Find(id)!;
            var place = grid.FindFreePlace(PlaceOf(i, row, grid), row.width, row.height);
            grid.SetDynamicBlockValue(place, row.width, row.height);
            // The costs are put into the family's store before the building is made, and those of
            // a recipe before it is set.
            Give(family, row.Needs());
            island.CreateBuild(id, (int)place.X, (int)place.Y, false, true);
            // Relies on CreateBuild adding the new building at the end of the map.
            var build = island.buildMgr.buildMap.GetAt(island.buildMgr.buildMap.Count - 1).Value;
            // ToList ends the walk over the actors before SetTeamActor changes anything about
            // them.
            foreach (var worker in island.actors.Where(it => it.state == 0).Take(workers).ToList())
            {
                build.SetTeamActor(worker.id, -1, false);
            }

            if (MakingItemInfo.Find(recipe) is { } made)
            {
                Give(family, made.needItem.Zip(made.needItemNum));
            }

            build.SetTeamProduce(recipe);
        }

        for (var i = 0; i < Periods; i++)
        {
            SampleFamily.World!.PassPeriodWithEvents();
        }

        SampleFamily.Listen();

        // Without a map the time is 0.
        foreach (var team in DataPool.Instance.GetBuildMap().Values.SelectMany(it => it.produces).Where(it => it.endTime != 0))
        {
            // Turns the end into the time left: an end of 530 in a world at 500 becomes 30. An end
            // of 0 is skipped above, or it would become negative.
            team.endTime -= SampleFamily.World!.nowWorldTime;
        }
    }

    /// <summary>Fields lie together in the middle, all else around them.</summary>
    private static Point PlaceOf(int i, BuildingInfo row, StaggeredBlockData grid)
    {
        // Each index goes 2.4 radians further round an ellipse, so that neighbours in the list
        // stand apart. Index 0 with a wide building gives 0.72 and 0.42 of the map; a width of 1
        // gives 0.5 and 0.42 for any index, and FindFreePlace has to part these.
        var reach = row.width == 1 ? 0 : 0.22;
        return new Point((0.5 + reach * Math.Cos(2.4 * i)) * grid.mapWidth, (0.42 + reach * 0.8 * Math.Sin(2.4 * i)) * grid.mapHeight);
    }

    private static void Give(GSForce family, IEnumerable<(int Item, int Count)> needs)
    {
        // Entries with an item id of 0 or less are skipped; of the others twice the need is given.
        foreach (var (item, count) in needs.Where(it => it.Item > 0))
        {
            family.itemMgr.AddNewItem(item, 2 * count);
        }
    }
}
