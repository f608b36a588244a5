namespace Cangming.World.Tests;

public sealed class ProfessionTests : IDisposable
{
    private readonly GSActor actor = TestItems.CreateFamily().actors[0];

    public ProfessionTests()
    {
        LifeProfessionInfo.configs.Clear();
        LifeProfessionInfo.AddConfigsByJson("""
            {"data":[{"id":3000,"lifeExe":100,"lifemakingId":[7,8],"lifemakingPro":[500],"lifemakingExpId":[7],"lifemakingExpValue":[2500]},
            {"id":3001,"lifeExe":50,"lifeMakeId":7,"needState":5},{"id":3002,"lifeExe":90}]}
            """);
    }

    public void Dispose() => TestWorld.LoadTables();

    [Theory]
    [InlineData(3500, 3000)]
    [InlineData(5999, 5000)]
    [InlineData(999, 0)]
    [InlineData(6000, 0)]
    [InlineData(-3000, 0)]
    public void Any_level_names_the_profession(int id, int own) => Assert.Equal(own, actor.GetProduceProfessionId(id));

    [Fact]
    public void A_masterpiece_raises_the_profession_when_experience_and_realm_suffice()
    {
        actor.realm = 4;
        Assert.Equal((3000, 90), Work(90, 8, true));
        Assert.Equal((3001, 0), Work(90, 8, false));
        Assert.Equal((3001, 50), Work(90, 7, true));
        actor.realm = 5;
        Assert.Equal((3001, 50), Work(1, 8, true));
        Assert.Equal((3001, 50), Work(1, 7, false));
        Assert.Equal((3002, 0), Work(1, 7, true));
        Assert.Equal((3002, 90), Work(int.MaxValue, 7, true));

        (int, int) Work(int exp, int produceId, bool sucess)
        {
            actor.AddProduceProfessionExp(3000, exp, produceId, sucess);
            return (actor.GetProduceProfessionId(3000), actor.GetProduceProfessionExp(3000));
        }
    }

    [Fact]
    public void Profession_talents_and_skills_add_up()
    {
        actor.talents.Clear();
        actor.talents.Add(new RoleTalent { lifemakingId = [5, 7], lifemakingPro = [1, 30], lifemakingExpId = [7], lifemakingExpValue = [500] });
        var skill = new SkillInfo { id = 990501, skillCategory = SkillDefine.ST_Gongfa, lifemakingId = [7], lifemakingPro = [4] };
        actor.AddSkill(new GSSkill(skill, actor.id));

        var recipe = new MakingItemInfo { id = 7, addProfession = 3000 };
        Assert.Equal(534, actor.GetProduceProbEffect(recipe));
        Assert.Equal(0.3f, actor.GetProduceExpEffectProb(recipe));
        Assert.Equal(0, actor.GetProduceProbEffect(new MakingItemInfo { id = 8, addProfession = 3000 }));
    }
}
