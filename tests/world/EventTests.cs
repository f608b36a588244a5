/*
 * Checks how events are drawn, how one leads to the next, and how their texts are filled in. The
 * constructor adds its own events to freshly loaded tables and then creates the world. TrigEvents
 * or a change in the game only queues an event; LetHappen works through the queue and returns the
 * texts that the window was shown.
 */
using vrel.game.evt;

namespace Cangming.World.Tests;

public sealed class EventTests : IDisposable
{
    private const int Occasion = 900001;
    private const int Never = 900002;

    private readonly GSWorld world;
    private readonly GSForce family;
    private readonly TestWindow window;

    public EventTests()
    {
        TestWorld.LoadTables();
        // Occasion leads to group 60001, where 乙 weighs 100 against 1 for 甲 and the third is ruled
        // out by its attrCdt. The event for Never starts with a pro of 10000, which its proAdd
        // takes away again.
        EventTmpl.AddConfigsByJson("""
            {"data":[
            {"id":60001,"trigType":900001,"eventGroupId":1,"eventGroupIdWeight":1,"pro":10000,"nextEventGroupId":60001},
            {"id":60002,"trigType":900002,"eventGroupId":1,"eventGroupIdWeight":1,"pro":10000,"proAdd":[4,-10000],"desc":"不会有"},
            {"id":60003,"trigType":220,"eventGroupId":60003,"eventGroupIdWeight":1,"pro":10000,"attrCdt":[6,0,77],"nextEventGroupId":60002},
            {"id":60011,"trigType":999,"eventGroupId":60001,"eventGroupIdWeight":1,"desc":"甲"},
            {"id":60012,"trigType":999,"eventGroupId":60001,"eventGroupIdWeight":100,"desc":"乙"},
            {"id":60013,"trigType":999,"eventGroupId":60001,"eventGroupIdWeight":100,"attrCdt":[4,2,0],"desc":"不会有"},
            {"id":60021,"trigType":999,"eventGroupId":60002,"eventGroupIdWeight":1,"desc":"{name}，{otherForceName}，{changedFriendshipValue}，{att_4}，{谁}"}
            ]}
            """);
        world = TestWorld.Create();
        family = world.Family();
        window = new TestWindow(world);
        // Events raised while the world was created are worked off here, so they don't mix with
        // those of the tests.
        LetHappen();
    }

    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void What_follows_is_drawn_by_weight_whatever_was_told_before()
    {
        List<string> told = [.. Enumerable.Range(0, 300).SelectMany(_ => Raise())];

        Assert.Equal(300, told.Count);
        // The share of 乙 is 100 / 101, about 297 of 300.
        Assert.InRange(told.Count(static it => it == "乙"), 290, 300);
    }

    [Fact]
    public void What_follows_knows_what_led_to_it()
    {
        var other = world.forces.Values.Last();
        world.SetForcesFriendship(family.id, other.id, 0);
        window.Received.Clear();
        family.ChangeForcesFriendship(other.id, 77);

        // The text keeps the friendship change that set off the first event, and a name it doesn't
        // know, {谁}, stays as written.
        Assert.Equal([$"{family.name}，{other.name}，77，{family.actors.Count}，{{谁}}"], LetHappen());
    }

    [Fact]
    public void Attributes_can_rule_an_event_out() => Assert.False(world.eventProc.TrigEvents(Never, family));

    [Fact]
    public void The_only_one_is_drawn_whatever_it_weighs()
    {
        var group = new EventGroup(Occasion, 1);
        // A weight below zero could never win a draw, so a group of one must do without drawing.
        group.evtList.Add(new EventTmpl { eventGroupIdWeight = -1 });
        Assert.Same(group.evtList[0], group.RandomSelect(family, null));
    }

    private List<string> Raise()
    {
        window.Received.Clear();
        Assert.True(world.eventProc.TrigEvents(Occasion, family));
        return LetHappen();
    }

    private List<string> LetHappen()
    {
        // An event can put its successor into the queue, so this goes on until the queue is empty.
        while (!world.eventProc.IsEmpty)
        {
            world.eventProc.Process(1);
        }

        return [.. window.All<ForceEventData>("GS.ShowForceEvent").Select(it => it.overrideDesc!)];
    }
}
