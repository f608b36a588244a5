using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>One workshop in <see cref="BuildView"/>: who works there, what they make and what they lack.</summary>
public sealed partial class ProduceTeamNode : ScrollItemsViewItem
{
    /// <summary>Within so many seconds, two clicks are one.</summary>
    internal const double QuickClicks = 0.5;

    private readonly ProduceWorkerSlot[] actorNodes;
    private double changedAt = double.MinValue;

    public ProduceTeamNode()
    {
        InitializeComponent();
        NeedsFrames = true;
        actorNodes = [slot0, slot1, slot2];
        slot0.Clicked += OnSelectClicked0;
        slot1.Clicked += OnSelectClicked1;
        slot2.Clicked += OnSelectClicked2;
        setBtn.Click += (_, _) => ChangeWorkers(OnAutoSelectClicked);
        unsetBtn.Click += (_, _) => ChangeWorkers(OnAutoUnSelectClicked);
        produceBtn.Click += (_, _) => OnProduceClicked();
        startBtn.Click += (_, _) => OnStartClicked();
    }

    public BuildData build { get; private set; } = new();

    protected override object? Identity => (ItemSource as BuildData)?.buildId;

    private ProduceTeamData? data => build.produces.FirstOrDefault();

    private BuildingInfo? Row => BuildingInfo.Find(build.typeId);

    public void SetProduce(BuildData build)
    {
        this.build = build;
        if (Row is { } row)
        {
            titleText.Text = Names.Island(build.islandId, "") + row.teamName;
            levelText.Text = $"{BuildingKind.LevelOf(row.id)}级 {row.name}";
            picture.Sprite = BuildPicture.Find(row);
        }

        ShowWorkers();
        ShowRecipe();
    }

    public int GetActorAttValue(int actorId) => BuildTeam.SkillOf(DataPool.Instance.TryGetActorData(actorId), build.typeId);

    public void UpdateTimeShow(MakingItemInfo recipe)
    {
        if (data is not null)
        {
            var done = ProduceTime.Of(data, recipe, GameScene.Current?.nowWorldTime ?? 0);
            timeText.Text = $"{done.Left}旬";
            rateText.Text = $"{done.Percent}%";
            progressBar.Value = done.Progress;
        }
    }

    protected override void OnItemSourceChanged() => SetProduce((BuildData)ItemSource!);

    protected override void OnFrame()
    {
        if (BuildTeam.RecipeOf(build) is { } recipe)
        {
            UpdateTimeShow(recipe);
        }
    }

    /// <summary>The buttons for it take each other's place: the second of two quick clicks was not meant for the other.</summary>
    private void ChangeWorkers(Action change)
    {
        if (FrameClock.Now >= changedAt + QuickClicks)
        {
            change();
        }

        changedAt = FrameClock.Now;
    }

    private void ShowWorkers()
    {
        var workers = BuildTeam.WorkersOf(build);
        foreach (var (place, slot) in actorNodes.Index())
        {
            var worker = workers.ElementAtOrDefault(place);
            slot.IsVisible = place < Row?.maxPeople;
            slot.Show(worker, GetActorAttValue(worker));
        }

        unsetBtn.IsVisible = Row is { } row && BuildTeam.IsFull(build, row);
        setBtn.IsVisible = !unsetBtn.IsVisible;
    }

    private void ShowRecipe()
    {
        var (recipe, waits) = (BuildTeam.RecipeOf(build), Row is { } row ? BuildWork.Of(build, row, 0).Waits : null);
        produce.IsVisible = startBtn.IsVisible = recipe is not null;
        no.IsVisible = recipe is null;
        no.Text = waitText.Text = waits;
        if (recipe is null)
        {
            return;
        }

        icon.SetIconId(ItemTmpl.Find(recipe.itemId)?.iconId ?? -1);
        item.Text = recipe.itemName;
        startBtn.Content = data!.start ? "暂停" : "开始";
        UpdateTimeShow(recipe);
        ShowNotices(recipe, data);
        waitText.IsVisible = waits is not null && !(realmText.IsVisible || classText.IsVisible || stuffText.IsVisible);
    }

    private void ShowNotices(MakingItemInfo recipe, ProduceTeamData team)
    {
        var (hasNoLeader, lacksStuff) = (Lacks(WorkLack.Leader), Lacks(WorkLack.Items));
        realmText.IsVisible = hasNoLeader || Lacks(WorkLack.Realm);
        realmText.Text = hasNoLeader ? "缺人主持" : "境界不够";
        classText.IsVisible = Lacks(WorkLack.Profession);
        stuffText.IsVisible = !team.costItem && (lacksStuff || Lacks(WorkLack.Formula));
        stuffText.Text = lacksStuff ? ProduceNeeds.DescribeMissing(recipe) : "缺图谱";

        bool Lacks(WorkLack what) => ProduceNeeds.Lacks(build, what, recipe);
    }
}
