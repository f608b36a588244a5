namespace Cangming.Engine.Platform;

/// <summary>What else belongs to a node, found by its type.</summary>
public partial class Node
{
    private List<object>? parts;

    /// <summary>The node itself if it is a T, else the first T that was attached to it, else null.</summary>
    public T? Get<T>() where T : class => this as T ?? parts?.OfType<T>().FirstOrDefault();

    public T Attach<T>(T part) where T : class
    {
        (parts ??= []).Add(part);
        return part;
    }

    /// <summary>This node and all below it, each before its children.</summary>
    public IEnumerable<Node> All()
    {
        yield return this;
        foreach (var node in children.SelectMany(child => child.All()))
        {
            yield return node;
        }
    }

    /// <summary>The child at a path of names joined by "/", or null.</summary>
    public Node? Find(string path) =>
        path.Split('/').Aggregate((Node?)this, (node, name) => node?.children.Find(child => child.Name == name));
}
