/*
 * Checks the family's list of fight reports, which keeps fifteen, and the replays held beside it
 * under the same fight ids. The constructor files sixteen of each, the replay before its report,
 * so each test starts with 2 to 16. Requests go through a window whose Received list holds only
 * what came since the latest Ask.
 */
namespace Cangming.World.Tests;

public sealed class FightMailTests
{
    private readonly GSForce family = TestWorld.Create().playerForce!;
    private readonly TestWindow window;

    public FightMailTests()
    {
        window = new TestWindow(family.world);
        // Drops what joining the world has sent, so that only messages about the reports are left.
        window.Received.Clear();
        for (var id = 1; id <= 16; id++)
        {
            family.AddFightResult(id, new S2C_FightResult { isAttack = true });
            family.AddFightMail(new FightMailData { fightId = id });
        }
    }

    [Fact]
    public void The_sixteenth_report_pushes_out_the_oldest()
    {
        Assert.Equal(Enumerable.Range(2, 15), family.fightMailList.Select(mail => mail.fightId));
        Assert.Equal(Enumerable.Range(2, 15), family.fightResultMap.Keys);
        Assert.Equal(["S2C_DeleteFightMail", "GS.AddFightMail"], window.Received[^2..].Select(it => it.Route));
        Assert.Equal(1, window.One<S2C_DeleteFightMail>("S2C_DeleteFightMail").id);
    }

    [Fact]
    public void A_report_shows_its_replay_while_there_is_one()
    {
        window.Ask("C2S_LookFightMail", new C2S_LookFightMail { id = 5 });
        Assert.True(window.One<S2C_FightResult>("S2C_FightResult").isAttack);

        // The report stays while its replay goes, which earns a tip. Report 1 was pushed out
        // altogether, so asking for it below brings no answer.
        family.fightResultMap.Remove(5);
        window.Ask("C2S_LookFightMail", new C2S_LookFightMail { id = 5 });
        Assert.Equal(["S2C_ShowTip"], window.Received.Select(it => it.Route));

        window.Ask("C2S_LookFightMail", new C2S_LookFightMail { id = 1 });
        Assert.Empty(window.Received);
    }

    [Fact]
    public void Reports_are_deleted_one_by_one_or_all_at_once()
    {
        window.Ask("C2S_DeleteFightMail", new C2S_DeleteFightMail { id = 5 });
        Assert.Equal(5, window.One<S2C_DeleteFightMail>("S2C_DeleteFightMail").id);
        Assert.Equal((14, 14), (family.fightMailList.Count, family.fightResultMap.Count));

        // Id 0 names no single report but clears both collections.
        window.Ask("C2S_DeleteFightMail", new C2S_DeleteFightMail { id = 0 });
        Assert.Equal((0, 0), (family.fightMailList.Count, family.fightResultMap.Count));
    }
}
