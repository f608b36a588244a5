namespace Cangming.World.Tests;

/// <summary>A few items of the tests' own, so that the game's can change.</summary>
static class TestItems
{
    public const int Herb = 900001;     // in stacks of ten
    public const int Charm = 900002;    // serves three times
    public const int Sword = 900003;    // gives its wearer 50 years
    public const int Blade = 900004;    // what becomes of the sword
    public const int Crown = 900005;
    public const int Gift = 900006;     // holds 10 stones and 2 herbs

    /// <summary>A new family of three, in a world that knows these items, with an empty warehouse.</summary>
    public static GSForce CreateFamily(int places = 100)
    {
        var world = TestWorld.Create();
        EquipGenerateInfo.AddConfigsByJson("""
            {"data":[{"id":900001,"groupId":900001,"probability":10000,"attributeType1":0,"attributeValue1":[50,50]},
            {"id":900002,"groupId":900002,"probability":10000,"attributeType1":0,"attributeValue1":[100000030,100000030]}]}
            """);
        RewardGroup.AddConfigsByJson("""
            {"data":[{"id":900001,"itemID":[900001],"itemPro":[10000],"itemNumMin":[2],"itemNumMax":[2],"purchaseNumMin":[3],"purchaseNumMax":[3]}]}
            """);
        RewardInfo.AddConfigsByJson("""
            {"data":[{"id":99001,"moneyPro":10000,"money":[10,10],"itemReward":[900001],"itemPro":[10000],"itemNumMin":[1],"itemNumMax":[1]}]}
            """);
        ItemTmpl.AddConfigsByJson("""
            {"data":[{"id":900001,"name":"草","type":2,"colorLv":1,"state":[0,30],"superposition":10,"price":40,"salePrice":25},
            {"id":900002,"name":"符","type":4,"colorLv":2,"state":[0,30],"useNumber":3,"itemValue":700,"salePrice":9},
            {"id":900003,"name":"剑","type":3,"colorLv":1,"state":[0,30],"equipmentParts":1,"equipGenerateId":[900001,0,900002],"nextEquipId":900004,"loyalty":100},
            {"id":900004,"name":"刀","type":3,"colorLv":2,"state":[0,30],"equipmentParts":1,"equipGenerateId":[900002,900002]},
            {"id":900005,"name":"冠","type":3,"colorLv":1,"state":[30,30],"equipmentParts":3},
            {"id":900006,"name":"囊","type":9,"colorLv":1,"state":[0,30],"superposition":10,"rewardId":99001}]}
            """);
        var family = world.playerForce!;
        world.AddNewActor(UnitCreateTmpl.Find(2)!, family);
        world.AddNewActor(UnitCreateTmpl.Find(2)!, family);
        family.itemMgr.Clear();
        foreach (var size in family.itemMgr.spaceSizeList.ToArray())
        {
            family.itemMgr.DelSpaceSize(size);
        }

        family.itemMgr.AddSpaceSize(places);
        return family;
    }

    public static GSItem Add(this GSItemMgr store, int typeId, int num = 1)
    {
        Assert.Equal(num, store.AddNewItem(typeId, num));
        return store.mapBag.Values.Last();
    }

    public static int[] Stacks(this GSItemMgr store) => [.. store.mapBag.Values.Select(item => item.num)];
}
