namespace Cangming.World;

/// <summary>Disasters, and what events put on the sea.</summary>
partial class GSWorld
{
    /// <summary>The disaster that rages now.</summary>
    public GSDisaster? disaster { get; private set; }

    public bool TryStartDisaster(int disasterId) => throw new NotImplementedException();
    public bool TryEndDisaster() => throw new NotImplementedException();

    /// <summary>The world has no uncharted regions.</summary>
    public bool TryStartUncharted(int unchartedId) => false;

    /// <summary>Puts a monster or relic on the sea, at 0, 0 anywhere; false without room.</summary>
    public bool AddGSEntity(int entityTmplId, GSIsland? hostIsland, int x, int z) => throw new NotImplementedException();
}
