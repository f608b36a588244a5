namespace Cangming.World;

/// <summary>The attempt to rise into the next realm: what it asks for, the roll, and the trials.</summary>
partial class GSActor
{
    /// <summary>Keeps the family's break-through rolls the same, whatever else happens in the world.</summary>
    private RandomSource? breakRealmRandom;

    /// <summary>Tries to rise into the next realm; true when it does.</summary>
    public bool TryBreakRealm()
    {
        if (IsDead || IsFighting() || RoleState.GetRealm(realm) is not { } row || exp < row.exp)
        {
            return false;
        }

        if (RoleState.GetRealm(realm + 1) == null)
        {
            exp = row.exp;
            return false;
        }

        if (!MayBreakOut(row))
        {
            return false;
        }

        exp -= row.exp;
        if (!RollBreakRealm(row))
        {
            OnBreakRealmFailed();
            if (force is not { isPlayerForce: true } && row.npcBreachProFailBuff > 0)
            {
                TryAddBuff(this, row.npcBreachProFailBuff);
            }

            return false;
        }

        if (!PassTrials(row))
        {
            return false;
        }

        ChangeRealmEffect(1);
        return true;
    }

    /// <summary>0 to 9999, the lower the better.</summary>
    public int RandomBreakRealmValue()
    {
        if (force is not { isPlayerForce: true } || world.difficulty == 0)
        {
            return GSWorld.ran.Next(FullShare);
        }

        if (breakRealmRandom == null)
        {
            // The founder is number 1 in every game, and so has the same luck in all of them: by this factor, a good one.
            breakRealmRandom = new RandomSource(59L * id);
            for (var i = 0; i < breakRealmRandomTimes; i++)
            {
                breakRealmRandom.Next(FullShare);
            }
        }

        breakRealmRandomTimes++;
        return breakRealmRandom.Next(FullShare);
    }

    private bool MayBreakOut(RoleState row)
    {
        if (force is { isPlayerForce: true } && row.needBuildingId > 0
            && island?.buildMgr.IshaveHighBuild(row.needBuildingId) != true)
        {
            return false;
        }

        // The trials are fought, told and mourned by the actor's force.
        return (row.needSkillId <= 0 || IsHaveQualitySkill(row.needSkillId))
            && (row.needFighting.Length == 0 || force != null);
    }

    private bool RollBreakRealm(RoleState row)
    {
        int roll;
        if (force is { isPlayerForce: true })
        {
            itemMgr.TryUseItem(kAutoUseTypeBreakBefore);
            roll = RandomBreakRealmValue();
        }
        else
        {
            roll = RandomBreakRealmValue() - row.extraNpcBreachPro;
        }

        return roll < attValue[AttrShowType.attr_level_prob];
    }

    private bool PassTrials(RoleState row)
    {
        if (row.needFighting.Length == 0)
        {
            return true;
        }

        force!.PushShowMessage($"{name}修为值已达到{row.stateName}的上限，开始渡心魔劫", GSConstants.SMT_Actor);
        foreach (var groupId in row.needFighting)
        {
            if (MonsterGroup.Find(groupId) is { } group
                && GSFightMgr.CreateFightMonster(world, groupId) is { Count: > 0 } monsters
                && !FightTrial(group, monsters))
            {
                OnBreakRealmFailed();
                OnDying(EventProc.kTrigType_Actor_BreakFailedDead);
                return false;
            }
        }

        return true;
    }

    private bool FightTrial(MonsterGroup group, List<GSActor> monsters)
    {
        var isWon = GSFightMgr.FightResult(force, null, [this], monsters, 0, 0);
        var text = $"{name}突破{group.unitDescription}{(isWon ? "成功" : "失败，身死道消")}";
        force!.AddFightMail(GSFightMgr.fightId, isWon, text, text);
        force.PushShowMessage(text, GSConstants.SMT_Actor);
        GSFightMgr.Clear();
        return isWon;
    }
}
