namespace Cangming.Bench;

/// <summary>A world as full as worlds get.</summary>
static class Crowd
{
    public const int People = 5000;

    // More of the low realms than of the high ones.
    private static readonly int[] realms = [1, 1, 1, 1, 5, 5, 5, 9, 9, 11, 11, 13, 15, 17, 19, 21];

    public static GSWorld CreateWorld(long seed = 1)
    {
        Roll.Seed(seed);
        return GSWorld.Create(SceneTmpl.Find(1)!, 0, new CreateRoleData
        {
            surname = "林",
            shortName = "清月",
            sex = 2,
            genealogy = "文明德泽永昌继世传家宝",
        });
    }

    public static GSWorld Create()
    {
        var world = CreateWorld();
        Fill(world);
        return world;
    }

    /// <summary>Brings in as many new people as there is room for, in all forces alike.</summary>
    public static void Fill(GSWorld world)
    {
        GSIsland[] homes = [.. world.islands.Values.Where(it => it.force != null)];
        for (var i = 0; world.actors.Count < People; i++)
        {
            var home = homes[i % homes.Length];
            var unit = UnitCreateTmpl.SelectUnitCreateTmpl(Roll.GetRandom(), realms[i % realms.Length])!;
            world.AddSupplementaryActor(unit, home.force!, home);
        }
    }
}
