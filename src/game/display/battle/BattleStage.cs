using Avalonia;
using Avalonia.Controls;

namespace Cangming.Game.Display;

/// <summary>The ground on which a replay is played, seen from as near as its fighters allow.</summary>
public sealed class BattleStage : NodeView
{
    public const int GroundLayer = -1;
    public const int PlateLayer = 2;

    private const int EffectLayer = 1;
    private const int Slots = 20;
    private const double LargestZoom = 1.7;
    private const double Border = 8;
    private const double BarHeight = 56;

    // Shares of the height, from the top: where the middle row stands, and how far back the painted ground reaches.
    private const double MiddleRow = 0.72;
    private const double LastRow = 0.49;

    public BattleStage()
    {
        var actorList = Root.Add(new Node { Name = "ActorList" });
        for (var i = 0; i < Slots; i++)
        {
            actorList.Add(new BattleViewActor { IsActive = false });
        }

        Effects = Root.Add(new BattleEffectManager { Layer = EffectLayer });
    }

    public BattleEffectManager Effects { get; }

    /// <summary>Keeps all of them in sight and on the ground, standing or fallen.</summary>
    public void Fit(IEnumerable<BattleViewActor> actors)
    {
        var (width, height) = Bounds.Size;
        if (height <= 0)
        {
            return;
        }

        var zoom = LargestZoom;
        foreach (var actor in actors)
        {
            var room = actor.Room.Translate(new Vector(actor.Position.X, -actor.Position.Y));
            Allow(width / 2 - Border, Math.Max(-room.Left, room.Right));
            Allow(height * MiddleRow - BarHeight, -room.Top);
            Allow(height * (MiddleRow - LastRow), actor.Position.Y);
            Allow(height * (1 - MiddleRow) - BattleActorPlate.Depth - Border, -actor.Position.Y);
        }

        Camera.OrthographicSize = height / zoom / 2;
        Camera.Position = new Point(0, height * (MiddleRow - 0.5) / zoom);

        void Allow(double space, double reach) => zoom = reach > 0 ? Math.Min(zoom, space / reach) : zoom;
    }

    /// <summary>Where a point of the stage lies in the window, raised by so many units.</summary>
    public Point ToScreen(Point place, double raised)
    {
        var point = Camera.ToView(place) - new Point(0, raised);
        return TopLevel.GetTopLevel(this) is { } window ? this.TranslatePoint(point, window) ?? point : point;
    }
}
