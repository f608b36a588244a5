namespace Cangming.World;

/// <summary>The numbers of the occasions on which events can happen.</summary>
partial class EventProc
{
    public const int kTrigType_Actor_PassTime = 1;
    public const int kTrigType_Actor_BreakSucess = 2;
    public const int kTrigType_Actor_BreakFailed = 3;
    public const int kTrigType_Actor_Born = 4;
    public const int kTrigType_Actor_ExcessDying = 5;
    public const int kTrigType_Actor_Dying = 6;
    public const int kTrigType_Actor_Battle_Win = 7;
    public const int kTrigType_Actor_Battle_Lose = 8;
    public const int kTrigType_Actor_Dead = 9;
    public const int kTrigType_Actor_Age_Change = 10;
    public const int kTrigType_Actor_Loyalty_Change = 11;
    public const int kTrigType_Actor_PassTime_10Y = 12;
    public const int kTrigType_Actor_PassTime_30Y = 13;
    public const int kTrigType_Actor_PracticeErrorDying = 14;
    public const int kTrigType_Actor_DisasterDying = 15;
    public const int kTrigType_Actor_BreakFailedDead = 16;
    public const int kTrigType_Actor_BattleLoseDead = 17;
    public const int kTrigType_Actor_Reborn = 19;
    public const int kTrigType_Actor_PetEgg = 20;

    public const int kTrigType_World_PassTime = 101;
    public const int kTrigType_World_Create = 102;
    public const int kTrigType_World_Resume = 103;
    public const int kTrigType_World_Disaster_Start = 104;
    public const int kTrigType_World_Disaster_End = 105;
    public const int kTrigType_World_Uncharted_Open = 106;
    public const int kTrigType_World_Uncharted_Close = 107;

    public const int kTrigType_Force_PassTime = 201;
    public const int kTrigType_Force_Create = 202;
    public const int kTrigType_Force_Finish = 203;
    public const int kTrigType_Force_Leader_Change = 204;
    public const int kTrigType_Force_MortalsCount_Change = 205;
    public const int kTrigType_Force_New_Actor_Awake = 206;
    public const int kTrigType_Force_New_Actor_Born = 207;
    public const int kTrigType_Force_PassTime_10Y = 212;
    public const int kTrigType_Force_PassTime_30Y = 213;
    public const int kTrigType_Force_GetAdReward0 = 214;
    public const int kTrigType_Force_GetAdReward1 = 215;
    public const int kTrigType_Force_GetAdReward2 = 216;
    public const int kTrigType_Force_GetAdReward3 = 217;
    public const int kTrigType_Force_GetAdReward4 = 218;
    public const int kTrigType_Force_GetAdReward5 = 219;
    public const int kTrigType_Force_Friendship_Changed = 220;
    public const int kTrigType_Force_Home_Taken = 221;
    public const int kTrigType_Force_Home_Overrun = 222;

    public const int kTrigType_Island_PassTime = 301;
    public const int kTrigType_Island_Attacked_By_Monster = 302;
    public const int kTrigType_Island_Attacked_By_Force = 303;
    public const int kTrigType_Island_Attacked_By_Island = 304;
    public const int kTrigType_Island_PassTime_10Y = 312;
    public const int kTrigType_Island_PassTime_30Y = 313;
    public const int kTrigType_Island_NewActorAdd = 314;
    public const int kTrigType_Island_Invade = 315;

    /// <summary>Never raised: what follows upon other events.</summary>
    public const int kTrigType_Next_event = 999;
}
