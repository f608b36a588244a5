namespace Cangming.Config;

/// <summary>Numbers that the world, the tables and the window share.</summary>
public static class GSConstants
{
    public const string STR_Ok = "确定";
    public const string STR_Cancel = "取消";

    // Types of items.
    public const int IT_Medicine = 1;
    public const int IT_Material = 2;
    public const int IT_Equip = 3;
    public const int IT_Symbol = 4;
    public const int IT_Unite = 5;
    public const int IT_Gongfu = 6;
    public const int IT_Pet = 7;
    public const int IT_Plant = 8;
    public const int IT_Other = 9;

    // Child types of items.
    public const int ICT_LvUp = 1;
    public const int ICT_PlantWater = 2;

    // Where equipment is worn. People dress themselves up to EEP_MaxPos.
    public const int EEP_RightHand = 1;
    public const int EEP_Body = 2;
    public const int EEP_Head = 3;
    public const int EEP_Feet = 4;
    public const int EEP_Jewelry = 5;
    public const int EEP_Magic = 6;
    public const int EEP_Unite = 7;
    public const int EEP_Symbol = 8;
    public const int EEP_Symbol2 = 9;
    public const int EEP_Symbo3 = 10;
    public const int EEP_MaxPos = 5;

    // What a person does. From the start to the end of building work: the kind of the building.
    public const int EAST_IDLE = 0;
    public const int EAST_BuildWorkStart = 1;
    public const int EAST_BuildWorkLife = 22;
    public const int EAST_BuildWorkReborn = 24;
    public const int EAST_BuildWorkEnd = 99;
    public const int EAST_Explore = 100;
    public const int EAST_ExpeditionFight = 101;
    public const int EAST_Dispatch = 102;

    public const int MaxItemAwardGroup = 12;
    public const int MaxItemAwardNum = 10;

    /// <summary>A building changed by rising a level.</summary>
    public const int EBCT_LevelUp = 1;

    public const int MaxSkillLearn = 10;
    public const int MaxSkillLearnGroup = 12;

    /// <summary>Reiki that a stone buys.</summary>
    public const int MoneyChangeReiki = 100;

    // What a message is about.
    public const int SMT_Force = 0;
    public const int SMT_Island = 1;
    public const int SMT_Actor = 2;
    public const int SMT_Produce = 4;

    public const int MaxGongfaSkill = 5;
    public const int MaxFightSkill = 15;

    public const int ES_Man = 1;
    public const int ES_Woman = 2;

    // Kinds of actors.
    public const int EAT_Role = 1;
    public const int EAT_Monster = 2;
    public const int EAT_Pet = 3;

    /// <summary>The first realm of each tier; tier n ends before entry n.</summary>
    public static ReadOnlySpan<byte> RealmStatrLevels => [0, 11, 15, 19, 23, 100];
}
