namespace Cangming.World.Tests;

public sealed class ItemUseTests
{
    private readonly GSForce family = TestItems.CreateFamily();
    private readonly GSActor actor;
    private readonly GSItemMgr store;
    private readonly GSItemMgr bag;

    public ItemUseTests()
    {
        actor = family.actors.First(it => it != family.ActorLeader);
        store = family.itemMgr;
        bag = actor.itemMgr;
    }

    [Fact]
    public void A_gift_is_opened_as_often_as_there_are_gifts()
    {
        var gift = store.Add(TestItems.Gift, 2);
        var money = family.money;

        Assert.True(store.UseItem(gift, null, 5, false));

        Assert.Equal(money + 20, family.money);
        Assert.Equal(4, store.GetItemNum(TestItems.Herb));
        Assert.Equal("灵石*20、草*4", GSRewardMgr.GetRewardString());
        Assert.False(store.UseItem(gift, null, 1, false));
    }

    [Fact]
    public void A_talisman_protects_until_it_is_used_up()
    {
        bag.Add(TestItems.Charm);

        Assert.Equal([700, 700, 700, 0], Enumerable.Range(0, 4).Select(_ => bag.UseSymbolFightLivePro()));
    }

    [Fact]
    public void Medicine_is_refused_where_it_cannot_help()
    {
        BuffInfo.AddConfigsByJson("""{"data":[{"id":900001,"time":-1,"maxNum":2,"targetLimit":3}]}""");
        ItemTmpl.AddConfigsByJson("""
            {"data":[{"id":900011,"name":"丸","type":1,"state":[0,30],"superposition":10,"buffId":900001},
            {"id":900012,"name":"丹","type":1,"state":[0,30],"superposition":10,"childType":1},
            {"id":900013,"name":"散","type":1,"state":[29,30],"superposition":10}]}
            """);

        Assert.Equal([0, 0, 9], Enumerable.Range(0, 3).Select(_ => Use(900011)));
        actor.attValue[AttrShowType.attr_level_prob] = 10000;
        Assert.Equal(8, Use(900012));
        Assert.Equal(7, Use(900013));
        Assert.Equal(1, bag.GetItemNum(900013));

        int Use(int typeId)
        {
            var pill = bag.GetBagTypeIdItem(typeId) ?? bag.Add(typeId);
            var code = bag.CanUseItem(pill, actor);
            Assert.Equal(code == 0, bag.UseItem(pill, actor, 1, false));
            return code;
        }
    }

    /// <summary>It lies there when it joined others of its kind, or when several came at once.</summary>
    [Fact]
    public void What_is_used_on_arrival_and_lies_in_the_bag_is_used_at_new_year_as_far_as_it_helps()
    {
        BuffInfo.AddConfigsByJson("""{"data":[{"id":900031,"time":-1,"maxNum":3,"targetLimit":3}]}""");
        ItemTmpl.AddConfigsByJson("""
            {"data":[{"id":900031,"name":"丸","type":1,"state":[0,30],"superposition":10,"buffId":900031,"autoUesType":2,"autoUesItemNum":1},
            {"id":900032,"name":"刃","type":3,"state":[0,30],"equipmentParts":1,"autoUesType":2,"autoUesItemNum":1}]}
            """);
        bag.AddNewItem(900031, 2);
        bag.AddNewItem(900031, 3);
        bag.AddNewItem(900032, 2);
        Assert.Equal((1, 4), (actor.GetBuff(900031)!.warpTimes, bag.GetItemNum(900031)));

        actor.Update(true);
        actor.Update(true);

        Assert.Equal((3, 2), (actor.GetBuff(900031)!.warpTimes, bag.GetItemNum(900031)));
        Assert.Equal((1, 1), (bag.GetItemNum(900032), bag.mapEquip.Count));
    }

