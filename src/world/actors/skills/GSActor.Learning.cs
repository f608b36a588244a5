namespace Cangming.World;

/// <summary>How an actor learns new skills, one at a time.</summary>
partial class GSActor
{
    /// <summary>What <see cref="CanLearnSkill"/> answers when only the number of skills stands in the way.</summary>
    internal const int TooManySkills = 10;

    /// <summary>0 when the actor may learn the skill, otherwise the number of the reason why not.</summary>
    public int CanLearnSkill(int skillTypeId, bool checkLearn)
    {
        if (SkillInfo.Find(skillTypeId) is not { } row)
        {
            return 1;
        }

        return IsHaveSkill(skillTypeId) ? 2
            : checkLearn && learnSkillTypeId > 0 ? 3
            : realm < row.skillState ? 4
            : !HasRootsFor(row) ? 5
            : attValue[AttrShowType.attr_wuxin] < row.comprehension ? 6
            : row.sex > 0 && row.sex != sex ? 7
            : row.traitId > 0 && !ExistedTalent(row.traitId) ? 8
            : row.beforeSkillId > 0 && !IsHaveSkill(row.beforeSkillId) ? 9
            : !HasRoomFor(row) ? TooManySkills
            : 0;
    }

    /// <summary>Begins to learn from a book in the actor's bag or the force's warehouse, where it stays.</summary>
    public void LearnSkillBook(int itemId)
    {
        if ((itemMgr.GetBagItem(itemId) ?? force?.itemMgr.GetBagItem(itemId)) is not { } book)
        {
            return;
        }

        int error = CanLearnSkill(book.proto.skillId, true);
        if (error == 0)
        {
            LearnSkill(book.proto.skillId);
        }
        else
        {
            Send("S2C_LearnSkill", new S2C_LearnSkill { error = error });
        }
    }

    public void LearnSkill(int skillTypeId)
    {
        if (SkillInfo.Find(skillTypeId) is { } row)
        {
            SetLearning(skillTypeId, row.skillExp);
        }
    }

    public void RemoveLearnSkill() => SetLearning(0, 0);

    private void UpdateLearning()
    {
        learnExp += attValue[AttrShowType.attr_wuxin];
        if (learnExp >= LearnNeedExp && LearnNeedExp > 0)
        {
            SkillInfo? row = SkillInfo.Find(learnSkillTypeId);
            learnSkillTypeId = learnExp = LearnNeedExp = 0;
            if (row != null)
            {
                AddSkill(new GSSkill(row, id));
            }

            force?.TryLearnSkill(this);
        }

        SendLearning();
    }

    private void SetLearning(int skillTypeId, int needExp)
    {
        learnSkillTypeId = skillTypeId;
        learnExp = 0;
        LearnNeedExp = needExp;
        SendLearning();
    }

    private void SendLearning()
    {
        if (syncData != null)
        {
            syncData.learnSkillTypeId = learnSkillTypeId;
            syncData.learnExp = learnExp;
            SendSyncActorData();
        }
    }

    private bool HasRootsFor(SkillInfo row)
    {
        foreach (int rootType in row.reloRoot)
        {
            if (rootType < 1)
            {
                break;
            }

            if (!rootAttr.ContainsKey(rootType))
            {
                return false;
            }
        }

        return true;
    }

    private bool HasRoomFor(SkillInfo row) => row.skillCategory == SkillDefine.ST_Fight
        ? mapFightSkill.Count < GSConstants.MaxFightSkill
        : mapSkill.Count < GSConstants.MaxGongfaSkill;
}
