namespace Cangming.World;

/// <summary>How the family staffs its buildings by itself.</summary>
partial class GSForce
{
    /// <summary>The kinds of production that can be switched on.</summary>
    public static readonly int[] autoBuildProduce = [5000, 6000, 7000, 8000, 9000, 10000, 12000, 13000, 14000];

    public byte autoProduceTime;    // 0 never, then every year, every 5, every 10
    public readonly bool[] autoProduceBuildLimit = new bool[autoBuildProduce.Length];
    public readonly bool[] autoProduceLvLimit = new bool[5];    // by realm grade − 1
    public readonly bool[] autoProduceRootLimit = new bool[5];  // by number of spirit roots − 1
    public readonly List<GSPosition> positionProduces = [];

    public void InitProduce() => throw new NotImplementedException();
    public void ChangeAutoProduceBuild(int index, bool auto) => throw new NotImplementedException();
    public void ChangeAutoProduceLv(int index, bool auto) => throw new NotImplementedException();
    public void ChangeAutoProduceRoot(int index, bool auto) => throw new NotImplementedException();
    public void ChangeAutoProduceTime(byte index) => throw new NotImplementedException();
    public void PushForceAutoProduceData() => throw new NotImplementedException();
    public void UpdateActorAutoProduce() => throw new NotImplementedException();
    public void TryActorAutoProduce() => throw new NotImplementedException();
}
