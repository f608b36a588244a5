/*
 * Exercises the pool that lends out nodes built from bundles and keeps returned ones for reuse.
 * The constructor ships one bundle with pictures and one without, and sets a cache rule; each test
 * then loads through the global pool with a Receiver, which records the node and when it came. A
 * first load is answered after some frames, but an idle instance is lent within the call. Dispose
 * resets the pool along with the other global managers.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Tests.Bundles;

public sealed class ABObjectPoolTests : IDisposable
{
    private readonly TestBundles bundles = new();

    public ABObjectPoolTests()
    {
        bundles.AddPictures("building/1", "1", ("1", Colors.Red), ("1-3", Colors.Lime));
        bundles.Add("text", null, ("text.txt", "no picture"));
        bundles.Ship();
        // Ship resets the pool, so the rule is loaded after it. It lets the pool keep one idle
        // instance of any bundle whose name matches "building/".
        ABObjectPool.Instance.cacheSetting.LoadConfig("""{ "rules": [ { "abNameMatch": "building/", "priority": 1000, "cacheSize": 1 } ] }""");
    }

    [AvaloniaFact]
    public async Task Instances_are_lent_given_back_and_lent_again()
    {
        var pool = ABObjectPool.Instance;
        var (first, second) = (new Receiver(), new Receiver());
        pool.Load("building/1", first);
        pool.Load("building/1", second);
        await Frames.Until(() => first.Node is not null);
        // The later request is answered first, so once "first" has its node, "second" has one too.
        Assert.True(second.Order < first.Order);
        Assert.NotSame(first.Node, second.Node);

        pool.TryRecycleOrDestory(first.Node);
        pool.TryRecycleOrDestory(second.Node);
        // The cache has room for one: the first node returned is kept and the second is destroyed.
        Assert.Equal((false, true), (first.Node!.IsDestroyed, second.Node!.IsDestroyed));

        var third = new Receiver();
        pool.Load("building/1", third);
        Assert.Same(first.Node, third.Node);
        Assert.Null(third.Node!.Parent);
        // The first return puts the node back into the cache; returning the same node again
        // destroys it.
        pool.TryRecycleOrDestory(third.Node);
        pool.TryRecycleOrDestory(third.Node);
        Assert.True(third.Node.IsDestroyed);
    }

    [AvaloniaFact]
    public async Task Who_refuses_an_instance_leaves_it_to_the_next()
    {
        var (refusing, taking) = (new Receiver { Refuses = true }, new Receiver());
        ABObjectPool.Instance.Load("building/1", refusing);
        await Frames.Until(() => refusing.Node is not null);
        ABObjectPool.Instance.Load("building/1", taking);
        // The refused instance stayed with the pool, so it is lent at once, without waiting for a
        // frame.
        Assert.Same(refusing.Node, taking.Node);

        ABObjectPool.Instance.TryRecycleOrDestory(taking.Node);
        // Cleaning at medium priority spares the node, whose rule has priority 1000; the default
        // cleaning then destroys it.
        ABObjectPool.Instance.OptimizeCache(ABObjectCacheRule.Priority.Medium);
        Assert.False(taking.Node!.IsDestroyed);
        ABObjectPool.Instance.DefaultCleanCache();
        Assert.True(taking.Node.IsDestroyed);
    }

    [AvaloniaTheory]
    [InlineData("text")]
    [InlineData("unlisted")]
    public async Task Everybody_is_answered_when_there_is_nothing_to_lend(string name)
    {
        var receiver = new Receiver();
        ABObjectPool.Instance.Load(name, receiver);
        // Node stays null here, so only Order shows that the answer has come.
        await Frames.Until(() => receiver.Order > 0);
        Assert.Null(receiver.Node);
    }

    [AvaloniaFact]
    public async Task A_building_shows_what_grows_on_it()
    {
        var receiver = new Receiver();
        ABObjectPool.Instance.Load("building/1", receiver);
        await Frames.Until(() => receiver.Node is not null);

        var plants = (StateNode)receiver.Node!.Find("plantStateImage")!;
        // State 3 picks the picture "1-3" beside the building's own "1", and state 0 shows none.
        plants.SetState(3);
        Assert.Equal("1-3", plants.Sprite!.Name);
        plants.SetState(0);
        Assert.Null(plants.Sprite);
    }

    public void Dispose() => bundles.Dispose();

    private sealed class Receiver : ABObjectPool.ILoadObjectCallback
    {
        /// <summary>
        /// Shared by all receivers, so that Order can be compared between them. It is raised before
        /// use, which leaves Order 0 to mean "not answered yet".
        /// </summary>
        private static int count;

        public bool Refuses { get; init; }

        public Node? Node { get; private set; }

        public int Order { get; private set; }

        /// <summary>
        /// Returning false refuses the instance and leaves it with the pool.
        /// </summary>
        public bool OnLoadFinish(Node? go, string abName)
        {
            (Node, Order) = (go, ++count);
            return !Refuses;
        }
    }
}
