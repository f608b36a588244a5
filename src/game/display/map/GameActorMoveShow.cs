using Avalonia;
using Avalonia.Media;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;

namespace Cangming.Game.Display;

/// <summary>One person's boat, with their name and a line to where it goes.</summary>
public sealed class GameActorMoveShow : Node, ABObjectPool.ILoadObjectCallback
{
    private const double NameScale = 0.8;

    /// <summary>Where the boats of one party lie around its place, in steps that leave room for a name.</summary>
    private static readonly Point[] berths =
        [new(0, 0), new(-0.5, -1), new(0.5, -1), new(-1, 0), new(1, 0), new(-0.5, 1), new(0.5, 1), new(-1.5, -1), new(1.5, -1), new(1.5, 1)];

    private static readonly Size berthSize = new(1.45, 0.95);
    private static readonly Point nameOffset = new(0, -0.47);

    /// <summary>A usual name at its largest, which is from afar.</summary>
    private static readonly Rect nameRoom = new(-0.7, -0.25, 1.4, 0.5);

    /// <summary>The boat with its line and name, beside the party's place.</summary>
    private readonly Node hull = new();

    private Node? model;

    public GameActorMoveShow() => Add(hull);

    public int actorId { get; private set; }

    public string? actorName { get; private set; }

    public Point startPositon { get; private set; }

    public Point endPositon { get; private set; }

    /// <summary>Where the person set out, whichever leg they are on.</summary>
    public Point homePosition { get; private set; }

    public Color pathRenderColor { get; private set; }

    public PathLine? pathRender { get; private set; }

    public HeadText? nameText { get; private set; }

    /// <summary>Its place in the party, from 0.</summary>
    public int Berth
    {
        get;
        set
        {
            field = value;
            var place = berths[value % berths.Length];
            hull.Position = new Point(place.X * berthSize.Width, place.Y * berthSize.Height);
        }
    }

    public bool IsOfFamily => DataCache.Instance.TryGetActor(actorId) is not null;

    /// <summary>What its name needs of the map.</summary>
    public Rect NameArea => nameRoom.Translate(Position + hull.Position + nameOffset);

    /// <summary>The family's people are green, as its islands are.</summary>
    private string Label => (IsOfFamily ? "<color=green>" : "") + RichText.Escape(actorName ?? "");

    /// <summary>The first place that none of these boats has.</summary>
    public static int FreeBerth(IEnumerable<GameActorMoveShow> boats) => Enumerable.Range(0, int.MaxValue).Except(boats.Select(it => it.Berth)).First();

    public void Init(int actorId, string? name, Point start, Point end) => Init(actorId, name, 0, 0, start, end, false);

    /// <summary><paramref name="start"/> is the point of the cell <paramref name="x"/>, <paramref name="z"/>.</summary>
    public void Init(int actorId, string? name, int x, int z, Point start, Point end, bool isShowRedColor)
    {
        (this.actorId, actorName) = (actorId, name);
        (Position, homePosition, startPositon, endPositon) = (start, start, start, end);
        pathRenderColor = PathLine.ColorOf(isShowRedColor);
        nameText?.SetNameText(Label);
        LoadModelShow();
    }

    public void LoadModelShow() => ABObjectPool.Instance.Load("building/actor", this);

    public bool OnLoadFinish(Node? go, string abName)
    {
        if (IsDestroyed || go is null)
        {
            return false;
        }

        ABObjectPool.Instance.TryRecycleOrDestory(model);
        (go.Position, go.Turn) = (default, 0);
        model = hull.Add(go);

        // A hair is drawn in a fraction of the time, and there may be hundreds.
        pathRender ??= hull.Add(new PathLine { Thickness = 0.99 });
        pathRender.Color = pathRenderColor;
        if (nameText is null)
        {
            nameText = new HeadText { Name = "NameText", Layer = null, IsForNearOnly = true };
            nameText.InitPosition(hull, nameOffset);
        }

        nameText.InitShow(Label, Colors.White, GAMECFG.Instance.headTextSizeLoot * NameScale);
        ShowCourse();
        return true;
    }

    public void OnSceneUpdate(float progress)
    {
        Position = startPositon + (endPositon - startPositon) * Math.Clamp(progress, 0, 1);
        ShowCourse();
    }

    /// <summary>Begins a new leg from where the boat lies.</summary>
    public void ResetDestination(Point end) => (startPositon, endPositon) = (Position, end);

    public Point GetStartPosition() => startPositon;

    private void ShowCourse()
    {
        pathRender?.To = endPositon - Position - hull.Position;

        // The picture counts in pixels, and sails to the right.
        model?.Scale = new Vector(endPositon.X < startPositon.X ? -1 : 1, 1) / GameWorldResources.PixelsPerWorldUnit;
    }
}
