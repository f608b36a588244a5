using Avalonia;
using Avalonia.Media;
using Cangming.Engine.Bundles;

namespace Cangming.Game.Display;

/// <summary>A monster or a relic on the map, with its name.</summary>
public sealed partial class GameEntity : Node, ABObjectPool.ILoadObjectCallback
{
    private const int MonsterType = 0;
    private const int RelicType = 1;
    private const double NameGap = 0.01;
    private const double Faint = 0.45;
    private static readonly Point NamePlace = new(0, -0.85);

    private GameScene scene = null!;
    private PictureNode? picture;

    public int id { get; private set; }

    /// <summary>The first record, with all later ones merged into it.</summary>
    public EntityData data { get; private set; } = null!;

    /// <summary>None when the table doesn't know it: then there is nothing to see.</summary>
    public EntityTmpl? tmpl { get; private set; }

    /// <summary>The cells around its own, both ends included.</summary>
    public int col_min => data.x - 1;

    public int col_max => data.x + 1;

    public int row_min => data.y - 1;

    public int row_max => data.y + 1;

    /// <summary>The point of its cell, which it keeps for the world also while it sails.</summary>
    public Point CellPosition => GameScene.GetCellPoint(data.x, data.y);

    public HeadText? headInfo { get; private set; }

    public void Init(GameScene scene, EntityData data)
    {
        (this.scene, this.data, id) = (scene, data, data.id);
        tmpl = EntityTmpl.Find(data.tmplId);
        r_exploreTime = tmpl?.type == RelicType ? 1f / tmpl.exploreTime : 0;
        IsTouchable = tmpl is not null;
        scene.unitListNode.Add(this);
        Position = CellPosition;
        Add(pathRender);
        LoadModelShow();
        ShowHeadInfo();
        RefreshHeadInfoText();
    }

    public void UpdateData(EntityData data)
    {
        this.data.Update(data);
        if (data.CheckMaskFlag(EntityData._FLAG_X) || data.CheckMaskFlag(EntityData._FLAG_Y))
        {
            Position = CellPosition;
        }
    }

    public void LoadModelShow()
    {
        if (tmpl is { res: >= 1 })
        {
            ABObjectPool.Instance.Load($"entities/{tmpl.res}", this);
        }
        else if (tmpl is { staticRes: >= 0 })
        {
            OnModelObjectLoadOk(scene.WorldResources.CreateEntityRender(tmpl.staticRes));
        }
        else if (tmpl is not null)
        {
            Log.Error($"没有配置资源:{tmpl.id}");
        }
    }

    public bool OnLoadFinish(Node? go, string abName)
    {
        if (IsDestroyed || go is null)
        {
            return false;
        }

        OnModelObjectLoadOk(go);
        return true;
    }

    public void OnModelObjectLoadOk(Node? go)
    {
        if (go is not null)
        {
            (go.Position, go.Turn, go.Scale, go.Order) = (default, 0, Vector.One, -1);
            Add(go);
            picture = go as PictureNode;
        }
    }

    public void ShowHeadInfo()
    {
        if (headInfo is null && tmpl is not null)
        {
            headInfo = HeadTextPool.Instance!.Aquire();
            headInfo.InitPosition(this, NamePlace);

            // The world tells of all there are: what the fog hides shall not be given away by its name.
            headInfo.Layer = MapLayer.Finds;
        }
    }

    /// <summary>Lets names be read that its picture lies behind.</summary>
    public void FadeBehind(IEnumerable<Rect> names)
    {
        if (picture is not null)
        {
            var painted = picture.Painted;
            var area = new Rect(Position.X + painted.X, Position.Y - painted.Bottom, painted.Width, painted.Height);
            picture.Opacity = names.Any(area.Intersects) ? Faint : 1;
        }
    }

    /// <summary>Moves the name below those it would cover, and adds it to them.</summary>
    public void MakeRoomForName(List<Rect> taken)
    {
        if (headInfo is null)
        {
            return;
        }

        headInfo.Position = NamePlace;
        var area = headInfo.Area;
        while (taken.FindIndex(area.Intersects) is >= 0 and var other)
        {
            area = area.WithY(taken[other].Y - area.Height - NameGap);
        }

        headInfo.Position += new Vector(0, area.Y - headInfo.Area.Y);
        taken.Add(area);
    }

    public void RefreshHeadInfoText()
    {
        if (tmpl?.type is MonsterType or RelicType)
        {
            var state = tmpl.type == RelicType && relicExploreActors.Count > 0 ? "<color=green>(探索中)" : "";
            headInfo?.InitShow($"<color=yellow>{RichText.Escape(tmpl.name)}{state}", Colors.White, GAMECFG.Instance.headTextSizeLoot);
        }
    }
}
