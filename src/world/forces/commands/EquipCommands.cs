/*
 * Handles orders for equipment that lies either in the warehouse or with a member. FindStore picks
 * the item manager from actorId, and the order then runs on that manager. Spirit and upgrade
 * orders answer with an error code, while naming and developing send nothing from here.
 */
using vrel.game.item;

namespace Cangming.World;

/// <summary>Equipment that grows: its spirit, its grade and its name.</summary>
static class EquipCommands
{
    /// <summary>
    /// Answered when actorId is 1 or more but names no member, so that the window still gets a
    /// reply. It shares the error field with the codes of the item manager.
    /// </summary>
    private const int NoSuchActor = -1;

    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<C2S_EquipSpirit>("C2S_EquipSpirit", static (force, it) =>
        {
            var error = FindStore(force, it.actorId)?.EquipSpirit(it.itemId) ?? NoSuchActor;
            force.Send("S2C_EquipSpirit", new S2C_EquipSpirit { error = error });
        }),
        ForceCommand.Of<C2S_EquipUpgrade>("C2S_EquipUpgrade", static (force, it) =>
        {
            var error = FindStore(force, it.actorId)?.EquipUpgrade(it.itemId) ?? NoSuchActor;
            force.Send("S2C_EquipUpgrade", new S2C_EquipUpgrade { error = error });
        }),
        ForceCommand.Of<C2S_ChangeEquipName>("C2S_ChangeEquipName",
            static (force, it) => FindStore(force, it.actorId)?.ChangeEquipName(it.itemId, it.name)),
        ForceCommand.Of<C2S_EquipSpiritDevelop>("C2S_EquipSpiritDevelop",
            static (force, it) => FindStore(force, it.actorId)?.EquipSpriteDevelop(it.itemId, it.isDevelop)),
    ];

    // Without an actor: the warehouse.
    private static GSItemMgr? FindStore(GSForce force, int actorId) =>
        actorId < 1 ? force.itemMgr : force.FindActor(actorId)?.itemMgr;
}
