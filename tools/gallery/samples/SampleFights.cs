using Cangming.World;

namespace Cangming.Gallery;

/// <summary>Fights between the best people of a world, fought out by its rules. Nobody dies of them.</summary>
public static class SampleFights
{
    /// <summary>So many on each side.</summary>
    public static S2C_FightResult Between(GSWorld world, int count)
    {
        var people = Best(world, 2 * count);
        return Fight([.. people.Where((_, i) => i % 2 == 0)], [.. people.Where((_, i) => i % 2 == 1)]);
    }

    /// <summary>So many people against monsters of these kinds.</summary>
    public static S2C_FightResult Against(GSWorld world, int count, params int[] kinds) => Fight(Best(world, count),
    [
        .. from kind in kinds.Index()
           let row = UnitCreateTmpl.Find(kind.Item)!
           select new GSActor(world, GSFightMgr.FightMonsterStartId + 1 + kind.Index, row, row.mosterName, 0, 0, null),
    ]);

    private static List<GSActor> Best(GSWorld world, int count) =>
        [.. world.actors.Where(it => it is { IsDead: false, isDying: false, force: not null } && !it.IsPet()).OrderByDescending(it => it.realm).Take(count)];

    private static S2C_FightResult Fight(List<GSActor> side1, List<GSActor> side2)
    {
        GSFightMgr.FightEndAddHP([.. side1, .. side2], 1);
        GSFightMgr.FightResult(null, null, side1, side2, deadRatio: 0, addHP: 1);
        GSFightMgr.Clear();
        return GSFightMgr.fightMsg!.CopyForSend();
    }
}
