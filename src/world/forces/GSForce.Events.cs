/*
 * Decides whether an event may happen to a force and carries it out. MatchEventCondition checks
 * the force's history, its kind, its attributes and the world's variables; OnExecuteEvent then
 * applies rewards, variables and functions, tells the player and records the event. The two share
 * completeEvents, which bars an event marked onlyTrigOnce from matching again.
 */
using vrel.game.evt;

namespace Cangming.World;

/// <summary>What happens to forces.</summary>
partial class GSForce
{
    // Which forces an event is for.
    public const byte kTriggerForceType_All = 0;
    public const byte kTriggerForceType_Player = 1;
    public const byte kTriggerForceType_Npc = 2;
    /// <summary>
    /// Fits only a call without a force, so it never passes MatchEventCondition, which hands in
    /// this one.
    /// </summary>
    public const byte kTriggerForceType_None = 3;
    /// <summary>
    /// Needs some force, whereas All also accepts null.
    /// </summary>
    public const byte kTriggerForceType_Any = 4;
    public const byte kTriggerForceType_GoodNpc = 5;
    public const byte kTriggerForceType_EvilNpc = 6;

    /// <summary>Whether events for that kind of force may happen to this one, or to nobody's.</summary>
    public static bool IsMathTriggerForceType(GSForce? f, int triggerForceType) => triggerForceType switch
    {
        kTriggerForceType_All => true,
        kTriggerForceType_Player => f is { isPlayerForce: true },
        kTriggerForceType_Npc => f is { isPlayerForce: false },
        kTriggerForceType_None => f == null,
        kTriggerForceType_Any => f != null,
        kTriggerForceType_GoodNpc => f is { isPlayerForce: false, tmpl.IsEvil: false },
        kTriggerForceType_EvilNpc => f is { isPlayerForce: false, tmpl.IsEvil: true },
        _ => false,
    };

    /// <summary>
    /// Mortals count by full hundreds, so 250 of them give 2; other attributes count as they are.
    /// </summary>
    public int GetTriggerProbabilityAdd(EventTmpl e) => EventAttributes.ProbabilityAdd(e, this,
        static (force, type) => type == kAttrType_mortalsCount ? force.mortalsCount / 100 : force.GetAttrValue(type));

    public bool MatchEventCondition(EventTmpl e, EventNode? context) =>
        (e.onlyTrigOnce == 0 || !completeEvents.Contains(e.id))
        && IsMathTriggerForceType(this, e.triggerForceType)
        && MatchAttrCondition(e, context)
        && world.MatchVarCondition(e);

    /// <summary>
    /// Friendship is taken with the other force of the context, or with id 0 when there is no
    /// context.
    /// </summary>
    public bool MatchAttrCondition(EventTmpl e, EventNode? context) =>
        EventAttributes.Match(e, (force: this, context), static (it, type) => type == kAttrType_friendship
            ? it.force.GetForcesFriendship(it.context?.otherForceId ?? 0)
            : it.force.GetAttrValue(type));

    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) =>
        eventFunctions.Run(this, funcType, param1, param2, param3, context);

    /// <summary>
    /// False means that the variables or a function failed. The attribute rewards come first and
    /// are not taken back then.
    /// </summary>
    public bool OnExecuteEvent(EventNode context)
    {
        // The context must carry its event; null is not handled here.
        var tmpl = context.eventTmpl!;
        EventAttributes.Reward(tmpl, this,
            static (force, type, value) => force.SetAttValue(type, value),
            static (force, type, value) => force.AddAttValue(type, value));
        // The functions run only once the variables have been changed.
        if (!world.TryChangeVars(tmpl) || !eventFunctions.RunAll(this, context))
        {
            return false;
        }

        // Comes after the functions because they may set the context's other force, and the
        // context goes into the text. Without a window the text is not built at all.
        if (channel != null && !string.IsNullOrWhiteSpace(tmpl.desc))
        {
            PushEventMessage(tmpl, EventTools.Format(tmpl.desc, context));
        }

        // Reached only on success, so a one-time event that failed can match again.
        if (tmpl.onlyTrigOnce != 0)
        {
            completeEvents.Add(tmpl.id);
        }

        return true;
    }

    /// <summary>
    /// The word "name" gives this force's own name; the rest goes to EventTools, with GetAttrText
    /// to look up attributes.
    /// </summary>
    public string EscapeValue(string v) => v == "name" ? name : EventTools.EscapeValue(v, world, GetAttrText);

    /// <summary>Tells the player; without an event, a text of its own.</summary>
    public void PushEventMessage(EventTmpl? tmpl, string overrideDesc) =>
        channel?.Send("GS.ShowForceEvent", new ForceEventData { eventId = tmpl?.id ?? 0, forceId = id, overrideDesc = overrideDesc });
}
