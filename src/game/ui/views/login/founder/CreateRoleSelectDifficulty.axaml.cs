using Avalonia.VisualTree;

namespace Cangming.Game.UI.Views;

/// <summary>How hard the world will be.</summary>
public sealed partial class CreateRoleSelectDifficulty : LiveControl
{
    public CreateRoleSelectDifficulty()
    {
        InitializeComponent();
        backBtn.Click += (_, _) => Host.ShowNamePanel();
        nextBtn.Click += (_, _) => OnNextClicked();
    }

    private CreateRolePanel Host => this.FindAncestorOfType<CreateRolePanel>()!;

    private IEnumerable<CreateRoleSelectDifficultyItem> Items => difficultySelect.Children.OfType<CreateRoleSelectDifficultyItem>();

    public byte GetSelectDifficulty() => Items.FirstOrDefault(it => it.IsChecked == true)?.DifficultyLevel ?? 0;

    public void OnNextClicked()
    {
        var level = GetSelectDifficulty();
        if (level > DifficultyManager.Instance.unlockDifficulty)
        {
            MessageBox.Show("该难度尚未解锁!");
            return;
        }

        Host.createRoleData.difficultyLevel = level;
        Host.ShowTalentPanel();
    }

    protected override void OnEnable()
    {
        foreach (var item in Items)
        {
            item.Refresh();
        }
    }
}
