namespace Cangming.World.Tests;

public sealed class ActorSaveTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("people").FullName;
    private readonly GSWorld world;

    public ActorSaveTests()
    {
        // People who live for years would take up what other tests have added.
        TestWorld.LoadTables();
        world = TestWorld.Create();
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Everybody_comes_back_as_they_were()
    {
        world.Family();
        world.PassYears(30);
        Assert.True(world.Save(folder));
        var loaded = GSWorld.Load(folder, 0)!;

        var people = world.actors.Where(it => !it.IsDead).ToDictionary(it => it.id);
        Assert.Equal(people.Keys.Order(), loaded.actors.Select(it => it.id).Order());
        Assert.All(loaded.actors, it => Assert.Equal(Describe(people[it.id]), Describe(it)));
        Assert.All(loaded.actors, it => Assert.Equal(Encode(people[it.id]), Encode(it)));

        // What buildings do for people is not saved, and comes after the rest.
        static string Describe(GSActor it)
        {
            var data = it.GetSnapData();
            data.buffs.Sort((a, b) => a.tmplId.CompareTo(b.tmplId));
            return $"{data}";
        }
    }

    [Fact]
    public void A_lasting_buff_goes_on_without_beginning_again()
    {
        RoleAttributeUp.AddConfigsByJson("""{"data":[{"id":900001,"attributeType":[6],"attributeValue":[10]}]}""");
        BuffInfo.AddConfigsByJson("""
            {"data":[{"id":900001,"time":40,"maxNum":3,"targetLimit":3,"isStorageBuff":1,"continuousAttribute":900001,"hp":[0,-10,0,0]},
            {"id":900002,"time":40,"targetLimit":3}]}
            """);
        var actor = world.playerForce!.ActorLeader!;
        actor.TryAddBuff(actor, 900002);
        actor.TryAddBuff(actor, 900001);
        actor.TryAddBuff(actor, 900001);
        world.SetWorldStartTime(world.nowWorldTime + 5);

        var same = Reload(actor);

        Assert.Equal([900001], same.mapBuff.Keys.Where(static it => it >= 900001));
        Assert.Equal((2, 40), (same.GetBuff(900001)!.warpTimes, same.GetBuff(900001)!.endTime));
        Assert.Equal(actor.attValue, same.attValue);
    }

    [Fact]
    public void A_journey_goes_on_where_it_was()
    {
        var actor = world.playerForce!.ActorLeader!;
        var (x, z) = (actor.x, actor.z);
        actor.StartMoveBehaviour(x + 20, z - 10, "离开", 10);
        for (var i = 0; i < 4; i++)
        {
            actor.mBehaviour!.OnUpdate(actor);
        }

        var same = Reload(actor);

        Assert.Equal((x + 8, z - 4, GSConstants.EAST_Dispatch), (same.x, same.z, same.state));
        for (var i = 0; i < 5; i++)
        {
            Assert.False(same.mBehaviour!.OnUpdate(same));
        }

        Assert.True(same.mBehaviour!.OnUpdate(same));
        Assert.Equal((x + 20, z - 10), (same.x, same.z));
    }

    [Fact]
    public void What_cannot_be_read_costs_nobody_else_their_life()
    {
        GSActor[] family = [.. world.Family(3).actors];
        var saved = new ByteBuffer(1024, 1024);
        foreach (var actor in family)
        {
            actor.SaveData(saved);
        }

        byte[] bytes = [.. saved.GetReadableBuff()];
        var items = Encode(family[0]).Length - 60;
        bytes.AsSpan(items, 40).Fill(0x7F);
        var br = new ByteBuffer(bytes, 0, bytes.Length);

        Assert.Equal(family.Select(it => it.name), family.Select(_ => GSActor.LoadData(br, world)!.name));
        Assert.Equal(0, br.GetReadableBuff().Count);
    }

    private GSActor Reload(GSActor actor)
    {
        var bytes = Encode(actor);
        var same = GSActor.LoadData(new ByteBuffer(bytes, 0, bytes.Length), world)!;
        same.OnLoadFinish();
        return same;
    }

    private static byte[] Encode(GSActor actor)
    {
        var buffer = new ByteBuffer(1024, 1024);
        actor.SaveData(buffer);
        return [.. buffer.GetReadableBuff()];
    }
}
