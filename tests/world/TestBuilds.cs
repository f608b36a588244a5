namespace Cangming.World.Tests;

/// <summary>A few buildings and recipes of the tests' own, so that the game's can change.</summary>
static class TestBuilds
{
    public const int Kitchen = 5901;    // of kind 5, the kind of medicine; two places, needs a cook; uses 5 reiki
    public const int BigKitchen = 5902; // what becomes of it
    public const int Mill = 91001;      // works without people
    public const int Scullery = 92001;  // lends the kitchen half of its people's skill
    public const int Quarry = 93001;    // holds 10 stones and no more
    public const int Spring = 18901;    // reiki: 1000, and 10 a period
    public const int Tower = 94001;     // one on each island, two in a force
    public const int Bed = 95001;       // works wonders on those who sleep in it, and on the island
    public const int BetterBed = 95002;

    public const int Soup = 990001;     // 20 periods, 2 herbs and 5 stones
    public const int Feast = 990002;    // raises a cook
    public const int Snack = 990003;    // at once, 1 herb
    public const int Flour = 990011;    // 12 periods, for nothing
    public const int Stone = 990021;    // 1 period, takes 10 stones out of the quarry

    public const int Cheer = 990001;    // a buff
    public const int Comfort = 990002;  // another

    /// <summary>A new world whose family has a warehouse with 100 herbs, 1000 stones and idle people on its home island.</summary>
    public static GSIsland CreateIsland()
    {
        var family = TestItems.CreateFamily();
        AddBuilds();
        AddRecipes();
        foreach (var id in new[] { Cheer, Comfort })
        {
            BuffInfo.configs[id] = new BuffInfo { id = id, time = -1, maxNum = 1, targetLimit = 3 };
        }

        var home = family.GetHomeCenterIsland()!;
        foreach (var build in home.buildMgr.buildMap.Values.ToArray())
        {
            home.RemoveBuild(build, BuildingInfo.Find(build.typeId));
        }

        family.itemMgr.Clear();
        family.itemMgr.AddSpaceSize(100);
        family.itemMgr.AddNewItem(TestItems.Herb, 100);
        family.money = 1000;
        home.reikiMax = 5000;
        home.reiki = 5000;
        return home;
    }

    public static GSBuild Put(this GSIsland island, int typeId)
    {
        Assert.Equal(0, island.CreateBuild(typeId, 1, 1, false, true));
        return island.buildMgr.buildMap.Values.Last();
    }

    /// <summary>A member of the family who lives on the island and works there at exactly this rate.</summary>
    public static GSActor AddWorker(this GSIsland island, int skill = 10000)
    {
        var worker = island.world.AddSupplementaryActor(UnitCreateTmpl.SelectUnitCreateTmpl(Roll.GetRandom(), 1)!, island.force!, island);
        worker.attValue[AttrShowType.attr_medicine] = skill;
        return worker;
    }

    public static GSProduceTeam Team(this GSBuild build) => build.TryGetProduceTeam();

    /// <summary>Lets time pass for the buildings of the island alone.</summary>
    public static void Pass(this GSIsland island, int periods)
    {
        for (var i = 0; i < periods; i++)
        {
            island.world.SetWorldStartTime(island.world.nowWorldTime + 1);
            island.buildMgr.Update();
        }
    }

    private static void AddBuilds() => BuildingInfo.AddConfigsByJson("""
        {"data":[
        {"id":5901,"name":"厨房","buildingId":[990001,990003],"minPeople":1,"maxPeople":2,"reikiCost":5,"isUpgrade":1,"useItem":[900011]},
        {"id":5902,"name":"大厨房","buildingId":[990001,990003],"minPeople":1,"maxPeople":2,"reikiCost":5,"isUpgrade":1,"upgradeMoney":300,"needSpirit":3,"needItem1":900001,"needItemNum1":10,"needItem3":900003,"needItemNum3":1},
        {"id":91001,"name":"磨坊","buildingId":[990011],"maxPeople":1},
        {"id":92001,"name":"洗碗间","maxPeople":2,"affectBuildingId":5,"efficiencyRatio":50},
        {"id":93001,"name":"石场","buildingId":[990021,990021],"resourceReservesMax":10},
        {"id":18901,"name":"泉","reikiMaxLimit":1000,"reikiRecover":10,"upgradeMoney":40,"isUpgrade":1},
        {"id":94001,"name":"塔","IslandMaxBuilding":1,"forcesMaxBuilding":2,"costMoney":100,"needItem1":900001,"needItemNum1":10,"needItem3":900003,"needItemNum3":1,"gridNumber":200,"dismantleLingShi":60},
        {"id":95001,"name":"床","maxPeople":1,"buffAdd":990001,"islandBuff":990002,"needPoints":3,"isUpgrade":1},
        {"id":95002,"name":"好床","maxPeople":1,"buffAdd":990001,"islandBuff":990002,"needPoints":3}]}
        """);

    private static void AddRecipes()
    {
        MakingItemInfo.AddConfigsByJson("""
            {"data":[
            {"id":990001,"makingTime":20,"needItem":[900001],"needItemNum":[2],"lingShiCost":5,"successfulPro":10000,"successfulReward":900002,"addProfession":1000,"successfulExp":100,"buildingAdditionId":92,"plantGrowth":[1,2,3,4]},
            {"id":990002,"makingTime":30,"needItem":[900001],"needItemNum":[40],"successfulPro":10000,"addProfession":1000},
            {"id":990003,"needItem":[900001],"needItemNum":[1],"successfulPro":10000,"successfulReward":900002},
            {"id":990011,"makingTime":12,"successfulPro":10000,"successfulReward":900002},
            {"id":990021,"makingTime":1,"successfulPro":10000,"costResource":10}]}
            """);
        LifeProfessionInfo.AddConfigsByJson("""{"data":[{"id":1000,"lifeExe":100,"lifeMakeId":990002}]}""");
        ItemTmpl.AddConfigsByJson("""
            {"data":[{"id":900011,"name":"水","type":9,"childType":2,"itemValue":15,"superposition":10},
            {"id":900012,"name":"种","type":8,"itemValue":5000,"makingId":990001,"superposition":10}]}
            """);
    }
}
