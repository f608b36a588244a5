/*
 * Checks how an actor learns skills, practises them, gains levels and loses them again. Each test
 * gets a fresh fighter without skills, and the constructor adds rows in which nextSkillId links
 * two levels of one skill. The field initializer runs before the constructor body, so AddFighter
 * has already seen to it that the fight skills named in activationSkillId exist. A skill is either
 * learnt over time, through LearnSkill and UpdateSkillExp, or given at once by TryAddSkill or
 * AddSkill.
 */
namespace Cangming.World.Tests;

public sealed class SkillTests
{
    private const int Method = 990501;      // two levels; brings a fight skill, and another one at its second
    private const int Study = 990601;       // for women only

    private readonly GSActor actor = TestWorld.Create().AddFighter(0);

    public SkillTests() => SkillInfo.AddConfigsByJson("""
        {"data":[{"id":990501,"skillCategory":1,"nextSkillId":990502,"skillExp":200,"activationSkillId":[990101],"skillScore":300,
        "isForgotten":1,"breakState":[1,10],"breakStatePro":150},
        {"id":990502,"skillCategory":1,"skillExp":50,"activationSkillId":[990101,990201],"skillScore":310,"isForgotten":1,
        "breakState":[1,10],"breakStatePro":250},
        {"id":990601,"skillCategory":1,"nextSkillId":990602,"skillExp":100,"sex":2,"skillScore":500},
        {"id":990602,"skillCategory":1,"skillExp":900,"skillScore":510},
        {"id":990701,"skillCategory":1,"nextSkillId":990702,"skillExp":100,"beforeSkillId":990502},
        {"id":990702,"skillCategory":1,"skillExp":900}]}
        """);

    [Fact]
    public void Practice_is_shared_between_the_major_skill_and_the_others()
    {
        var gain = RoleState.GetRealm(1)!.skillAddExp;
        // The 80 here and the 20 below let the full gain through: the three shares checked next
        // add up to ten tenths. The skill added first becomes the major one and takes six, and the
        // other two split the remaining four.
        actor.attValue[AttrShowType.attr_wuxin] = 80;
        actor.ModSkillExpSpeed(20);
        GSSkill[] skills = [.. new[] { Method, Study, 990701 }.Select(id => new GSSkill(SkillInfo.Find(id)!, actor.id))];
        foreach (var skill in skills)
        {
            actor.AddSkill(skill);
        }

        actor.UpdateSkillExp();
        Assert.Equal([gain * 6 / 10, gain * 2 / 10, gain * 2 / 10], skills.Select(skill => skill.exp));

        actor.SkillChangeState(skills[2].GetId(), GSSkill.ESST_Major);
        Assert.Equal((skills[2].GetId(), 2, GSSkill.ESST_Minor), (actor.majorSkillId, actor.minorSkillNum, skills[0].state));

        actor.SkillChangeState(skills[2].GetId(), GSSkill.ESST_Stop);
        // State 77 doesn't exist and must leave the skill stopped. With no major skill left, the
        // two minor ones share the gain equally: 6 + 5 = 11 tenths and 2 + 5 = 7 tenths, while the
        // stopped one keeps its 2.
        actor.SkillChangeState(skills[2].GetId(), 77);
        actor.UpdateSkillExp();
        Assert.Equal([gain * 11 / 10, gain * 7 / 10, gain * 2 / 10], skills.Select(skill => skill.exp));
    }

