namespace Cangming.Engine.Bundles;

/// <summary>The spare instances of one bundle. They lie below it, out of sight.</summary>
public sealed class ABObjectCacheNode(string abName, ABObjectCacheRule rule, Template? template) : Node
{
    private Template? template = template;

    public string abName { get; } = abName;

    public ABObjectCacheRule Rule => rule;

    public bool IsFull => Children.Count >= rule.cacheSize;

    /// <summary>Offers the spare instances, then a new one, until the receiver takes one.</summary>
    public void Aquire(ABObjectPool.ILoadObjectCallback receiver)
    {
        for (var i = Children.Count - 1; i >= 0; i--)
        {
            var spare = Children[i];
            if (spare.Get<ABObject>() is not { } mark)
            {
                spare.Destroy();
            }
            else if (receiver.OnLoadFinish(spare, abName))
            {
                mark.MoveOutFromCacheNode();
                return;
            }
        }

        if (template?.Instantiate() is not Node made)
        {
            Log.Error($"{abName} holds nothing to make instances of.");
            receiver.OnLoadFinish(null, abName);
            return;
        }

        var fresh = made.Attach(new ABObject(made, this));
        if (!receiver.OnLoadFinish(made, abName))
        {
            fresh.OnRecycle();
        }
    }

    /// <summary>Keeps as many spare instances as the rule allows.</summary>
    public void Trim()
    {
        while (Children.Count > rule.cacheSize)
        {
            Children[^1].Destroy();
        }
    }

    protected override void OnDestroyed()
    {
        (template as PictureTemplate)?.Forget();
        template = null;
    }
}
