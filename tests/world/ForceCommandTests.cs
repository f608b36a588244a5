/*
 * Checks the commands a player's window sends to the world, by what comes back and by what changes
 * in the family. Each test sends a request by its route through TestWindow.Ask and reads the
 * answers with One, All or Received, which cover only the latest request. Refusals take different
 * forms: a message box, a tip, an error number or plain silence. The last test compares the
 * request types with ForceCommands.ByRoute, so that a new request without a command is noticed.
 */
using vrel.game.actor;
using vrel.game.item;
using vrel.game.namepool;
using vrel.game.produce;

namespace Cangming.World.Tests;

public sealed class ForceCommandTests
{
    private const string MessageBox = "GS.ShowMessageBox";

    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;
    private readonly TestWindow window;

    public ForceCommandTests()
    {
        family = world.Family();
        window = new TestWindow(world);
    }

    [Fact]
    public void Names_come_in_the_order_asked_for_and_the_unknown_are_dead()
    {
        // Nobody has the id int.MaxValue. It still keeps its place in the answer, with the text
        // for the dead as its name, because ids and names are matched by position.
        var request = new GetName();
        request.AddToIds(int.MaxValue);
        request.AddToIds(family.actorLeaderId);

        window.Ask("GS.GetActorsName", request);

        var answer = window.One<SetName>("GS.SetActorsName");
        Assert.Equal([int.MaxValue, family.actorLeaderId], answer.ids);
        Assert.Equal(["已死亡", family.ActorLeader!.name], answer.names);
    }

    [Fact]
    public void Whoever_asks_after_the_dead_or_the_expelled_hears_of_it()
    {
        var stranger = world.forces.Values.First(it => !it.isPlayerForce).actors[0];
        window.Ask("C2S_LookActor", new C2S_LookActor { actorId = stranger.id });
        Assert.Equal(stranger.id, window.One<S2C_LookActor>("S2C_LookActor").actorId);

        // The dead are still found, so the window gets the same answer as before and a tip on top
        // of it.
        stranger.OnDead();
        window.Ask("C2S_LookActor", new C2S_LookActor { actorId = stranger.id });
        Assert.Equal(stranger.id, window.One<S2C_LookActor>("S2C_LookActor").actorId);
        Assert.Equal("此人已不在世间。", window.One<S2C_ShowTip>("S2C_ShowTip").str);

        // Only idle members can be expelled, and the leader is left out so that the family keeps
        // its head.
        var expelled = family.actors.First(it => it != family.ActorLeader && it.state == GSConstants.EAST_IDLE);
        window.Ask("GS.KickOutActor", new ActorKickOut { actorId = expelled.id });
        window.Ask("C2S_LookActor", new C2S_LookActor { actorId = expelled.id });
        Assert.Equal("此人如今四海为家，一时找不着。", window.One<S2C_ShowTip>("S2C_ShowTip").str);
    }

    [Fact]
    public void The_family_marries_its_own_for_money_but_no_kin_and_nobody_to_himself()
    {
        var (man, woman) = (family.actors[0], family.actors[1]);
        // The price is 5000: one coin less is refused, and the exact sum leaves 0.
        family.money = 4999;

        // The purse is short here too, yet the answer names the conditions, so a match with
        // oneself is turned down before the money is looked at.
        Assert.Equal("指婚失败,不满足条件!", Marry(man, man));
        Assert.Equal("金币不足,无法指婚!", Marry(man, woman));
        woman.children.Clear();
        family.money = 5000;
        Assert.Equal($"{man.name}和{woman.name}在家族的见证下,结成了道侣!", Marry(man, woman));
        Assert.Equal((woman.id, man.id, 0), (man.spouse, woman.spouse, family.money));
        // The man's record is sent first and then the woman's, each carrying the id of the other,
        // hence the order.
        Assert.Equal([woman.id, man.id], Told().Select(it => it.spouse));
        // He is married by now. The family has no money left either, but again the conditions are
        // what is reported.
        Assert.Equal("指婚失败,不满足条件!", Marry(man, family.actors[2]));

        string? Marry(GSActor a, GSActor b)
        {
            window.Ask("GS.AssignMarriage", new AssignMarriage { man = a.id, women = b.id });
            return window.One<Result>(MessageBox).info;
        }
    }

    [Fact]
    public void An_advert_that_helped_is_counted_at_once()
    {
        window.Ask("C2S_AdvertReward", new C2S_AdvertReward { id = 5, actorId = family.actorLeaderId });
        // No time passes in this test, so the count can only come from a record sent in answer to
        // the request itself.
        Assert.Equal(1, Told().Sum(it => it.adVideoBuffNum));
    }

    [Fact]
    public void Only_idle_members_are_expelled()
    {
        var actor = family.actors[^1];
        // The state is set by hand, as a busy member must be refused while the same member, idle
        // again, loses both force and island.
        actor.state = GSConstants.EAST_Explore;
        window.Ask("GS.KickOutActor", new ActorKickOut { actorId = actor.id });
        Assert.Equal("角色处于忙碌中,无法逐出!", window.One<Result>(MessageBox).info);

        actor.state = GSConstants.EAST_IDLE;
        window.Ask("GS.KickOutActor", new ActorKickOut { actorId = actor.id });
        Assert.DoesNotContain(actor, family.actors);
        Assert.Equal((null, null), (actor.force, actor.island));
    }

