namespace Cangming.World;

/// <summary>The realm, and what changes with it.</summary>
partial class GSActor
{
    private const int LastRealmOfDifficulty = 19;

    /// <summary>Moves the realm up or down, with all that follows from it.</summary>
    public void ChangeRealmEffect(int value)
    {
        if (RoleState.GetRealm(realm) == null)
        {
            return;
        }

        realm += value;
        OnInterruptBuffEvent(RealmChange);
        CancelAttMod(AttrShowType.attr_level_prob, false);
        AllSkillChangeRealmBreakProb();
        AllBuffChangeRealmBreakProb();
        TryAutoEquip();
        RecalAttValue(true, false);
        if (IsDead)
        {
            return;     // too old for the lower realm
        }

        attValue[AttrShowType.attr_hp] = attValue[AttrShowType.attr_hp_max];
        attValue[AttrShowType.attr_mp] = attValue[AttrShowType.attr_mp_max];
        RecordAttributes();
        if (force != null)
        {
            force.TryLearnSkill(this);
            force.TryChangeSkill(this);
            if (force.isPlayerForce)
            {
                force.TryAwardItem(this, true);
            }
        }

        adVideoBuffNum = 0;
        island?.ChangeReikiCost();
        OnBreakRealmSuccess();
        if (syncData != null)
        {
            syncData.realm = realm;
            syncData.adVideoBuffNum = adVideoBuffNum;
        }

        if (force?.ActorLeader == this)
        {
            force.CheckAllQuestEvent(GSQuest.QET_LeaderRealm, realm, 0);
        }
    }

    /// <summary>An event moves the realm by a drawn number; false when it stays where it is.</summary>
    public bool ChangeRealmEvent(int param1, int param2, EventNode context)
    {
        var change = Math.Clamp(realm + GSWorld.ran.Next(param1, param2), 0, RoleState.kMaxRealm) - realm;
        if (change == 0)
        {
            return false;
        }

        ChangeRealmEffect(change);
        if (RoleState.GetRealm(realm) is { } row)
        {
            context.strDic["境界"] = row.stateName;
        }

        return true;
    }

    public void OnBreakRealmSuccess()
    {
        world.eventProc.OnBreakSuccess(this);
        if (force is { isPlayerForce: true } && force.ActorLeader == this)
        {
            TryUnlockNextDifficulty();
        }
    }

    public void OnBreakRealmFailed() => world.eventProc.OnBreakFailed(this);

    public void TryUnlockNextDifficulty()
    {
        if (realm == LastRealmOfDifficulty)
        {
            DifficultyManager.Instance.UnlockNextDifficulty(world.difficulty);
        }
    }

    /// <summary>What the realm is worth to the actor's force.</summary>
    public int GetRealmPower() => RoleState.GetRealm(realm)?.forcesIntegral ?? 0;
}
