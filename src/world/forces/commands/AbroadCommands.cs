using vrel.game.contest;
using vrel.game.foreign;

namespace Cangming.World;

/// <summary>Explorations, expeditions, relics, contests and other forces.</summary>
static class AbroadCommands
{
    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<C2S_ChangeExploreActor>("C2S_ChangeExploreActor", static (force, it) => force.SetExploreActor(it.id, it.index)),
        ForceCommand.Of<C2S_ChangeExploreId>("C2S_ChangeExploreId", static (force, it) => force.SetExploreId(it.id)),
        ForceCommand.Of("C2S_StartExplore", static force => force.StartExplore()),
        ForceCommand.Of<C2S_ChangeAuotExplore>("C2S_ChangeAuotExplore", static (force, it) => force.SetAutoExplore(it.auto)),
        ForceCommand.Of<C2S_StartExpedition>("C2S_StartExpedition", static (force, it) => force.world.RecvStartExpedition(force, it)),
        ForceCommand.Of<C2S_CancelExpedition>("C2S_CancelExpedition", static (force, it) => force.world.CancelExpedition(force, it.id)),
        ForceCommand.Of<C2S_StartFight>("C2S_StartFight", static (force, it) => GSFightMgr.TestFight(force, it.islandId)),
        ForceCommand.Of<C2S_DeleteFightMail>("C2S_DeleteFightMail", static (force, it) => force.DelFightMail(it.id)),
        ForceCommand.Of<C2S_LookFightMail>("C2S_LookFightMail", static (force, it) => force.LookFightMail(it.id)),
        ForceCommand.Of<EntityRelicStartExplore>("GS.StartExploreRelic",
            static (force, it) => force.world.GetEntity(it.relicEntityId)?.StartRelicExplore(it)),
        ForceCommand.Of<EntityRelicStopExplore>("GS.StopExploreRelic",
            static (force, it) => force.world.GetEntity(it.relicEntityId)?.StopRelicExplore()),
        ForceCommand.Of<C2S_ChangeJionContest>("C2S_ChangeJionContest",
            static (force, it) => force.world.contestMgr.ChangeJionContest(force, it.id, it.state)),
        ForceCommand.Of("GS.GetFriendShipData", static force =>
        {
            if (force.channel != null)
            {
                force.Send("GS.FriendShipData", force.GetFriendShipData());
            }
        }),
        ForceCommand.Of<C2S_ForeignGift>("C2S_ForeignGift", static (force, it) => force.ForeignGift(it.foceId, it.actorId, it.money)),
        ForceCommand.Of<C2S_ForeignMarry>("C2S_ForeignMarry", static (force, it) => force.ForeignMarry(it.foceId, it.actorId, it.marryId)),
    ];
}
