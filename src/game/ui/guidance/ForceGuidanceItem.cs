namespace Cangming.Game.UI;

/// <summary>What a forced step of guidance leaves to the player, while all else is shut.</summary>
public class ForceGuidanceItem : GuidanceItem
{
    /// <summary>Whether all around it is dimmed.</summary>
    public bool isShowInTopCanvas { get; set; } = true;

    protected override void OnClicked()
    {
    }
}
