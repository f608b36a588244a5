namespace Cangming.World;

/// <summary>What happens to actors.</summary>
partial class GSActor
{
    public int GetTriggerProbabilityAdd(EventTmpl e) => throw new NotImplementedException();
    public bool MatchEventCondition(EventTmpl e, EventNode? context) => throw new NotImplementedException();
    public bool OnExecuteEvent(EventNode context) => throw new NotImplementedException();
    public string EscapeValue(string v) => throw new NotImplementedException();
    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) => throw new NotImplementedException();

    /// <summary>Tells the player.</summary>
    public void PushEventMessage(string overrideMessage) => throw new NotImplementedException();
}
