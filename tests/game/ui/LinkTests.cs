/*
 * Follows text links and clicks on names to the person they stand for. Links go through
 * CommonTextClicker and names through PooledNameLabel; both may open a RoleInfoView, which is
 * prepared beforehand. Members of the family are shown at once, while others lead to a tip or to a
 * question to the server.
 */
using Avalonia.Headless.XUnit;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game.actor;

namespace Cangming.Game.Tests.UI;

public sealed class LinkTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    /// <summary>
    /// Blanks around the id are ignored. Person 7 is known but belongs to force 5, so "actor:"
    /// refuses with a tip while "openui" opens the view. Broken or incomplete links do nothing.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("actor: 1 ", "林清月")]
    [InlineData("actor:7", "未能在家族中找到该角色!")]
    [InlineData("actor:x", null)]
    [InlineData("openui RoleInfoView:7", "卫长风")]
    [InlineData("openui RoleInfoView", null)]
    [InlineData("island:x", null)]
    [InlineData("else", null)]
    public void A_link_leads_to_what_it_names(string link, string? shown)
    {
        family.AddActor(1, "林清月");
        family.AddActor(7, "卫长风", it => it.forceId = 5);
        var view = family.Prepare<RoleInfoView>();
        CommonTextClicker.Open(link);
        TestFamily.Pass();
        var tip = AppGUI.Instance.TippingView;
        Assert.Equal(shown, view.IsOpened ? view.actorDataPanel.Data!.name : tip.IsVisible ? tip.Text : null);
        // The tip belongs to the shared AppGUI, so it is hidden before the next case reads it.
        tip.IsVisible = false;
    }

    [AvaloniaFact]
    public void A_name_appears_when_the_world_has_told_it()
    {
        var label = new PooledNameLabel();
        GameUI.Instance!.viewRoot.Children.Add(label);
        label.ShowNormalText("无主<");
        Assert.Equal("无主&lt;", label.Text);
        // Until the name of 30 is told, the former text stays, and it is replaced without another
        // call. Id 0 means nobody and blanks the label at once.
        label.ShowName(PooledNameLabel.NameType.actorName, 30);
        Assert.Equal("无主&lt;", label.Text);
        family.Tell("GS.SetActorsName", new vrel.game.namepool.SetName { ids = { 30 }, names = { "卫小满" } });
        DataPool.Instance.TellNamesArrived();
        Assert.Contains("卫小满", label.Text);

        label.ShowName(0);
        Assert.Equal("", label.Text);
    }

    [AvaloniaTheory]
    [InlineData(1, 0)]
    [InlineData(7, 1)]
    [InlineData(30, 1)]
    public void Whoever_is_not_of_the_family_is_asked_for_anew_each_time(int id, int questions)
    {
        family.AddActor(1, "林清月");
        family.AddActor(7, "卫长风", it => (it.forceId, it.age) = (5, 526));
        var view = family.Prepare<RoleInfoView>();
        var label = new PooledNameLabel();
        label.ShowName(PooledNameLabel.NameType.actorName, id);
        for (var look = 0; look < 2; look++)
        {
            label.OnLookClicked();
            // The same count is expected after both looks, not a running total. Person 7 is asked
            // about although the data is at hand, and the view stays closed meanwhile.
            Assert.Equal((questions, questions == 0), (family.Asked<C2S_LookActor>().Count(it => it.actorId == id), view.IsOpened));
        }
    }
}
