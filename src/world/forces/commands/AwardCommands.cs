/*
 * Registers the routes that edit what the family awards by itself, passing the record's fields
 * straight to the sender's force; adding goes by itemId but removing by itemTypeId, so the two
 * take different ids.
 */
using vrel.game.item;

namespace Cangming.World;

/// <summary>What the family hands out by itself.</summary>
static class AwardCommands
{
    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<C2S_AddItemAwardItem>("C2S_AddItemAwardItem",
            static (force, it) => force.AddItemAwardItem(it.group, it.itemId)),
        ForceCommand.Of<C2S_RemoveItemAwardItem>("C2S_RemoveItemAwardItem",
            static (force, it) => force.RemoveItemAwardItem(it.group, it.itemTypeId)),
        ForceCommand.Of<C2S_ChangeItemAwardLimit>("C2S_ChangeItemAwardLimit", static (force, it) =>
            force.ChangeItemAwardLimit(it.group, it.lvLimit, it.rootLimit, it.positionLimit, it.timeLimit, it.itemType)),
    ];
}
