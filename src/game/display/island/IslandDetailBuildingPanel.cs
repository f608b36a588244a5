using Avalonia;
using Cangming.Engine.Bundles;

namespace Cangming.Game.Display;

/// <summary>
/// What one sees of an island from near: its picture with the buildings on it, and over it the cells and the building
/// that is being placed. Its units count from its lower left corner, y upwards.
/// </summary>
public sealed partial class IslandDetailBuildingPanel : Node, ABObjectPool.ILoadObjectCallback
{
    /// <summary>Above all buildings and what they tell.</summary>
    private const int PlacingLayer = IslandDetailBuildsItem.FaceLayer + 2;

    private readonly IslandDetailScrollView view;
    private int currentBackgroundId = -1;
    private PictureNode? background;

    public IslandDetailBuildingPanel(IslandDetailScrollView view)
    {
        this.view = view;
        Name = "buildingPanel";
        IsTouchable = true;
        blockDraw = Add(new IslandDetailBlockDraw { Layer = PlacingLayer });
        buildingDragingItem = Add(new IslandDetailBuildingDragingItem(this) { Layer = PlacingLayer + 1, IsActive = false });
    }

    public IslandData? islandData { get; private set; }

    public StaggeredBlockData? blockData { get; private set; }

    public IslandDetailBlockDraw blockDraw { get; }

    public IslandDetailBuildingDragingItem buildingDragingItem { get; }

    /// <summary>None until the island's picture has loaded.</summary>
    public IslandDetailBuilds? builds { get; private set; }

    public Size Size => blockData is null ? default : new Size(blockData.mapWidth, blockData.mapHeight);

    public override Rect Extent => new(0, -Size.Height, Size.Width, Size.Height);

    /// <summary>Starts to load all that an island shows at once, rather than its buildings after its picture.</summary>
    public static void Preload(IslandData island)
    {
        var buildings = island.builds.Select(it => BuildingInfo.Find(it.typeId)?.buildingRes ?? 0).Distinct().Select(IslandDetailBuildsItem.PictureOf);
        foreach (var name in buildings.Prepend(BackgroundOf(IslandTmpl.Find(island.tmplId)?.staticRes ?? -1)))
        {
            if (ABManager.Instance.ExistAB(name) && ABObjectPool.Instance.GetCacheNode(name) is null)
            {
                ABManager.Instance.Load(name, ABLoadType.PoolTemplate, null);
            }
        }
    }

    /// <summary>False when the island has no layout: there is nothing to show then.</summary>
    public bool SetData(IslandData island)
    {
        if (IslandTmpl.Find(island.tmplId) is not { } tmpl || StaggeredBlockData.GetBlockData(tmpl.staticRes) is not { } layout)
        {
            Log.Error($"Island {island.id} has no layout.");
            return false;
        }

        var isNew = islandData?.id != island.id;
        (islandData, blockData) = (island, layout);
        blockDraw.SetData(layout);
        buildingDragingItem.Hide();
        LoadIslandBackground(tmpl.staticRes);
        Preload(island);
        FitZoom();
        if (isNew)
        {
            view.LookAt(island.builds.Count > 0 ? new Point(island.builds.Average(it => it.x), island.builds.Average(it => it.y)) : new Rect(Size).Center);
        }

        return true;
    }

    /// <summary>Islands of one layout share a picture; only the buildings on it change.</summary>
    public void LoadIslandBackground(int id)
    {
        if (id == currentBackgroundId && builds is not null)
        {
            builds.InitData(islandData!, blockData!);
        }
        else if (id != currentBackgroundId)
        {
            DropBackground();
            currentBackgroundId = id;
            ABObjectPool.Instance.Load(BackgroundOf(id), this);
        }
    }

    bool ABObjectPool.ILoadObjectCallback.OnLoadFinish(Node? go, string abName)
    {
        if (abName != BackgroundOf(currentBackgroundId) || background is not null)
        {
            return false;
        }

        if (go is not PictureNode picture)
        {
            // The next opening tries again.
            currentBackgroundId = -1;
            return false;
        }

        background = Add(picture);
        (picture.Position, picture.Turn, picture.Scale) = (default, 0, Vector.One);
        (picture.Anchor, picture.Size) = (new Point(0, 1), Size);
        builds = picture.Children.OfType<IslandDetailBuilds>().FirstOrDefault() ?? picture.Add(new IslandDetailBuilds());
        builds.InitData(islandData!, blockData!);
        return true;
    }

    private static string BackgroundOf(int id) => $"islandbackground/{id}";

    private void DropBackground()
    {
        if (background is not null)
        {
            ABObjectPool.Instance.TryRecycleOrDestory(background);
            (background, builds) = (null, null);

            // These pictures are the largest of all.
            ABObjectPool.Instance.DefaultCleanCache();
            view.ForgetPictures();
        }
    }
}
