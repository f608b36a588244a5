namespace Cangming.World.Tests;

/// <summary>Fighters made to measure, and a few skills of the tests' own, so that the game's can change.</summary>
static class TestFighters
{
    public const int Strike = 990101;   // 150% and 50 more, on one enemy
    public const int Heal = 990201;     // gives one friend 30 life
    public const int Poison = 990301;   // takes 40 life in each of three rounds, once in a fight

    private static int lastId = 50000000;

    /// <summary>Somebody in realm 1 who never misses, with 100 life and no other strength than is given.</summary>
    public static GSActor AddFighter(this GSWorld world, int skill, params (int Index, int Value)[] attributes)
    {
        if (SkillInfo.Find(Strike) == null)
        {
            LoadSkills();   // another test may have brought the game's own tables back
        }

        var id = ++lastId;
        var actor = new GSActor(world, id, 0, $"试{id % 1000}", 1, 0, 0, 0, 0, 0);
        actor.InitAttValue();
        actor.attValue[AttrShowType.attr_wuli] = 0;
        actor.attValue[AttrShowType.attr_defense] = 0;
        actor.attValue[AttrShowType.attr_dodge] = 0;
        actor.attValue[AttrShowType.attr_crit] = 0;
        actor.attValue[AttrShowType.attr_hp] = actor.attValue[AttrShowType.attr_hp_max] = 100;
        foreach (var (index, value) in attributes)
        {
            actor.attValue[index] = value;
        }

        if (SkillInfo.Find(skill) is { } row)
        {
            actor.AddSkill(new GSSkill(row, id));
        }

        return actor;
    }

    private static void LoadSkills()
    {
        BuffInfo.AddConfigsByJson("""
            {"data":[{"id":990001,"name":"毒","roundTimes":3,"maxNum":1,"targetLimit":131,"targetAddStateLimit":7,"hp":[0,0,-40,0]}]}
            """);
        TriggerInfo.AddConfigsByJson("""{"data":[{"id":990001,"probability":10000,"eventType":1}]}""");
        SkillInfo.AddConfigsByJson("""
            {"data":[{"id":990101,"name":"击","skillCategory":2,"skillType":1,"damageType":1,"damegePro":[15000],"damegeValue":[50],
            "maxTarget":1,"skillDistance":2000,"targetLimit":128,"isForgotten":1},
            {"id":990201,"name":"愈","skillCategory":2,"skillType":1,"damageType":3,"damegePro":[0],"damegeValue":[30],
            "maxTarget":1,"skillDistance":2000,"targetLimit":2,"isForgotten":1},
            {"id":990301,"name":"毒","skillCategory":2,"skillType":1,"triggerId":[990001],"triggerBuff":[990001],"skillCd":200,
            "maxTarget":1,"skillDistance":2000,"targetLimit":128,"isForgotten":1}]}
            """);
    }
}
