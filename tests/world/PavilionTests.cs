namespace Cangming.World.Tests;

public sealed class PavilionTests
{
    private readonly GSForce family = TestWorld.Create().playerForce!;
    private readonly GSActor member;

    public PavilionTests()
    {
        SkillInfo.AddConfigsByJson("""
            {"data":[{"id":992001,"skillCategory":1,"skillExp":100,"skillScore":300,"isForgotten":1},
            {"id":992101,"skillCategory":1,"skillExp":100,"skillScore":500},
            {"id":992201,"skillCategory":1,"skillExp":100,"skillScore":500},
            {"id":992301,"skillCategory":1,"skillExp":100,"skillScore":900,"skillState":30}]}
            """);
        member = family.world.AddFighter(0);
    }

    [Theory]
    [InlineData(2, 0, 0, 0, 14, true)]
    [InlineData(2, 0, 0, 0, 15, false)]
    [InlineData(2, 0, 0, 0, 10, false)]
    [InlineData(7, 0, 0, 0, 15, true)]
    [InlineData(0, 1, 0, 0, 1, false)]
    [InlineData(0, 2, 0, 0, 1, true)]
    [InlineData(0, 0, 3, 0, 1, false)]
    [InlineData(0, 0, 0, 4, 1, false)]
    public void A_group_is_for_those_who_meet_its_conditions(int lv, byte status, byte root, byte position, int realm, bool applies)
    {
        member.realm = realm;
        var group = new GSSkillLearn { lvLimit = lv, statusLimit = status, rootLimit = root, positionLimit = position };
        Assert.Equal(applies, group.AppliesTo(member));
    }

    [Fact]
    public void The_first_of_the_best_skills_is_learnt()
    {
        family.skillLearns[1].skills.AddRange([992001, 992301, 992101, 992201]);
        family.TryLearnSkill(member);
        Assert.Equal(992101, member.learnSkillTypeId);
    }

    [Fact]
    public void A_weak_skill_goes_for_a_better_one_when_all_are_mastered()
    {
        family.skillLearns[0].skills.Add(992101);
        member.AddSkill(new GSSkill(SkillInfo.Find(992001)!, member.id));
        for (var i = 1; i < GSConstants.MaxGongfaSkill; i++)
        {
            var row = new SkillInfo { id = 993001 + i * 100, skillCategory = SkillDefine.ST_Gongfa, skillScore = 400 };
            member.AddSkill(new GSSkill(row, member.id));
        }

        member.SkillChangeLock(9920, true);
        family.TryChangeSkill(member);
        Assert.Equal((true, 992101), (member.IsHaveSkill(992001), member.learnSkillTypeId));

        member.RemoveLearnSkill();
        member.SkillChangeLock(9920, false);
        family.TryChangeSkill(member);
        Assert.Equal((false, 992101), (member.IsHaveSkill(992001), member.learnSkillTypeId));
    }
}
