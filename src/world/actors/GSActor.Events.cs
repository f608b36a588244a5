using vrel.game.evt;

namespace Cangming.World;

/// <summary>What happens to actors.</summary>
partial class GSActor
{
    private const string ShowActorEvent = "GS.ShowActorEvent";

    /// <summary>An event may have waited until the actor was dead, turned away, or overrun with its island.</summary>
    private bool IsGone => IsDead || world.FindActor(id) != this;

    public int GetTriggerProbabilityAdd(EventTmpl e) =>
        EventAttributes.ProbabilityAdd(e, this, static (actor, index) => actor.GetAttValue(index));

    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) =>
        (!IsGone || IsHatching(context.eventTmpl)) && eventFunctions.Run(this, funcType, param1, param2, param3, context);

    public bool OnExecuteEvent(EventNode context)
    {
        var tmpl = context.eventTmpl!;
        if (!IsOfForceType(tmpl) || (IsGone && HasEffect(tmpl) && !IsHatching(tmpl)))
        {
            return false;
        }

        var startForce = force;
        var isShown = isAttention;
        EventAttributes.Reward(tmpl, this,
            static (actor, index, value) => actor.SetAttValue(index, value),
            static (actor, index, value) => actor.ModAttValue(index, value));
        if (tmpl.rewardTalent != 0 && !TryRewardTalent(tmpl.rewardTalent, context))
        {
            isShown = false;
        }

        if (!world.TryChangeVars(tmpl) || !eventFunctions.RunAll(this, context))
        {
            return false;
        }

        // The family mourns its own, not those who still waited at the gate and had no island.
        if ((IsDead ? island != null : isShown || force != startForce) && !string.IsNullOrWhiteSpace(tmpl.desc))
        {
            ShowEvent(context, startForce);
        }

        RememberEvent(tmpl);
        return true;
    }

    public string EscapeValue(string v) => v switch
    {
        "name" => Link,
        "spouseName" => spouse != 0 && world.GetActorName(spouse) is { } spouseName ? LinkTo(spouse, spouseName) : "神秘人",
        _ => EventTools.EscapeValue(v, world, index => GetAttValue(index).ToString()),
    };

    /// <summary>Tells the actor's force a text that belongs to no event.</summary>
    public void PushEventMessage(string overrideMessage) =>
        force?.Send(ShowActorEvent, new ActorEventData { eventId = 0, actorId = 0, overrideDesc = overrideMessage });

    /// <inheritdoc cref="PushEventMessage(string)"/>
    public void PushEventMessage(string head, string overrideMessage) => PushEventMessage(overrideMessage);

    /// <summary>The name as texts hold it: a click on it leads to the actor.</summary>
    internal string Link => LinkTo(id, name);

    private static string LinkTo(int actorId, string actorName) => $"<link=actor:{actorId}>{actorName}</link>";

    /// <summary>What does nothing but tell, like the stories of a death, may happen to those who are gone.</summary>
    private static bool HasEffect(EventTmpl tmpl) =>
        tmpl.rewardAttr.Length > 0 || tmpl.rewardTalent != 0 || tmpl.execFunc.Length > 0;

    /// <summary>A pet belongs to the family, which has raised it, whatever became of its keeper.</summary>
    private static bool IsHatching(EventTmpl? tmpl) => tmpl?.execFunc is [0, _, 3, _];

    private bool TryRewardTalent(int talentId, EventNode context)
    {
        if (AddTalent(talentId) is not { } talent)
        {
            return false;
        }

        context.strDic["天赋奖励"] = talent.name;
        PutTalents(syncData);
        RecalAttValue(false, true);
        return true;
    }

    // Of those who leave or join the family in an event, the family hears too.
    private void ShowEvent(EventNode context, GSForce? startForce)
    {
        if ((startForce?.channel ?? force?.channel) is { } channel)
        {
            var tmpl = context.eventTmpl!;
            channel.Send(ShowActorEvent, new ActorEventData
            {
                eventId = tmpl.id,
                actorId = id,
                overrideDesc = EventTools.Format(tmpl.desc, context),
            });
        }
    }

    private void RememberEvent(EventTmpl tmpl)
    {
        if (tmpl.onlyTrigOnce != 0 && completeEvents.Add(tmpl.eventGroupId))
        {
            PutCompleteEvents(syncData);
        }
    }
}
