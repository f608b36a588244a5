namespace Cangming.World;

/// <summary>The quests of the player's family.</summary>
partial class GSForce
{
    public readonly OrderedDictionary<short, GSQuest> curQuest = [];
    public readonly List<short> completeQuest = [];

    public GSQuest? GetQuest(short questId) => throw new NotImplementedException();

    /// <summary>0 when it can be accepted, 1 when it is under way, 2 when it is done.</summary>
    public int CanAcceptQuest(QuestTmpl proto) => throw new NotImplementedException();
    public void AcceptQuest(short questId) => throw new NotImplementedException();

    /// <summary>Tells all quests under way that something of that kind (GSQuest.QET_) happened.</summary>
    public void CheckAllQuestEvent(int type, int value, int value2) => throw new NotImplementedException();
    public void CheckQuestEvent(GSQuest quest, bool isSend, int type, int value, int value2) => throw new NotImplementedException();
    public void CompleteQuest(short questId) => throw new NotImplementedException();
    public void PushInitQuestData() => throw new NotImplementedException();
}
