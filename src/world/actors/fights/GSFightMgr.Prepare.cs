/*
 * Sets up a fight before its first round. FightPrepare cuts each side to size, assigns places and
 * fills allActor, the shared order of turns that the rounds walk through. CreateFightResultMsg
 * then opens the record in fightMsg; it copies places, HP and MP as they are at that moment, so it
 * belongs after FightPrepare and before StartFight.
 */
namespace Cangming.World;

/// <summary>How two sides line up.</summary>
partial class GSFightMgr
{
    /// <summary>Picks the strongest of each side and gives them their places.</summary>
    public static void FightPrepare(List<GSActor> actorList1, List<GSActor> actorList2)
    {
        // Sorts and shortens the very lists passed in, so a caller that still needs everybody must
        // pass a copy.
        LineUp(actorList1, 1, GAMECFG.Instance.fightPosX1, GAMECFG.Instance.fightPosY1);
        LineUp(actorList2, 2, GAMECFG.Instance.fightPosX2, GAMECFG.Instance.fightPosY2);
        allActor.Clear();
        allActor.AddRange(actorList1);
        allActor.AddRange(actorList2);
        // Both sides are mixed here, so turns go by speed and not by side.
        allActor.Sort(ActorSpeedComparer.Instance);
    }

    /// <summary>Starts the replay of a new fight.</summary>
    public static S2C_FightResult CreateFightResultMsg(List<GSActor> actorList1, List<GSActor> actorList2)
    {
        CreateFightId();
        // Reads the first of side 1, which must therefore not be empty; side 2 may be.
        fightMsg = new S2C_FightResult { isAttack = actorList1[0].forceId == GSWorld.kCustomPlayerForceId };
        foreach (var actor in actorList1)
        {
            Describe(actor, fightMsg.AddNewToActors1());
        }

        foreach (var actor in actorList2)
        {
            Describe(actor, fightMsg.AddNewToActors2());
        }

        return fightMsg;
    }

    private static void LineUp(List<GSActor> actors, int team, float[] columns, float[] rows)
    {
        // Two sorts with different aims: this one decides who stays when there are more than
        // MaxFightActor, the later one by speed decides who gets which place.
        actors.Sort(ActorFightComparer.Instance);
        if (actors.Count > MaxFightActor)
        {
            actors.RemoveRange(MaxFightActor, actors.Count - MaxFightActor);
        }

        actors.Sort(ActorSpeedComparer.Instance);
        for (var i = 0; i < actors.Count; i++)
        {
            // Fighters beyond the configured places share the last one: with 5 columns, index 6
            // uses place 4. Only the columns set the limit, so rows needs at least as many
            // entries.
            var place = Math.Min(i, columns.Length - 1);
            actors[i].SetFightTeam(team);
            actors[i].fightPos = new GSPos(columns[place], rows[place]);
        }
    }

    private static void Describe(GSActor actor, FightActorData data)
    {
        data.id = actor.id;
        // Monsters and pets are shown by their template; for other people the type is 0.
        data.typeId = actor.id > FightMonsterStartId || actor.IsPet() ? actor.tmplId : 0;
        data.name = actor.name;
        data.sex = actor.sex;
        data.realm = actor.realm;
        data.hp = actor.attValue[AttrShowType.attr_hp];
        data.hpMax = actor.attValue[AttrShowType.attr_hp_max];
        data.mp = actor.attValue[AttrShowType.attr_mp];
        data.mpMax = actor.attValue[AttrShowType.attr_mp_max];
        data.spirit = actor.attValue[AttrShowType.attr_spirit];
        data.x = actor.fightPos.x;
        data.y = actor.fightPos.y;
    }
}
