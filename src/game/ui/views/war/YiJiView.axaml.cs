using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>A relic: sends a party to explore it, shows how far they have come, and calls them back.</summary>
public sealed partial class YiJiView : GameView, ActorListView.ICallBack
{
    private const int MostMembers = 10;

    private readonly YiJiViewActorItem[] actorsItem = [.. Enumerable.Range(0, MostMembers).Select(_ => new YiJiViewActorItem())];
    private GameEntity? entity;

    public YiJiView()
    {
        InitializeComponent();
        NeedsFrames = true;
        slots.Children.AddRange(actorsItem);
        panel.CloseClicked += (_, _) => Close();
        startButton.Click += (_, _) => OnStartClicked();
        cancelButton.Click += (_, _) => OnCancelClicked();
    }

    private List<ActorData> Party => [.. actorsItem.Select(it => it.actor).OfType<ActorData>()];

    string ActorListView.ICallBack.Title => "选人去探遗迹";

    public override bool OnBeforeOpen(object? param)
    {
        if (param is GameEntity site)
        {
            SetData(site);
        }

        return param is GameEntity;
    }

    public void SetData(GameEntity? entity)
    {
        this.entity = entity;
        card.Show(entity?.tmpl);
        ShowParty(entity?.relicExploreActors ?? []);
        startButton.IsVisible = entity?.relicExploreActors.Count == 0;
        explreProgressInfoPanel.IsVisible = cancelButton.IsVisible = entity?.relicExploreActors.Count > 0;
        plan.IsVisible = startButton.IsVisible;
        lengthText.Text = startButton.IsVisible ? $"到了之后，要探{entity!.RelicLength}旬" : "";
        foreach (var item in actorsItem)
        {
            item.Invitation = startButton.IsVisible ? "选人" : "";
            item.Opacity = startButton.IsVisible || item.actor is not null ? 1 : 0.35;
        }

        ShowProgress();
    }

    public void TryUpdateData(GameEntity entity)
    {
        if (entity == this.entity)
        {
            SetData(entity);
        }
    }

    public void OnSelectAcotrsClicked(YiJiViewActorItem item)
    {
        if (startButton.IsVisible)
        {
            GameUI.Open<ActorListView>(this);
        }
    }

    public void GetShowActorList(List<ActorData> toList)
    {
        toList.Clear();
        toList.AddRange(DataCache.Instance.GetActorList().Where(CanGo).OrderByDescending(static it => it.realm));
    }

    public int MaxSupportSelectCount() => MostMembers;

    public void OnClicked(ActorData data)
    {
    }

    public void OnSelectFinishClicked(ActorListView alv)
    {
        // The list may have stayed open while the party left.
        if (startButton.IsVisible)
        {
            ShowParty(alv.selectedActors);
        }

        GameUI.CloseView(nameof(ActorListView));
    }

    public void OnStartClicked()
    {
        if (CloseIfGone() || entity is null)
        {
            return;
        }

        var party = Party;
        if (party.Count == 0)
        {
            MessageBox.Show("请选择探索遗迹的人员!");
        }
        else if (party.FindAll(it => !CanGo(DataCache.Instance.TryGetActor(it.id))) is { Count: > 0 } busy)
        {
            MessageBox.Show($"{RichText.Escape(string.Join("、", busy.Select(it => it.name)))}眼下去不了，请重新选人。");
        }
        else
        {
            var request = new EntityRelicStartExplore { relicEntityId = entity.id };
            request.actorsId.AddRange(party.Select(it => it.id));
            GameApp.Instance.RequestStartExploreRelic(request);
            startButton.IsVisible = false;
            Close();
        }
    }

    public void OnCancelClicked()
    {
        if (entity is not null)
        {
            GameApp.Instance.RequestStopExploreRelic(new EntityRelicStopExplore { relicEntityId = entity.id });
            explreProgressInfoPanel.IsVisible = cancelButton.IsVisible = false;
            Close();
        }
    }

    protected override void OnFrame()
    {
        if (!CloseIfGone())
        {
            ShowProgress();
            guard.Show(Party);
        }
    }

    private static bool CanGo(ActorData? actor) => actor is { islandId: not 0, state: GSConstants.EAST_IDLE };

    private void ShowParty(List<int> ids)
    {
        foreach (var (index, item) in actorsItem.Index())
        {
            item.SetActorData(index < ids.Count ? DataCache.Instance.TryGetActor(ids[index]) : null);
        }
    }

    private void ShowProgress()
    {
        if (explreProgressInfoPanel.IsVisible && entity is not null)
        {
            progressLastTime.Text = entity.RelicLastTime < 1 ? "已完成" : $"{entity.RelicLastTime}旬";
            progressBar.Value = entity.RelicProgress;
            gatheringText.Text = entity.IsRelicExploreStart ? "探索中..." : "集结中...";
        }
    }

    private bool CloseIfGone()
    {
        if (entity is not { IsDestroyed: true })
        {
            return false;
        }

        Tip.Show("遗迹已经探尽，沉入了海中。");
        GameUI.FindView<ActorListView>()?.CloseFor(this);
        Close();
        return true;
    }
}
