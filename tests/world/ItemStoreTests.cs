namespace Cangming.World.Tests;

public sealed class ItemStoreTests
{
    private readonly GSForce family = TestItems.CreateFamily();
    private readonly GSItemMgr store;

    public ItemStoreTests() => store = family.itemMgr;

    [Theory]
    [InlineData(100, 8, 5, 5, new[] { 10, 3 })]
    [InlineData(100, 8, 25, 25, new[] { 10, 10, 10, 3 })]
    [InlineData(2, 8, 25, 12, new[] { 10, 10 })]    // the rest finds no room
    [InlineData(1, 8, 1, 1, new[] { 9 })]
    [InlineData(100, 8, 0, 0, new[] { 8 })]
    [InlineData(100, 8, -3, 0, new[] { 8 })]
    public void New_units_fill_stacks_and_then_places(int places, int before, int num, int added, int[] stacks)
    {
        store.Add(TestItems.Herb, before);
        store.DelSpaceSize(100);
        store.AddSpaceSize(places);

        Assert.Equal(added, store.AddNewItem(TestItems.Herb, num));
        Assert.Equal(stacks, store.Stacks());
    }

    [Fact]
    public void A_piece_counts_once_however_often_it_serves()
    {
        store.Add(TestItems.Charm, 2);

        Assert.Equal([3, 3], store.Stacks());
        Assert.Equal(2, store.GetItemNum(TestItems.Charm));
        Assert.True(store.IsHaveItem(TestItems.Charm, 2));
        Assert.False(store.IsHaveItem(TestItems.Charm, 3));

        store.RemoveItemTypeId(TestItems.Charm, 1);
        Assert.Equal([3], store.Stacks());
        store.RemoveItemTypeId(TestItems.Charm, 0);
        Assert.Equal([3], store.Stacks());
    }

    [Fact]
    public void Stacks_are_merged_and_used_up_from_the_first()
    {
        GSItem[] herbs = [store.Add(TestItems.Herb, 10), store.Add(TestItems.Herb, 10), store.Add(TestItems.Herb, 10)];
        foreach (var herb in herbs)
        {
            store.RemoveItem(herb, 6, false);
        }

        store.Stack();
        Assert.Equal([10, 2], store.Stacks());

        store.RemoveItemTypeId(TestItems.Herb, 11);
        Assert.Equal([1], store.Stacks());
    }

    [Fact]
    public void A_warehouse_has_the_room_of_its_largest_building()
    {
        store.AddSpaceSize(250);
        store.AddSpaceSize(40);
        Assert.Equal(250, store.maxSize);
        store.DelSpaceSize(250);
        Assert.Equal(100, store.maxSize);
        store.DelSpaceSize(100);
        store.DelSpaceSize(7);
        store.DelSpaceSize(40);
        Assert.Equal(0, store.maxSize);
    }

    [Fact]
    public void Members_part_with_their_items_unwillingly_and_only_within_the_family()
    {
        var actor = family.actors.First(it => it != family.ActorLeader);
        var other = family.world.forces.Values.First(it => it != family);
        var sword = actor.itemMgr.Add(TestItems.Sword);
        var loyalty = actor.loyalty;

        Move(sword, actor.id, 0, other.id);
        Assert.Equal(loyalty, actor.loyalty);
        Move(sword, actor.id, 0, family.id);
        Assert.Same(sword, store.GetBagItem(sword.id));
        Assert.Equal(loyalty - (int)((1 + actor.loyaltyDeduct / 10000f) * 100), actor.loyalty);

        var foreign = other.itemMgr.mapBag.Values.First();
        Move(foreign, 0, other.id, family.id);
        Assert.Null(store.GetBagItem(foreign.id));

        void Move(GSItem item, int srcActorId, int srcForceId, int destForceId) => GSItemMgr.MoveItemToOther(family,
            new C2S_ItemChangePos { itemId = item.id, srcActorId = srcActorId, srcForceId = srcForceId, destForceId = destForceId });
    }

    [Fact]
    public void Whatever_is_done_nothing_is_lost_or_doubled()
    {
        var random = new RandomSource(3);
        GSActor[] people = [.. family.actors.Take(3)];
        GSItemMgr[] stores = [store, .. people.Select(it => it.itemMgr)];
        int[] kinds = [TestItems.Herb, TestItems.Charm, TestItems.Sword, TestItems.Blade];
        store.Add(TestItems.Herb, 95);
        store.Add(TestItems.Charm, 10);
        store.Add(TestItems.Sword, 10);
        store.Add(TestItems.Blade, 5);
        var units = CountAll();
        var bornWith = CountLife();

        for (var i = 0; i < 20000; i++)
        {
            var from = stores[random.Next(stores.Length)];
            GSItem[] items = [.. from.mapBag.Values, .. from.mapEquip.Values];
            if (items.Length == 0)
            {
                continue;
            }

            var item = items[random.Next(items.Length)];
            var someone = people[random.Next(people.Length)];
            switch (random.Next(6))
            {
                case 0:
                    from.Stack();
                    break;
                case 1:
                    someone.Equip(item.id);
                    break;
                case 2:
                    someone.UnEquip(item.id);
                    break;
                case 3:
                    store.AwardItem(item.id, someone.id);
                    break;
                default:
                    from.MoveToOther(item, stores[random.Next(stores.Length)], random.Next(12));
                    break;
            }
        }

        Assert.Equal(units, CountAll());
        Assert.All(stores, AssertInOrder);
        GSItem[] all = [.. stores.SelectMany(it => it.mapBag.Values.Concat(it.mapEquip.Values))];
        Assert.Equal(all.Length, all.DistinctBy(item => item.id).Count());
        Assert.Equal(people.Sum(it => it.itemMgr.mapEquip.Values.Sum(item => item.itemTmplId == TestItems.Sword ? 50 : 0)),
            CountLife() - bornWith);

        int CountLife() => people.Sum(it => it.attMod[AttrShowType.attr_life]);

        int[] CountAll() => [.. kinds.Select(kind => stores.Sum(it =>
            it.GetItemNum(kind) + it.mapEquip.Values.Count(item => item.itemTmplId == kind)))];

        static void AssertInOrder(GSItemMgr it)
        {
            Assert.All(it.mapBag.Values, item => Assert.Equal((0, it.player?.id ?? 0, it.force?.id ?? 0),
                (item.pos, item.playerId, item.forceId)));
            Assert.Equal(it.mapEquip.Values.ToDictionary(item => (int)item.pos, item => item.id), it.equipPos);
        }
    }
}
