using Avalonia;

namespace Cangming.Game.Display;

/// <summary>Hands out the name labels of the map. Its children are the spare ones.</summary>
public sealed class HeadTextPool : Node
{
    public HeadTextPool()
    {
        Position = new Point(10000, 10000);
        IsActive = false;
        Instance = this;
    }

    /// <summary>That of the map on the screen, or none outside a world.</summary>
    public static HeadTextPool? Instance { get; private set; }

    /// <summary>The label stays a spare one until <see cref="HeadText.InitPosition"/> takes it away.</summary>
    public HeadText Aquire() => Children.Count > 0 ? (HeadText)Children[0] : Add(new HeadText());

    public void Recycle(HeadText label) => Add(label).Hide();

    protected override void OnDestroyed()
    {
        if (Instance == this)
        {
            Instance = null;
        }
    }
}
