namespace Cangming.World;

/// <summary>The disaster that rages, if any.</summary>
partial class GSWorld
{
    private const int DisasterActorCount = 5000;
    private const int DisasterOfCrowding = 1003;

    /// <summary>The disaster that rages now.</summary>
    public GSDisaster? disaster { get; private set; }

    /// <summary>False while another one rages.</summary>
    public bool TryStartDisaster(int disasterId)
    {
        if (disaster != null || DisasterTmpl.Find((short)disasterId) is not { } row)
        {
            return false;
        }

        disaster = new GSDisaster(row, nowWorldTime + row.duration);
        eventProc.OnDisasterStart(this);
        return true;
    }

    public bool TryEndDisaster()
    {
        if (disaster == null)
        {
            return false;
        }

        eventProc.OnDisasterEnd(this);
        disaster = null;
        return true;
    }

    private void UpdateDisaster()
    {
        if (disaster == null)
        {
            if (actors.Count > DisasterActorCount)
            {
                TryStartDisaster(DisasterOfCrowding);
            }
        }
        else if (disaster.endTime < nowWorldTime)
        {
            TryEndDisaster();
        }
        else
        {
            for (var n = ran.Next(disaster.tmpl.killRate); n > 0 && actors.Count > 0; n--)
            {
                var actor = actors[ran.Next(actors.Count)];
                if (disaster.TryKill(actor))
                {
                    RemoveActor(actor);
                }
            }
        }
    }

    /// <summary>The world has no uncharted regions.</summary>
    public bool TryStartUncharted(int unchartedId) => false;
}
