namespace Cangming.World;

/// <summary>The island's part of a period.</summary>
partial class GSIsland
{
    public void Update(bool passYear) => throw new NotImplementedException();
}
