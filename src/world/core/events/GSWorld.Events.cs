using vrel.game.evt;

namespace Cangming.World;

/// <summary>What happens to the world as a whole, and the variables that events of everybody share.</summary>
partial class GSWorld
{
    internal static readonly EventFunctions<GSWorld> eventFunctions = new("世界")
    {
        [8] = static (world, _, _, _, _) => world.SaveRecord(),
        [11] = static (world, disasterId, _, _, _) => world.TryStartDisaster(disasterId),
        [12] = static (world, unchartedId, _, _, _) => world.TryStartUncharted(unchartedId),
        [24] = static (world, entityTmplId, _, _, _) => world.AddGSEntity(entityTmplId, null, 0, 0),
    };

    public int GetAttrValue(int attType) => attType == kAttrType_Actor_count ? actors.Count : 0;

    public string GetAttrText(int attType) => attType == kAttrType_Actor_count ? actors.Count.ToString() : "";

    /// <summary>No event changes an attribute of the world.</summary>
    public void SetAttValue(int attType, int attVal)
    {
    }

    /// <inheritdoc cref="SetAttValue"/>
    public void AddAttValue(int attType, int attVal)
    {
    }

    public int GetTriggerProbabilityAdd(EventTmpl e) =>
        EventAttributes.ProbabilityAdd(e, this, static (world, type) => world.GetAttrValue(type));

    /// <summary>The world doesn't remember what happened to it, so nothing can happen to it only once.</summary>
    public bool MatchEventCondition(EventTmpl e, EventNode? context) =>
        e.onlyTrigOnce == 0 && MatchAttrCondition(e) && MatchVarCondition(e);

    public bool MatchAttrCondition(EventTmpl e) =>
        EventAttributes.Match(e, this, static (world, type) => world.GetAttrValue(type));

    /// <summary>Whether the variables of the world are as the event wants them.</summary>
    public bool MatchVarCondition(EventTmpl tmpl) => varContext.MatchVarsCondition(tmpl.varCdt);

    /// <summary>Changes variables of the world as the event says; the error, or null.</summary>
    public string? SetVarsValue(EventTmpl tmpl) => varContext.SetVars(tmpl.changeVar);

    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) =>
        eventFunctions.Run(this, funcType, param1, param2, param3, context);

    public bool OnExecuteEvent(EventNode context)
    {
        var tmpl = context.eventTmpl!;
        EventAttributes.Reward(tmpl, this,
            static (world, type, value) => world.SetAttValue(type, value),
            static (world, type, value) => world.AddAttValue(type, value));
        if (!TryChangeVars(tmpl) || !eventFunctions.RunAll(this, context))
        {
            return false;
        }

        if (!string.IsNullOrWhiteSpace(tmpl.desc))
        {
            PushEventMessage(tmpl, EventTools.Format(tmpl.desc, context));
        }

        return true;
    }

    public string EscapeValue(string v)
    {
        if (v.StartsWith("randomRoleName", StringComparison.Ordinal))
        {
            _ = int.TryParse(EventTools.ArgumentOf(v), out var sex);
            return RandomRoleName(sex);
        }

        return EscapeVariable(v);
    }

    /// <summary>Tells the player.</summary>
    public void PushEventMessage(EventTmpl tmpl, string overrideDesc) =>
        playerForce?.channel?.Send("GS.ShowWorldEvent", new WorldEventData { eventId = tmpl.id, overrideDesc = overrideDesc });

    /// <summary>Changes what the event says, if anything; an error stops the event.</summary>
    internal bool TryChangeVars(EventTmpl tmpl)
    {
        if (tmpl.changeVar is not { Length: > 0 } || SetVarsValue(tmpl) is not { } error)
        {
            return true;
        }

        Logger.Error("Event[{0}] 修改变量[{1}]:{2}", tmpl.id, tmpl.changeVar, error);
        return false;
    }

    /// <summary>The value of the variable that a key such as VAR_name means, or the key itself.</summary>
    internal string EscapeVariable(string key) =>
        key.StartsWith("VAR", StringComparison.Ordinal)
        && EventTools.ArgumentOf(key) is { } name && varContext.GetVar(name) is { } variable
            ? variable.ValueString ?? ""
            : key;
}
