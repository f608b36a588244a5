namespace Cangming.World;

/// <summary>The conditions that a fighter can be in.</summary>
public enum EState
{
    ES_Dead = 0,
    ES_Dizzy = 1,
    ES_Tie = 2,
    ES_Spor = 3,
    ES_Invincible = 4,
    ES_Lurk = 5,
    ES_DisArm = 6,
    ES_NoSkill = 7,
    ES_Special = 8,
    ES_Feat = 9,
    ES_Combat = 10,
    ES_Occupied = 11,
    ES_Assault = 12,
    ES_Undying = 13,
    ES_Protect = 14,
    ES_End = 15,
}
