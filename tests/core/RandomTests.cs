/*
 * Pins down the random draws: fixed outputs for a known seed, resuming from a saved state, range
 * limits, evenness and odds. Most tests build their own RandomSource, so their draws are the same
 * on each run. Two go through Roll, whose generator belongs to the calling thread.
 */
using tovu.CoreModule;

namespace Core.Tests;

public class RandomTests
{
    [Fact]
    public void A_seed_gives_the_same_draws_on_every_machine()
    {
        // The first outputs of SplitMix64 for this seed, as its authors publish them, scaled to the range.
        var random = new RandomSource(1234567);
        ulong[] published = [6457827717110365317, 3203168211198807973, 9817491932198370423];
        // The product needs 128 bits; its upper 64 are the draw. The first output is about 0.35008
        // of 2^64, which gives 350079.
        Assert.Equal(published.Select(bits => (int)((UInt128)bits * 1_000_000 >> 64)), published.Select(_ => random.Next(1_000_000)));
    }

    [Fact]
    public void A_seeded_thread_repeats_with_all_its_derived_generators()
    {
        static int[] Draw()
        {
            Roll.Seed(7);
            var derived = Roll.Derive();
            return [Roll.Next(1000), derived.Next(1000), Roll.Next(5, 1000), derived.Derive().Next(1000)];
        }

        var first = Draw();
        Assert.Equal(first, Draw());
        // Four different values show that a derived generator does not simply repeat its source.
        Assert.Equal(4, first.Distinct().Count());
    }

    [Fact]
    public void A_state_goes_on_where_it_was_read()
    {
        var random = new RandomSource(3);
        random.Next(10);
        var resumed = new RandomSource(random.State);
        Assert.Equal(random.Next(int.MaxValue), resumed.Next(int.MaxValue));
    }

    [Fact]
    public void Draws_keep_to_their_range_evenly()
    {
        var random = new RandomSource(5);
        var counts = new int[6];
        for (var i = 0; i < 60_000; i++)
        {
            // Draws run from -2 to 3, so adding 2 gives the indexes 0 to 5, with about 10,000 hits
            // expected in each.
            counts[random.Next(-2, 4) + 2]++;
            Assert.InRange(random.NextDouble(), 0, 0.9999999999999999);
        }

        Assert.All(counts, count => Assert.InRange(count, 9_500, 10_500));
        // An empty range gives its lower bound instead of an error; only a reversed one throws.
        Assert.Equal((0, 0, 4), (random.Next(0), random.Next(1), random.Next(4, 4)));
        // The width of this range, 2^32 - 1, does not fit an int.
        Assert.InRange(random.Next(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue - 1);
        Assert.Throws<ArgumentOutOfRangeException>(() => random.Next(-1));
        Assert.Throws<ArgumentOutOfRangeException>(() => random.Next(2, 1));
    }

    [Fact]
    public void Threads_draw_apart()
    {
        RandomSource? other = null;
        var thread = new Thread(() => other = Roll.GetRandom());
        thread.Start();
        thread.Join();
        Assert.NotSame(Roll.GetRandom(), other);
        Assert.NotEqual(Roll.GetRandom().State, other!.State);
    }

    [Theory]
    [InlineData(-5, 0, 0)]
    [InlineData(0, 0, 0)]
    [InlineData(2500, 2300, 2700)]
    [InlineData(10000, 10000, 10000)]
    public void A_chance_comes_true_as_often_as_it_says(int chance, int least, int most)
    {
        // Chances count in ten-thousandths: 2500 should hit about 2500 times in 10,000 draws.
        var random = new RandomSource(3);
        Assert.InRange(Enumerable.Range(0, 10000).Count(_ => random.Hits(chance)), least, most);
    }
}
