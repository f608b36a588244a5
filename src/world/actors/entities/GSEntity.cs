namespace Cangming.World;

/// <summary>Something on the sea besides islands: a monster that lurks by an island, or a relic to explore.</summary>
public sealed partial class GSEntity
{
    private const int MonsterType = 0;
    private const int RelicType = 1;

    public readonly GSWorld world;
    public readonly int id;
    public readonly int tmplId;
    public readonly EntityTmpl tmpl;
    public readonly int bornYear;

    /// <summary>Whose events brought it here; a monster sails against it.</summary>
    public readonly GSIsland? hostIsland;
    public readonly int x;
    public readonly int z;

    /// <summary>It is finished: the world takes it away at the end of its update.</summary>
    public bool IsDestoryed { get; private set; }

    public GSEntity(GSWorld world, EntityTmpl tmpl, int id, GSIsland? hostIsland, int bornYear, int x, int z)
    {
        this.world = world;
        this.tmpl = tmpl;
        this.id = id;
        this.hostIsland = hostIsland;
        this.bornYear = bornYear;
        this.x = x;
        this.z = z;
        tmplId = tmpl.id;
        if (tmpl.type == MonsterType)
        {
            InitMonsterEntity();
        }
    }

    public void Destory()
    {
        RemoveAllRelicExploreActors();
        IsDestoryed = true;
    }

    public void Update(bool isPassedYear)
    {
        if (IsDestoryed)
        {
            return;
        }

        if (tmpl.type == MonsterType)
        {
            UpdateMonsterEntity(isPassedYear);
        }
        else if (tmpl.type == RelicType)
        {
            UpdateRelicEntity();
        }
    }

    /// <summary>Appends, each once, the forces with an island near enough to see it.</summary>
    public void GetCanSeeMeForce(List<GSForce> ret)
    {
        foreach (var island in world.IslandCellsAround(x, x, z, z, GAMECFG.Instance.islandMaxFov))
        {
            if (island.force != null && !ret.Contains(island.force))
            {
                ret.Add(island.force);
            }
        }
    }

    /// <summary>Nothing is left to do: an entity is read after the people that it needs.</summary>
    public void OnLoadFinish()
    {
    }

    public void NotifyCanSeeMeForceAdd() =>
        world.playerForce?.PushMessage("GS.AddOrUpdateEntity", new EntityData { id = id, tmplId = tmplId, x = x, y = z });

    public void NotifyCanSeeMeForceRemove() =>
        world.playerForce?.PushMessage("GS.RemoveEntity", new EntityData { id = id });
}
