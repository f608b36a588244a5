using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The card of one island, the family's or another's.</summary>
public sealed partial class IslandView : GameView
{
    private const int LongestName = 5;

    private S2C_LookIsland? lookData;

    public IslandView()
    {
        InitializeComponent();
        NeedsFrames = true;
        panel.CloseClicked += (_, _) => Close();
        actorsBtn.Click += (_, _) => OnLookActorClicked();
        fovBtn.Click += (_, _) => ShowIslandFov();
        renameBtn.Click += (_, _) => OnRenameClicked();
        btnSetHomeCenter.Click += (_, _) => OnSetHomeCenterClicked();
    }

    public IslandData? data { get; private set; }

    private static ForceData Family => DataCache.Instance.playerForceData;

    private bool IsOwn => data?.hostForce == Family.id;

    public static bool CheckNameValid(string content) => PlayerText.IsClean(content);

    public static void OnConfirmRenameIsland(byte ret, string content, object? obj)
    {
        if (ret != MessageBox.Cancelled && !string.IsNullOrEmpty(content) && obj is IslandView { data: { } island }
            && PlayerText.Check(content, LongestName, RefuseName) is { } name)
        {
            GameApp.Instance.SendChangeIslandName(island.id, name);
        }
    }

    public override bool OnBeforeOpen(object? param)
    {
        switch (param)
        {
            case S2C_LookIsland answer:
                SetData(answer);
                return true;
            case IslandData island:
                SetData(island);
                return true;
            default:
                return false;
        }
    }

    public void SetData(S2C_LookIsland lookData) => Show(DataPool.Instance.TryGetIslandData(lookData.islandId), lookData);

    public void SetData(IslandData islandData) => Show(islandData, null);

    public void OnLookActorClicked() => GameUI.Open<ActorListView>(new IslandResidents(data, lookData));

    public void OnSetHomeCenterClicked()
    {
        if (data is not null)
        {
            GameApp.Instance.RequestSetHomeCenterIsland(data.id);
        }
    }

    public void ShowIslandFov() => islandDataPanel.ShowIslandFov();

    public void OnRenameClicked()
    {
        if (IsOwn)
        {
            MessageInputBox.Show(DataPool.Instance.TryGetIslandName(data!.id) ?? "", "确定", "取消", OnConfirmRenameIsland, this);
        }
        else
        {
            MessageBox.Show("只能修改自己岛屿的名字!");
        }
    }

    // The home can move, and the island be lost, while the card is open.
    protected override void OnFrame() => ShowHome();

    private static void RefuseName(PlayerText.Fault fault, string name) => MessageBox.Show(fault switch
    {
        PlayerText.Fault.Empty => "名字不能为空",
        PlayerText.Fault.TooLong => "岛屿名字最多5个字!",
        _ => $"名字[{RichText.Escape(name)}]包含敏感字符,无法使用!",
    });

    private void Show(IslandData? island, S2C_LookIsland? answer)
    {
        (data, lookData) = (island, answer);
        islandDataPanel.SetData(island);
        ShowHome();
    }

    private void ShowHome()
    {
        baseText.IsVisible = IsOwn && data!.id == Family.homeCenterIslandId;
        btnSetHomeCenter.IsVisible = IsOwn && lookData is null && !baseText.IsVisible;
    }
}
