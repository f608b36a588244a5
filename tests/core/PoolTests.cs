/*
 * Checks that pools take objects back up to their capacity, refuse more, and hand them out again
 * cleared. The two pool classes are built fresh in their tests, while the caches for records,
 * lists and text builders are static and keep their content between calls.
 */
using System.Text;
using tovu.CoreModule;

namespace Core.Tests;

public class PoolTests
{
    /// <summary>
    /// A pool holds one object more than its capacity, and the capacity is kept between 2 and 512:
    /// 16 takes 17, 1 is raised to 2 and takes 3, 1024 is lowered to 512 and takes 513.
    /// </summary>
    [Theory]
    [InlineData(16, 17)]
    [InlineData(1, 3)]
    [InlineData(1024, 513)]
    public void A_full_pool_refuses_and_says_so(int capacity, int accepted)
    {
        using var log = new LogCapture();
        var released = 0;
        var pool = new ObjectPool<object>(null, null, _ => released++, capacity);

        Assert.All(Enumerable.Range(0, accepted), _ => Assert.True(pool.Put(new object())));
        Assert.False(pool.Put(new object()));
        // The release callback runs for accepted objects but not for the refused one.
        Assert.Equal(accepted, released);
        Assert.Equal([$"ObjectPool<System.Object> is full!! capacity = {accepted - 1}"], log.Errors);
        Assert.Equal($"ObjectPool<Object>[size = {accepted}]", pool.ToString());
    }

    [Fact]
    public void A_sized_pool_hands_out_each_object_once()
    {
        var pool = new SizedObjectPool<object>(8);
        object[] objects = [.. Enumerable.Range(0, 8).Select(_ => new object())];

        Assert.All(objects, item => Assert.True(pool.Free(item)));
        Assert.False(pool.Free(new object()));
        // Comparing sets leaves the order open, yet an object handed out twice would leave another
        // missing.
        Assert.Equal(objects.ToHashSet(), Enumerable.Range(0, 8).Select(_ => pool.Allocate()!).ToHashSet());
        Assert.Null(pool.Allocate());
    }

    [Fact]
    public void A_cached_record_comes_back_cleared()
    {
        var record = DataObjectCache<SampleRecord>.Get().SetId(5);
        Assert.True(DataObjectCache<SampleRecord>.Put(record));

        // The first Get takes the record out of the cache, so the second must give a different
        // one.
        Assert.Same(record, DataObjectCache<SampleRecord>.Get());
        Assert.Equal(0, record.id);
        Assert.True(record.MaskFlagEmpty);
        Assert.NotSame(record, DataObjectCache<SampleRecord>.Get());
    }

    [Fact]
    public void A_disposed_list_comes_back_empty()
    {
        var list = ListCache<long>.Get();
        list.AddRange([1, 2, 3]);
        // Disposing the list puts it back into the cache, so the next Get returns the same object,
        // emptied.
        list.Dispose();

        Assert.Same(list, ListCache<long>.Get());
        Assert.Empty(list);
    }

    [Fact]
    public void Large_text_builders_are_not_kept()
    {
        // A builder of this size is refused on release, so the next Acquire can't return it. The
        // small one is accepted and must come back without its text.
        var large = StringBuilderCache.Acquire(2000);
        Assert.False(StringBuilderCache.Release(large));

        var small = StringBuilderCache.Acquire(64);
        Assert.NotSame(large, small);
        Assert.Equal("abc", StringBuilderCache.GetAndRelease(small.Append("abc")));
        Assert.Equal(0, StringBuilderCache.Acquire(64).Length);
    }
}
