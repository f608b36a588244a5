namespace Cangming.Game.UI;

/// <summary>Holds what belongs to some kinds of scene only, and tells to which.</summary>
public sealed class OnlyShowInSpecificSceneType : LiveControl
{
    public int[]? specificSceneType { get; set; }

    public bool ContainsSceneType(int st) => specificSceneType?.Contains(st) == true;
}
