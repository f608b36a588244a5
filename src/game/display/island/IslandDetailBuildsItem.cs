using Avalonia;
using Cangming.Game.Bundles;
using Cangming.Game.Client;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>One building on its cells.</summary>
public sealed class IslandDetailBuildsItem : Node, ABObjectPool.ILoadObjectCallback
{
    private readonly IslandDetailBuildsLayer buildLayer;
    private readonly IslandDetailBuildsSign sign = new() { Order = 1 };
    private readonly StaggeredBlockData grid;
    private IslandDetailBuildsItemBuilding? mBuilding;
    private int showObjectId;

    public IslandDetailBuildsItem(int id, StaggeredBlockData grid)
    {
        (this.id, this.grid) = (id, grid);
        Name = id.ToString();
        buildLayer = Attach(new IslandDetailBuildsLayer(this));
        Add(sign);
    }

    public int id { get; }

    public BuildData? mData { get; private set; }

    /// <summary>In cells, up to the right.</summary>
    public int w { get; private set; }

    /// <summary>In cells, up to the left.</summary>
    public int h { get; private set; }

    private string PictureName => $"islandbuilds/{showObjectId}";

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
        sign.Position = new Point(0, -(w + h) * grid.tileHeight / 4.0);
        sign.Show(mData, row);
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
        mBuilding = new IslandDetailBuildsItemBuilding(picture);
        mBuilding.ShowBuildData(mData!);
        return true;
    }

    public void DestoryShowObject()
    {
        ABObjectPool.Instance.TryRecycleOrDestory(mBuilding?.Picture);
        mBuilding = null;
    }

    /// <summary>Whether the building's picture shows anything at a point of the panel.</summary>
    public bool Covers(Point point) => mBuilding?.Covers(point - Position) == true;

    public bool StandsOn(GridCell cell) => grid.GetLeftBottomGrid(Position, w, h).Footprint(w, h).Contains(cell);

    public void OnClicked() => GameUI.OpenView("BuildGradeView", mData);

    /// <summary>The pointer lies on it, or has left.</summary>
    public void OnHover(bool isOver) => sign.ShowAll(isOver);

    public void OnTimePassed() => sign.Refresh();

    protected override void OnDestroyed() => DestoryShowObject();
}
