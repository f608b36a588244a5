namespace Cangming.World;

/// <summary>The skills that an actor holds, at most one level of each.</summary>
partial class GSActor
{
    private const int BornSkillTries = 10;

    /// <summary>The fight skills, the lowest priority first.</summary>
    public readonly List<GSSkill> fightSkillList = [];

    /// <summary>Kept for fights. None fills it so far.</summary>
    public readonly List<GSSkill> passiveSkillList = [];

    public GSSkill? GetSkill(int skillId) =>
        mapSkill.TryGetValue(skillId, out var skill) ? skill : mapFightSkill.GetValueOrDefault(skillId);

    public GSSkill? GetSkillFromTypeId(int skillTypeId) => GetSkill(GSSkill.GetIdFromTypeId(skillTypeId));

    public bool IsHaveSkill(int skillTypeId) => GetSkillFromTypeId(skillTypeId) != null;

    /// <summary>Whether a skill of that quality or a better one is held.</summary>
    public bool IsHaveQualitySkill(int quality)
    {
        foreach (var (_, skill) in mapSkill)
        {
            if (skill.proto.skillQuality >= quality)
            {
                return true;
            }
        }

        foreach (var skill in fightSkillList)
        {
            if (skill.proto.skillQuality >= quality)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>What somebody new can do already.</summary>
    public void InitRandomSkill(UnitCreateTmpl? createTmpl)
    {
        if (createTmpl == null)
        {
            return;
        }

        foreach (var skillTypeId in createTmpl.ownSkill)
        {
            TryAddSkill(skillTypeId);
        }

        var choice = createTmpl.bornSkillId;
        for (var i = 0; i < BornSkillTries && choice.Length > 0 && mapSkill.Count < createTmpl.bornSkillNum; i++)
        {
            TryAddSkill(choice[GSWorld.ran.Next(choice.Length)]);
        }
    }

    /// <summary>Takes the skill up at once, if the actor could learn it.</summary>
    public bool TryAddSkill(int skillTypeId)
    {
        if (CanLearnSkill(skillTypeId, false) != 0)
        {
            return false;
        }

        AddSkill(new GSSkill(SkillInfo.Find(skillTypeId)!, id));
        return true;
    }

    /// <summary>A skill that can still rise is practised, the first one of all as the major one.</summary>
    public void AddSkill(GSSkill skill)
    {
        if (IsHaveSkill(skill.typeId))
        {
            return;
        }

        PlaceSkill(skill);
        AddSkillEffect(skill.proto);
        if (NextLevel(skill.proto) is { } next)
        {
            skill.maxExp = next.skillExp;
            if (majorSkillId > 0)
            {
                skill.state = GSSkill.ESST_Minor;
                minorSkillNum++;
            }
            else
            {
                skill.state = GSSkill.ESST_Major;
                majorSkillId = skill.GetId();
            }
        }

        SendSyncSkillData(skill);
    }

    /// <summary>A skill from a save. Those that it brings are saved themselves, and the attributes follow later.</summary>
    public void loadAddSkill(int skillTypeId, int skillExp, byte skillState, bool isLock)
    {
        if (world.Known(SkillInfo.Find(skillTypeId), "功法") is not { } row)
        {
            return;
        }

        var skill = new GSSkill(row, id)
        {
            exp = skillExp,
            state = skillState,
            isLock = isLock,
            maxExp = NextLevel(row)?.skillExp ?? 0,
        };
        if (skill.IsMajor())
        {
            majorSkillId = skill.GetId();
        }
        else if (skill.IsMinor())
        {
            minorSkillNum++;
        }

        PlaceSkill(skill);
        SkillChangeRealmBreakProb(row, true);
        CalcAttGroupEffect(row.roleAttributeId, true);
    }

    /// <summary>Forgets a skill, if it is one that can be forgotten.</summary>
    public void RemoveSkill(int skillId)
    {
        if (GetSkill(skillId) is not { proto.isForgotten: not 0 } skill)
        {
            return;
        }

        SkillChangeState(skill, GSSkill.ESST_Stop, true);
        if (!mapSkill.Remove(skillId))
        {
            mapFightSkill.Remove(skillId);
            fightSkillList.Remove(skill);
        }

        DelSkillEffect(skill.proto);
        Send("S2C_RemoveSkill", new S2C_RemoveSkill { actorId = id, skillId = skillId });
    }

    private static SkillInfo? NextLevel(SkillInfo row) => row.nextSkillId > 0 ? SkillInfo.Find(row.nextSkillId) : null;

    private void PlaceSkill(GSSkill skill)
    {
        if (skill.proto.skillCategory != SkillDefine.ST_Fight)
        {
            mapSkill[skill.GetId()] = skill;
            return;
        }

        mapFightSkill[skill.GetId()] = skill;
        var place = fightSkillList.Count;
        while (place > 0 && fightSkillList[place - 1].proto.skillPriority > skill.proto.skillPriority)
        {
            place--;
        }

        fightSkillList.Insert(place, skill);
    }
}
