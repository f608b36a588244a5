using Avalonia.Headless.XUnit;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.produce;

namespace Cangming.Game.Tests.UI;

public sealed class OfficeTests : IDisposable
{
    private readonly TestFamily family = new();

    public OfficeTests()
    {
        foreach (var name in new[] { "丹师", "器师" })
        {
            var office = new PositionData { name = name };
            office.produce.AddRange([true, false, true, false, false, false, false, false, true]);
            office.attType.AddRange(new bool[8]);
            office.attValue.AddRange([10, 20, 30, 0, 0, 0, 0, 0]);
            TestFamily.Force.positions.Add(office);
        }
    }

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void A_name_is_sent_on_any_way_out_unless_it_is_empty_or_as_it_was()
    {
        var view = family.Open<PositionView>();
        Assert.Equal("炼丹、种植、秘境", view.Rows[0].desc.Text);
        TestFamily.Force.positions[0].produce.Clear();
        view.UpdateDesc();
        Assert.Equal("", view.Rows[0].desc.Text);
        family.Window.Type(view.Rows[0].nameInput, "");
        family.Window.Type(view.Rows[1].nameInput, "一二三四五六");
        family.ChangeForce(it => it.money = 5);
        Assert.Empty(family.Sent);

        GameUI.CloseAllView();
        Assert.Equal([(1, "一二三四五")], family.Asked<C2S_ChangePositionName>().Select(it => (it.index, it.name)));
    }

    [AvaloniaFact]
    public void Confirming_an_office_neither_empties_its_name_nor_takes_a_new_one_back()
    {
        var view = family.Open<PositionView>();
        view.OnSetClicked(2);
        Assert.False(view.editorNode.IsVisible);

        family.Click(view.Rows[1].edit);
        family.Window.Type(view.Thresholds[0].input, "");
        family.Window.Type(view.Thresholds[1].input, "2-1");
        family.Window.Type(view.Thresholds[2].input, "99999999999");
        family.Window.Type(view.Rows[1].nameInput, "");
        family.Click("就这样定");
        var request = Assert.Single(family.Asked<C2S_ChangePositionProduce>());
        Assert.Equal((1, "器师"), (request.index, request.data.name));
        Assert.Equal([0, 20, int.MaxValue, 0, 0, 0, 0], request.data.attValue);

        // The field still has the focus, and the world has not answered yet.
        family.Window.Type(view.Rows[1].nameInput, "铁匠");
        family.Click("就这样定");
        Assert.Equal("铁匠", Assert.Single(family.Asked<C2S_ChangePositionProduce>()).data.name);
    }

    [AvaloniaFact]
    public void Every_change_of_the_work_rules_is_sent_before_the_last_is_answered()
    {
        TestFamily.Force.autoProduceTime = 1;
        TestFamily.Force.autoProduceBuildLimit.AddRange([true, true]);
        family.Open<WorkView>();
        family.Click("每年");
        family.Click("秘境");
        Assert.Empty(family.Sent);

        family.Click("每五年");
        family.Click("每年");
        Assert.Equal([2, 1], family.Asked<C2S_ChangeAutoProduceTime>().Select(it => (int)it.index));
        family.Click("炼器");
        family.Click("炼器");
        Assert.Equal([(1, false), (1, true)], family.Asked<C2S_ChangeAutoProduceBuild>().Select(it => (it.index, it.auto)));
    }
}
