using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.UI;

public sealed class HelpTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Every_topic_has_its_tab()
    {
        var view = family.Open<HelpView>();
        List<string?> read = [];
        for (var category = 0; category < view.tabHeads.TabCount; category++)
        {
            view.tabHeads.SelectedIndex = category;
            read.Add(view.descContent.Text);
            foreach (var tab in view.titleHeads.InitTabItems().Skip(1).Where(it => it.IsVisible))
            {
                view.titleHeads.SelectedItem = tab;
                read.Add(view.descContent.Text);
            }
        }

        Assert.Equal(HelpTmpl.configs.Select(it => it.describe), read);
    }

    [AvaloniaTheory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void An_icon_explains_itself(int type)
    {
        var view = family.Open<HelpView>();
        var topic = HelpTmpl.Find(it => it.iconType == type && it.iconId.Length > 1)!;
        family.Click(view.tabHeads.GetTabItem(topic.id - 1)!);
        family.Click(view.titleHeads.InitTabItems().First(it => topic.childName.Equals(it.Content)));
        var node = (HelpIconNode)view.itemContent.GetItemControl(1)!;
        family.Click(node);

        Assert.Equal(topic.iconId[1], node.id);
        Assert.NotEmpty(node.itemName.Text!);
        Assert.Equal((type == 1, type != 1), (GameUI.Instance!.itemPopupBox.IsVisible, AppGUI.Instance.DescView.IsVisible));
        node.SetData(type, -7);
        Assert.Equal("", node.itemName.Text);
    }
}
