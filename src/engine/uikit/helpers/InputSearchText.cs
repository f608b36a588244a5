using Avalonia.Controls;
using Avalonia.Input;

namespace Cangming.Engine.UIKit;

/// <summary>A text box that shows the first known text beginning with what was typed; Tab takes it over.</summary>
public class InputSearchText : TextBox
{
    private readonly TextBlock searchText = new() { Classes = { "faint" }, IsHitTestVisible = false };

    public InputSearchText()
    {
        InnerRightContent = searchText;
        TextChanged += (_, _) => UpdateSearchText(IsFocused ? Text : null);
    }

    /// <summary>The known texts, the likeliest first.</summary>
    public List<string> SearchSources { get; set; } = [];

    protected override Type StyleKeyOverride => typeof(TextBox);

    /// <summary>Empty when there is none.</summary>
    public string GetMatchSources(string? str) =>
        string.IsNullOrEmpty(str) ? "" : SearchSources.Find(source => source.StartsWith(str, StringComparison.Ordinal)) ?? "";

    public void UpdateSearchText(string? str) => searchText.Text = GetMatchSources(str);

    protected override void OnGotFocus(FocusChangedEventArgs e)
    {
        base.OnGotFocus(e);
        UpdateSearchText(Text);
    }

    protected override void OnLostFocus(FocusChangedEventArgs e)
    {
        base.OnLostFocus(e);
        UpdateSearchText(null);
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        if (e.Key == Key.Tab && searchText.Text is { Length: > 0 } hint && hint != Text)
        {
            Text = hint;
            CaretIndex = hint.Length;
            e.Handled = true;
        }

        base.OnKeyDown(e);
    }
}
