namespace Cangming.World;

/// <summary>Monsters, who one day sail against their island.</summary>
partial class GSEntity
{
    public int attackProbability { get; private set; }  // a year, in ten-thousandths
    public int moveTargetX { get; private set; }
    public int moveTargetZ { get; private set; }
    public int moveEndTime { get; private set; }        // 0 while it lies still

    public bool isMoving => moveEndTime != 0;

    public void NotifyCanSeeMeForceMove() => throw new NotImplementedException();
}
