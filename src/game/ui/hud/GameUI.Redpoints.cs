namespace Cangming.Game.UI;

/// <summary>The red dots of the whole interface.</summary>
partial class GameUI
{
    public RedpointSystem redpointSystem { get; } = new();

    public void OpenRedpoint(string? key) => redpointSystem.EnableRedpoint(key);

    public void CloseRedpoint(string? key) => redpointSystem.DisableRedpoint(key);

    public bool IsRedpointOpen(string? key) => redpointSystem.IsRedpointOpen(key);
}
