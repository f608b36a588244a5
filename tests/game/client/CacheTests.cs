using Avalonia.Headless.XUnit;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.Tests.UI;
using Cangming.Player;
using Cangming.World;
using tovu.CoreModule;
using vrel.game;

namespace Cangming.Game.Tests.Client;

/// <summary>What the window knows of the family, after years of play, is what the world knows.</summary>
public class CacheTests
{
    // As many years as are asked for; a few are enough to meet most kinds of news.
    private static readonly int Years = int.Parse(Environment.GetEnvironmentVariable("CANGMING_YEARS") ?? "12");

    [AvaloniaFact]
    public async Task The_caches_equal_the_world_after_years_of_play()
    {
        var window = await Journey.Begin();
        Assert.True(GameApp.Instance.StartCustomGameWorld(1, 0, Founder.Make()));
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);

        // From here on the test moves the world, and plays it, as fast as it can.
        var world = GameApp.Instance.CustomGSWorld!;
        world.Destory();
        DataCache.ClearInstance();
        DataPool.ClearInstance();
        var player = new Window(world.playerForce!);
        player.Copy.Merging += (route, record) => GameApp.Instance.OnMessage(route, Copy(record));
        var moves = new ScriptedPlayer(player);
        for (var end = world.nowWorldTime + Years * GSWorld.PeriodsOfYear; world.nowWorldTime < end;)
        {
            moves.Play();
            world.Update(1);
            player.Copy.Merge();
            Assert.Equal(world.playerForce!.actors.Count, DataCache.Instance.playerForceData.actorsCount);
            if (world.nowWorldTime % GSWorld.PeriodsOfYear == 0)
            {
                // Buildings are known twice: by themselves, and on their islands.
                Assert.Null(CopyComparison.FindDifference(world.playerForce!, CopyOfCaches(player.Copy, DataPool.Instance.GetBuildMap().Values)));
                Assert.Null(CopyComparison.FindDifference(world.playerForce!, CopyOfCaches(player.Copy, DataPool.Instance.GetIslandMap().Values.SelectMany(it => it.builds))));
            }
        }

        Assert.NotEmpty(world.playerForce!.actors);
        GameApp.Instance.ClearCurrentCustomWorld();
        window.Close();
    }

    [AvaloniaFact]
    public void News_of_an_item_leaves_the_others_in_the_warehouse_alone()
    {
        using var family = new TestFamily();
        ItemData[] before = [family.AddItem(1, 100011, 3), family.AddItem(2, 100014, 5), family.AddItem(3, 100011, 7)];
        var after = family.AddItem(2, 100014, 6);

        // Who kept the old record can compare.
        Assert.Equal((5, 6), (before[1].num, after.num));
        Assert.Equal([before[0], after, before[2]], TestFamily.Force.items);
        family.Tell("S2C_ItemDelete", new S2C_ItemDelete { itemId = 1, forceId = TestFamily.Force.id });
        Assert.Equal([after, before[2]], TestFamily.Force.items);
    }

    // The player keeps the record itself.
    private static DataObject? Copy(DataObject? record) =>
        record?.GetType().GetMethod("CopyForSend")?.Invoke(record, null) as DataObject ?? record;

    private static ClientCopy CopyOfCaches(ClientCopy told, IEnumerable<BuildData> builds)
    {
        var copy = new ClientCopy { Quest = DataCache.Instance.quest };
        copy.Force.Reset(DataCache.Instance.playerForceData);
        copy.Shop.AddRange(DataCache.Instance.shopItemList);
        foreach (var actor in DataCache.Instance.GetActorList())
        {
            copy.Actors.Add(actor.id, actor);
        }

        foreach (var island in DataPool.Instance.GetIslandMap().Values)
        {
            copy.Islands.Add(island.id, island);
        }

        foreach (var build in builds)
        {
            copy.Builds.Add(build.buildId, build);
        }

        foreach (var team in DataPool.Instance.fightCache.Values)
        {
            copy.Teams.Add(team.id, team);
        }

        // Only the map keeps these.
        foreach (var entity in told.Entities.Values)
        {
            copy.Entities.Add(entity.id, entity);
        }

        return copy;
    }
}
