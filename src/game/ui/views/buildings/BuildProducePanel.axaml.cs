using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What a building makes, how far it is and what is missing; for a garden of beasts, whom it raises.</summary>
public sealed partial class BuildProducePanel : LiveControl
{
    private BuildData? build;
    private BuildingInfo? row;

    public BuildProducePanel()
    {
        InitializeComponent();
        NeedsFrames = true;
        startBtn.Click += (_, _) => OnStartClicked();
        selectBtn.Click += (_, _) =>
        {
            if (IsPet)
            {
                ProduceChoice.OnSelectPetClicked(build!);
            }
            else
            {
                ProduceChoice.OnProduceClicked(build!, row!);
            }
        };
    }

    private bool IsPet => build is not null && BuildingKind.Of(build.typeId) == BuildingKind.PetGarden;

    private bool IsField => build is not null && BuildingKind.Of(build.typeId) == BuildingKind.Field;

    public void UpdateProduce(BuildData build, BuildingInfo row)
    {
        (this.build, this.row) = (build, row);
        var recipe = BuildTeam.RecipeOf(build);
        produce.IsVisible = recipe is not null;
        no.IsVisible = recipe is null;
        no.Text = IsField ? "地还空着。选一样种子，有人照看便会发芽。" : "这里还闲着。选一样活计，有人主持便会开工。";
        selectBtn.Content = IsField ? "选种子" : "选活计";
        var help = BuildTeam.HelpFor(build, row);
        var helper = BuildingInfo.Find(BuildingKind.FirstLevel(help?.Kind ?? 0))?.teamName;
        helping.IsVisible = help is not null;
        (helperText.Text, xiaolvAddText.Text) = ($"{helper}相助", $"{(help?.Points ?? 0) / 100}%");
        ToolTip.SetTip(helping, $"岛上盖有{helper}，又有人在里面干活，这里便增效。");
        startBtn.IsVisible = recipe is not null;
        choosing.IsReached = !GuidedBuilding.LeadsInto(row.id);
        if (recipe is not null)
        {
            Show(recipe, build.produces[0]);
        }
    }

    public void UpdatePet(BuildData build, BuildingInfo row)
    {
        UpdateProduce(build, row);
        (no.Text, selectBtn.Content) = ("还没有灵兽在这里长大。从仓库里挑一只吧。", "挑灵兽");
    }

    protected override void OnFrame() => UpdateTimeShow();

    private void Show(MakingItemInfo recipe, ProduceTeamData team)
    {
        icon.SetIconId(ItemTmpl.Find(recipe.itemId)?.iconId ?? -1);
        item.Text = IsPet && recipe.needItem.Length > 0 ? ItemTmpl.Find(recipe.needItem[0])?.name : recipe.itemName;
        startBtn.Content = team.start ? "暂停" : "开始";
        var parts = RewardText.PartsOf(recipe.successfulReward);
        var goods = string.Join("、", parts.Take(2)) + (parts.Count > 2 ? "……" : "");
        ToolTip.SetTip(product, parts.Count > 2 ? string.Join('\n', parts) : null);
        var isGoing = team.endTime != 0 || (team.start && ProduceNeeds.Find(build!, row!, recipe) == WorkLack.Resource);
        product.Text = $"{(isGoing ? ProduceTime.DescribePace(build!, recipe) : null) ?? "每份"}：{goods}";
        product.IsVisible = goods.Length > 0;
        var costs = ProduceCost.Describe(recipe);
        cost.Text = team.costItem ? $"下一份 {costs}" : costs;
        cost.IsVisible = costs.Length > 0;
        notices.Text = string.Join("；", Notices(recipe, team));
        notices.IsVisible = notices.Text.Length > 0;
        notices.Classes.Set("warning", notices.Text != BuildWork.Ready);
        UpdateTimeShow();
    }

    /// <summary>What the recipe lacks; else, or while nobody leads, why the work stands still.</summary>
    private IEnumerable<string> Notices(MakingItemInfo recipe, ProduceTeamData team)
    {
        var leader = BuildTeam.LeaderOf(build!);
        var lacks = ProduceNeeds.Describe(build!, recipe, team.costItem).ToList();
        return BuildWork.Of(build!, row!, 0).Waits is { } reason && (lacks.Count == 0 || (leader is null && row!.minPeople >= 1))
            ? lacks.Prepend(reason)
            : lacks;
    }

    private void UpdateTimeShow()
    {
        if (build is not null && BuildTeam.RecipeOf(build) is { } recipe)
        {
            var done = ProduceTime.Of(build.produces[0], recipe, GameScene.Current?.nowWorldTime ?? 0);
            time.Text = $"还要{done.Left}旬";
            rate.Text = $"{done.Percent}%";
            progressBar.Value = done.Progress;
        }
    }

    private void OnStartClicked()
    {
        if (build?.produces.FirstOrDefault() is { } team)
        {
            GameApp.Instance.SendChangeBuildTeamStart(build.islandId, build.buildId, !team.start);
        }
    }
}
