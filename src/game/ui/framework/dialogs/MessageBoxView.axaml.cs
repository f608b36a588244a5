using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>The box behind <see cref="MessageBox"/>, and those that wait below it.</summary>
public sealed partial class MessageBoxView : LiveControl
{
    /// <summary>What one box says and asks. Two that are equal are one.</summary>
    public sealed record MessageBoxData(
        string content, string? okStr, string? cancelStr, Action<byte, object?>? resultCallback, object? param, int id)
    {
        public bool Match(MessageBoxData other) => (this with { param = null }).Equals(other with { param = null })
            && ReferenceEquals(param, other.param);
    }

    private readonly List<MessageBoxData> stacks = [];
    private MessageBoxData? currentShowData;

    public MessageBoxView()
    {
        InitializeComponent();
        okBtn.Click += (_, _) => OnOkClicked();
        cancelBtn.Click += (_, _) => OnCancellicked();
    }

    public void Show(MessageBoxData data)
    {
        if (currentShowData is { } current)
        {
            if (current.Match(data))
            {
                return;
            }

            stacks.Add(current);
        }

        Refresh(data);
    }

    public bool IsShowing(int id) => currentShowData?.id == id;

    public void Close(int id)
    {
        stacks.RemoveAll(it => it.id == id);
        if (IsShowing(id))
        {
            ShowNext();
        }
    }

    /// <summary>Drops every box unanswered.</summary>
    public void ClearAll()
    {
        stacks.Clear();
        Refresh(null);
    }

    public void OnOkClicked() => Answer(MessageBox.Confirmed);

    public void OnCancellicked() => Answer(MessageBox.Cancelled);

    /// <summary>What Escape does: no, or yes where nothing else can be said.</summary>
    public void Escape() => Answer(currentShowData?.cancelStr is null ? MessageBox.Confirmed : MessageBox.Cancelled);

    /// <summary>What Enter and Space do: yes, or no where nothing else can be said.</summary>
    public void Confirm() => Answer(currentShowData?.okStr is null ? MessageBox.Cancelled : MessageBox.Confirmed);

    private void Answer(byte result)
    {
        // The box leaves first: what its handler shows lies above those that waited.
        var answered = currentShowData;
        ShowNext();
        if (answered?.resultCallback is { } callback)
        {
            FrameClock.Guard(() => callback(result, answered.param));
        }
    }

    private void ShowNext()
    {
        Refresh(stacks.LastOrDefault());
        if (stacks.Count > 0)
        {
            stacks.RemoveAt(stacks.Count - 1);
        }
    }

    /// <summary>What is asked about: the question itself may not say which.</summary>
    private static string NameOf(object? subject) => subject switch
    {
        ItemData item when ItemTmpl.Find(item.itemTmplId) is { } proto => ItemPopupTextBuilder.GetName(item, proto) + (item.num > 1 ? $"×{item.num}" : ""),
        BuildData build when BuildingInfo.Find(build.typeId) is { } row => BuildTitle.Of(row),
        _ => "提示",
    };

    private void Refresh(MessageBoxData? data)
    {
        currentShowData = data;
        IsVisible = data is not null;
        panel.Header = NameOf(data?.param);
        content.Text = data?.content;
        (okBtn.Content, okBtn.IsVisible) = (data?.okStr, data?.okStr is not null);
        (cancelBtn.Content, cancelBtn.IsVisible) = (data?.cancelStr, data?.cancelStr is not null);
    }
}
