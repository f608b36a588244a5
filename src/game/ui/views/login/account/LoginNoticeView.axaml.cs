using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The news, one title beside another's text.</summary>
public sealed partial class LoginNoticeView : LiveControl
{
    private RemoteNoticeData[] notices = [];
    private bool isStarted;

    public LoginNoticeView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => HideView();
        mNoticeSelectTypes.OnSelectIndexChanged = index => SetContentShow(notices.ElementAtOrDefault(index)?.content);
    }

    public void InitView(RemoteNoticeData[] noticeData)
    {
        notices = noticeData;
        mNoticeSelectTypes.SetItems(noticeData);
        mNoticeSelectTypes.SelectedIndex = 0;
        IsVisible = noticeData.Length > 0;
    }

    public void SetContentShow(string? text) => mNoticeContentShow.Text = text;

    public void ShowView() => IsVisible = true;

    public void HideView() => IsVisible = false;

    protected override void OnEnable()
    {
        if (!isStarted && CustomServerlistData.Instance is { } servers)
        {
            isStarted = true;
            InitView(servers.noticeInfo);
        }
    }
}
