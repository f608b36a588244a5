/*
 * Takes an actor from choosing a skill to holding it. CanLearnSkill leaves the decision to
 * SkillLearning.Check, which gets the actor as an ISkillPupil. SetLearning notes the skill and the
 * experience it needs; UpdateSkillExp then calls UpdateLearning once a period until that is
 * reached and AddSkill takes over. A learnSkillTypeId of 0 means that nothing is being learned.
 */
namespace Cangming.World;

/// <summary>How an actor learns new skills, one at a time.</summary>
partial class GSActor : ISkillPupil
{
    /// <summary>0 when the actor may learn the skill, otherwise the number of the reason why not.</summary>
    public int CanLearnSkill(int skillTypeId, bool checkLearn) =>
        SkillLearning.Check(skillTypeId, this, checkLearn && learnSkillTypeId > 0);

    /// <summary>Begins to learn from a book in the actor's bag or the force's warehouse, where it stays.</summary>
    public void LearnSkillBook(int itemId)
    {
        // The bag is searched before the warehouse. If neither has the book, the request ends
        // without an answer.
        if ((itemMgr.GetBagItem(itemId) ?? force?.itemMgr.GetBagItem(itemId)) is not { } book)
        {
            return;
        }

        // With true, a skill already being learned counts in the check; TryAddSkill passes false,
        // because it takes its skill up at once.
        var error = CanLearnSkill(book.proto.skillId, true);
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
        // Nothing is checked here but that the skill exists, so ask CanLearnSkill first. A skill
        // in progress is replaced and its experience lost.
        if (SkillInfo.Find(skillTypeId) is { } row)
        {
            SetLearning(skillTypeId, row.skillExp);
        }
    }

    public void RemoveLearnSkill() => SetLearning(0, 0);

    private void UpdateLearning()
    {
        learnExp += attValue[AttrShowType.attr_wuxin];
        // At 30 a period and 100 needed, the fourth period gets to 120 and ends the learning; the
        // 20 left over are dropped.
        if (learnExp >= LearnNeedExp && LearnNeedExp > 0)
        {
            // Looked up before the next line sets the id to 0. That reset comes before
            // TryLearnSkill, so that the actor is free for another skill by then.
            var row = SkillInfo.Find(learnSkillTypeId);
            learnSkillTypeId = learnExp = LearnNeedExp = 0;
            if (row != null)
            {
                AddSkill(new GSSkill(row, id));
            }

            force?.TryLearnSkill(this);
        }

        // Sent last, so that it tells of the state after any change made above.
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

    int ISkillPupil.Realm => realm;

    int ISkillPupil.Sex => sex;

    int ISkillPupil.Comprehension => attValue[AttrShowType.attr_wuxin];

    bool ISkillPupil.HasRoot(int rootType) => rootAttr.ContainsKey(rootType);

    bool ISkillPupil.HasTalent(int talentId) => ExistedTalent(talentId);

    bool ISkillPupil.HasSkill(int skillTypeId) => IsHaveSkill(skillTypeId);

    /// <summary>
    /// PlaceSkill keeps fight skills in a map of their own; any other category gets the count of
    /// all the rest together.
    /// </summary>
    int ISkillPupil.CountSkills(int category) => category == SkillDefine.ST_Fight ? mapFightSkill.Count : mapSkill.Count;
}
