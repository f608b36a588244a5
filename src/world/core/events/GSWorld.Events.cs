namespace Cangming.World;

/// <summary>What happens to the world as a whole.</summary>
partial class GSWorld
{
    public int GetAttrValue(int attType) => throw new NotImplementedException();
    public string GetAttrText(int attType) => throw new NotImplementedException();

    public int GetTriggerProbabilityAdd(EventTmpl e) => throw new NotImplementedException();
    public bool MatchEventCondition(EventTmpl e, EventNode? context) => throw new NotImplementedException();
    public bool OnExecuteEvent(EventNode context) => throw new NotImplementedException();
    public string EscapeValue(string v) => throw new NotImplementedException();

    /// <summary>Whether the variables of the world are as the event wants them.</summary>
    public bool MatchVarCondition(EventTmpl tmpl) => throw new NotImplementedException();

    /// <summary>Changes variables of the world as the event says; the error, or null.</summary>
    public string? SetVarsValue(EventTmpl tmpl) => throw new NotImplementedException();
    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) => throw new NotImplementedException();

    /// <summary>Tells the player.</summary>
    public void PushEventMessage(EventTmpl tmpl, string overrideDesc) => throw new NotImplementedException();
}
