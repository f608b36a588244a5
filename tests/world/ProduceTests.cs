namespace Cangming.World.Tests;

public sealed class ProduceTests : IDisposable
{
    private readonly GSIsland island = TestBuilds.CreateIsland();

    private GSItemMgr Warehouse => island.force!.itemMgr;

    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void A_cycle_is_paid_once_runs_its_time_and_begins_anew_when_there_are_ingredients()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        var cook = island.AddWorker();
        kitchen.SetTeamActor(cook.id, -1, true);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        Assert.Equal((98, 995), (Warehouse.GetItemNum(TestItems.Herb), island.force!.money));

        island.Pass(19);
        Assert.Equal(0, Warehouse.GetItemNum(TestItems.Charm));
        Warehouse.RemoveItemTypeId(TestItems.Herb, 97);
        island.Pass(1);
        Assert.Equal(1, Warehouse.GetItemNum(TestItems.Charm));
        Assert.Equal(100, cook.GetProduceProfessionExp(1000));

        island.Pass(5);
        Assert.Equal((0, 1, 995), (kitchen.Team().endTime, Warehouse.GetItemNum(TestItems.Herb), island.force.money));
        Warehouse.AddNewItem(TestItems.Herb, 1);
        island.Pass(21);
        Assert.Equal((2, 990), (Warehouse.GetItemNum(TestItems.Charm), island.force.money));
    }

    [Theory]
    [InlineData(TestBuilds.Kitchen, TestBuilds.Soup, new[] { 15000, 5000 }, 0, 10)]
    [InlineData(TestBuilds.Kitchen, TestBuilds.Soup, new[] { 13000 }, 0, 15)]
    [InlineData(TestBuilds.Kitchen, TestBuilds.Soup, new[] { 10000 }, 2, 10)]
    [InlineData(TestBuilds.Kitchen, TestBuilds.Soup, new int[0], 2, 0)]
    [InlineData(TestBuilds.Kitchen, TestBuilds.Soup, new[] { 0, 0 }, 0, 0)]
    [InlineData(TestBuilds.Mill, TestBuilds.Flour, new int[0], 0, 12)]
    [InlineData(TestBuilds.Mill, TestBuilds.Flour, new[] { 10000 }, 0, 6)]
    public void Speed_is_what_the_workers_and_their_helpers_bring(int typeId, int recipe, int[] skills, int helpers, int periods)
    {
        var build = island.Put(typeId);
        build.SetTeamProduce(recipe);
        var scullery = island.Put(TestBuilds.Scullery);
        foreach (var skill in skills)
        {
            build.SetTeamActor(island.AddWorker(skill).id, -1, false);
        }

        for (var i = 0; i < helpers; i++)
        {
            scullery.SetTeamActor(island.AddWorker().id, -1, false);
        }

        var end = build.Team().endTime;
        Assert.Equal(periods, end == 0 ? 0 : end - GSWorld.NowWorldTime);
        Assert.Equal(end != 0, build.Team().costItem);
    }

    [Fact]
    public void Work_done_stays_done_whatever_interrupts_it()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        GSActor[] cooks = [island.AddWorker(), island.AddWorker()];
        kitchen.SetTeamActor(cooks[0].id, 0, false);
        kitchen.SetTeamActor(cooks[1].id, 1, false);
        kitchen.SetTeamProduce(TestBuilds.Soup);

        island.Pass(4);
        kitchen.SetProduceStart(false);
        island.Pass(7);
        Assert.Equal((8, 0), (kitchen.Team().costTime, kitchen.Team().endTime));
        kitchen.SetProduceStart(true);
        island.buildMgr.CancelActor(cooks[1]);
        Assert.Equal(12, kitchen.Team().endTime - GSWorld.NowWorldTime);

        island.Pass(3);
        cooks[0].OnDead();
        Assert.Equal((11, 0), (kitchen.Team().costTime, kitchen.Team().endTime));
        kitchen.SetTeamActor(island.AddWorker().id, 0, false);
        Assert.Equal(9, kitchen.Team().endTime - GSWorld.NowWorldTime);
        Assert.Equal(98, Warehouse.GetItemNum(TestItems.Herb));
    }

    [Fact]
    public void Water_brings_only_forward_what_was_paid()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        var water = Warehouse.Add(900011, 5).id;
        Warehouse.RemoveItemTypeId(TestItems.Herb, 98);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        kitchen.UseItem(water);
        Assert.Equal((5, 0), (Warehouse.GetItemNum(900011), kitchen.Team().costTime));

        kitchen.SetTeamActor(island.AddWorker().id, 0, false);
        island.Pass(2);
        kitchen.UseItem(water);
        Assert.Equal(3, kitchen.Team().endTime - GSWorld.NowWorldTime);
        kitchen.UseItem(water);
        Assert.Equal((3, 1, 0), (Warehouse.GetItemNum(900011), Warehouse.GetItemNum(TestItems.Charm), kitchen.Team().endTime));
        kitchen.UseItem(water);
        Assert.Equal((3, 1), (Warehouse.GetItemNum(900011), Warehouse.GetItemNum(TestItems.Charm)));
    }

    [Fact]
    public void What_is_made_at_once_pays_for_itself_and_leaves_the_cycle_alone()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        kitchen.SetTeamActor(island.AddWorker().id, 0, false);
        kitchen.SetTeamProduce(TestBuilds.Snack);
        Assert.False(kitchen.Team().costItem);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        var window = new TestWindow(island.world);
        kitchen.SetTeamProduce(TestBuilds.Snack);

        Assert.Equal((2, 96), (Warehouse.GetItemNum(TestItems.Charm), Warehouse.GetItemNum(TestItems.Herb)));
        Assert.Equal((TestBuilds.Soup, 20), (kitchen.Team().produceId, kitchen.Team().endTime - GSWorld.NowWorldTime));
        Assert.Equal(TestBuilds.Snack, window.One<S2C_BuildTeamProduceResult>("S2C_BuildTeamProduceResult").produceId);
    }

    [Fact]
    public void A_ready_leader_takes_up_the_masterpiece_and_pays_it_once()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        var cook = island.AddWorker();
        cook.autoProfessionLvUp = true;
        kitchen.SetTeamActor(cook.id, 0, false);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        island.Pass(20);

        Assert.Equal(TestBuilds.Feast, kitchen.Team().produceId);
        Assert.Equal(58, Warehouse.GetItemNum(TestItems.Herb));
    }

    [Fact]
    public void An_empty_quarry_goes()
    {
        var quarry = island.Put(TestBuilds.Quarry);
        var window = new TestWindow(island.world);
        island.Pass(1);

        Assert.Null(island.buildMgr.FindBuild(quarry.buildId));
        Assert.Equal(quarry.buildId, window.One<S2C_RemoveBuild>("S2C_RemoveBuild").buildId);
        Assert.Contains("石场被开采完了", window.One<S2C_ShowMessage>("S2C_ShowMessage").content);
    }

    [Theory]
    [InlineData(4, 1)]
    [InlineData(5, 2)]
    [InlineData(19, 4)]
    public void Crops_grow_before_the_eyes(int periods, int picture)
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        kitchen.SetTeamActor(island.AddWorker().id, 0, false);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        island.Pass(periods);
        Assert.Equal(picture, kitchen.Team().plantId);
    }

    [Fact]
    public void One_seed_fills_the_idle_fields_of_its_kind()
    {
        var busy = island.Put(TestBuilds.Kitchen);
        busy.SetTeamProduce(TestBuilds.Feast);
        GSBuild[] fields = [island.Put(TestBuilds.Kitchen), island.Put(TestBuilds.Kitchen), island.Put(TestBuilds.Kitchen)];
        var seed = Warehouse.Add(900012).id;
        var window = new TestWindow(island.world);

        island.buildMgr.BatchPlant(island.force!, seed, 2);
        Assert.Equal([TestBuilds.Soup, TestBuilds.Soup, 0], fields.Select(it => it.Team().produceId));
        island.buildMgr.BatchPlant(island.force!, seed, 25);
        Assert.Equal((TestBuilds.Soup, TestBuilds.Feast), (fields[2].Team().produceId, busy.Team().produceId));
        Assert.Empty(window.All<S2C_BatchPlant>("S2C_BatchPlant"));
        island.buildMgr.BatchPlant(island.force!, seed, 1);
        Assert.Equal(1, window.One<S2C_BatchPlant>("S2C_BatchPlant").error);

        window.Received.Clear();
        island.buildMgr.RemoveBuildPlant(1);
        Assert.All(fields, it => Assert.Equal(0, it.Team().produceId));
        Assert.Equal(fields.Select(it => it.buildId), window.All<BuildData>("GS.AddBuildData").Select(it => it.buildId));
    }
}
