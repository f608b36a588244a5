namespace Cangming.Game.UI;

/// <summary>Asks before something is paid, and whether it shall ask again.</summary>
public sealed partial class GameCostConfirmBox : GameConfirmBox
{
    private Action<byte, bool, object?>? resultCallback;
    private object? content;

    public GameCostConfirmBox()
    {
        InitializeComponent();
        okBtn.Click += (_, _) => OnOkClicked();
        cancelBtn.Click += (_, _) => OnCancelClicked();
    }

    /// <summary>The handler hears 1 for yes and 0 for no, whether not to ask again, and gets <paramref name="content"/> back.</summary>
    public void Init(string showText, object? content, Action<byte, bool, object?>? cb)
    {
        (mShowText.Text, this.content, resultCallback) = (showText, content, cb);
        mNoRemind.IsChecked = false;
    }

    public void OnOkClicked() => Answer(MessageBox.Confirmed);

    public void OnCancelClicked() => Answer(MessageBox.Cancelled);

    public override void GoBack() => OnCancelClicked();

    private void Answer(byte result)
    {
        // First, so that the handler may ask again.
        Close();
        resultCallback?.Invoke(result, mNoRemind.IsChecked == true, content);
    }
}
