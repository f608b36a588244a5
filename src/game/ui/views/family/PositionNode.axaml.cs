using Avalonia.Controls;
using Avalonia.Media;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>One office in <see cref="PositionView"/>.</summary>
public sealed partial class PositionNode : Border
{
    public PositionNode()
    {
        InitializeComponent();
        nameInput.Finished += SendName;
    }

    public int Index { get; init; }

    /// <summary>What the world calls the office once it has heard all that was sent.</summary>
    public string OfficeName { get; private set; } = "";

    public void ShowName(string? name) => nameInput.Text = OfficeName = name ?? "";

    public void ShowChosen(bool isChosen) => Background = isChosen ? this.FindResource("ChosenBrush") as IBrush : null;

    private void SendName()
    {
        if (nameInput.Text is { Length: > 0 } name && name.Length <= nameInput.MaxLength && name != OfficeName)
        {
            OfficeName = name;
            GameApp.Instance.Send(new C2S_ChangePositionName { index = Index, name = name });
        }

        nameInput.Text = OfficeName;
    }
}
