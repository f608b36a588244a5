using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>An island in <see cref="IslandListView"/>.</summary>
public sealed partial class IslandNode : ScrollItemsViewItem
{
    public IslandNode()
    {
        InitializeComponent();
        NeedsFrames = true;
        enter.Click += (_, _) => OnEnterClicked();
        dispatch.Click += (_, _) => OnDispatchClicked();
        weiRen.Click += (_, _) => OnWeiRenClicked();
        unset.Click += (_, _) => OnAllActorUnsetClicked();
    }

    public IslandData? island { get; private set; }

    public void SetIsland(IslandData data)
    {
        islandDataPanel.SetData(island = data);
        baseText.IsVisible = data.id == DataCache.Instance.playerForceData.homeCenterIslandId;
        ShowAttack();
    }

    public void OnClicked() => GameUI.Open<IslandView>(island);

    public void OnEnterClicked() => GameUI.Open<IslandDetailView>(island);

    public void OnDispatchClicked()
    {
        if (GameScene.Current?.FindIsland(island!.id) is { } onMap)
        {
            GameUI.Open<ActorListView>(new GameIsland.ShowDipatchActorList(onMap));
        }
    }

    public void OnWeiRenClicked() => GameUI.Open<WeirenView>(island);

    public void OnAllActorUnsetClicked() => GameApp.Instance.Send(new C2S_UnsetBuildAllActor { islandId = island!.id });

    protected override void OnItemSourceChanged() => SetIsland((IslandData)ItemSource!);

    protected override void OnPointerClick() => OnClicked();

    // Nobody tells when sea monsters set out, or arrive.
    protected override void OnFrame() => ShowAttack();

    private void ShowAttack() => attackText.IsVisible = island is { id: var id }
        && (DataPool.Instance.GetIncomingAttacks().Any(it => it.defenseIsland == id) || GameScene.Current?.Raiders.Any(it => it.TargetIsland == id) == true);
}
