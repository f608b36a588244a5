namespace Cangming.World;

/// <summary>What the family hands out to its members by itself.</summary>
partial class GSForce
{
    /// <summary>Years between two awards, by the group's time rule.</summary>
    public static readonly int[] autoItemAwardTime = [1, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 20];

    public readonly GSItemAward[] itemAwards = [.. Enumerable.Range(0, GSConstants.MaxItemAwardGroup).Select(_ => new GSItemAward())];

    public void AddItemAwardItem(byte group, int itemId) => throw new NotImplementedException();
    public void RemoveItemAwardItem(byte group, int itemTypeId) => throw new NotImplementedException();
    public void ChangeItemAwardLimit(byte group, byte lvLimit, byte rootLimit, byte positionLimit, byte timeLimit, byte itemType) => throw new NotImplementedException();
    public void PushItemAwardData(GSItemAward data, byte group) => throw new NotImplementedException();
    public void PushInitItemAwardData() => throw new NotImplementedException();

    /// <summary>Gives the actor what it is due: on a new realm, or at the end of a year.</summary>
    public void TryAwardItem(GSActor actor, bool isBreak) => throw new NotImplementedException();
    public void TryAllActorAwardItem() => throw new NotImplementedException();
}
