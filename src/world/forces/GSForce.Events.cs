namespace Cangming.World;

/// <summary>What happens to forces.</summary>
partial class GSForce
{
    public const int kAttrType_actorLeaderId = 1;
    public const int kAttrType_homeCenterIslandId = 2;
    public const int kAttrType_mortalsCount = 3;
    public const int kAttrType_actorsCount = 4;
    public const int kAttrType_islandsCount = 5;
    public const int kAttrType_friendship = 6;

    public const byte kTriggerForceType_All = 0;
    public const byte kTriggerForceType_Player = 1;
    public const byte kTriggerForceType_Npc = 2;
    public const byte kTriggerForceType_None = 3;
    public const byte kTriggerForceType_Any = 4;
    public const byte kTriggerForceType_GoodNpc = 5;
    public const byte kTriggerForceType_EvilNpc = 6;

    /// <summary>Whether events for that kind of force may happen to this one, or to nobody's.</summary>
    public static bool IsMathTriggerForceType(GSForce? f, int triggerForceType) => throw new NotImplementedException();

    public int GetAttrValue(int attType) => throw new NotImplementedException();
    public string GetAttrText(int attType) => throw new NotImplementedException();
    public void SetAttValue(int attType, int attVal) => throw new NotImplementedException();
    public void AddAttValue(int attType, int attVal) => throw new NotImplementedException();

    public int GetTriggerProbabilityAdd(EventTmpl e) => throw new NotImplementedException();
    public bool MatchEventCondition(EventTmpl e, EventNode? context) => throw new NotImplementedException();
    public bool OnExecuteEvent(EventNode context) => throw new NotImplementedException();
    public string EscapeValue(string v) => throw new NotImplementedException();
    public bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context) => throw new NotImplementedException();

    /// <summary>Tells the player; without an event, a text of its own.</summary>
    public void PushEventMessage(EventTmpl? tmpl, string overrideDesc) => throw new NotImplementedException();

    /// <summary>Changes the friendship with somebody in view, whom the event then knows; false when nobody is.</summary>
    public bool ChangeAroundForceFriendShip(int filterFlag, int changeValue, EventNode context) => throw new NotImplementedException();
}
