/*
 * Settles what a team meets at its target. Arrive calls one of the two fight methods with isBack
 * already true: HappenExpeditionFight for an island, AttackEntityFight for an entity. When the
 * force, the target or the living members are gone, neither does anything and Arrive sends the
 * team home. Both finish in EndFight, which clears the results held in GSFightMgr, so reports must
 * be written before it.
 */
namespace Cangming.World;

/// <summary>What happens when a team reaches its target.</summary>
partial class GSWorld
{
    private void HappenExpeditionFight(GSFightTeamData team)
    {
        List<GSActor> attackers = [.. team.GetActors(this)];
        if (GetForce(team.attackForceId) is { } force && attackers.Count > 0
            && GetIsland(team.otherIslandId) is { } island && island.force != force)
        {
            new IslandFight(team, force, island, attackers).Run();
            EndFight();
        }
    }

    private void AttackEntityFight(GSFightTeamData team)
    {
        // The entity may have been destroyed by another team meanwhile, and Start gives null when
        // either side is empty; no mail is sent then.
        if (GetForce(team.attackForceId) is not { } force || GetEntity(team.otherEntityId) is not { IsDestoryed: false } entity
            || MonsterFight.Start(force, team.GetActors(this), entity.tmpl.typeParam) is not { } fight)
        {
            return;
        }

        var content = $"{fight.leader.name}带领队伍前往攻打{entity.tmpl.name}";
        if (fight.isWon)
        {
            var reward = GSRewardMgr.GetRewardString();
            content += reward == "" ? "成功" : $"成功，获得{reward}";
            entity.Destory();
        }
        else
        {
            var dead = GSFightMgr.GetDeadListName1();
            content += dead == "" ? "失败" : $"失败,我方阵亡{dead}";
        }

        fight.AddMail($"攻打{entity.tmpl.name}战报", content);
        EndFight();
    }

    private void EndFight()
    {
        GSFightMgr.Clear();

        // At the highest difficulty nobody undoes a fight by loading.
        if (isBestDifficulty)
        {
            SaveRecord();
        }
    }
}
