/*
 * Checks what a window is told when it joins a world and what the family's chronicle records. The
 * first window to join brings the founding line into the log; a later one gets a message that the
 * world goes on and adds no line. The second test does without a window and reads the chronicle
 * directly.
 */
namespace Cangming.World.Tests;

public sealed class ForceJoinTests
{
    [Fact]
    public void A_window_learns_of_the_world_in_a_fixed_order_and_of_the_founding_once()
    {
        var world = TestWorld.Create();

        var first = new TestWindow(world);

        string[] order = [.. first.Received.Select(it => it.Route).Distinct()];
        Assert.Equal(["GS.SetWorldData", "GS.InitForceData", "GS.AddOrUpdateIsland", "GS.AddOrUpdateActor", "GS.ShowForceEvent"], order[..5]);
        // The clearing has to come first, or it would wipe out the goods just sent.
        Assert.True(Array.IndexOf(order, "S2C_ClearShopItem") < Array.IndexOf(order, "GS.AddShopItemData"));
        Assert.Equal(world.playerForce!.actors.Count, first.All<ActorData>("GS.AddOrUpdateActor").Count);
        Assert.Contains("建立了", Assert.Single(world.playerForceLogData.logsData));
        Assert.False(first.One<ForceData>("GS.InitForceData").CheckMaskFlag(ForceData._FLAG_SELLUPITEMS));

        var second = new TestWindow(world);
        Assert.Contains("世界重新运转", second.One<vrel.game.evt.ForceEventData>("GS.ShowForceEvent").overrideDesc);
        Assert.Single(world.playerForceLogData.logsData);
    }

    [Fact]
    public void The_chronicle_tells_who_led_left_and_died()
    {
        var world = TestWorld.Create();
        var family = world.Family();
        family.AddLog("建立");
        // Four full years have passed, so the lines speak of the fifth: years are counted from 1
        // in the text.
        world.SetWorldStartTime(4 * GSWorld.PeriodsOfYear);
        string Line(GSActor actor, string end) => $"第5年<indent=110/><color=#006400>{actor.name}</color>{end}";
        // All three are picked before anything happens, because leaving and dying shorten
        // family.actors and would shift the places.
        var (leaves, dies, leads) = (family.actors[1], family.actors[2], family.actors[3]);

        leaves.SetForce(null);
        dies.OnDying(EventProc.kTrigType_Actor_BattleLoseDead);
        family.SetActorLeader(leads);

        // The first line is the founding entered by hand above, so the comparison starts after it.
        Assert.Equal([Line(leaves, "离开了家族"), Line(dies, "战死!"), Line(leads, "成为了族长")], world.playerForceLogData.logsData[1..]);
    }
}
