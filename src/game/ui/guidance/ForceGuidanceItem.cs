namespace Cangming.Game.UI;

/// <summary>What a forced step of guidance leaves to the player, while all else is shut.</summary>
public class ForceGuidanceItem : GuidanceItem
{
    /// <summary>Whether all around it is dimmed.</summary>
    public bool isShowInTopCanvas { get; set; } = true;

    /// <summary>What to do with it, in a few words.</summary>
    public string hint { get; set; } = "";

    protected override void OnClicked()
    {
    }
}
