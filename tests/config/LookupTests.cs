/*
 * Checks lookups that work something out from table rows: world levels, realms, templates,
 * attribute names, manpower bands, battles, power levels and quest titles. Most tests load a few
 * rows through OneFile, then run several inputs through one lookup and compare the whole list of
 * answers, with 0 or null where nothing fits. Others set the fields of a single row directly.
 */
using Cangming.Config;

namespace Cangming.Tests.Config;

public sealed class LookupTests
{
    private readonly RandomSource random = new(7);

    [Fact]
    public void The_world_rises_with_the_years()
    {
        RoleState.LoadConfigs(new OneFile("""
            {"data":[{"id":1,"forPeopleWorldLv":[10]},{"id":2,"forPeopleWorldLv":[20]},{"id":3,"forPeopleWorldLv":[30]},{"id":31}]}
            """));

        // Year 25 has reached 10 and 20 but not 30, which gives level 2. Once the last threshold
        // is reached, the level is 30 and not 3.
        Assert.Equal([0, 1, 2, 30], new[] { 0, 10, 25, 30 }.Select(year => RoleState.GetWorldLevel(year, 0)));
        Assert.Null(RoleState.GetRealm(31));
        Assert.Null(RoleState.GetRealm(-1));
        Assert.NotNull(RoleState.Find(31));
    }

    [Fact]
    public void What_is_worked_out_follows_the_table()
    {
        RoleState.LoadConfigs(new OneFile("""{"data":[{"id":1,"life":80}]}"""));
        Assert.Equal(80, RoleState.GetRealm(1)!.life);

        // GetRealm must follow both ways of changing the table, adding rows and loading anew. An
        // answer remembered from the earlier rows would still say 80.
        RoleState.AddConfigsByJson("""{"data":[{"id":1,"life":90}]}""");
        Assert.Equal(90, RoleState.GetRealm(1)!.life);

        RoleState.LoadConfigs(new OneFile(null));
        Assert.Null(RoleState.GetRealm(1));
    }

    [Fact]
    public void People_are_drawn_for_the_realms_of_their_template()
    {
        // Row 1 covers realms 5 to 7, row 2 covers 6 and up, and row 3 never fits because its end
        // lies below its start. Row 2 has weight 0, so it loses to row 1 at realm 6 but is still
        // chosen at 8, where it stands alone. Realm 31 gets nothing although row 2 reaches to 40.
        UnitCreateTmpl.LoadConfigs(new OneFile("""
            {"data":[{"id":1,"state":5,"stateMax":7,"weight":3},{"id":2,"state":6,"stateMax":40},{"id":3,"state":5,"stateMax":-1,"weight":9}]}
            """));

        Assert.Equal([0, 1, 1, 1, 2, 2, 0], new[] { 4, 5, 6, 7, 8, 30, 31 }
            .Select(realm => UnitCreateTmpl.SelectUnitCreateTmpl(random, realm)?.id ?? 0));
        // This helper goes by the starting state alone: 6 finds row 2, while 7 finds nothing
        // though two rows span it.
        Assert.Equal([0, 2, 0, 0], new[] { 4, 6, 7, 64 }
            .Select(realm => UnitTmplHelper.SelectUnitCreateTmpl(random, realm)?.id ?? 0));
    }

    [Fact]
    public void An_attribute_without_a_row_has_a_plain_name()
    {
        // The first of two rows with the same id wins, unlike in a keyed table. Id 700 lies
        // outside the range of the lookup and must not upset it.
        UnitAttrTmpl.LoadConfigs(new OneFile("""{"data":[{"id":5,"name":"先"},{"id":5,"name":"后"},{"id":700}]}"""));

        Assert.Equal("先", UnitAttrConfig.GetAttrTmpl(5)!.name);
        Assert.Equal("属性99", UnitAttrConfig.GetAttrTmpl(99)!.name);
        Assert.Null(UnitAttrConfig.GetAttrTmpl(100));
    }

    /// <summary>
    /// Rules come in fours: first realm, last realm, a third number and a head count; an incomplete
    /// group at the end is dropped. Bands are sorted by first realm, and 1-10 is cut to 1-4 when
    /// the next starts at 5, but a gap is left open. The room is the sum of the head counts, 5 + 3
    /// = 8, and 1 when there are no rules, which keeps its reciprocal finite.
    /// </summary>
    public static TheoryData<int[], string, int> Bands => new()
    {
        { [1, 10, 2, 5, 5, 12, 1, 3], "1-4 5-12", 8 },
        { [4, 9, 1, 2, 3, 6, 1, 1], "3-3 4-9", 3 },
        { [1, 2, 0, 4, 5, 6, 0, 1, 7], "1-2 5-6", 5 },
        { [], "", 1 },
    };

    [Theory]
    [MemberData(nameof(Bands))]
    public void A_band_of_people_ends_where_the_next_begins(int[] rules, string bands, int room)
    {
        var island = new IslandTmpl { supplementManpower = rules };

        Assert.Equal(bands, string.Join(' ', island.SupplementConfigs.Select(band => $"{band.minRealm}-{band.maxRealm}")));
        Assert.Equal((room, 1f / room), (island.NpcMaxAllocateActorsNum, island.NpcMaxAllocateActorsNumRecip));
    }

    [Fact]
    public void A_relics_battles_go_by_step()
    {
        // The numbers come in threes: step, battle, weight. At step 3 battle 11 has weight 0, so
        // 13 is certain; step 2 has no battle and gives 0.
        var relic = new EntityTmpl { triggerBattles = [3, 11, 0, 4, 12, 5, 3, 13, 2] };

        Assert.Equal([0, 13, 12], new[] { 2, 3, 4 }.Select(relic.RandomSelectBattleId));
    }

    [Fact]
    public void A_power_has_the_first_level_above_it()
    {
        ForcesLvTmpl.LoadConfigs(new OneFile("""
            {"data":[{"powerValue":100,"forcesType0":"甲","forcesType1":"家甲"},{"powerValue":500,"forcesType0":"乙"}]}
            """));

        // The row must lie strictly above the power: 99 is still under 100, but 100 moves on to
        // the 500 row, and 500 has none left.
        Assert.Equal(["甲", "乙", null], new[] { 99, 100, 500 }.Select(power => ForcesLvTmpl.GetPowerLvDesc(0, power)));
        Assert.Equal("家甲", ForcesLvTmpl.GetPowerLvDesc(1, 0));
    }

    /// <summary>
    /// The progress of 7 is capped at the quest's number, so 5 shows 5/5. A number of 0 leaves the
    /// count out.
    /// </summary>
    [Theory]
    [InlineData(9, "收成(7/9)")]
    [InlineData(5, "收成(5/5)")]
    [InlineData(0, "收成")]
    public void A_quest_counts_up_to_its_end(int number, string title) =>
        Assert.Equal(title, new QuestTmpl { name = "收成", number = number }.GetTitle(7));
}
