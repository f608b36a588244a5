namespace Cangming.Sim;

/// <summary>Lets time pass as the game's own thread does at its highest speed.</summary>
static class Haste
{
    private const int Speed = 10;
    private const int PlentyOfTime = 1000000;

    public static void PassPeriod(GSWorld world)
    {
        world.accelerationSpeed = Speed;
        if (world.RunningSpeed < Speed)
        {
            world.AddSuperAccelerationLastTime(PlentyOfTime);
        }

        for (var now = world.nowWorldTime; world.nowWorldTime == now;)
        {
            world.Update(1f / GAMECFG.Instance.serverFps);
        }
    }
}
