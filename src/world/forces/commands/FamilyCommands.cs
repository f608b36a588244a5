/*
 * Handles the orders that touch the family as a whole, from the choice of the next leader to
 * marriage and expulsion. Marry and KickOut check their conditions first and change the actors
 * only when these hold, reporting refusals in a message box. Quests and ranks pass straight on to
 * the force or the world, and watched adverts go to AdvertRewards.Grant.
 */
using vrel.game.evt;
using vrel.game.quest;
using vrel.game.rank;

namespace Cangming.World;

/// <summary>What concerns the family as a whole: succession, marriages, expulsions, quests, its chronicle and its rank.</summary>
static class FamilyCommands
{
    /// <summary>
    /// Having exactly 5000 is enough, since Marry refuses only a smaller sum.
    /// </summary>
    internal const int MarriageCost = 5000;

    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<ForceSettingData>("GS.SettingForce", ChangeSettings),
        ForceCommand.Of<AssignMarriage>("GS.AssignMarriage", Marry),
        ForceCommand.Of<ActorKickOut>("GS.KickOutActor", KickOut),
        ForceCommand.Of<C2S_CompleteQuest>("C2S_CompleteQuest", static (force, it) => force.CompleteQuest(it.id)),
        ForceCommand.Of("GS.GetForceLogData", SendLog),
        ForceCommand.Of<C2S_GetRankList>("C2S_GetRankList", static (force, it) => force.world.rankMgr.GetRankList(force, it.type)),
        ForceCommand.Of<C2S_AdvertReward>("C2S_AdvertReward", AdvertRewards.Grant),
    ];

    private static void ChangeSettings(GSForce force, ForceSettingData request)
    {
        // Without the flag the field was not sent, and applying it anyway would overwrite the
        // chosen heir with a default id.
        if (request.CheckMaskFlag(ForceSettingData._FLAG_NEXTLEADERID))
        {
            force.SetNextActorLeaderId(request.nextLeaderId);
        }
    }

    private static void Marry(GSForce force, AssignMarriage request)
    {
        // The pattern fails both for an actor that is not found and for one that already has a
        // spouse, so one message covers these cases, a pairing of someone with themselves and
        // close kin.
        if (force.FindActor(request.man) is not { spouse: 0 } man || force.FindActor(request.women) is not { spouse: 0 } woman
            || man == woman || GSForce.AreCloseKin(man, woman))
        {
            ShowMessageBox(force, 1, "指婚失败,不满足条件!");
            return;
        }

        if (force.money < MarriageCost)
        {
            ShowMessageBox(force, 1, "金币不足,无法指婚!");
            return;
        }

        // Both checks are done by now, so a refusal costs no money. The spouse is set on both
        // sides, because the check above reads each actor's own field.
        force.DecreaseMoney(MarriageCost);
        man.SetSpouse(woman.id);
        woman.SetSpouse(man.id);

        // A paused world tells nothing more, and the window would offer them to another house.
        man.SendSyncActorData();
        woman.SendSyncActorData();
        var text = $"{man.name}和{woman.name}在家族的见证下,结成了道侣!";
        force.Send("GS.ShowActorEvent", new ActorEventData { overrideDesc = text });
        ShowMessageBox(force, 0, text);
    }

    private static void KickOut(GSForce force, ActorKickOut request)
    {
        if (force.FindActor(request.actorId) is not { } actor)
        {
            ShowMessageBox(force, 1, "未找到角色,无法逐出!");
        }
        else if (actor.state != GSConstants.EAST_IDLE)
        {
            ShowMessageBox(force, 1, "角色处于忙碌中,无法逐出!");
        }
        else
        {
            // Reached only by an idle actor. It leaves its island first, while it still belongs to
            // the force.
            actor.SetIsland(null);
            actor.SetForce(null);
        }
    }

    private static void SendLog(GSForce force)
    {
        // The log is a single one, kept by the world for the player's force, so other forces get
        // no answer, and neither does a force without a channel.
        if (force is { isPlayerForce: true, channel: not null })
        {
            force.Send("GS.ForceLogData", force.world.playerForceLogData.CopyForSend());
        }
    }

    /// <summary>
    /// Code 1 goes with the refusals in this class and 0 with the completed marriage.
    /// </summary>
    private static void ShowMessageBox(GSForce force, int code, string info) =>
        force.Send("GS.ShowMessageBox", new Result(code, info));
}
