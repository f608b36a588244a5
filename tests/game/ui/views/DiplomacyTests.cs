using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.foreign;

namespace Cangming.Game.Tests.UI;

public sealed class DiplomacyTests : IDisposable
{
    private readonly TestFamily family = new();

    public DiplomacyTests()
    {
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
        Assert.Equal([1, 5], Choose(view.Member2, 5));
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
        family.ChangeActor(1, it => it.dead = 1);
        family.Click("启程");
        Assert.Empty(family.Asked<C2S_ForeignGift>());

        Choose(view.Member, 2);
        family.Click("启程");
        Assert.Equal(2, Assert.Single(family.Asked<C2S_ForeignGift>()).actorId);
    }

    /// <summary>Gives those who were offered.</summary>
    private List<int> Choose(MemberSlot slot, int id)
    {
        family.Click(slot);
        var offered = SelectRoleListView.allActorList.ConvertAll(it => it.id);
        family.Click(family.Window.GetVisualDescendants().OfType<SelectRoleNode>().Single(it => it.IsVisible && it.ItemIndex == offered.IndexOf(id)));
        return offered;
    }
}
