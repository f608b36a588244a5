namespace Cangming.World;

/// <summary>Grants rewards, and remembers what it granted for the text that tells of it.</summary>
public static class GSRewardMgr
{
    public static int money { get; private set; }

    /// <summary>Units by template, in the order in which they came.</summary>
    public static OrderedDictionary<int, int> mapItem { get; } = [];

    /// <summary>Grants a reward to the actor, or else to the force. An id above 99999 is one piece of that item.</summary>
    public static void GetReward(int id, GSActor? actor, GSForce? force, bool bClear) => throw new NotImplementedException();
    public static void Clear() => throw new NotImplementedException();
    public static string GetRewardString() => throw new NotImplementedException();
    public static string GetRewardItemString() => throw new NotImplementedException();
}
