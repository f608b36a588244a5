using Avalonia;
using Cangming.Game.Client;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>The islands, and who sees what from them.</summary>
partial class GameScene
{
    private readonly OrderedDictionary<int, GameIsland> islands = [];
    private FovAreaShow? viewAreaShow;
    private bool isFovAreaShowDirty;
    private float preUpdateFovAreaShowTime;

    /// <summary>The island on every cell, by column and row; 0 for the sea.</summary>
    public short[,] gridData { get; }

    public GameIsland? FindIsland(int islandId) => islands.GetValueOrDefault(islandId);

    /// <summary>The island on a cell; 0 for the sea, and beyond the map.</summary>
    public short GetClickableIsland(int col, int row) =>
        col >= 0 && row >= 0 && col < gridData.GetLength(0) && row < gridData.GetLength(1) ? gridData[col, row] : (short)0;

    public GameIsland? FindIslandOn(int col, int row) => FindIsland(GetClickableIsland(col, row));

    /// <summary>Where a way to a cell ends. The world names an island by its corner, but boats shall reach its middle.</summary>
    public Point GetDestination(int col, int row) => FindIslandOn(col, row)?.Position ?? GetCellPoint(col, row);

    public GameIsland? GetPlayerForceHomeCenterIsland() => FindIsland(DataCache.Instance.playerForceData.homeCenterIslandId);

    /// <summary>False when the map doesn't know the island.</summary>
    public bool SetLookAtIsland(int islandId)
    {
        if (FindIsland(islandId) is not { } island)
        {
            return false;
        }

        SetLookAtPointPosition(island.Position.X, island.Position.Y);
        return true;
    }

    /// <summary>Looks home, and from now on follows the player.</summary>
    public void InitLookAtPointPosition()
    {
        var home = GetPlayerForceHomeCenterIsland()?.Position ?? View.Camera.Position;
        SetLookAtPointPosition(home.X, home.Y);
        mSceneCamera.InitTarget(lookAtPoint);
    }

    public GameIsland? AddOrUpdateIsland(IslandData data)
    {
        var family = DataCache.Instance.playerForceData;
        if (FindIsland(data.id) is { } island)
        {
            var before = island.hostForce;
            island.UpdateData(data);
            if (before != island.hostForce)
            {
                GameUI.Instance?.menuPopup.HideFor(island);
            }

            isFovAreaShowDirty |= before != island.hostForce && (before == family.id || island.hostForce == family.id);
            return island;
        }

        if (IslandTmpl.Find(data.tmplId) is null)
        {
            Log.Error($"Island {data.id} has no row {data.tmplId}.");
            return null;
        }

        island = new GameIsland();
        island.Init(this, data);
        islands.Add(data.id, island);
        island.UpdateData(data);
        UpdateGridData(island);
        isFovAreaShowDirty |= island.IsPlayers;
        if (island.IsPlayers && island.id == family.homeCenterIslandId)
        {
            InitLookAtPointPosition();
            IslandDetailBuildingPanel.Preload(data);
        }

        return island;
    }

    private void UpdateGridData(GameIsland island)
    {
        for (var col = Math.Max(island.col_min, 0); col < Math.Min(island.col_max, gridData.GetLength(0)); col++)
        {
            for (var row = Math.Max(island.row_min, 0); row < Math.Min(island.row_max, gridData.GetLength(1)); row++)
            {
                gridData[col, row] = island.id;
            }
        }
    }

    private void UpdateIslands(GameApp.UpdateContext context)
    {
        foreach (var island in islands.Values)
        {
            island.OnSceneUpdate(context, nowWorldTime);
        }
    }

    /// <summary>Looks anew after islands changed hands, at most once a second.</summary>
    private void UpdateFog(float ct)
    {
        if (isFovAreaShowDirty && ct - preUpdateFovAreaShowTime > 1)
        {
            preUpdateFovAreaShowTime = ct;
            isFovAreaShowDirty = false;
            viewAreaShow ??= FovAreaShow.Create(this);
            viewAreaShow.UpdateMaskTex();
        }
    }
}
