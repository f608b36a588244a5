/*
 * Maps the attribute numbers used by events to the state of a force, as a number for conditions
 * and as a text for messages. Reading covers several attributes, but writing reaches only the
 * mortals, and SetAttValue does that through AddAttValue.
 */
namespace Cangming.World;

/// <summary>What events know of a force.</summary>
partial class GSForce
{
    public const int kAttrType_actorLeaderId = 1;
    public const int kAttrType_homeCenterIslandId = 2;
    public const int kAttrType_mortalsCount = 3;
    public const int kAttrType_actorsCount = 4;
    public const int kAttrType_islandsCount = 5;
    public const int kAttrType_friendship = 6;      // with the other force of the event, in its conditions only

    /// <summary>
    /// Friendship gives 0 here like an unknown number, because it needs a second force;
    /// MatchAttrCondition answers it before coming here.
    /// </summary>
    public int GetAttrValue(int attType) => attType switch
    {
        kAttrType_actorLeaderId => actorLeaderId,
        kAttrType_homeCenterIslandId => homeCenterIslandId,
        kAttrType_mortalsCount => mortalsCount,
        kAttrType_actorsCount => actors.Count,
        kAttrType_islandsCount => islands.Count,
        _ => 0,
    };

    /// <summary>
    /// The leader and the home island appear by name instead of id, and as an empty text when there
    /// is none.
    /// </summary>
    public string GetAttrText(int attType) => attType switch
    {
        kAttrType_actorLeaderId => ActorLeader?.name ?? "",
        kAttrType_homeCenterIslandId => world.GetIslandName(homeCenterIslandId) ?? "",
        kAttrType_mortalsCount or kAttrType_actorsCount or kAttrType_islandsCount => GetAttrValue(attType).ToString(),
        _ => "",
    };

    /// <summary>Only the mortals can be changed.</summary>
    public void SetAttValue(int attType, int attVal) => AddAttValue(attType, attVal - mortalsCount);

    /// <inheritdoc cref="SetAttValue"/>
    public void AddAttValue(int attType, int attVal)
    {
        // SetAttValue arrives here with a difference: to set 500 when there are 480 mortals it
        // passes 20. For other attributes that difference means nothing and is dropped.
        if (attType == kAttrType_mortalsCount)
        {
            ChageMortalsCount(attVal);
        }
    }
}
