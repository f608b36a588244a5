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

    public static SelectRecordPanel Sample()
    {
        var panel = new SelectRecordPanel();
        panel.Show(["角色:林清月,年龄:142,境界:筑基中期,进度:第118年7月,数据版本:32,存档时间:2026-03-08 21:40:12", "存档数据不兼容!", null]);
        return panel;
    }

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
