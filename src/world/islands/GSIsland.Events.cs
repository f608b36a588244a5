namespace Cangming.World;

/// <summary>What happens to islands.</summary>
partial class GSIsland
{
    public int GetAttrValue(int attType) => throw new NotImplementedException();
    public string GetAttrText(int attType) => throw new NotImplementedException();
    public void SetAttValue(int attType, int attVal) => throw new NotImplementedException();
    public void AddAttValue(int attType, int attVal) => throw new NotImplementedException();

    public int GetTriggerProbabilityAdd(EventTmpl e) => throw new NotImplementedException();
    public bool MatchEventCondition(EventTmpl e, EventNode? eNode) => throw new NotImplementedException();
    public bool OnExecuteEvent(EventNode context) => throw new NotImplementedException();
    public string EscapeValue(string v) => throw new NotImplementedException();
    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) => throw new NotImplementedException();
}
