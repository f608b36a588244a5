namespace Cangming.Config;

/// <summary>What the numbers of a skill's row mean.</summary>
public static class SkillDefine
{
    // skillType
    public const int ST_Active = 1;
    public const int ST_Passive = 2;

    // skillCategory
    public const int ST_Gongfa = 1;
    public const int ST_Fight = 2;

    // damageType
    public const int SDT_Attack = 1;
    public const int SDT_Magic = 2;
    public const int SDT_Pure = 3;
}
