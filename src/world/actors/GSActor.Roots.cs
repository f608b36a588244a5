/*
 * Draws the attributes of an actor's spirit root and lets events change them. RandomRootAttr and
 * the new-root event go through DrawRootAttr; gaining or losing one attribute goes straight to
 * ShareRootAttr, which splits the root row's sensitivitySum among the chosen kinds. ModifyRootAttr
 * adds to what rootAttr holds, so ChangeRootEvent clears it before sharing again. An event that
 * succeeds ends by putting the root into syncData.
 */
namespace Cangming.World;

/// <summary>The spirit root, and the attributes that share its strength.</summary>
partial class GSActor
{
    private const int LeastWeight = 1000;
    private const int WeightBound = 10000;

    public int GetRootAttrCount() => rootAttr.Count;

    public void ModifyRootAttr(int attrType, int attValue) =>
        rootAttr[attrType] = rootAttr.GetValueOrDefault(attrType) + attValue;

    /// <summary>The root's attributes for a new life. A talent may decide the root, and that it has one attribute.</summary>
    public void RandomRootAttr()
    {
        var kind = 0;
        // The first talent whose spiritRootId is not -1 decides. Without one the present root
        // stays and kind remains 0, which leaves the draw free.
        if (talents.Find(talent => talent.spiritRootId != -1) is { } decisive)
        {
            root = decisive.spiritRootId;
            kind = decisive.spiritRootType;
        }

        if (RoleSpiritRoot.Find(root) is { } row)
        {
            DrawRootAttr(row, kind);
        }
    }

    /// <summary>
    /// Gives another root (0), takes one attribute from the root (below 0) or adds one (above 0); false when that
    /// cannot be done.
    /// </summary>
    public bool ChangeRootEvent(int param1, int param2, int param3)
    {
        var old = RoleSpiritRoot.Find(root);
        if (param3 == 0)
        {
            if (RoleSpiritRoot.Find(param1) is not { } row)
            {
                return false;
            }

            root = row.id;
            rootAttr.Clear();
            DrawRootAttr(row, param2);
            // Only the difference goes into the base: from a root with 10 to one with 25, 15 is
            // added.
            baseAtt[AttrShowType.attr_exp_addition] += row.expAdd - (old?.expAdd ?? 0);
            SetAttRecalFlag(AttrShowType.attr_exp_addition);
            RecalAttValue(false, true);
            UpdateFlair();
        }
        else
        {
            // A copy of the keys, because rootAttr is cleared below. It is changed first, so a
            // refusal leaves the actor as it was.
            List<int> kinds = [.. rootAttr.Keys];
            if (old == null || !(param3 < 0 ? DropKind(kinds) : AddKind(kinds, old)))
            {
                return false;
            }

            rootAttr.Clear();
            ShareRootAttr(kinds, old.sensitivitySum);
        }

        PutRoot(syncData);
        return true;
    }

    private static bool DropKind(List<int> kinds)
    {
        if (kinds.Count < 2)
        {
            return false;
        }

        kinds.RemoveAt(GSWorld.ran.Next(kinds.Count));
        return true;
    }

    private static bool AddKind(List<int> kinds, RoleSpiritRoot row)
    {
        int[] missing = [.. row.spiritRootRange.Except(kinds)];
        if (missing.Length == 0)
        {
            return false;
        }

        kinds.Add(missing[GSWorld.ran.Next(missing.Length)]);
        return true;
    }

    private void DrawRootAttr(RoleSpiritRoot row, int onlyKind)
    {
        if (onlyKind >= 1)
        {
            ModifyRootAttr(onlyKind, row.sensitivitySum);
            return;
        }

        var count = row.spiritRootNum;
        List<int> kinds = [.. row.spiritRootRange];
        if (count < 1 || kinds.Count < count)
        {
            return;
        }

        // Shuffling and then cutting the tail picks count different kinds at random. When the
        // numbers match, all kinds are used in the row's order.
        if (kinds.Count > count)
        {
            ConfigDataTools.RandomReorderList(GSWorld.ran, kinds);
            kinds.RemoveRange(count, kinds.Count - count);
        }

        ShareRootAttr(kinds, row.sensitivitySum);
    }

    /// <summary>Shares the strength at random; the last attribute gets what is left, so that nothing is lost.</summary>
    private void ShareRootAttr(List<int> kinds, int strength)
    {
        // The list must not be empty; the callers see to that. Three equal weights and a strength
        // of 100 give 33, 33 and 34, as the division rounds down. The product is taken as long
        // because it could overflow an int.
        int[] weights = [.. kinds.Select(_ => GSWorld.ran.Next(LeastWeight, WeightBound))];
        var sum = weights.Sum();
        var left = strength;
        for (var i = 0; i < kinds.Count - 1; i++)
        {
            var share = (int)((long)strength * weights[i] / sum);
            ModifyRootAttr(kinds[i], share);
            left -= share;
        }

        ModifyRootAttr(kinds[^1], left);
    }
}
