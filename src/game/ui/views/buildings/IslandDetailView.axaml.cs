/*
 * Shows one island, given either as its data or as a look at somebody else's. Both SetData methods
 * settle lookData first and then call Show, which stores the island, resets the list and fills the
 * panels; the result tells OnBeforeOpen whether the view can open. After that, OnFrame keeps the
 * buttons and marks in place over the moving island, and a change of owner runs Show again. Sea
 * and music are switched in pairs, by enabling and disabling, and by opening and closing.
 */
using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>An island from near, with its buildings, and everything that concerns the whole island.</summary>
public sealed partial class IslandDetailView : GameView, DataPool.IIslandDataListener
{
    private S2C_LookIsland? lookData;
    private IslandData? data;
    private int shownTime;

    public IslandDetailView()
    {
        InitializeComponent();
        NeedsFrames = true;
        InitButtons();
        InitBuilding();
    }

    public IslandDetailBuildingPanel buildingPanel => island.buildingPanel;

    public override bool IsGround => true;

    public bool IsHome => data?.id == DataCache.Instance.playerForceData.homeCenterIslandId;

    private bool IsOwn => data?.hostForce == DataCache.Instance.playerForceData.id;

    public override bool OnBeforeOpen(object? param) => param switch
    {
        S2C_LookIsland look => SetData(look),
        IslandData island => SetData(island),
        _ => false,
    };

    /// <summary>Shows an island of somebody else, as the world described it.</summary>
    public bool SetData(S2C_LookIsland look)
    {
        lookData = look;
        // An island that DataPool doesn't know gives false, and Show doesn't run.
        return DataPool.Instance.TryGetIslandData(look.islandId) is { } island && Show(island);
    }

    public bool SetData(IslandData island)
    {
        lookData = null;
        return Show(island);
    }

    public override void OnOpend()
    {
        RefreshPausingStateButton();
        ShowQuest();
        GameScene.Current?.EnableBackgroundMusic(BackgroundMusic.MusicAudioType.buildingAudio);
    }

    public override void OnClosed()
    {
        GameScene.Current?.DisableBackgroundMusic(BackgroundMusic.MusicAudioType.buildingAudio);
    }

    void DataPool.IIslandDataListener.OnUpdated(IslandData data)
    {
        // works.IsVisible still holds the ownership that Show last saw, so it differs from IsOwn
        // only after the owner has changed. Other updates of the island pass by.
        if (data.id == this.data?.id && works.IsVisible != IsOwn)
        {
            // It has changed hands: the orders go, or come, and those who were seen there have left.
            lookData = null;
            Show(this.data);
        }
    }

    protected override void OnEnable()
    {
        GameUI.Instance?.ShowSea(false);
    }

    protected override void OnDisable()
    {
        GameUI.Instance?.ShowSea(true);
    }

    protected override void OnFrame()
    {
        PlaceButtons();
        PlaceMarks();
        // This comes after PlaceMarks, which may close the list of buildings, and so reads the
        // list's new state.
        FollowPlayer();
        // The labels are refreshed once for each new world time, not in each frame.
        if (GameScene.Current?.nowWorldTime is { } now && now != shownTime)
        {
            // Nobody tells who is idle now.
            shownTime = now;
            islandDataPanel.RefreshAttrLabels();
        }
    }

    private bool Show(IslandData island)
    {
        // This has to come first: ShowHomeButton and IsOwn below read the field.
        data = island;
        islandDataPanel.SetData(island);
        ShowHomeButton();
        buildsNode.IsVisible = false;
        // With no mark remembered, MakeWay takes the next finger for a new one and brings its
        // building into sight.
        pointedAt = null;
        pages.SelectedIndex = 0;
        works.IsVisible = IsOwn;
        return buildingPanel.SetData(island);
    }

    private void ShowHomeButton() =>
        btnSetHomeCenter.IsVisible = lookData is null && IsOwn && DataCache.Instance.playerForceData.homeCenterIslandId != data?.id;
}
