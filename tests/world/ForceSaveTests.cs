/*
 * Checks that the state of a family survives saving and loading, and that damage to it stays
 * contained. Save turns a force into bytes, New makes an empty force with the same id and
 * template, and Load fills one from the bytes. Comparing the bytes of a second save covers every
 * saved field at once, also those no test names.
 */
namespace Cangming.World.Tests;

public sealed class ForceSaveTests
{
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;

    public ForceSaveTests() => family = world.playerForce!;

    [Fact]
    public void A_family_comes_back_as_it_was()
    {
        // 60000 does not fit into a signed 16-bit number, so the ids must be stored wider or
        // unsigned.
        family.completeEvents.UnionWith([9, 4, 60000]);
        family.positionProduces[11].name = "扫地僧";
        family.itemAwards[11].items.AddRange([100001, 100001]);
        family.skillLearns[3].skills.Add(2001);
        family.sellUpItemMap[100002] = 5;
        family.meritShopMap[3] = 1;
        family.autoRecruitTalent[4] = false;
        family.autoProduceBuildLimit[8] = true;
        family.completeQuest.Add(1);
        var saved = Save(family);

        var loaded = Load(saved);

        Assert.Equal(saved, Save(loaded));
        Assert.Equal("扫地僧", loaded.positionProduces[11].name);
        Assert.Equal([4, 9, 60000], loaded.completeEvents.Order());
        Assert.Equal(family.money, loaded.money);
    }

    [Fact]
    public void A_damaged_block_costs_its_rest_and_not_what_follows()
    {
        var saved = Save(family);
        // Spoils everything from byte 60 on. The money lies before that and is still read, while
        // the rest of the block is given up.
        saved.AsSpan(60).Fill(0xFF);
        // The 42 stands for whatever follows the block. It is read correctly only if loading moves
        // to the end of the block even after failing inside it.
        var br = new ByteBuffer([.. saved, 42], 0, saved.Length + 1);
        var loaded = New();

        loaded.LoadVolatileData(br);

        Assert.Equal(42, br.ReadByte());
        Assert.Equal(family.money, loaded.money);
        Assert.EndsWith("势力*1", world.DescribeLosses());
    }

    private GSForce New() => new(world, family.id, family.tmpl, family.name, 0, null);

    private GSForce Load(byte[] saved)
    {
        var loaded = New();
        loaded.LoadVolatileData(new ByteBuffer(saved, 0, saved.Length));
        // The leader is set by hand, so that the loaded force has the same one when it is saved
        // again for the comparison.
        loaded.ActorLeader = family.ActorLeader;
        return loaded;
    }

    private static byte[] Save(GSForce force)
    {
        var bw = new ByteBuffer(65536, 4096);
        force.SaveVolatileData(bw);
        return [.. bw.GetReadableBuff()];
    }
}