    [Fact]
    public void A_new_level_brings_its_gifts_and_the_last_one_ends_the_practice()
    {
        var chance = actor.attMod[AttrShowType.attr_level_prob];
        Assert.True(actor.TryAddSkill(Method));
        Assert.Equal([TestFighters.Strike], actor.fightSkillList.Select(skill => skill.typeId));
        Assert.Equal(chance + 150, actor.attMod[AttrShowType.attr_level_prob]);

        // The level changes at 50, the skillExp of the next row, and not at the 200 of the current
        // one.
        Assert.False(actor.ChangeSkillExp(actor.GetSkillFromTypeId(Method)!, 49));
        Assert.True(actor.ChangeSkillExp(actor.GetSkillFromTypeId(Method)!, 1));
        // Both rows name Strike, yet it must not be added twice.
        Assert.Equal([TestFighters.Strike, TestFighters.Heal], actor.fightSkillList.Select(skill => skill.typeId));
        Assert.Equal((0, true), (actor.majorSkillId, actor.GetSkillFromTypeId(Method)!.IsStop()));
        // The new level's 250 replaces the 150 of the old one; the two don't add up to 400.
        Assert.Equal(chance + 250, actor.attMod[AttrShowType.attr_level_prob]);

        // Skills are removed by type id without its last two digits: 990501 and 990502 both give
        // 9905, so the call works at either level.
        actor.RemoveSkill(Method / 100);
        Assert.Empty(actor.mapSkill);
        Assert.Empty(actor.fightSkillList);
        Assert.Equal(chance, actor.attMod[AttrShowType.attr_level_prob]);
    }

    [Fact]
    public void What_the_window_was_told_stays_as_it_was()
    {
        actor.TryAddSkill(Method);
        var told = Assert.Single(actor.GetSnapData().GetSkills(false), it => it.typeId == Method);

        actor.ChangeSkillExp(actor.GetSkillFromTypeId(Method)!, 10);

        Assert.Equal(10, actor.GetSnapData().GetSkills(false)!.First(it => it.typeId == Method).exp);
        // The earlier snapshot must hold its own copy of the value, or the gain of 10 would show
        // up in it too.
        Assert.Equal(0, told.exp);
    }

    [Fact]
    public void What_cannot_be_learnt_says_why()
    {
        // 1 means an unknown skill, 7 the wrong sex, and 9 that the skill named in beforeSkillId
        // is missing.
        Assert.Equal((1, 7, 9), (actor.CanLearnSkill(1, true), actor.CanLearnSkill(Study, true), actor.CanLearnSkill(990701, true)));

        actor.LearnSkill(Method);
        // 3 means that the skill is being learnt already; passing false leaves that check out.
        Assert.Equal((3, 0), (actor.CanLearnSkill(Method, true), actor.CanLearnSkill(Method, false)));

        actor.attValue[AttrShowType.attr_wuxin] = 100;
        actor.UpdateSkillExp();
        Assert.False(actor.IsHaveSkill(Method));
        actor.UpdateSkillExp();
        // 2 means that the skill is already owned. Having just learnt Method is enough for 990701,
        // even though its row names the second level, 990502.
        Assert.Equal((0, 2, 0), (actor.learnSkillTypeId, actor.CanLearnSkill(Method, true), actor.CanLearnSkill(990701, true)));

        // Starts at 1 because Method already fills one place. The ids are 100 apart so that each
        // one counts as a separate skill, not as a level of another.
        for (var i = 1; i < GSConstants.MaxGongfaSkill; i++)
        {
            actor.AddSkill(new GSSkill(new SkillInfo { id = 990800 + i * 100, skillCategory = SkillDefine.ST_Gongfa }, actor.id));
        }

        Assert.Equal(10, actor.CanLearnSkill(990701, true));
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(31, false)]
    public void Some_skills_wait_for_the_last_breath(int life, bool canUse)
    {
        var row = new SkillInfo { id = 991001, skillCategory = SkillDefine.ST_Fight, skillType = SkillDefine.ST_Active, hpValueRelease = 30 };
        actor.AddSkill(new GSSkill(row, actor.id));
        // AddFighter sets the maximum to 100, so 30 is both the points and the percentage left.
        // The limit itself still allows the skill.
        actor.attValue[AttrShowType.attr_hp] = life;
        Assert.Equal(canUse, actor.GetCanUseSkill() != null);
    }
}
