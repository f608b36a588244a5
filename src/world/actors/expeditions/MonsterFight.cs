namespace Cangming.World;

/// <summary>A party of a force against a group of monsters: on the open sea, at a lair or in a relic.</summary>
sealed class MonsterFight
{
    private readonly GSForce force;
    public readonly GSActor leader;
    public readonly GSActor firstMonster;
    public readonly bool isWon;

    private MonsterFight(GSForce force, List<GSActor> party, List<GSActor> monsters)
    {
        this.force = force;
        leader = party[0];
        firstMonster = monsters[0];
        isWon = GSFightMgr.FightResult(force, null, party, monsters, 1, 0);
        if (isWon)
        {
            GSRewardMgr.Clear();
            foreach (var monster in monsters)
            {
                GSRewardMgr.GetReward(monster.tmpl?.dropId ?? 0, null, force, false);
            }
        }
    }

    /// <summary>Fights it out; winners get what the monsters drop. Null when one side does not turn up.</summary>
    public static MonsterFight? Start(GSForce force, IEnumerable<GSActor> party, int monsterGroupId)
    {
        List<GSActor> fighters = [.. party];
        return fighters.Count > 0 && GSFightMgr.CreateFightMonster(force.world, monsterGroupId) is { Count: > 0 } monsters
            ? new MonsterFight(force, fighters, monsters)
            : null;
    }

    public void AddMail(string title, string content) => force.AddFightMail(GSFightMgr.fightId, isWon, title, content);
}
