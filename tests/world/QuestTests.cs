using vrel.game.quest;

namespace Cangming.World.Tests;

public sealed class QuestTests
{
    private const short GreenLamps = 100;
    private const short LostStar = 135;

    [Theory]
    [InlineData(GSQuest.QET_CreateBuild, 5001, 5001, 0, 1)]
    [InlineData(GSQuest.QET_CreateBuild, 5001, 5002, 0, 0)]
    [InlineData(GSQuest.QET_ForceActor, 0, 12, 0, 12)]
    [InlineData(GSQuest.QET_ForceActor, 0, 99999, 0, short.MaxValue)]
    [InlineData(GSQuest.QET_ShopBuy, 0, 7, 0, 7)]
    [InlineData(GSQuest.QET_PlunderIsland, 0, 0, 0, 1)]
    [InlineData(GSQuest.QET_IslandNum, -1, 42, 0, 1)]
    [InlineData(GSQuest.QET_IslandNum, 41, 42, 0, 0)]
    [InlineData(GSQuest.QET_UseItem, 100001, 100001, 3, 3)]
    [InlineData(GSQuest.QET_EquipItem, 0, 4, 0, 4)]
    public void Each_kind_counts_its_own_thing(int type, int parameter, int value, int value2, int expected)
    {
        var quest = new GSQuest(new QuestTmpl { id = 1, type = type, parameter = parameter });
        quest.Check(type == 1 ? 2 : 1, value, value2);
        Assert.Equal(0, quest.num);

        quest.Check(type, value, value2);

        Assert.Equal(expected, quest.num);
    }

    [Fact]
    public void The_chain_leads_from_the_first_quest_to_its_end()
    {
        var world = TestWorld.Create();
        var family = world.playerForce!;
        var window = new TestWindow(world);
        Assert.Equal(1, window.One<S2C_AddQuest>("S2C_AddQuest").quest.id);

        while (family.curQuest.Count > 0)
        {
            var quest = Assert.Single(family.curQuest.Values);
            quest.num = (short)(quest.proto.number - 1);
            window.Ask("C2S_CompleteQuest", new C2S_CompleteQuest { id = quest.id });
            Assert.Same(quest, family.GetQuest(quest.id));

            quest.num++;
            window.Ask("C2S_CompleteQuest", new C2S_CompleteQuest { id = quest.id });
            Assert.Equal(quest.id, family.completeQuest[^1]);
        }

        window.One<S2C_DeleteQuest>("S2C_DeleteQuest");
        family.AcceptQuest(1);
        Assert.Empty(family.curQuest);
    }

    [Fact]
    public void What_a_family_has_done_in_another_order_is_passed_over()
    {
        var family = TestWorld.Create().playerForce!;
        var first = family.curQuest[1];
        var second = QuestTmpl.Find(first.proto.nextQuest)!;
        var third = QuestTmpl.Find(second.nextQuest)!;
        family.completeQuest.AddRange([(short)third.id, (short)second.id]);
        first.num = (short)first.proto.number;

        family.CompleteQuest(first.id);
        Assert.Equal([(short)third.nextQuest], family.curQuest.Keys);

        // An earlier version came to a halt here.
        family.curQuest.Clear();
        family.OnLoadFinish();
        Assert.Equal([(short)third.nextQuest], family.curQuest.Keys);
    }

    /// <summary>Earlier chains ended with steps that take centuries.</summary>
    [Theory]
    [InlineData(33, GreenLamps)]
    [InlineData(34, GreenLamps)]
    [InlineData(36, GreenLamps)]
    [InlineData(37, GreenLamps)]
    [InlineData(128, LostStar)]
    [InlineData(129, LostStar)]
    public void Who_waits_at_the_end_of_an_earlier_chain_goes_on_at_once(short waiting, short next)
    {
        var family = TestWorld.Create().playerForce!;
        family.completeQuest.AddRange([1, 31]);
        family.curQuest.Clear();
        family.AcceptQuest(waiting);
        family.CompleteQuest(waiting);
        Assert.Equal([next], family.curQuest.Keys);

        family.curQuest.Clear();
        family.OnLoadFinish();
        Assert.Equal([next], family.curQuest.Keys);
    }

    /// <summary>The chains of earlier versions, in their order.</summary>
    [Theory]
    [InlineData(new short[]
    {
        1, 2, 3, 4, 5, 6, 7, 8, 38, 46, 47, 13, 14, 9, 10, 21, 16, 17, 39, 49, 40, 15, 23, 51, 18, 11, 12, 19, 20, 52, 54, 56, 58,
        25, 92, 24, 57, 84, 93, 60, 61, 63, 26, 64, 28, 27, 81, 66, 69, 68, 73, 72, 71, 74, 65, 80, 76, 75, 32, 77, 30, 78, 91, 79,
        82, 83, 85, 86, 87, 88, 90, 89, 31, 33, 34, 35, 36, 37,
    })]
    [InlineData(new short[]
    {
        1, 2, 3, 4, 5, 6, 7, 8, 38, 46, 47, 13, 14, 9, 10, 21, 16, 17, 39, 49, 40, 15, 23, 51, 18, 11, 12, 19, 20, 52, 54, 56, 58,
        25, 92, 24, 57, 84, 93, 60, 61, 63, 26, 64, 41, 53, 95, 94, 66, 69, 27, 81, 65, 67, 68, 43, 97, 96, 72, 70, 71, 59, 80, 75,
        77, 76, 99, 98, 87, 88, 90, 78, 91, 79, 82, 85, 86, 83, 31, 100, 102, 103, 104, 134, 106, 105, 107, 108, 109, 110, 111, 112,
        113, 114, 115, 116, 117, 118, 119, 120, 121, 126, 122, 101, 131, 132, 123, 124, 125, 133, 127, 128, 129, 130,
    })]
    public void From_any_place_of_an_earlier_chain_there_is_a_next_quest(short[] chain)
    {
        var family = TestWorld.Create().playerForce!;
        for (var place = 0; place < chain.Length; place++)
        {
            family.completeQuest.Clear();
            family.completeQuest.AddRange(chain.Take(place));
            family.curQuest.Clear();
            family.AcceptQuest(chain[place]);
            var quest = Assert.Single(family.curQuest.Values);
            quest.num = (short)Math.Max(quest.num, quest.proto.number);
            family.CompleteQuest(quest.id);

            Assert.DoesNotContain(Assert.Single(family.curQuest.Keys), chain.Take(place + 1));
        }
    }

    /// <summary>Earlier chains paid a fortune for them.</summary>
    [Theory]
    [InlineData(155)]
    [InlineData(163)]
    public void The_two_greatest_realms_pay_no_second_fortune(short id)
    {
        var family = TestWorld.Create().playerForce!;
        var before = family.money;
        family.AcceptQuest(id);
        family.GetQuest(id)!.num = short.MaxValue;
        family.CompleteQuest(id);
        Assert.Contains(id, family.completeQuest);
        Assert.InRange(family.money - before, 0, 10_000);
    }

    [Fact]
    public void Who_came_to_the_end_of_an_earlier_chain_goes_on_when_the_family_is_loaded()
    {
        const short BurntPorridge = 130;
        var family = TestWorld.Create().playerForce!;
        family.completeQuest.AddRange([1, 127, 128, 129, BurntPorridge]);
        family.curQuest.Clear();
        family.OnLoadFinish();
        Assert.Equal([LostStar], family.curQuest.Keys);
    }
}
