using Avalonia;
using Avalonia.Media;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;

namespace Cangming.Game.Display;

/// <summary>One island on the map: its picture, its name and its owner's, and a sign while it is attacked.</summary>
public sealed partial class GameIsland : Node, ABObjectPool.ILoadObjectCallback
{
    /// <summary>The outer ring of an island's picture, which its name may cover.</summary>
    private const double Foam = 0.25;

    public HeadText headInfo { get; } = HeadTextPool.Instance!.Aquire();

    public GameScene Scene { get; private set; } = null!;

    public IslandTmpl tmpl { get; private set; } = null!;

    public short id { get; private set; }

    /// <summary>The cells it covers; the upper ends no longer belong to it.</summary>
    public int col_min { get; private set; }

    public int col_max { get; private set; }

    public int row_min { get; private set; }

    public int row_max { get; private set; }

    public int hostActor { get; private set; }

    /// <summary>0 for nobody.</summary>
    public int hostForce { get; private set; }

    public int state { get; private set; }

    public int freeMortalsNum { get; private set; }

    /// <summary>The player has looked around here, and remembers.</summary>
    public bool openedFov { get; private set; }

    public bool IsPlayers => hostForce != 0 && hostForce == DataCache.Instance.playerForceData.id;

    /// <summary>How far below its middle the painted island ends: there is sea around it in its cells.</summary>
    private double Shore => -Foam + tmpl.height * GameScene.CellSize
        * (Children.OfType<PictureNode>().FirstOrDefault()?.Sprite is { } it ? (double)(it.Offset.Y + it.Area.Height) / it.Canvas.Height - 0.5 : 0.5);

    /// <summary>Sets it up from its first record, whose row the table must hold.</summary>
    public void Init(GameScene scn, IslandData data)
    {
        (Scene, tmpl, id) = (scn, IslandTmpl.Find(data.tmplId)!, (short)data.id);
        Name = id.ToString();
        scn.islandListNode.Add(this);
        (col_min, col_max) = (data.col, data.col + tmpl.width);
        (row_min, row_max) = (data.row, data.row + tmpl.height);
        openedFov = data.openedFov;
        Position = new Point((data.col + tmpl.width * 0.5) * GameScene.CellSize, (data.row + tmpl.height * 0.5) * GameScene.CellSize);
        LoadModelShow();
        headInfo.InitPosition(this, new Point(0, -Shore));
        headInfo.AnchorY = 0;
    }

    /// <summary>A point within <paramref name="range"/> of the island, each as likely as any other.</summary>
    public Point GetRandomPosition(double range)
    {
        var (sin, cos) = Math.SinCos(Random.Shared.NextDouble() * Math.Tau);
        return Position + new Point(cos, sin) * (range * Math.Sqrt(Random.Shared.NextDouble()));
    }

    /// <summary>Takes over what the record flags.</summary>
    public void UpdateData(IslandData data)
    {
        hostActor = data.CheckMaskFlag(IslandData._FLAG_HOSTACTOR) ? data.hostActor : hostActor;
        hostForce = data.CheckMaskFlag(IslandData._FLAG_HOSTFORCE) ? data.hostForce : hostForce;
        state = data.CheckMaskFlag(IslandData._FLAG_STATE) ? data.state : state;
        freeMortalsNum = data.CheckMaskFlag(IslandData._FLAG_FREEMORTALSNUM) ? data.freeMortalsNum : freeMortalsNum;
        openedFov = data.CheckMaskFlag(IslandData._FLAG_OPENEDFOV) ? data.openedFov : openedFov;
        RefreshHeadInfoText();
    }

    public void OnSceneUpdate(GameApp.UpdateContext context, int now)
    {
        if (context.updatedForceName.Contains(hostForce) || context.updatedIslandName.Contains(id))
        {
            RefreshHeadInfoText();
        }

        UpdateWarState(now);
    }

    bool ABObjectPool.ILoadObjectCallback.OnLoadFinish(Node? go, string abName)
    {
        if (IsDestroyed || go is null)
        {
            return false;
        }

        Show(go);
        return true;
    }

    private void LoadModelShow()
    {
        if (tmpl.dynamicRes >= 1)
        {
            ABObjectPool.Instance.Load($"building/{tmpl.dynamicRes}", this);
        }
        else if (tmpl.staticRes >= 0)
        {
            Show(Scene.WorldResources.CreateIslandRender(tmpl.staticRes));
        }
        else
        {
            Log.Error($"没有配置资源:{tmpl.id}");
        }
    }

    private void Show(Node? picture)
    {
        if (picture is not null)
        {
            (picture.Position, picture.Turn, picture.Scale) = (default, 0, Vector.One);
            Add(picture);
        }
    }

    private void RefreshHeadInfoText()
    {
        var force = hostForce == 0 ? "" : DataPool.Instance.RequestForceName(hostForce);
        if (DataPool.Instance.RequestIslandName(id) is not { } name || force is null)
        {
            return; // Comes again with the name.
        }

        var colour = hostForce == 1 ? "green" : "yellow";
        var text = force.Length == 0 ? RichText.Escape(name) : $"{RichText.Escape(name)}<color={colour}>({RichText.Escape(force)})";
        headInfo.InitShow(text, Colors.White, GAMECFG.Instance.headTextSizeLoot);
    }
}
