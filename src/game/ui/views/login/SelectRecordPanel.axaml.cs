using Avalonia.VisualTree;

namespace Cangming.Game.UI.Views;

/// <summary>The three places where families are saved.</summary>
public sealed partial class SelectRecordPanel : LiveControl
{
    public SelectRecordPanel()
    {
        InitializeComponent();
        recordItems = [.. items.Children.OfType<SelectRecordItem>()];
        panel.CloseClicked += (_, _) => this.FindAncestorOfType<LoginScene>()?.ShowMainPanel();
    }

    public SelectRecordItem[] recordItems { get; }

    /// <summary>Shows what each slot holds; no text means that it is empty.</summary>
    public void Show(string?[] recordInfo)
    {
        IsVisible = true;
        for (var i = 0; i < recordInfo.Length; i++)
        {
            SetRecord(i, recordInfo[i]);
        }
    }

    public void SetRecord(int index, string? info) => recordItems.ElementAtOrDefault(index)?.SetData(index, info);

    public void Hide() => IsVisible = false;
}
