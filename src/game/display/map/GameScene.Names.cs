using Avalonia;

namespace Cangming.Game.Display;

/// <summary>Keeps the names on the sea readable.</summary>
partial class GameScene
{
    /// <summary>How far a label reaches from its owner, at most.</summary>
    private const double LabelReach = 6;

    private readonly List<Rect> takenByNames = [];

    /// <summary>
    /// A creature's name gives way downwards. A boat shows its own only on open water, and where no other name is;
    /// the family's boats come first.
    /// </summary>
    private void MakeRoomForNames()
    {
        var camera = View.Camera;
        var sight = new Rect(camera.Position, default(Size))
            .Inflate(new Thickness(camera.OrthographicSize * camera.Aspect + LabelReach, camera.OrthographicSize + LabelReach));
        takenByNames.Clear();
        takenByNames.AddRange(islands.Values.Where(it => sight.Contains(it.Position)).Select(it => it.headInfo.Area));
        var ofIslands = takenByNames.Count;
        foreach (var entity in entities.Where(it => sight.Contains(it.Position)))
        {
            entity.FadeBehind(takenByNames.Take(ofIslands));
            entity.MakeRoomForName(takenByNames);
        }

        var boats = wars.Concat<GameVoyage>(moveActorActions).SelectMany(it => it.warActors).Where(it => sight.Contains(it.Position));
        foreach (var boat in boats.OrderByDescending(it => it.IsOfFamily))
        {
            var area = boat.NameArea;
            var isFree = FindIslandUnder(area.Center) is null && !takenByNames.Exists(area.Intersects);
            boat.nameText?.IsActive = isFree;
            if (isFree)
            {
                takenByNames.Add(area);
            }
        }
    }
}
