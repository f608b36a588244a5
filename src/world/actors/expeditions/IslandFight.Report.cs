/*
 * Tells the player's family how an island fight ended, whether it attacked or defended, by mail
 * and by message. Run calls Report last, when the outcome and the island's fate are settled, but
 * before the world clears GSFightMgr, whose dead lists and spoils supply the text.
 */
namespace Cangming.World;

/// <summary>What the player's family reads about the fight.</summary>
partial class IslandFight
{
    private const int EnmityOfConquest = 200;
    private const int EnmityOfPlunder = 100;

    private void Report()
    {
        var isAttacker = attackForce.isPlayerForce;
        var family = isAttacker ? attackForce : defenseForce;
        // Fights between two other forces end here, so they cost no friendship below either.
        if (family is not { isPlayerForce: true })
        {
            return;
        }

        // For a defender the attacker's defeat is the good news: isAttacker false and isWon false
        // give true.
        var isGood = isAttacker == isWon;
        var purpose = team.isAttack ? "攻占" : "掠夺";
        var content = $"{(isAttacker ? purpose : "守卫")}{island.name}{(isGood ? "成功" : "失败")},"
            + DescribeDead(isAttacker) + DescribeSpoils(isGood);
        var title = isAttacker ? team.isAttack ? "进攻" : "掠夺" : "守卫";
        family.AddFightMail(fightId, isGood, $"{title}{island.name}战报", content);
        family.PushShowMessage(content, GSConstants.SMT_Island);
        if (defenseForce != null)
        {
            attackForce.DecreaseEnemyForcesFriendship(defenseForce.id, team.isAttack ? EnmityOfConquest : EnmityOfPlunder);
        }
    }

    private static string DescribeDead(bool isAttacker)
    {
        // List 1 holds the dead of the attackers and list 2 those of the defenders, so the sides
        // swap with the reader.
        var enemies = isAttacker ? GSFightMgr.deadList2 : GSFightMgr.deadList1;
        var ours = isAttacker ? GSFightMgr.deadList1 : GSFightMgr.deadList2;
        return (enemies.Count == 0 ? "敌人无阵亡" : "敌人阵亡" + GSFightMgr.GetNames(enemies))
            + (ours.Count == 0 ? ",我方无阵亡" : ",我方阵亡" + GSFightMgr.GetNames(ours));
    }

    private static string DescribeSpoils(bool isGood)
    {
        var spoils = GSFightMgr.GetSpoilsString();
        return spoils == "" ? "" : (isGood ? "，我方获得奖励：" : "，我方失去：") + spoils;
    }
}
