namespace Cangming.World;

/// <summary>Finds of what lies hidden on islands.</summary>
partial class GSActor
{
    /// <summary>Discovers a hidden building of the island; false when there is none.</summary>
    public bool RandomActiveBuildEvent(EventNode context)
    {
        var hidden = island?.buildMgr.buildMap.Values.Where(build => !build.active).ToArray() ?? [];
        if (hidden.Length == 0)
        {
            return false;
        }

        var found = hidden[GSWorld.ran.Next(hidden.Length)];
        found.active = true;
        force?.PushBuildDataUpdated(found);
        if (BuildingInfo.Find(found.typeId) is { } row)
        {
            context.strDic["建筑"] = row.name;
        }

        return true;
    }
}
