using vrel.game.quest;

namespace Cangming.World;

/// <summary>The quests of the player's family.</summary>
partial class GSForce
{
    public readonly OrderedDictionary<short, GSQuest> curQuest = [];
    public readonly List<short> completeQuest = [];

    public GSQuest? GetQuest(short questId) => curQuest.GetValueOrDefault(questId);

    /// <summary>0 when it can be accepted, 1 when it is under way, 2 when it is done.</summary>
    public int CanAcceptQuest(QuestTmpl proto) =>
        curQuest.ContainsKey((short)proto.id) ? 1 : completeQuest.Contains((short)proto.id) ? 2 : 0;

    public void AcceptQuest(short questId)
    {
        if (!isPlayerForce || QuestTmpl.Find(questId) is not { } proto || CanAcceptQuest(proto) != 0)
        {
            return;
        }

        var quest = new GSQuest(proto);
        curQuest.Add(quest.id, quest);
        CountWhatIs(quest);
        SendAddQuest(quest);
    }

    /// <summary>Tells all quests under way that something of that kind (GSQuest.QET_) happened.</summary>
    public void CheckAllQuestEvent(int type, int value, int value2)
    {
        if (!isPlayerForce || world.isLoading)
        {
            return;
        }

        foreach (var quest in curQuest.Values)
        {
            CheckQuestEvent(quest, true, type, value, value2);
        }
    }

    public void CheckQuestEvent(GSQuest quest, bool isSend, int type, int value, int value2)
    {
        var before = quest.num;
        quest.Check(type, value, value2);
        if (isSend && quest.num != before)
        {
            SendAddQuest(quest);
        }
    }

    /// <summary>Hands out the reward of a finished quest, and the next quest of its chain.</summary>
    public void CompleteQuest(short questId)
    {
        if (GetQuest(questId) is not { } quest || quest.num < quest.proto.number)
        {
            return;
        }

        GSRewardMgr.GetReward(quest.proto.rewardId, null, this, true);
        PushShowTip("获得" + GSRewardMgr.GetRewardString());
        curQuest.Remove(questId);
        completeQuest.Add(questId);
        var next = FindNextQuest(questId);
        AcceptQuest(next);
        if (GetQuest(next) == null)
        {
            Send("S2C_DeleteQuest", new S2C_DeleteQuest { id = questId });
        }
    }

    /// <summary>Takes up the chain again where a family of an earlier version, with other quests in it, has none.</summary>
    private void ResumeQuests()
    {
        AcceptQuest(1);
        if (curQuest.Count == 0)
        {
            AcceptQuest(FindNextQuest(completeQuest.FindLast(static id => QuestTmpl.Find(id) != null)));
        }
    }

    public void PushInitQuestData()
    {
        foreach (var quest in curQuest.Values)
        {
            SendAddQuest(quest);
        }
    }

    public void CheckBuildProduceQuestEvent(GSQuest quest)
    {
        if (AllBuilds().Any(build => build.produceMap.Values.Any(team => team.produceId == quest.proto.parameter)))
        {
            quest.CheckBuildProduce(quest.proto.parameter);
        }
    }

    public void CheckHaveBuildQuestEvent(GSQuest quest) =>
        quest.CheckHaveBuild(quest.proto.parameter, AllBuilds().Count(build => build.typeId == quest.proto.parameter));

    /// <summary>
    /// The next of the chain, 0 at its end. Its order may have changed since the family began, so what is done already
    /// is passed over.
    /// </summary>
    private short FindNextQuest(short questId)
    {
        var passed = 0;
        do
        {
            questId = (short)(QuestTmpl.Find(questId)?.nextQuest ?? 0);
        }
        while (completeQuest.Contains(questId) && ++passed < completeQuest.Count);   // a chain might lead back
        return questId;
    }

    // Some quests ask for what the family may have already.
    private void CountWhatIs(GSQuest quest)
    {
        switch (quest.proto.type)
        {
            case GSQuest.QET_LeaderRealm when GetLeaderActor() is { } leader:
                quest.CheckLeaderRealm(leader.realm);
                break;
            case GSQuest.QET_ForceActor:
                quest.CheckForceActor(actors.Count);
                break;
            case GSQuest.QET_BuildProduce:
                CheckBuildProduceQuestEvent(quest);
                break;
            case GSQuest.QET_HaveBuild:
                CheckHaveBuildQuestEvent(quest);
                break;
        }
    }

    private IEnumerable<GSBuild> AllBuilds() => islands.SelectMany(static island => island.buildMgr.buildMap.Values);

    public void SendAddQuest(GSQuest quest)
    {
        if (channel != null)
        {
            var record = new S2C_AddQuest();
            record.quest.id = quest.id;
            record.quest.num = quest.num;
            Send("S2C_AddQuest", record);
        }
    }
}
