namespace Cangming.World;

/// <summary>What a buff can do besides changing values.</summary>
public enum EBuffEffectType
{
    EBET_Dizzy = 1,
    EBET_Tie = 2,
    EBET_NoSkill = 3,
    EBET_RemoveDebuff = 4,
}
