namespace Cangming.World.Tests;

public sealed class ItemSaveTests
{
    private readonly GSForce family = TestItems.CreateFamily();
    private readonly GSActor actor;

    public ItemSaveTests() => actor = family.actors[0];

    [Fact]
    public void A_bag_comes_back_as_it_was_but_for_what_the_game_no_longer_knows()
    {
        ItemTmpl.AddConfigsByJson("""{"data":[{"id":900041,"name":"旧","type":2,"state":[0,30],"superposition":9999}]}""");
        var bag = actor.itemMgr;
        bag.Add(TestItems.Herb, 12);
        bag.Add(900041, 9999);
        var sword = bag.Add(TestItems.Sword);
        (sword.spriteLv, sword.spriteExp, sword.spriteDevelop, sword.name) = (3, 70000, true, "听潮");
        sword.spriteAtt.Add(new AttEffect(AttrShowType.attr_life, 7));
        actor.Equip(sword.id);
        var saved = Encode(bag);
        ItemTmpl.configs.Remove(900041);

        var loaded = Decode(saved);

        Assert.Equal([10, 2], loaded.Stacks());
        var same = loaded.GetEquipedItem(1)!;
        Assert.Equal($"{sword.GetSnapData()}", $"{same.GetSnapData()}");
        Assert.Equal(57, loaded.player!.attMod[AttrShowType.attr_life]);

        ItemTmpl.AddConfigsByJson("""{"data":[{"id":900041,"name":"旧","type":2,"state":[0,30],"superposition":9999}]}""");
        Assert.Equal(saved, Encode(Decode(saved)));
    }

    [Fact]
    public void New_items_get_ids_above_those_loaded()
    {
        actor.itemMgr.AddItem(new GSItem(5_000_000, TestItems.Crown, ItemTmpl.Find(TestItems.Crown)!) { num = 1 });
        var saved = Encode(actor.itemMgr);
        Assert.Equal(2 + 31, saved.Length);

        Decode(saved);

        Assert.Equal(5_000_001, actor.itemMgr.Add(TestItems.Crown).id);
    }

    private static byte[] Encode(GSItemMgr items)
    {
        var buffer = new ByteBuffer(1024, 1024);
        items.EncodeAllItem(buffer);
        return [.. buffer.GetReadableBuff()];
    }

    private GSItemMgr Decode(byte[] saved)
    {
        var owner = new GSActor(family.world, actor.id, actor.tmplId, actor.name, actor.sex, 0, 0, 0, 0, 0);
        owner.itemMgr.DecodeAllItem(new ByteBuffer(saved, 0, saved.Length));
        return owner.itemMgr;
    }
}
