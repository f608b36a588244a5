using Cangming.Player;

namespace Cangming.World.Tests;

/// <summary>A replay follows the log alone, so the log must follow the fight.</summary>
public sealed class FightLogTests
{
    private const int Fights = 400;

    [Fact]
    public void The_log_ends_with_the_lives_that_are_left()
    {
        TestWorld.LoadTables(); // every group of monsters fights, and other tests have added some
        var world = TestWorld.Create();
        world.PassYears(30);
        int[] groups = [.. MonsterGroup.configs.Keys];
        GSActor[] people = [.. world.actors.Where(it => !it.IsPet()).OrderBy(it => it.realm)];
        for (var i = 0; i < Fights; i++)
        {
            // Neighbours in strength, so that it takes more than a blow.
            var near = people.Skip(i * (people.Length - 20) / Fights).Take(20).ToList();
            var side1 = near.Where((_, place) => place % 2 == 0).ToList();
            var side2 = i % 2 == 0
                ? near.Except(side1).ToList()
                : GSFightMgr.CreateFightMonster(world, groups[i * groups.Length / Fights])!;
            GSFightMgr.FightEndAddHP([.. side1, .. side2], 1);

            GSFightMgr.FightResult(null, null, side1, side2, deadRatio: 0, addHP: 0);

            var told = FightLog.LastLives(GSFightMgr.fightMsg!);
            Assert.All(side1.Concat(side2), it => Assert.Equal((it.name, it.attValue[AttrShowType.attr_hp]), (it.name, told[it.id])));
        }
    }
}