    [Fact]
    public void Islands_of_others_do_not_obey()
    {
        // The pattern also passes over islands that belong to nobody, whose force is null. Name
        // and home are noted before the four requests, since silence alone would not prove that
        // nothing changed.
        var foreign = world.islands.Values.First(it => it.force is { isPlayerForce: false });
        var (name, home) = (foreign.name, family.homeCenterIslandId);

        window.Ask("GS.RenameIsland", new RenameIsland { id = (short)foreign.id, name = "我的岛" });
        window.Ask("GS.SetHomeCenterIsland", new ChangeHomeCenterIsland { islandId = foreign.id });
        window.Ask("C2S_BuildLevelUp", new C2S_BuildLevelUp { islandId = foreign.id, buildId = 1 });
        window.Ask("C2S_RemoveBuild", new C2S_RemoveBuild { islandId = foreign.id, buildId = 1 });

        Assert.Empty(window.Received);
        Assert.Equal((name, home), (foreign.name, family.homeCenterIslandId));
    }

    [Fact]
    public void A_successor_is_named_only_by_a_record_that_names_one()
    {
        window.Ask("GS.SettingForce", new ForceSettingData { nextLeaderId = 7 });
        Assert.Equal(7, window.One<ForceData>("GS.UpdateForceData").nextLeaderId);

        // This record leaves nextLeaderId unset. It must not be taken as a wish to clear the
        // successor, so the 7 stays.
        window.Ask("GS.SettingForce", new ForceSettingData());
        Assert.Equal(7, family.nextLeaderId);
    }

    [Fact]
    public void An_office_is_taken_as_it_was_asked_for()
    {
        var actor = family.actors[1];
        var request = new C2S_ActorChangePosition { actorId = actor.id, position = 200 };

        window.Ask("C2S_ActorChangePosition", request);
        Assert.Equal(200, window.One<ActorData>("GS.AddOrUpdateActor").position);

        // The office is already held, so the repeated request changes nothing and no record goes
        // out.
        window.Ask("C2S_ActorChangePosition", request);
        Assert.Empty(window.Received);
    }

    [Fact]
    public void Equipment_of_nobody_cannot_grow()
    {
        window.Ask("C2S_EquipSpirit", new C2S_EquipSpirit { actorId = int.MaxValue, itemId = 1 });
        Assert.Equal(-1, window.One<S2C_EquipSpirit>("S2C_EquipSpirit").error);
    }

    [Fact]
    public void An_office_takes_what_it_is_given_and_the_best_skill_earns_it()
    {
        var actor = family.actors[1];
        // Wipes the demands of all offices, so that only the two set up by Earn can be given out.
        foreach (var office in family.positionProduces)
        {
            Array.Clear(office.attType);
        }

        // Clears the eight skills that start at attr_search, leaving the two set below as the only
        // ones that count.
        Array.Clear(actor.attValue, AttrShowType.attr_search, 8);
        actor.attValue[AttrShowType.attr_medicine] = 5200;
        actor.attValue[AttrShowType.attr_forging] = 4800;
        // A demand of 52 is not met by a skill of 5200: counted in hundredths, the skill must lie
        // above it. Forging at 4800 beats 40, so the actor gets the office at index 4, which is
        // position 5. With the demand lowered to 50 both offices are open, and the better skill,
        // medicine, wins him position 3.
        Earn(2, AttrShowType.attr_medicine, 52);
        Earn(4, AttrShowType.attr_forging, 40);
        Assert.Equal(5, OfficeOf(actor));
        Earn(2, AttrShowType.attr_medicine, 50);
        Assert.Equal(3, OfficeOf(actor));

        void Earn(int index, int attribute, int value)
        {
            var request = new C2S_ChangePositionProduce { index = index };
            request.data.name = "药师";
            // Both lists have eight entries in the order of the skills. Only the flag of the
            // wanted skill is true, so the value repeated for the other seven has no effect.
            request.data.GetAttType(true).AddRange(Enumerable.Range(AttrShowType.attr_search, 8).Select(it => it == attribute));
            request.data.GetAttValue(true).AddRange(Enumerable.Repeat(value, 8));
            window.Ask("C2S_ChangePositionProduce", request);
            Assert.Equal("药师", window.One<ForceData>("GS.UpdateForceData").positions[index].name);
        }

        int OfficeOf(GSActor it)
        {
            // Starts from no office each time, so that the result does not rest on the one given
            // before.
            it.position = 0;
            family.AutoSetPosition(it);
            return it.position;
        }
    }

    [Theory]
    [InlineData(7001, 0)]
    [InlineData(7005, 1)]
    public void Only_a_first_level_can_be_put_up(int row, int error)
    {
        // Row 7001 is accepted with error 0. Row 7005 exists to be refused with error 1, as a
        // higher level has to be reached by building up.
        window.Ask("GS.CreateIslandBuild", new CreateIslandBuild { islandId = family.homeCenterIslandId, buildId = row });
        Assert.Equal(error, window.One<S2C_BuildLevelUp>("S2C_BuildLevelUp").error);
    }

    /// <summary>What has none vanishes without a word.</summary>
    [Fact]
    public void Every_request_of_the_window_has_a_command() => Assert.Empty(
        from type in typeof(GetName).Assembly.GetTypes()
        where type.Name.StartsWith("C2S_") && !ForceCommands.ByRoute.ContainsKey(type.Name)
        select type.Name);

    /// <summary>What the window hears of people without the world going on.</summary>
    private List<ActorData> Told() => window.All<ActorData>("GS.AddOrUpdateActor");
}
