using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Display;

/// <summary>How far a relic is explored, and by whom.</summary>
partial class GameEntity
{
    private float r_exploreTime;

    public int relicExploreStartTime { get; private set; }

    public int relicExploreEndTime { get; private set; }

    public List<int> relicExploreActors { get; private set; } = [];

    /// <summary>False while the party is still on its way.</summary>
    public bool IsRelicExploreStart => scene.nowWorldTime >= relicExploreStartTime;

    /// <summary>The periods of exploring that are left.</summary>
    public int RelicLastTime => relicExploreEndTime - Math.Max(scene.nowWorldTime, relicExploreStartTime);

    /// <summary>What a party that sets out now has to explore: the way of those before it counts.</summary>
    public int RelicLength => relicExploreEndTime > 0 ? relicExploreEndTime - relicExploreStartTime : tmpl?.exploreTime ?? 0;

    public float RelicProgress => Math.Clamp(1 - r_exploreTime * RelicLastTime, 0, 1);

    public void StartExplore(EntityRelicExploreProgress progress)
    {
        relicExploreStartTime = progress.relicExploreStartTime;
        relicExploreEndTime = relicExploreStartTime + (tmpl?.exploreTime ?? 0) - progress.relicExploreProgress;
        relicExploreActors = [.. progress.relicExploreActors];
        GameUI.FindOpenView<YiJiView>()?.TryUpdateData(this);
        RefreshHeadInfoText();
    }
}
