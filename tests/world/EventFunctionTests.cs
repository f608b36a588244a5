using Cangming.Checker.Events;

namespace Cangming.World.Tests;

/// <summary>The checker tells writers which functions an event may call, and the world runs them.</summary>
public sealed class EventFunctionTests
{
    // What no row can use: monsters don't come to one person, a building's id is known only in its world, and nothing is uncharted yet.
    [Fact]
    public void The_checker_allows_what_the_world_can_do()
    {
        AssertSame(Executors.Actor, GSActor.eventFunctions.Numbers, 6);
        AssertSame(Executors.Island, GSIsland.eventFunctions.Numbers, 15);
        AssertSame(Executors.Force, GSForce.eventFunctions.Numbers, 12);
        AssertSame(Executors.World, GSWorld.eventFunctions.Numbers, 12);
    }

    private static void AssertSame(Executors executor, IEnumerable<int> numbers, int unused)
    {
        var different = Enumerable.Range(0, 1000).Where(it => EventFunctions.For(it).HasFlag(executor)).ToHashSet();
        different.SymmetricExceptWith(numbers.Where(it => it != unused));
        Assert.True(different.Count == 0, $"{executor}: only one of world and checker has {string.Join(", ", different)}.");
    }
}
