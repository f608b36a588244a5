namespace Cangming.World.Tests;

public sealed class TraitTests : IDisposable
{
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSActor actor;
    private readonly EventNode node;

    public TraitTests()
    {
        actor = world.Family().actors.Last();
        node = EventNode.Create(actor);
    }

    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void A_new_root_shares_its_strength_among_its_attributes()
    {
        foreach (var row in RoleSpiritRoot.configs.Values)
        {
            Assert.True(actor.ChangeRootEvent(row.id, 0, 0));
            Assert.Equal((row.spiritRootNum, row.sensitivitySum), (actor.rootAttr.Count, actor.rootAttr.Values.Sum()));
        }

        Assert.False(actor.ChangeRootEvent(9999, 0, 0));
    }

    [Fact]
    public void A_root_gains_and_loses_attributes_but_never_the_last()
    {
        var row = RoleSpiritRoot.configs.Values.First(it => it.spiritRootNum == 2);
        actor.ChangeRootEvent(row.id, 0, 0);
        int[] kinds = [.. actor.rootAttr.Keys];

        Assert.True(actor.ChangeRootEvent(0, 0, 1));
        Assert.Equal(kinds, actor.rootAttr.Keys.Take(2));
        Assert.Equal((3, row.sensitivitySum), (actor.rootAttr.Count, actor.rootAttr.Values.Sum()));
        Assert.True(actor.ChangeRootEvent(0, 0, -1));
        Assert.True(actor.ChangeRootEvent(0, 0, -1));
        Assert.False(actor.ChangeRootEvent(0, 0, -1));
        Assert.Equal(row.sensitivitySum, Assert.Single(actor.rootAttr.Values));
    }

    [Theory]
    [InlineData(5, 5)]
    [InlineData(6, 7)]
    public void Too_many_talents_make_room_for_new_ones(int limit, int expected)
    {
        RoleTalent.AddConfigsByJson($$"""{"data":[{{string.Join(',', Enumerable.Range(1, 5).Select(Talent))}}]}""");
        GiveOnly(900005, 900001, 900004, 900002, 900003);

        actor.ChangeTalentEvent(2, RoleTalent.configs.Values.First(it => it.typeValue > 0 && it.bloodId == 0).typeValue, limit, node);

        Assert.Equal(expected, actor.talents.Count);
        Assert.Equal(limit == 6, actor.ExistedTalent(900001) && actor.ExistedTalent(900002));
        Assert.True(actor.ExistedTalent(900003));
        Assert.Equal(string.Join('、', actor.talents.TakeLast(2).Select(it => it.name)), node.strDic["天赋名称"]);

        static string Talent(int n) => $$"""{"id":{{900000 + n}},"name":"天{{n}}","spiritRootId":-1,"qualificationValue":{{n}}}""";
    }

    [Theory]
    [InlineData(0, 900001, 0, 0)]
    [InlineData(1, 900002, 0, 30)]
    [InlineData(2, 900001, 900002, 20)]
    [InlineData(2, 900002, 900001, 10)]     // lacks the one that would change
    public void Another_character_tells_at_once(int way, int character, int other, int attack)
    {
        RoleAttributeUp.AddConfigsByJson("""
            {"data":[{"id":900001,"attributeType":[6],"attributeValue":[10]},{"id":900002,"attributeType":[6],"attributeValue":[20]}]}
            """);
        CharacterTmpl.AddConfigsByJson("""{"data":[{"id":900001,"attrValueId":900001},{"id":900002,"attrValueId":900002}]}""");
        var before = actor.attValue[AttrShowType.attr_wuli];
        actor.AddCharacter(900001);

        actor.ChangeCharacterEvent(way, character, other);

        Assert.Equal(before + attack, actor.attValue[AttrShowType.attr_wuli]);
    }

    [Fact]
    public void Pure_blood_brings_its_talents_one_by_one()
    {
        var blood = RoleTalent.configs.Values.First(it => it.bloodId > 0).bloodId;
        actor.bloods.Clear();
        actor.bloodTalents.Clear();
        var purity = GAMECFG.Instance.bloodTalentValue * 2;

        actor.ChangeBloods(blood, purity);
        Assert.Equal(1, actor.GetBloodTalentNum(blood));
        actor.ChangeBloods(blood, -1);
        Assert.Equal(1, actor.GetBloodTalentNum(blood));
        for (var i = 0; i < 3; i++)
        {
            actor.ChangeBloods(blood, 1);
        }

        Assert.InRange(actor.GetBloodTalentNum(blood), 1, 2);
        actor.bloods[blood] = 0;
        Assert.False(actor.ChangeBloodEvent(1, 5, 6, node));
        Assert.True(actor.ChangeBloodEvent(2, 5, 6, node));
        Assert.Equal((5, "5"), (actor.bloods[blood], node.strDic["血脉纯度"]));
    }

    [Fact]
    public void Children_inherit_at_most_five_bloodlines()
    {
        OrderedDictionary<int, int> father = [], mother = [], child = [];
        for (var i = 1; i <= 8; i++)
        {
            father[i] = 100 + i;
            mother[i] = 100;
        }

        father[9] = 1;
        GSActor.SetBloodsFromParent(father, mother, child);

        Assert.Equal(5, child.Count);
        Assert.DoesNotContain(9, child.Keys);
        Assert.All(child, it => Assert.InRange(it.Value, father[it.Key] / 2 + 50, father[it.Key] * 3 / 2 + 150));
    }

    [Fact]
    public void Nobody_has_a_character_twice()
    {
        var held = actor.characters[0];
        var other = CharacterTmpl.configs.Values.First(it => !actor.characters.Contains(it));
        var count = actor.characters.Count;

        actor.ChangeCharacterEvent(1, held.id, 0);
        actor.ChangeCharacterEvent(1, other.id, 0);
        actor.ChangeCharacterEvent(2, other.id, held.id);

        Assert.Equal(count, actor.characters.Count);
        Assert.Distinct(actor.characters);
    }

    private void GiveOnly(params int[] talentIds)
    {
        while (actor.talents.Count > 0)
        {
            actor.DelTalent(actor.talents[0]);
        }

        Assert.All(talentIds, it => Assert.NotNull(actor.AddTalent(it)));
    }
}
