using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>One difficulty, and whether the player has earned it.</summary>
public sealed partial class CreateRoleSelectDifficultyItem : ChoiceButton
{
    private const int RealmThatUnlocks = 19;

    public CreateRoleSelectDifficultyItem() => InitializeComponent();

    public byte DifficultyLevel { get; set; }

    public string? Title
    {
        get => titleText.Text;
        set => titleText.Text = value;
    }

    public string? Describe
    {
        get => describeText.Text;
        set => describeText.Text = value;
    }

    /// <summary>Shows what awaits the player there, or how to get there.</summary>
    public void Refresh()
    {
        var isLocked = DifficultyLevel > DifficultyManager.Instance.unlockDifficulty;
        picture.SetState(DifficultyLevel);
        lockShow.Sprite = isLocked ? SpriteAtlasMgr.InitInstance().GetSprite(IconImage.AtlasName("difficulty"), "lock") : null;
        rulesText.Text = isLocked
            ? $"尚未解锁：在上一重世道里，把族长修到{RoleState.Find(RealmThatUnlocks)?.stateName}。"
            : $"立族后{GAMECFG.Instance.playerProtectionTime[DifficultyLevel]}年内，各家不来夺岛；海兽流寇照样来袭，族人死尽，家就没了。\n重新开始时，岛上每{GAMECFG.Instance.mortalMeritsConvert[DifficultyLevel]}位凡人折一点功德。";
    }
}
