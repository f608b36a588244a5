/*
 * Drives the marriage, gift and neighbour windows through a headless TestFamily and checks who can
 * be picked, what the windows say and which requests go out. The constructor adds five actors who
 * differ in realm, age, spouse and state. A test opens a window on force 8, fills its slots
 * through Choose, presses 启程 and reads the requests back with Asked. Choose depends on the static
 * list of SelectRoleListView, the view that the constructor prepares.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.foreign;

namespace Cangming.Game.Tests.UI;

public sealed class DiplomacyTests : IDisposable
{
    private readonly TestFamily family = new();

    public DiplomacyTests()
    {
        // Actor 1 is exactly 18 and 3 is one year short of it, 2 has a spouse and 4 has state 1,
        // so a list that drops one of these conditions shows a wrong id.
        family.AddActor(1, "甲", it => (it.realm, it.age) = (3, 18));
        family.AddActor(2, "乙", it => (it.realm, it.age, it.spouse) = (9, 40, 50));
        family.AddActor(3, "丙", it => (it.realm, it.age) = (2, 17));
        family.AddActor(4, "丁", it => (it.realm, it.age, it.state) = (9, 30, 1));
        family.AddActor(5, "戊", it => (it.realm, it.age) = (1, 30));
        family.Prepare<SelectRoleListView>();
    }

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Nobody_is_both_envoy_and_suitor()
    {
        var view = family.Open<WJMarryView>(new FriendShipData { forceId = 8 });
        // For the suitor, 2 falls out by spouse, 3 by age and 4 by state; the two left come in
        // falling realm, 3 and then 1.
        Assert.Equal([1, 5], Choose(view.Member2, 5));
        // An envoy may be married or 17, so 2 and 3 appear here, while 5 is missing because the
        // other slot already holds it.
        Assert.Equal([2, 1, 3], Choose(view.Member, 1));
        Assert.Equal([5], view.CheckActorList(5, isMarry: true).Select(it => it.id));

        family.Click("启程");
        var request = Assert.Single(family.Asked<C2S_ForeignMarry>());
        Assert.Equal((8, 1, 5), (request.foceId, request.actorId, request.marryId));
    }

    [AvaloniaFact]
    public void The_dead_carry_no_gift()
    {
        TestFamily.Force.money = 100;
        var view = family.Open<WJGiftView>(new FriendShipData { forceId = 8 });
        view.moneyInputField.Text = "100";
        Choose(view.Member, 1);
        // The envoy dies after the choice was made, so the press has to check again instead of
        // relying on what the picker offered.
        family.ChangeActor(1, it => it.dead = 1);
        family.Click("启程");
        Assert.Empty(family.Asked<C2S_ForeignGift>());

        Choose(view.Member, 2);
        family.Click("启程");
        Assert.Equal(2, Assert.Single(family.Asked<C2S_ForeignGift>()).actorId);
    }

    [AvaloniaFact]
    public void Nobody_is_promised_who_was_wed_meanwhile()
    {
        var view = family.Open<WJMarryView>(new FriendShipData { forceId = 8 });
        Choose(view.Member, 2);
        Choose(view.Member2, 1);
        family.ChangeActor(1, it => it.spouse = 60);
        family.Click("启程");
        Assert.Empty(family.Asked<C2S_ForeignMarry>());
        Assert.Null(view.Member2.Data);
    }

    [AvaloniaFact]
    public void The_neighbours_are_listed_from_the_top_each_time()
    {
        var view = family.Open<WJForceView>();
        var answer = new ForceFriendShip();
        answer.data.AddRange(Enumerable.Range(2, 20).Select(id => new FriendShipData { forceId = (short)id }));
        view.SetData(answer);
        view.actorList.SetScrollPosition(0, 0);
        TestFamily.Pass();
        family.Open<WJForceView>();
        TestFamily.Pass();
        // Scroll position 1 is the top and 0 the bottom, so the second opening must have undone
        // the scroll to 0 made above.
        Assert.Equal(1, view.actorList.GetScrollPosition().Y);
    }

    // The family is a level above the other, which helps.
    [AvaloniaTheory]
    [InlineData("", "选好使者")]
    [InlineData("39", "这是羞辱，友好度要降100")]
    [InlineData("400", "成算49%；不领情，灵石也收下")]
    [InlineData("2147483647", "成算100%")]
    public void A_gift_tells_its_chance(string money, string text)
    {
        var view = family.Open<WJGiftView>(new FriendShipData { forceId = 8 });
        Choose(view.Member, 1);
        view.moneyInputField.Text = money;
        TestFamily.Pass();
        Assert.Contains(text, view.chance.Text);
    }

    [AvaloniaFact]
    public void An_offer_tells_its_chance()
    {
        var bride = family.AddActor(6, "己", it => (it.realm, it.age, it.sex, it.flair) = (3, 20, GSConstants.ES_Woman, 50));
        var view = family.Open<WJMarryView>(new FriendShipData { forceId = 8 });
        Choose(view.Member, 1);
        Choose(view.Member2, 5);
        Assert.StartsWith("成算50%", view.chance.Text);
        // She is put straight into the slot, without the picker, so that only the person offered
        // changes between the two chances.
        view.Member2.Show(bride);
        TestFamily.Pass();
        Assert.StartsWith("成算60%", view.chance.Text);
    }

    /// <summary>Gives those who were offered.</summary>
    private List<int> Choose(MemberSlot slot, int id)
    {
        family.Click(slot);
        // ConvertAll makes a list of its own, so the ids stay as offered whatever the click below
        // does to the static list.
        var offered = SelectRoleListView.allActorList.ConvertAll(it => it.id);
        family.Click(family.Window.GetVisualDescendants().OfType<SelectRoleNode>().Single(it => it.IsVisible && it.ItemIndex == offered.IndexOf(id)));
        return offered;
    }
}
