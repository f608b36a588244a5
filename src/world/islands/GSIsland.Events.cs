using vrel.game.evt;

namespace Cangming.World;

/// <summary>What happens to islands.</summary>
partial class GSIsland
{
    public int GetTriggerProbabilityAdd(EventTmpl e) => EventAttributes.ProbabilityAdd(e, this,
        static (island, type) => type == kAttrType_freeMortalsNum ? island.freeMortalsNum / 100 : island.GetAttrValue(type));

    public bool MatchEventCondition(EventTmpl e, EventNode? eNode) =>
        GSForce.IsMathTriggerForceType(force, e.triggerForceType) && MatchAttrCondition(e) && world.MatchVarCondition(e);

    public bool MatchAttrCondition(EventTmpl e) =>
        EventAttributes.Match(e, this, static (island, type) => island.GetAttrValue(type));

    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) =>
        eventFunctions.Run(this, funcType, param1, param2, param3, context);

    public bool OnExecuteEvent(EventNode context)
    {
        var tmpl = context.eventTmpl!;
        if (!GSForce.IsMathTriggerForceType(force, tmpl.triggerForceType))
        {
            return false;
        }

        var startForce = force;
        EventAttributes.Reward(tmpl, this,
            static (island, type, value) => island.SetAttValue(type, value),
            static (island, type, value) => island.AddAttValue(type, value));
        if (!world.TryChangeVars(tmpl) || !eventFunctions.RunAll(this, context))
        {
            return false;
        }

        // Who has just lost the island is the one to be told.
        if (!string.IsNullOrWhiteSpace(tmpl.desc) && (startForce?.channel ?? force?.channel) is { } channel)
        {
            channel.Send("GS.ShowIslandEvent", new IslandEventData
            {
                eventId = tmpl.id,
                islandId = id,
                overrideDesc = EventTools.Format(tmpl.desc, context),
            });
        }

        return true;
    }

    public string EscapeValue(string v) => v switch
    {
        "name" => $"<link=island:{id}>{name}</link>",
        "attackedMeForce" => world.GetForceName(prevAttackedMeForceId) ?? "未知势力",
        "attackedMeIsland" => world.GetIslandName(prevAttackedMeIslandId) ?? "不明岛屿",
        _ => EventTools.EscapeValue(v, world, GetAttrText),
    };
}
