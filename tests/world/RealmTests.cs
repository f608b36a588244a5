namespace Cangming.World.Tests;

public sealed class RealmTests
{
    private readonly GSWorld world = TestWorld.Create(difficulty: 1);
    private readonly GSActor actor;

    public RealmTests() => actor = world.Family().actors.Last();

    [Fact]
    public void Experience_is_spent_on_every_try_and_only_luck_raises_the_realm()
    {
        var realm = actor.realm;
        var need = RoleState.GetRealm(realm)!.exp;
        actor.ModAttModValue(AttrShowType.attr_level_prob, -20000);
        actor.RecalAttValue(false, false);
        actor.exp = need - 10;

        actor.AddExp(9);
        Assert.Equal((realm, need - 1), (actor.realm, actor.exp));
        actor.AddExp(4);
        Assert.Equal((realm, 3), (actor.realm, actor.exp));

        actor.ModAttModValue(AttrShowType.attr_level_prob, 40000);
        actor.RecalAttValue(false, false);
        actor.ChangeHP(-10);
        actor.AddExp(need);
        Assert.Equal((realm + 1, 3), (actor.realm, actor.exp));
        Assert.Equal(RoleState.GetRealm(realm + 1)!.life, actor.baseAtt[AttrShowType.attr_life]);
        Assert.Equal(actor.attValue[AttrShowType.attr_hp_max], actor.attValue[AttrShowType.attr_hp]);
    }

    [Fact]
    public void The_last_realm_caps_experience()
    {
        actor.ChangeRealmEffect(RoleState.kMaxRealm - actor.realm);
        var need = RoleState.GetRealm(RoleState.kMaxRealm)!.exp;

        actor.AddExp(need + 1000);

        Assert.Equal((RoleState.kMaxRealm, need), (actor.realm, actor.exp));
    }

    [Fact]
    public void The_familys_rolls_depend_on_the_person_alone()
    {
        int[] rolls = [.. Enumerable.Range(0, 5).Select(_ => actor.RandomBreakRealmValue())];

        var later = Twin(2);
        GSWorld.ran.Next(10);
        Assert.Equal(rolls[2..], Enumerable.Range(0, 3).Select(_ => later.RandomBreakRealmValue()));
    }

    [Theory]
    [InlineData(0, true)]       // no such trial
    [InlineData(900001, true)]  // nobody came
    [InlineData(900002, false)] // too strong
    public void A_weak_person_dies_in_a_trial_with_enemies_only(int trial, bool survives)
    {
        MonsterGroup.AddConfigsByJson("""
            {"data":[{"id":900001,"unitDescription":"影"},
            {"id":900002,"unitDescription":"魔","monsterId1":[1705],"pro1":10000}]}
            """);
        var row = RoleState.GetRealm(actor.realm)!;
        (var trials, row.needFighting) = (row.needFighting, [trial]);
        try
        {
            actor.ModAttModValue(AttrShowType.attr_level_prob, 20000);
            actor.RecalAttValue(false, false);
            var realm = actor.realm;

            actor.AddExp(row.exp);

            Assert.Equal((survives, !survives), (actor.realm == realm + 1, actor.IsDead));
        }
        finally
        {
            row.needFighting = trials;
        }
    }

    [Theory]
    [InlineData(-40, -39, 0, true)]
    [InlineData(40, 41, 30, true)]
    [InlineData(0, 1, 3, false)]
    public void Events_move_the_realm_within_its_bounds(int least, int bound, int expected, bool happens)
    {
        actor.ChangeRealmEffect(3 - actor.realm);
        actor.age = 20;
        var node = EventNode.Create(actor);

        Assert.Equal(happens, actor.ChangeRealmEvent(least, bound, node));

        Assert.Equal(expected, actor.realm);
        Assert.Equal(happens, node.strDic.ContainsKey("境界"));
    }

    /// <summary>What a quiet room adds to the chance is there inside and gone outside, as for one who was just loaded.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]      // rises before moving in
    [InlineData(0, 1)]      // rises in there
    [InlineData(2, -3)]
    [InlineData(0, 5)]      // beyond what the skills are for
    public void A_quiet_room_raises_the_chance_for_as_long_as_one_sits_there(int before, int inside)
    {
        const int QuietRoom = 20001;
        var home = actor.island!;
        Assert.Equal(0, home.CreateBuild(QuietRoom, 1, 1, false, true));
        var room = home.buildMgr.buildMap.Values.Last();
        actor.RemoveAllBuff(true);
        actor.ChangeRealmEffect(7 - actor.realm);
        actor.ChangeRealmEffect(before);

        room.SetTeamActor(actor.id, 0, false);
        Assert.True(actor.IsHaveBuff(BuildingInfo.Find(QuietRoom)!.buffAdd));
        actor.ChangeRealmEffect(inside);
        var sitting = AssertAsLoaded();
        room.CancelActor(actor);

        Assert.Equal(400, sitting - AssertAsLoaded());
    }

    [Fact]
    public void A_chance_that_is_spent_with_the_realm_does_not_come_back()
    {
        const int Pill = 1031;
        actor.ChangeRealmEffect(7 - actor.realm);
        actor.TryAddBuff(actor, Pill);
        actor.TryAddBuff(actor, Pill);
        AssertAsLoaded();

        actor.ChangeRealmEffect(1);

        Assert.False(actor.IsHaveBuff(Pill));
        AssertAsLoaded();
    }

    private int AssertAsLoaded()
    {
        var folder = Directory.CreateTempSubdirectory("realms").FullName;
        try
        {
            Assert.True(world.Save(folder));
            var chance = actor.attValue[AttrShowType.attr_level_prob];
            Assert.Equal(GSWorld.Load(folder, 0)!.FindActor(actor.id)!.attValue[AttrShowType.attr_level_prob], chance);
            return chance;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private GSActor Twin(int tries) =>
        new(world, actor.id, actor.tmplId, actor.name, actor.sex, 0, 0, 0, 0, 0)
        {
            force = actor.force,
            breakRealmRandomTimes = tries,
        };
}
