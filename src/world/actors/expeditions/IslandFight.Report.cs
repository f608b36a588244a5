namespace Cangming.World;

/// <summary>What the player's family reads about the fight.</summary>
partial class IslandFight
{
    private const int EnmityOfConquest = 200;
    private const int EnmityOfPlunder = 100;

    private void Report()
    {
        bool isAttacker = attackForce.isPlayerForce;
        GSForce? family = isAttacker ? attackForce : defenseForce;
        if (family is not { isPlayerForce: true })
        {
            return;
        }

        bool isGood = isAttacker == isWon;
        string purpose = team.isAttack ? "攻占" : "掠夺";
        string content = $"{(isAttacker ? purpose : "守卫")}{island.name}{(isGood ? "成功" : "失败")},"
            + DescribeDead(isAttacker) + DescribeSpoils(isGood);
        string title = isAttacker ? team.isAttack ? "进攻" : "掠夺" : "守卫";
        family.AddFightMail(new FightMailData
        {
            fightId = fightId,
            time = world.nowWorldTime,
            win = isGood,
            title = $"{title}{island.name}战报",
            content = content,
        });
        family.PushShowMessage(content, GSConstants.SMT_Island);
        if (defenseForce != null)
        {
            attackForce.DecreaseEnemyForcesFriendship(defenseForce.id, team.isAttack ? EnmityOfConquest : EnmityOfPlunder);
        }
    }

    private static string DescribeDead(bool isAttacker)
    {
        List<GSActor> enemies = isAttacker ? GSFightMgr.deadList2 : GSFightMgr.deadList1;
        List<GSActor> ours = isAttacker ? GSFightMgr.deadList1 : GSFightMgr.deadList2;
        return (enemies.Count == 0 ? "敌人无阵亡" : "敌人阵亡" + GSFightMgr.GetNames(enemies))
            + (ours.Count == 0 ? ",我方无阵亡" : ",我方阵亡" + GSFightMgr.GetNames(ours));
    }

    private static string DescribeSpoils(bool isGood)
    {
        string spoils = GSFightMgr.GetSpoilsString();
        return spoils == "" ? "" : (isGood ? "，我方获得奖励：" : "，我方失去：") + spoils;
    }
}
