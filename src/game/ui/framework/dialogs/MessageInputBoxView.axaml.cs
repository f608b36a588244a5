using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Threading;

namespace Cangming.Game.UI;

/// <summary>The box behind <see cref="MessageInputBox"/>, and those that wait below it.</summary>
public sealed partial class MessageInputBoxView : LiveControl
{
    public sealed record Data(string? content, string? okStr, string? cancelStr, Action<byte, string, object?>? resultCallback, object? param)
    {
        public bool Match(Data other) => (this with { param = null }).Equals(other with { param = null }) && ReferenceEquals(param, other.param);
    }

    private const string Prompt = "请输入";

    private readonly Stack<Data> stacks = [];
    private Data? currentShowData;

    public MessageInputBoxView()
    {
        InitializeComponent();
        okBtn.Click += (_, _) => OnOkClicked();
        cancelBtn.Click += (_, _) => OnCancellicked();
        content.TextChanged += (_, _) =>
        {
            MarkPrompt();

            // Undoing brings it back as well.
            SelectPrompt();
        };
        content.PropertyChanged += (_, e) =>
        {
            if (e.Property == TextBox.SelectionStartProperty || e.Property == TextBox.SelectionEndProperty)
            {
                SelectPrompt();
            }
        };
        content.KeyDown += (_, e) =>
        {
            if (e.Key == Key.Enter)
            {
                e.Handled = true;
                OnOkClicked();
            }
        };
    }

    public void Show(Data data)
    {
        if (currentShowData is { } current)
        {
            if (current.Match(data))
            {
                return;
            }

            stacks.Push(current);
        }

        Refresh(data);
    }

    public void OnOkClicked() => Answer(MessageBox.Confirmed);

    public void OnCancellicked() => Answer(MessageBox.Cancelled);

    private void Answer(byte result)
    {
        var answered = currentShowData;
        var text = content.Text ?? "";
        Refresh(stacks.TryPop(out var next) ? next : null);
        if (answered?.resultCallback is { } callback)
        {
            FrameClock.Guard(() => callback(result, text, answered.param));
        }
    }

    /// <summary>The field begins with the words that ask for something: they go with the first letter, wherever the caret was led.</summary>
    private bool IsPrompt => currentShowData?.content is { } asked && asked.StartsWith(Prompt) && content.Text == asked;

    private void MarkPrompt() => content.Classes.Set("prompt", IsPrompt);

    private void SelectPrompt()
    {
        if (IsPrompt && content.SelectedText != content.Text)
        {
            Dispatcher.UIThread.Post(() =>
            {
                if (IsPrompt)
                {
                    SelectText();
                }
            });
        }
    }

    // From its end to its start, where the caret then stands.
    private void SelectText()
    {
        content.SelectionStart = content.Text?.Length ?? 0;
        content.SelectionEnd = 0;
    }

    private void Refresh(Data? data)
    {
        currentShowData = data;
        IsVisible = data is not null;
        content.Text = data?.content;
        panel.Header = IsPrompt ? data?.content : "请填写";
        MarkPrompt();
        (okBtn.Content, okBtn.IsVisible) = (data?.okStr, data?.okStr is not null);
        (cancelBtn.Content, cancelBtn.IsVisible) = (data?.cancelStr, data?.cancelStr is not null);
        if (data is not null)
        {
            Dispatcher.UIThread.Post(() =>
            {
                content.Focus();
                SelectText();
            });
        }
    }
}
