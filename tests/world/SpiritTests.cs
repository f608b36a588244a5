/*
 * Checks how a worn sword gets a spirit, how the spirit grows, and how both carry over into a
 * better form. The constructor leaves only two spirit levels, so level 2 is the last, and puts the
 * sword on a member who isn't the leader and whose bag is separate from the family's warehouse.
 * EquipSpirit wakes the spirit, UpdateSpiritDevelopExp feeds it and EquipUpgrade changes the form;
 * the first and last return 0 on success and a reason code otherwise. Dispose loads the shared
 * tables again.
 */
namespace Cangming.World.Tests;

public sealed class SpiritTests : IDisposable
{
    private readonly GSForce family = TestItems.CreateFamily();
    private readonly GSActor actor;
    private readonly GSItemMgr bag;
    private readonly GSItem sword;

    public SpiritTests()
    {
        EquipSpiritualTmpl.configs.Clear();
        EquipSpiritualTmpl.AddConfigsByJson("""
            {"data":[{"id":1,"exp":100,"costItem":[900001],"costNum":[3],"addValue":[900001]},
            {"id":2,"exp":200,"costItem":[900001],"costNum":[5],"addValue":[900001]}]}
            """);
        EquipPromoteTmpl.AddConfigsByJson("""
            {"data":[{"id":900004,"costItem":[900001],"costNum":[4],"equipLv":2,"needLifeLv":2002}]}
            """);
        actor = family.actors.First(it => it != family.ActorLeader);
        bag = actor.itemMgr;
        sword = bag.Add(TestItems.Sword);
        actor.Equip(sword.id);
    }

    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void The_window_learns_that_a_spirit_develops_once_it_is_worn()
    {
        var other = bag.Add(TestItems.Blade);
        other.spriteLv = 1;
        // Opened only after the blade is in the bag, so that its arrival isn't among the messages.
        var window = new TestWindow(family.world);
        actor.Equip(other.id);

        var told = window.One<ItemData>("GS.AddItem");
        Assert.Equal((other.id, true, other.pos), (told.id, told.spriteDevelop, told.pos));
    }

    [Fact]
    public void A_spirit_grows_while_it_is_worn_and_its_materials_are_there()
    {
        var life = actor.GetLife();
        actor.attValue[AttrShowType.attr_sprite_exp] = 60;
        Assert.Equal(21, bag.EquipSpirit(sword.id));

        // Partly here and partly there is not enough.
        bag.Add(TestItems.Herb, 2);
        family.itemMgr.Add(TestItems.Herb, 1);
        Assert.Equal(21, bag.EquipSpirit(sword.id));
        family.itemMgr.Add(TestItems.Herb, 2);
        Assert.Equal(0, bag.EquipSpirit(sword.id));
        Assert.Equal(20, bag.EquipSpirit(sword.id));
        // The 3 herbs came from the warehouse alone, and the bag keeps its 2. Code 20 above means
        // that the sword already has a spirit.
        Assert.Equal((2, 0, life + 50), (bag.GetItemNum(TestItems.Herb), family.itemMgr.GetItemNum(TestItems.Herb), actor.GetLife()));

        Grow(3);
        // Nothing grows yet: the sword was put on before it had a spirit, so development has to be
        // switched on by hand.
        Assert.Equal((1, 0), (sword.spriteLv, sword.spriteExp));
        bag.EquipSpriteDevelop(sword.id, true);
        Grow(3);
        // Three periods at 60 would make 180, but experience stops at the level's 100 until the 5
        // herbs for level 2 are there. The bag has 2, and the 3 added next complete them.
        Assert.Equal((1, 100), (sword.spriteLv, sword.spriteExp));
        bag.Add(TestItems.Herb, 3);
        Grow(1);
        Assert.Equal((2, 0, life + 100), (sword.spriteLv, sword.spriteExp, actor.GetLife()));
        Grow(9);
        // Level 2 is the last, so experience fills up to its 200 and stays.
        Assert.Equal((2, 200), (sword.spriteLv, sword.spriteExp));

        void Grow(int periods)
        {
            for (var i = 0; i < periods; i++)
            {
                actor.attValue[AttrShowType.attr_sprite_exp] = 60;
                bag.UpdateSpiritDevelopExp();
            }
        }
    }

    [Fact]
    public void A_better_form_keeps_the_spirit()
    {
        var life = actor.GetLife();
        bag.Add(TestItems.Herb, 6);
        bag.EquipSpirit(sword.id);
        bag.ChangeEquipName(sword.id, "一二三四五六七八");
        bag.ChangeEquipName(sword.id, "一二三四五六七");

        // One condition is met at a time. 21 means too few herbs, since EquipSpirit took 3 of the
        // 6 and 4 are needed; 23 a spirit below level 2; and 24 the missing profession level 2002.
        Assert.Equal(21, bag.EquipUpgrade(sword.id));
        bag.Add(TestItems.Herb, 1);
        Assert.Equal(23, bag.EquipUpgrade(sword.id));
        sword.spriteLv = 2;
        Assert.Equal(24, bag.EquipUpgrade(sword.id));
        actor.produceProfessionId[1] = 2002;
        // The refusals must not have used up any herbs.
        Assert.Equal(4, bag.GetItemNum(TestItems.Herb));
        Assert.Equal(0, bag.EquipUpgrade(sword.id));

        var blade = bag.GetEquipedItem(1)!;
        Assert.Equal((sword.id, TestItems.Blade, (byte)2, "一二三四五六七"), (blade.id, blade.itemTmplId, blade.spriteLv, blade.name));
        Assert.Equal([new AttEffect(AttrShowType.attr_life, 50)], blade.spriteAtt);
        Assert.Equal([new AttEffect(AttrShowType.attr_life, 100000060)], blade.att);
        Assert.Equal(0, bag.GetItemNum(TestItems.Herb));
        // life was read before the spirit added its 50, so for this sum to hold, giving up the old
        // form must take away just as much.
        Assert.Equal(actor.baseAtt[AttrShowType.attr_life] * 60 / 10000 + life, actor.GetLife());
        // 22 means that there is no better form to go to.
        Assert.Equal(22, bag.EquipUpgrade(sword.id));
    }
}
