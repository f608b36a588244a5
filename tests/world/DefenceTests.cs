/*
 * Measures by many simulated fights how much equipment, salves and a ward help ten guards against
 * a stronger party. CountHeld runs the same series for both kinds of guards, each in a world with
 * the same seed, and Prepare makes the only difference between them.
 */
namespace Cangming.World.Tests;

/// <summary>A family without a 元婴 of its own, and a neighbour who sends three.</summary>
public sealed class DefenceTests
{
    private const int Fights = 40;
    private const int GoldenCore = 115;     // people as other forces have them
    private const int NascentSoul = 119;
    private const int Ward = 35003;
    private const int Salve = 101002;

    private static readonly int[] gear = [102313, 102322, 102332, 102342, 102351, 102361, 102371, 102381, 102391, 102401];

    [Fact]
    public void Ten_who_are_well_prepared_hold_a_warded_seat_that_ten_others_lose()
    {
        var (unprepared, prepared) = (CountHeld(isPrepared: false), CountHeld(isPrepared: true));

        // Of 40 fights the unprepared may win 4 at most, and the prepared must win at least 20.
        Assert.True(unprepared <= Fights / 10 && prepared >= Fights / 2, $"Of {Fights} attacks the unprepared beat {unprepared}, the others {prepared}.");
    }

    private static int CountHeld(bool isPrepared)
    {
        var world = TestWorld.Create(seed: 2);
        var family = world.playerForce!;
        var neighbour = world.forces.Values.First(static it => !it.isPlayerForce);
        var held = 0;
        for (var i = 0; i < Fights; i++)
        {
            // Both sides are created anew for each fight, so wounds and used salves don't carry
            // over.
            List<GSActor> guards = [.. Enumerable.Range(0, 10).Select(_ => world.AddNewActor(UnitCreateTmpl.Find(GoldenCore)!, family))];
            if (isPrepared)
            {
                guards.ForEach(Prepare);
            }

            List<GSActor> enemies = [.. Enumerable.Range(0, 8).Select(it => world.AddOutsiderDiscipleActor(neighbour, it < 3 ? NascentSoul : GoldenCore))];
            // True means that the attackers won, so only false counts as held.
            held += GSFightMgr.FightResult(neighbour, family, enemies, guards, 0, 0) ? 0 : 1;
        }

        return held;
    }

    private static void Prepare(GSActor guard)
    {
        foreach (var item in gear.Select(static it => GSItemCreator.Create(it, 1)!))
        {
            guard.itemMgr.AddItem(item);
            guard.itemMgr.Equip(item, guard);
        }

        guard.itemMgr.AddNewItem(Salve, 10);
        // The ward's buff is given directly, without the building standing anywhere.
        guard.TryAddBuff(guard, BuildingInfo.Find(Ward)!.islandBuff);
        guard.InitAttValue();
    }
}
