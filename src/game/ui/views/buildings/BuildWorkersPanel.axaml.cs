/*
 * Fills three worker slots from the building last given to UpdateActor and hands the player's
 * changes to BuildTeam. UpdateActor has to run before the first click, because the handlers take
 * the building and its row from the fields it sets.
 */
using Avalonia.Layout;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Shows who works in a building, and lets the player change that.</summary>
public sealed partial class BuildWorkersPanel : LiveControl
{
    private readonly BuildWorkerSlot[] slots;
    private BuildData? build;
    private BuildingInfo? row;

    public BuildWorkersPanel()
    {
        InitializeComponent();
        slots = [slot0, slot1, slot2];
        foreach (var (place, slot) in slots.Index())
        {
            // Each handler keeps its own place, but build is read at the click, so it means the
            // building shown then.
            slot.Clicked += () => BuildTeam.SelectActor(build!, place);
        }

        setButton.Click += (_, _) => OnAutoSelectClicked();
        unsetButton.Click += (_, _) => OnAutoUnSelectClicked();
    }

    public void UpdateActor(BuildData build, BuildingInfo row)
    {
        (this.build, this.row) = (build, row);
        var workers = BuildTeam.WorkersOf(build);
        places.Orientation = row.buildingId.Length > 0 ? Orientation.Horizontal : Orientation.Vertical;
        foreach (var (place, slot) in slots.Index())
        {
            // With a maxPeople of 2, slots 0 and 1 show and slot 2 hides. A place beyond the list
            // of workers gets id 0, which is an empty place.
            slot.IsVisible = place < row.maxPeople;
            slot.SetData(workers.ElementAtOrDefault(place), row, isLeader: place == 0 && row.minPeople >= 1);
        }

        // Workers past maxPeople add nothing to the help.
        var skill = workers.Take(row.maxPeople).Sum(it => BuildTeam.SkillOf(DataPool.Instance.TryGetActorData(it), row.id));
        helping.IsVisible = row.efficiencyRatio > 0;
        (helpedText.Text, xiaolvAddText.Text) = ($"为{BuildingInfo.Find(BuildingKind.FirstLevel(row.affectBuildingId))?.teamName}增效", $"{WorkRules.HelpOf(skill, row) / 100}%");
        // The two buttons exclude each other: filling while a place is free, emptying once the
        // team is full.
        filling.IsVisible = !BuildTeam.IsFull(build, row);
        unsetButton.IsVisible = !filling.IsVisible;
        // A single worker is enough unless the guidance counts people; a building it doesn't lead
        // into counts as reached at once.
        filling.IsReached = (!GuidedBuilding.CountsPeople && workers.Any(it => it != 0)) || !GuidedBuilding.LeadsInto(row.id);
    }

    private void OnAutoSelectClicked() => BuildTeam.AutoSelect(build!, row!);

    private void OnAutoUnSelectClicked() => BuildTeam.AutoUnSelect(build!, row!);
}
