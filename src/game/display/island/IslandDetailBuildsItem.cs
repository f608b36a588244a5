using Avalonia;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Game.Display;

/// <summary>One building on its cells.</summary>
public sealed class IslandDetailBuildsItem : Node, ABObjectPool.ILoadObjectCallback
{
    /// <summary>Above all buildings.</summary>
    internal const int FaceLayer = 1;
    private const double FaceHeight = 20;
    private const double Faint = 0.6;

    private readonly IslandDetailBuildsLayer buildLayer;
    private readonly TextNode label = new() { Layer = FaceLayer + 1, IsActive = false, AnchorY = 0 };
    private readonly StaggeredBlockData grid;
    private IslandDetailBuildsItemBuilding? mBuilding;
    private int showObjectId;
    private bool isHovered;

    public IslandDetailBuildsItem(int id, StaggeredBlockData grid)
    {
        (this.id, this.grid) = (id, grid);
        Name = id.ToString();
        buildLayer = Attach(new IslandDetailBuildsLayer(this));
        Add(label);
    }

    public int id { get; }

    public BuildData? mData { get; private set; }

    /// <summary>In cells, up to the right.</summary>
    public int w { get; private set; }

    /// <summary>In cells, up to the left.</summary>
    public int h { get; private set; }

    /// <summary>How far the lower corner lies below the middle.</summary>
    private double Foot => (w + h) * grid.tileHeight / 4.0;

    private string PictureName => PictureOf(showObjectId);

    public static string PictureOf(int buildResId) => $"islandbuilds/{buildResId}";

    public void SetData(BuildData buildData)
    {
        // What the world tells of may be a part: the pool has the whole.
        mData = DataPool.Instance.TryGetBuildData(id) ?? buildData;
        if (BuildingInfo.Find(mData.typeId) is not { } row)
        {
            return;
        }

        (w, h, buildLayer.layerValue) = (row.width, row.height, row.layerValue);
        Position = new Point(mData.x, mData.y);
        LoadShowObject(row.buildingRes);
        mBuilding?.ShowBuildData(mData);
        label.Position = new Point(0, -Foot);
        ShowState();
    }

    /// <summary>A dry spring is faint, and says what is the matter. Everything else tells its name under the pointer.</summary>
    public void ShowState()
    {
        var isDry = BuildingKind.Of(mData?.typeId ?? 0) == BuildingKind.Spring && SpringSign.IsDry(DataPool.Instance.TryGetIslandData(mData!.islandId));
        label.Text = isDry ? "灵眼枯了" : BuildingInfo.Find(mData?.typeId ?? 0)?.name ?? "";
        label.IsActive = isDry || isHovered;
        mBuilding?.Picture.Opacity = isDry ? Faint : 1;
    }

    public void LoadShowObject(int buildResId)
    {
        if (buildResId != showObjectId)
        {
            DestoryShowObject();
            showObjectId = buildResId;
            if (buildResId > 0)
            {
                ABObjectPool.Instance.Load(PictureName, this);
            }
        }
    }

    bool ABObjectPool.ILoadObjectCallback.OnLoadFinish(Node? go, string abName)
    {
        if (IsDestroyed || mBuilding is not null || abName != PictureName || go is not PictureNode picture)
        {
            return false;
        }

        Add(picture);
        (picture.Position, picture.Turn, picture.Scale) = (default, 0, Vector.One);

        // Nobody can be seen on a single field.
        mBuilding = new IslandDetailBuildsItemBuilding(picture, w * h == 1 ? 0 : GSProduceTeam.Places, Foot - FaceHeight);
        foreach (var face in mBuilding.Faces)
        {
            Add(face);
        }

        mBuilding.ShowBuildData(mData!);
        ShowState();
        return true;
    }

    public void DestoryShowObject()
    {
        foreach (var face in mBuilding?.Faces ?? [])
        {
            face.Destroy();
        }

        ABObjectPool.Instance.TryRecycleOrDestory(mBuilding?.Picture);
        mBuilding = null;
    }

    /// <summary>Whether the building's picture shows anything at a point of the panel.</summary>
    public bool Covers(Point point) => mBuilding?.Covers(point - Position) == true;

    public bool StandsOn(GridCell cell) => grid.GetLeftBottomGrid(Position, w, h).Footprint(w, h).Contains(cell);

    /// <summary>Opens the building's view; only the family's own have one.</summary>
    public void OnClicked()
    {
        if (!Household.HasLost(mData))
        {
            GameUI.Open<BuildGradeView>(mData);
        }
    }

    /// <summary>The pointer lies on it, or has left.</summary>
    public void OnHover(bool isOver)
    {
        isHovered = isOver;
        ShowState();
    }
}
