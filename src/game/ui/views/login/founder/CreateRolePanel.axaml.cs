using Avalonia.Controls;
using Avalonia.VisualTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Leads through the pages on which a new family is founded, and begins its world.</summary>
public sealed partial class CreateRolePanel : LiveControl
{
    private const int SceneId = 1;

    private bool isStarted;

    public CreateRolePanel()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Exit();
    }

    /// <summary>What the player chose so far.</summary>
    public CreateRoleData createRoleData { get; } = new();

    /// <summary>The slot that the new family will be saved in.</summary>
    public int recordIndex { get; private set; }

    public static int GetTalentNeedMerits(IEnumerable<int> talents) => talents.Sum(id => RoleTalent.Find(id)?.costMerit ?? 0);

    public void Show(int recordIndex)
    {
        IsVisible = true;
        this.recordIndex = recordIndex;
    }

    public void ShowNamePanel() => ShowOnly(mNamePanel, 0);

    public void ShowDifficultyPanel() => ShowOnly(mDifficultyPanel, 1);

    public void ShowTalentPanel() => ShowOnly(mTalentPanel, 2);

    public void ShowInitAttrPanel() => ShowOnly(mInitAttrPanel, 2);

    public void Exit() => this.FindAncestorOfType<LoginScene>()?.ShowMainPanel();

    /// <summary>False when there is no world to play in; the player was told.</summary>
    public bool OnStartGame() => GameApp.Instance.StartCustomGameWorld(SceneId, recordIndex, createRoleData);

    protected override void OnEnable()
    {
        if (!isStarted)
        {
            isStarted = true;
            ShowNamePanel();
        }
    }

    private void ShowOnly(Control page, int step)
    {
        foreach (var other in new Control[] { mNamePanel, mDifficultyPanel, mTalentPanel, mInitAttrPanel })
        {
            other.IsVisible = other == page;
        }

        for (var i = 0; i < steps.Children.Count; i++)
        {
            steps.Children[i].Classes.Set("now", i == 2 * step);
        }
    }
}
