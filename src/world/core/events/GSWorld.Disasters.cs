namespace Cangming.World;

/// <summary>Disasters, and what events put on the sea.</summary>
partial class GSWorld
{
    private const int DisasterActorCount = 5000;
    private const int DisasterOfCrowding = 1003;
    private const int EntitySpace = 4;
    private const int EntityDistance = 5;
    private const int EntityPlaceTries = 30;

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
            for (int n = ran.Next(disaster.tmpl.killRate); n > 0 && actors.Count > 0; n--)
            {
                GSActor actor = actors[ran.Next(actors.Count)];
                if (disaster.TryKill(actor))
                {
                    RemoveActor(actor);
                }
            }
        }
    }

    /// <summary>The world has no uncharted regions.</summary>
    public bool TryStartUncharted(int unchartedId) => false;

    /// <summary>Puts a monster or relic on the sea, at 0, 0 anywhere; false without room.</summary>
    public bool AddGSEntity(int entityTmplId, GSIsland? hostIsland, int x, int z)
    {
        if (entities.Count > GAMECFG.Instance.gameWorldEntitiesMaxCount)
        {
            return false;
        }

        if (x == 0 && z == 0 && !FindEntityPlace(5, cols - 5, 15, rows - 12, out x, out z))
        {
            return false;
        }

        if (FindEntity(x - EntityDistance, x + EntityDistance, z - EntityDistance, z + EntityDistance) != null
            || EntityTmpl.Find(entityTmplId) is not { } row)
        {
            return false;
        }

        var entity = new GSEntity(this, row, GenEntityId(), hostIsland, nowWorldTimeYear, x, z);
        entities.Add(entity);
        entity.NotifyCanSeeMeForceAdd();
        return true;
    }

    /// <summary>Somewhere in the area with free water around it.</summary>
    internal bool FindEntityPlace(int colMin, int colMax, int rowMin, int rowMax, out int x, out int z) =>
        RandomSpace(colMin, colMax, rowMin, rowMax, EntitySpace, EntitySpace, out x, out z, EntityPlaceTries);
}
