namespace Cangming.World;

/// <summary>How the first forces come to the sea, with their land and people.</summary>
partial class GSWorld
{
    private const int GenealogyLength = 18;
    private const int RingsAroundFirstIsland = 14;

    // A force whose land is complete still takes a neighbour of up to this size.
    private const int SmallNeighbour = 10;

    public GSForce AddPlayerForce(CreateRoleData crd, GSIsland island)
    {
        var id = GenForceId();
        var name = $"{crd.surname}氏家族";
        SetForceName(id, name);
        var familyTmpl = FamilyTmpl.Find(kCustomPlayerForceTmplId)
            ?? throw new InvalidOperationException($"FamilyTmpl {kCustomPlayerForceTmplId} is missing.");
        var force = new GSForce(this, id, familyTmpl, name, crd.blood, crd.genealogy);
        force.Init(100, 1000);
        force.UpdateAllShopItem(true);
        force.AcceptQuest(1);
        Settle(force, island, crd);
        return force;
    }

    public GSForce AddNewForce(FamilyTmpl tmpl, GSIsland island)
    {
        var id = GenForceId();
        var name = GenForceName(id, tmpl.forcesType, tmpl.camp);
        var isFamily = tmpl.forcesType != 0;
        var genealogy = isFamily ? ConfigDataTools.RandomGenealogy(ran, GenealogyLength) : null;
        var blood = isFamily ? ForceTmplHelper.SelectBlood(ran, tmpl) : 0;
        var force = new GSForce(this, id, tmpl, name, blood, genealogy);
        force.Init(100, 1000);
        Settle(force, island, null);
        return force;
    }

    private void Settle(GSForce force, GSIsland island, CreateRoleData? crd)
    {
        AddForce(force);
        InitForceIslands(force, island);
        force.SetHomeCenter(force.GetMaxSizeIsland());
        InitForceActors(force, crd);
    }

    /// <summary>Gives the force its first island and, ring by ring around it, more until its land is complete.</summary>
    public void InitForceIslands(GSForce force, GSIsland firstIsland)
    {
        var lastSize = force.tmpl.size;
        firstIsland.SetHostForce(force.id, false);
        lastSize -= firstIsland.size;
        var cx = (firstIsland.col_min + firstIsland.col_max) >> 1;
        var cy = (firstIsland.row_min + firstIsland.row_max) >> 1;
        for (var k = 1; k <= RingsAroundFirstIsland; k++)
        {
            foreach (var (c, r) in Ring(cx, cy, k))
            {
                TryAllocateForceIslands(force, c, r, ref lastSize);
                if (lastSize < 2)
                {
                    return;
                }
            }
        }
    }

    private IEnumerable<(int Col, int Row)> Ring(int cx, int cy, int k)
    {
        var left = Math.Max(0, cx - k);
        var right = Math.Min(cols, cx + k);
        var top = Math.Max(0, cy - k);
        var bottom = Math.Min(rows, cy + k);
        for (var c = left; c <= right; c++)
        {
            yield return (c, top);
            yield return (c, bottom);
        }

        for (var r = top + 1; r < bottom; r++)
        {
            yield return (left, r);
            yield return (right, r);
        }
    }

    public void TryAllocateForceIslands(GSForce force, int c, int r, ref int lastSize)
    {
        if (c < 0 || c >= cols || r < 0 || r >= rows || GetIsland(gridData[c, r]) is not { } island)
        {
            return;
        }

        if (island.tmpl.minPeopleNum > 0 && island.force == null && island.size <= Math.Max(lastSize, SmallNeighbour))
        {
            island.SetHostForce(force.id, false);
            lastSize -= island.size;
        }
    }

    public void InitForceActors(GSForce force, CreateRoleData? crd)
    {
        if (crd != null)
        {
            var founder = UnitCreateTmpl.Find(0)
                ?? throw new InvalidOperationException("UnitCreateTmpl 0, the founder, is missing.");
            force.SetActorLeader(AddNewActor(founder, force, crd));
        }

        var rules = force.tmpl.godswornCreateRules;
        for (var i = 0; i < rules.Length; i += 3)
        {
            force.TrySupplementaryCreateActorOnInitForce(rules[i], rules[i + 1], rules[i + 2]);
        }

        if (crd == null)
        {
            force.SetActorLeader(force.SelectNextLeader());
        }
    }
}
