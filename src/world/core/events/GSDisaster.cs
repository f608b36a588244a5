namespace Cangming.World;

/// <summary>A disaster that kills people all over the world until it ends.</summary>
public sealed class GSDisaster(DisasterTmpl tmpl, int endTime)
{
    private const int FullChance = 10000;

    public readonly RandomSource ran = Roll.Derive();
    public readonly DisasterTmpl tmpl = tmpl;
    public readonly int endTime = endTime;

    /// <summary>Lets the disaster try itself on an actor; true when the actor dies.</summary>
    public bool TryKill(GSActor actor)
    {
        var range = tmpl.killRange;
        for (var i = 0; i + 3 <= range.Length; i += 3)
        {
            if (actor.realm >= range[i + 1] && actor.realm <= range[i + 2] && ran.Next(FullChance) <= range[i])
            {
                var atWork = actor.state is >= GSConstants.EAST_BuildWorkStart and <= GSConstants.EAST_BuildWorkEnd;
                actor.OnDying(atWork ? EventProc.kTrigType_Actor_PracticeErrorDying : EventProc.kTrigType_Actor_DisasterDying);
                return true;
            }
        }

        return false;
    }
}