    [Fact]
    public void Equipment_is_exchanged_with_the_bag_and_pleases_who_gets_it()
    {
        var own = bag.Add(TestItems.Sword);
        var better = store.Add(TestItems.Sword);
        var (life, loyalty) = (actor.GetLife(), actor.loyalty);

        actor.Equip(own.id);
        Assert.Equal((life + 50, loyalty), (actor.GetLife(), actor.loyalty));

        actor.Equip(better.id);
        Assert.Equal((life + 50, loyalty + 100), (actor.GetLife(), actor.loyalty));
        Assert.Same(own, Assert.Single(bag.mapBag.Values));
        Assert.Same(better, bag.GetEquipedItem(1));
        Assert.Empty(store.mapBag);

        actor.Equip(store.Add(TestItems.Crown).id);
        Assert.Single(bag.mapEquip);
    }

    [Fact]
    public void Who_lives_by_one_sword_survives_the_change_to_another()
    {
        actor.Equip(bag.Add(TestItems.Sword).id);
        var other = bag.Add(TestItems.Sword);
        actor.age = actor.GetLife() - 10;

        actor.Equip(other.id);
        Assert.False(actor.IsDead);

        actor.UnEquip(other.id);
        Assert.True(actor.IsDead || actor.isDying);
    }

    [Fact]
    public void A_full_bag_keeps_what_is_worn_but_the_warehouse_takes_it()
    {
        var sword = bag.Add(TestItems.Sword);
        actor.Equip(sword.id);
        bag.Add(TestItems.Charm, GSItemMgr.ActorBagSize);

        actor.UnEquip(sword.id);
        Assert.Same(sword, bag.GetEquipedItem(1));

        store.UnEquip(sword, actor);
        Assert.Same(sword, store.GetBagItem(sword.id));
    }

    [Fact]
    public void A_new_realm_calls_for_equipment_of_its_grade()
    {
        ItemTmpl.AddConfigsByJson("""
            {"data":[{"id":900021,"type":3,"colorLv":1,"state":[0,30],"equipmentParts":1},{"id":900022,"type":3,"colorLv":3,"state":[0,30],"equipmentParts":1},
            {"id":900023,"type":3,"colorLv":3,"state":[0,30],"equipmentParts":2},{"id":900024,"type":3,"colorLv":4,"state":[0,30],"equipmentParts":3}]}
            """);
        actor.Equip(bag.Add(900021).id);
        var kept = bag.Add(900024);
        actor.Equip(kept.id);
        GSItem[] stock = [store.Add(900022), store.Add(900022), store.Add(900023), store.Add(900024)];
        actor.realm = RoleState.configs.Values.First(row => row.stateLv == 3).id;

        actor.TryAutoEquip();
        Assert.Equal(2, bag.mapEquip.Count);

        actor.autoEquip = true;
        actor.TryAutoEquip();
        Assert.Equal([stock[0], stock[2], kept], Enumerable.Range(1, 3).Select(bag.GetEquipedItem));
    }

    [Fact]
    public void Of_a_list_the_first_that_is_there_is_tried_and_no_other()
    {
        var charm = bag.Add(TestItems.Charm);
        var crown = bag.Add(TestItems.Crown);    // for a realm far above

        Assert.Null(bag.TryUseItem([TestItems.Herb]));
        Assert.Same(crown.proto, bag.TryUseItem([TestItems.Herb, TestItems.Crown, TestItems.Charm]));
        Assert.Equal((1, 3), (crown.num, charm.num));
        Assert.Same(charm.proto, bag.TryUseItem([TestItems.Charm]));
        Assert.Equal(2, charm.num);
    }

    [Fact]
    public void One_unit_is_recovered_and_only_from_an_actor()
    {
        bag.RecoverItem(bag.Add(TestItems.Herb, 5), store);
        store.RecoverItem(store.mapBag.Values.Single(), bag);
        Assert.Equal((4, 1), (bag.GetItemNum(TestItems.Herb), store.GetItemNum(TestItems.Herb)));
    }
}
