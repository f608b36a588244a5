using Cangming.Engine.Bundles;
using Cangming.Game.Client;
using Cangming.Player;
using Cangming.World;

namespace Cangming.Gallery;

/// <summary>A real family for photographs: it has lived for some years.</summary>
public static class SampleFamily
{
    private const int Years = 25;

    private static DataCache? caches;

    /// <summary>Where it lives; none before <see cref="Join"/>.</summary>
    public static GSWorld? World { get; private set; }

    /// <summary>Makes the caches know it, as after joining a world.</summary>
    public static void Join()
    {
        if (caches == DataCache.Instance && ABManager.HadInstance)
        {
            return;
        }

        // Another family may have been here.
        DataCache.ClearInstance();
        DataPool.ClearInstance();
        caches = DataCache.Instance;

        AppInitialization.InitApplication();
        ConfigsLoader.Instance.LoadAllConfigs();
        Roll.Seed(5);
        var face = FaceDataHelper.RandomFaceValue(90, 2);
        Roll.Seed(7);
        var founder = Founder.Make();
        founder.faceValue = face;
        var world = GSWorld.Create(SceneTmpl.Find(1)!, 0, founder);
        for (var i = 0; i < Years * GSWorld.PeriodsOfYear; i++)
        {
            world.PassPeriodWithEvents();
        }

        GameApp.Instance.ListenTo(world);
        foreach (var island in world.islands.Keys)
        {
            DataPool.Instance.RequestIslandName(island);
        }

        foreach (var force in world.forces.Keys)
        {
            DataPool.Instance.RequestForceName(force);
        }

        DataPool.Instance.RequestUpdatePool();
        World = world;
        Listen();
    }

    /// <summary>Takes over what has happened in the world since.</summary>
    public static void Listen()
    {
        World!.Update(0);
        GameApp.Instance.ProcCustomChannelMessageQueue();
    }
}
