using Cangming.Config;
using Cangming.Player;
using Cangming.World;
using tovu.CoreModule;
using Window = Cangming.Player.Window;

namespace Cangming.BenchWindow;

/// <summary>A family at its height: 300 members on 60 islands, who have worked there for some years.</summary>
static class GreatFamily
{
    private const int Islands = 60;
    private const int Members = 300;
    private const int Years = 12;

    // More of the low realms than of the high ones.
    private static readonly int[] realms = [1, 1, 3, 5, 5, 7, 9, 11, 13, 15, 19];

    public static void Save(string folder)
    {
        Roll.Seed(1);
        var world = GSWorld.Create(SceneTmpl.Find(1)!, 0, Founder.Make());
        var family = world.playerForce!;
        family.AddMoney(1_000_000);
        Grow(world, family);
        var player = new ScriptedPlayer(new Window(family));
        for (var i = 0; i < Years * GSWorld.PeriodsOfYear; i++)
        {
            world.PassPeriodWithEvents();
            player.Play();
            Grow(world, family);
        }

        world.AddSuperAccelerationLastTime(3600);
        world.Save(folder);
        Console.WriteLine($"{family.actors.Count} members, {family.GetIslandCount()} islands, "
            + $"{family.GetIslandList().Sum(it => it.buildMgr.buildMap.Count)} buildings, {world.actors.Count} people in the world");
    }

    public static void Grow(GSWorld world, GSForce family)
    {
        // Islands are lost as people are.
        var others = world.islands.Values.Where(it => it.force != family).OrderBy(it => it.force is not null);
        foreach (var island in others.Take(Islands - family.GetIslandCount()).ToList())
        {
            island.SetHostForce(family.id, isAttack: false);
        }

        for (var i = family.actors.Count; i < Members; i++)
        {
            var island = family.GetIslandList()[i % family.GetIslandCount()];
            world.AddSupplementaryActor(UnitCreateTmpl.SelectUnitCreateTmpl(Roll.GetRandom(), realms[i % realms.Length])!, family, island);
        }
    }
}
