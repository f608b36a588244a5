namespace Cangming.Engine.Bundles;

/// <summary>Marks an instance that came from the pool, and knows where it belongs.</summary>
public sealed class ABObject(Node trans, ABObjectCacheNode cacheNode)
{
    public Node Trans => trans;

    public ABObjectCacheNode CacheNode => cacheNode;

    /// <summary>Back into the store, unless that is gone or full.</summary>
    public bool OnRecycle()
    {
        if (cacheNode.IsDestroyed || cacheNode.IsFull)
        {
            trans.Destroy();
        }
        else if (trans.Parent == cacheNode)
        {
            Log.Error($"duplicate recycle : {trans.Name}, destroy!");
            trans.Destroy();
        }
        else
        {
            cacheNode.Add(trans);
        }

        return true;
    }

    /// <summary>Leaves the store, unless the receiver has already taken it elsewhere.</summary>
    public void MoveOutFromCacheNode()
    {
        if (trans.Parent == cacheNode)
        {
            trans.Detach();
        }
    }
}
