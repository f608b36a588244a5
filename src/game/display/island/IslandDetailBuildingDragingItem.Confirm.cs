/*
 * Counts the places a building would take, prices them, and on a yes sends one request for each. A
 * refusal shows a message and leaves the building where it is; after the requests it is hidden.
 */
using Avalonia;
using Cangming.Game.Client;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>What a yes asks of the world.</summary>
partial class IslandDetailBuildingDragingItem
{
    private const string NoRoom = "当前位置无法建造!";
    private const string NoMoney = "灵石不足 无法建造!";

    /// <summary>The cells, or for anything but fields the one place, on which a building would be put up.</summary>
    public int Count => buildingData is null ? 0 : IsNeedShowExtend() ? FreeCells().Count : 1;

    /// <summary>
    /// Charges for at least one place, so an area without a free cell still shows the price of one.
    /// </summary>
    public long Cost => (long)(buildingData?.costMoney ?? 0) * Math.Max(Count, 1);

    public void OnOkClicked()
    {
        if (buildingData is not { } row || mBuildingPanel.islandData is not { } island)
        {
            return;
        }

        // Looks only at the building's own place; taken cells elsewhere in an area of fields are
        // skipped, not refused.
        if (IsBlocked)
        {
            MessageBox.Show(NoRoom);
        }
        else if (DataCache.Instance.playerForceData.money < Cost)
        {
            MessageBox.Show(NoMoney);
        }
        else
        {
            var places = IsNeedShowExtend() ? FreeCells().Select(it => Grid.GetGridCenterPosition(it).ToPoint(1)) : [Position];
            foreach (var place in places)
            {
                GameApp.Instance.RequestCreateIslandBuild(island.id, row.id, (float)place.X, (float)place.Y);
            }

            Hide();
        }
    }

    /// <summary>
    /// Distinct keeps a cell from being counted and requested twice.
    /// </summary>
    private List<GridCell> FreeCells() => [.. Bottom.AreaTo(Top).Where(it => !Grid.TestBlock(it)).Distinct()];
}
