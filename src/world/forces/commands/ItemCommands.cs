/*
 * Routes orders about items to the warehouse or to a member. Equipping and unequipping need a
 * member and go through OfActor, whereas using an item and switching automatic equipment also work
 * without one, so Use and ChangeAutoEquip choose the target by actorId. Moving, awarding and
 * stacking are left to the item manager.
 */
using vrel.game.actor;

namespace Cangming.World;

/// <summary>Items of the warehouse and of members.</summary>
static class ItemCommands
{
    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<C2S_UseItem>("C2S_UseItem", Use),
        ForceCommand.OfActor<C2S_EquipUp>("C2S_EquipUp", static it => it.actorId, static (actor, it) => actor.Equip(it.itemId)),
        ForceCommand.OfActor<C2S_UnEquip>("C2S_UnEquip", static it => it.actorId, static (actor, it) => actor.UnEquip(it.itemId)),
        ForceCommand.Of<C2S_ItemChangePos>("C2S_ItemChangePos", GSItemMgr.MoveItemToOther),
        ForceCommand.Of<C2S_ItemAward>("C2S_ItemAward", static (force, it) => force.itemMgr.AwardItem(it.itemId, it.actorId)),
        ForceCommand.Of("C2S_ItemStack", static force => force.itemMgr.Stack()),
        ForceCommand.Of<C2S_ActorChangeAutoEquip>("C2S_ActorChangeAutoEquip", ChangeAutoEquip),
    ];

    private static void Use(GSForce force, C2S_UseItem request)
    {
        // An actorId of 0 or less means the warehouse, where the item is used with no actor. From
        // 1 upwards the member uses it, and an id that is not found does nothing.
        if (request.actorId < 1)
        {
            force.itemMgr.UseItem(force.itemMgr.GetBagItem(request.itemId), null, request.num, false);
        }
        else
        {
            force.FindActor(request.actorId)?.UseItem(request.itemId, request.num);
        }
    }

    private static void ChangeAutoEquip(GSForce force, C2S_ActorChangeAutoEquip request)
    {
        // The same split as in Use: below 1 the switch is the force's own, otherwise it belongs to
        // that one member.
        if (request.actorId < 1)
        {
            force.ChangeAutoEquip(request.auto);
        }
        else
        {
            force.FindActor(request.actorId)?.ChangeAutoEquip(request.auto);
        }
    }
}
