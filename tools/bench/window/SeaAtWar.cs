using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.BenchWindow;

/// <summary>Keeps armies and monsters under way around the family's home. All turn back before they arrive, so that nobody dies.</summary>
sealed class SeaAtWar : IDisposable
{
    private const int Armies = 40;
    private const int Monsters = 10;

    /// <summary>Periods before its arrival at which a party is called off: more than pass between two looks.</summary>
    private const int Margin = 4;

    private readonly GSWorld world = GameApp.Instance.CustomGSWorld!;
    private readonly List<(int Armies, int Boats, int Monsters)> counts = [];
    private readonly Avalonia.Threading.DispatcherTimer timer;

    public SeaAtWar()
    {
        timer = new() { Interval = TimeSpan.FromSeconds(0.2) };
        timer.Tick += (_, _) =>
        {
            lock (world.lockObject)
            {
                Stir();
            }
        };
        timer.Start();
    }

    public void Dispose() => timer.Stop();

    public override string ToString() => $"under way on average: {counts.Average(it => it.Armies):0} armies in {counts.Average(it => it.Boats):0} boats, "
        + $"{counts.Average(it => it.Monsters):0} monsters";

    private void Stir()
    {
        var (soon, home) = (world.nowWorldTime + Margin, world.playerForce!.GetHomeCenterIsland()!);
        foreach (var team in world.mapFight.Values.Where(it => it.endTime <= soon))
        {
            world.CancelExpedition(world.GetForce(team.attackForceId)!, team.id);
        }

        world.entities.FindAll(it => it.isMoving && it.moveEndTime <= soon).ForEach(it => it.Destory());
        var islands = world.islands.Values.OrderBy(it => Math.Abs(it.col - home.col) + Math.Abs(it.row - home.row)).ToList();
        foreach (var start in islands.Where(it => it.force is not null).TakeWhile(_ => world.mapFight.Count < Armies))
        {
            var target = islands.FirstOrDefault(it => it.force != start.force && Math.Abs(it.col - start.col) > 30);
            world.StartExpedition(start.force, target, null, WarAtSea.Army(start), false);
        }

        if (world.entities.Count(it => it.isMoving) < Monsters)
        {
            WarAtSea.SendMonster(world, islands.Where(it => it.force is not null).ElementAt(counts.Count % Monsters), 1 + counts.Count % 12);
        }

        counts.Add((world.mapFight.Count, world.mapFight.Values.Sum(it => it.actorList.Count), world.entities.Count(it => it.isMoving)));
    }
}
