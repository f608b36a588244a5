/*
 * Names the values of two separate columns, each counted from 1. A number has meaning only
 * together with its column: 2 is ETEE_Hit as an eventType but ETST_HPHigher as a stateType.
 */
namespace Cangming.Config;

/// <summary>What the numbers of a fight trigger's row mean.</summary>
public static class TriggerDefine
{
    // eventType
    public const int ETEE_Use = 1;
    public const int ETEE_Hit = 2;

    // stateType
    public const int ETST_HPLower = 1;
    public const int ETST_HPHigher = 2;
    public const int ETST_MPLower = 3;
    public const int ETST_MPHigher = 4;
    public const int ETST_RageLower = 5;
    public const int ETST_RageHigher = 6;
    public const int ETST_TeammateHPLower = 7;
    public const int ETST_TeammateMPLower = 8;
    public const int ETST_SelfHaveBuff = 9;
    public const int ETST_TargetHaveBuff = 10;
    public const int ETST_EnduranceLower = 11;
    public const int ETST_EnduranceHigher = 12;
    public const int ETST_Distance = 13;
    public const int ETST_SelfHaveState = 14;
    public const int ETST_TargetHaveState = 15;
    /// <summary>
    /// The target's pair stands apart from ETST_HPLower and ETST_HPHigher, so the Lower and Higher
    /// conditions do not form one unbroken range.
    /// </summary>
    public const int ETST_TargetHPLower = 16;
    public const int ETST_TargetHPHigher = 17;
    public const int ETST_USE_SKILL = 18;
    public const int ETST_HP_Change = 19;
    public const int ETST_USING_SKILL = 20;
    public const int ETST_TargetType = 21;
}
