/*
 * Empties an actor's purse, equipment and bag, either into nothing, to chosen heirs, or to the
 * player's force. DistributeLegacy picks the way; AllItemToOthers first gathers the heirs who can
 * inherit, then shares the money and after it the items. ShareOf settles how many pieces each heir
 * gets, so that the shares always add up to the whole.
 */
namespace Cangming.World;

/// <summary>What an actor leaves behind, and to whom.</summary>
partial class GSActor
{
    /// <summary>Gives all it has to nobody (1), its children (2), its pupils (3) or its force (4).</summary>
    public bool DistributeLegacy(int type)
    {
        switch (type)
        {
            case 1:
                ChangeMoney(-money);
                itemMgr.Clear();
                break;
            case 2:
                AllItemToOthers(children);
                break;
            case 3:
                AllItemToOthers(pupils);
                break;
            case 4:
                AllItemToForce();
                break;
        }

        // True does not mean that anything changed hands: without a fitting heir or a force,
        // everything stays with the actor.
        return true;
    }

    /// <summary>Only the player's family claims what its people had.</summary>
    public void AllItemToForce()
    {
        if (force is not { isPlayerForce: true })
        {
            return;
        }

        force.AddMoney(money);
        ChangeMoney(-money);
        foreach (var item in itemMgr.mapEquip.Values.ToArray())
        {
            force.itemMgr.UnEquip(item, this);
        }

        // Walks a copy, because moving an item takes it out of the bag during the loop.
        foreach (var item in itemMgr.mapBag.Values.ToArray())
        {
            itemMgr.MoveToOther(item, force.itemMgr, 0);
        }
    }

    /// <summary>Shares everything among those of them who live in the same force.</summary>
    public void AllItemToOthers(List<int> others)
    {
        if (force == null)
        {
            return;
        }

        var heirs = new List<GSActor>();
        foreach (var heirId in others)
        {
            if (force.FindActor(heirId) is { IsDead: false, isDying: false } heir)
            {
                heirs.Add(heir);
            }
        }

        // With no heir left the shares would divide by zero.
        if (heirs.Count > 0)
        {
            ShareMoney(heirs);
            ShareItems(heirs);
        }
    }

    public void AddChild(GSActor child)
    {
        if (!children.Contains(child.id))
        {
            children.Add(child.id);
            PutChildren(syncData);
        }
    }

    public bool HasChild() => children.Count > 0;

    private void ShareMoney(List<GSActor> heirs)
    {
        if (money < 1)
        {
            return;
        }

        // Rounded down: 100 among three gives 33 each, and the last 1 goes to nobody. If there is
        // less money than heirs, say 2 for three, the first heir gets it all.
        var share = money / heirs.Count;
        if (share >= 1)
        {
            foreach (var heir in heirs)
            {
                heir.ChangeMoney(share);
            }
        }
        else
        {
            heirs[0].ChangeMoney(money);
        }

        ChangeMoney(-money);
    }

    private void ShareItems(List<GSActor> heirs)
    {
        var singles = new List<GSItem>(itemMgr.mapEquip.Values);
        var stacks = new List<GSItem>();
        // Only real stacks are split. A single piece, or an item that does not stack, goes to one
        // heir as it is.
        foreach (var item in itemMgr.mapBag.Values)
        {
            (item.num < 2 || item.proto.superposition < 2 ? singles : stacks).Add(item);
        }

        // Luck decides who gets which piece; how many each gets is fixed by ShareOf.
        ConfigDataTools.RandomReorderList(GSWorld.ran, singles);
        var next = 0;
        for (var i = 0; i < heirs.Count; i++)
        {
            // next runs on from heir to heir, so no piece is given twice. Seven pieces among three
            // heirs go as 3, 2 and 2.
            for (var n = ShareOf(singles.Count, i, heirs.Count); n > 0; n--)
            {
                itemMgr.MoveToOther(singles[next++], heirs[i].itemMgr, 0);
            }
        }

        foreach (var stack in stacks)
        {
            // Taken before the first move, since moving lowers stack.num and later shares would
            // come out too small.
            var count = stack.num;
            for (var i = 0; i < heirs.Count; i++)
            {
                var share = ShareOf(count, i, heirs.Count);
                // A stack of 2 for three heirs gives shares of 1, 1 and 0. The 0 must not reach
                // MoveToOther, where the other calls use it to move an item as a whole.
                if (share > 0)
                {
                    itemMgr.MoveToOther(stack, heirs[i].itemMgr, share);
                }
            }
        }
    }

    /// <summary>The first heirs get one more where it does not come out even.</summary>
    private static int ShareOf(int count, int heir, int heirs) => count / heirs + (heir < count % heirs ? 1 : 0);
}
