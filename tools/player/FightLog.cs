namespace Cangming.Player;

/// <summary>What the log of a fight says.</summary>
public static class FightLog
{
    /// <summary>The last that it says of each fighter's life.</summary>
    public static Dictionary<int, int> LastLives(S2C_FightResult log)
    {
        var lives = log.actors1.Concat(log.actors2).ToDictionary(it => it.id, it => it.hp);
        foreach (var round in log.sInfo)
        {
            round.start.ForEach(start => start.buff.ForEach(it => Take(start.actorId, it.changeHP, it.hp)));
            foreach (var action in round.data)
            {
                Take(action.actorId1, action.changeHP, action.hp);
                foreach (var hit in action.dmgs)
                {
                    Take(action.actorId1, hit.changeHP1, hit.hp1);
                    Take(hit.actorId2, hit.changeHP2, hit.hp2);
                    hit.addBuff.ForEach(it => Take(hit.actorId2, it.changeHP, it.hp));
                }
            }
        }

        return lives;

        // By the changes, where the stage goes by the flags.
        void Take(int id, int change, int life) => lives[id] = change == 0 ? lives[id] : life;
    }
}
