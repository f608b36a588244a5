namespace Cangming.World;

/// <summary>When a buff acts: the entry of a <see cref="BuffInfo"/>'s hp and mp that counts.</summary>
public enum EBuffEffectMode
{
    EBEM_Persist = 0,
    EBEM_Start = 1,     // it arrives, or is stacked
    EBEM_Inter = 2,     // each round of a fight
    EBEM_Finish = 3,
    EBEM_End = 4,
}
