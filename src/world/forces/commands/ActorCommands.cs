using vrel.game.actor;
using vrel.game.produce;

namespace Cangming.World;

/// <summary>Single members, and a look at anybody else.</summary>
static class ActorCommands
{
    public static readonly ForceCommand[] All =
    [
        ForceCommand.OfActor<ActorAttention>("GS.AttentionActor", static it => it.actorId,
            static (actor, it) => actor.SetAttention(it.attention)),
        ForceCommand.OfActor<C2S_ActorChangePosition>("C2S_ActorChangePosition", static it => it.actorId,
            static (actor, it) => actor.ChangePosition(it.position)),
        ForceCommand.OfActor<C2S_ActorAutoProfessionLvUp>("C2S_ActorAutoProfessionLvUp", static it => it.actorId,
            static (actor, it) => actor.SetAutoProfessionLvUp(it.auto)),
        ForceCommand.Of<C2S_LookActor>("C2S_LookActor", Look),
        ForceCommand.Of<C2S_ChangeName>("C2S_ChangeName", ChangeName),
    ];

    private static void Look(GSForce force, C2S_LookActor request)
    {
        var actor = force.world.FindActor(request.actorId);
        if (actor != null)
        {
            force.PushActorData(actor);
            force.Send("S2C_LookActor", new S2C_LookActor { actorId = request.actorId });
        }

        // Rankings, reports and open lists still name them.
        if (actor is not { IsDead: false })
        {
            force.PushShowTip("此人已不在世间。");
        }
        else if (actor.force == null)
        {
            force.PushShowTip("此人如今四海为家，一时找不着。");
        }
    }

    private static void ChangeName(GSForce force, C2S_ChangeName request)
    {
        if (request.name is { Length: > 0 and <= SaveBlock.LongestName })
        {
            force.world.FindActor(request.actorId)?.ChangeName(request.name);
        }
    }
}
