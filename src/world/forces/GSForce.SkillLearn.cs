namespace Cangming.World;

/// <summary>The scripture pavilion: what the force has its members learn.</summary>
partial class GSForce
{
    public readonly GSSkillLearn[] skillLearns =
        [.. Enumerable.Range(0, GSConstants.MaxSkillLearnGroup).Select(static _ => new GSSkillLearn())];

    /// <summary>Offers the skill of a book, which stays in the warehouse.</summary>
    public void AddSkillLearn(int group, int itemId)
    {
        if (GetSkillLearn(group) is not { skills.Count: < GSConstants.MaxSkillLearn } learn
            || itemMgr.GetBagItem(itemId) is not { proto.skillId: not 0 } book)
        {
            return;
        }

        learn.skills.Add(book.proto.skillId);
        PushForceSkillLearnData();
        CheckAllQuestEvent(GSQuest.QET_Cangjingge, 0, 0);
    }

    /// <summary>Other forces offer every skill whose book they get.</summary>
    public void AddSkillLearn(GSItem item)
    {
        if (!isPlayerForce && item.proto.skillId != 0 && !skillLearns[0].skills.Contains(item.proto.skillId))
        {
            skillLearns[0].skills.Add(item.proto.skillId);
        }
    }

    public void RemoveSkillLearn(int group, int skillTypeId) =>
        ChangeSkillLearn(group, learn => learn.skills.Remove(skillTypeId));

    public void SetSkillLearnLvLimit(int group, int lv) =>
        ChangeSkillLearn(group, learn => learn.lvLimit = Narrow.ToShort(lv));

    public void SetSkillLearnStatusLimit(int group, byte status) =>
        ChangeSkillLearn(group, learn => learn.statusLimit = status);

    public void SetSkillLearnRootLimit(int group, byte root) =>
        ChangeSkillLearn(group, learn => learn.rootLimit = root);

    public void SetSkillLearnPositionLimit(int group, byte position) =>
        ChangeSkillLearn(group, learn => learn.positionLimit = position);

    public void PushForceSkillLearnData() => PushForceUpdateData(PutSkillLearns);

    /// <summary>Starts the member on the best skill that is on offer to it.</summary>
    public void TryLearnSkill(GSActor? actor)
    {
        if (actor is { learnSkillTypeId: < 1 } && FindBestSkill(actor, false) is { } best)
        {
            actor.LearnSkill(best.id);
        }
    }

    /// <summary>Has a member who is done with all its methods give up the weakest one for a better one.</summary>
    public void TryChangeSkill(GSActor? actor)
    {
        if (actor is not { learnSkillTypeId: < 1, mapSkill.Count: >= GSConstants.MaxGongfaSkill })
        {
            return;
        }

        GSSkill? weakest = null;
        foreach (var (_, skill) in actor.mapSkill)
        {
            if (skill.isLock)
            {
                continue;
            }

            if (SkillInfo.Find(skill.typeId + 1) != null)
            {
                return;
            }

            if (weakest == null || skill.proto.skillScore < weakest.proto.skillScore)
            {
                weakest = skill;
            }
        }

        if (weakest != null && FindBestSkill(actor, true) is { } best && weakest.proto.skillScore < best.skillScore)
        {
            actor.RemoveSkill(weakest.GetId());
            actor.LearnSkill(best.id);
        }
    }

    internal void PutSkillLearns(ForceData data)
    {
        data.ClearSkillLearnData();
        foreach (var learn in skillLearns)
        {
            learn.PutInto(data.AddNewToSkillLearnData());
        }
    }

    private GSSkillLearn? GetSkillLearn(int group) =>
        group >= 0 && group < skillLearns.Length ? skillLearns[group] : null;

    private void ChangeSkillLearn(int group, Action<GSSkillLearn> change)
    {
        if (GetSkillLearn(group) is { } learn)
        {
            change(learn);
            PushForceSkillLearnData();
        }
    }

    /// <summary>The first of the best skills that the groups offer the member and that it can learn.</summary>
    private SkillInfo? FindBestSkill(GSActor actor, bool canMakeRoom)
    {
        SkillInfo? best = null;
        foreach (var learn in skillLearns)
        {
            if (learn.skills.Count == 0 || !learn.AppliesTo(actor))
            {
                continue;
            }

            foreach (var skillTypeId in learn.skills)
            {
                if (SkillInfo.Find(skillTypeId) is { } row && row.skillScore > (best?.skillScore ?? 0)
                    && actor.CanLearnSkill(skillTypeId, true) is var answer
                    && (answer == 0 || (canMakeRoom && answer == SkillLearning.TooManySkills)))
                {
                    best = row;
                }
            }
        }

        return best;
    }
}
