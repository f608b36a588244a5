using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>Explains the game: a category, one of its topics, and the things that the topic speaks of.</summary>
public sealed partial class HelpView : GameView
{
    private List<HelpTmpl> helpList = [];
    private HelpTmpl? data;

    public HelpView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        itemContent.itemBinding = BindingItemInfo;
        titleHeads.OnSelectedChanged += _ => UpdateContentInfo();
        tabHeads.OnSelectedChanged += _ =>
        {
            UpdateTitleInfo();
            titleHeads.SelectedIndex = 0;
        };
    }

    protected override void OnEnable()
    {
        UpdateTitleInfo();
        UpdateContentInfo();
    }

    private void UpdateTitleInfo()
    {
        var category = Math.Max(tabHeads.SelectedIndex, 0) + 1;
        helpList = HelpTmpl.configs.FindAll(it => it.id == category);
        for (var i = 0; i < titleHeads.TabCount; i++)
        {
            var tab = titleHeads.GetTabItem(i)!;
            (tab.IsVisible, tab.Content) = (i < helpList.Count, helpList.ElementAtOrDefault(i)?.childName);
        }
    }

    private void UpdateContentInfo()
    {
        data = helpList.ElementAtOrDefault(Math.Max(titleHeads.SelectedIndex, 0));
        descContent.Text = data?.describe;
        itemContent.SetItems(data?.iconId);
        iconsNode.IsVisible = itemContent.ItemCount > 0;
    }

    private void BindingItemInfo(Control node, int index, object id) => ((HelpIconNode)node).SetData(data!.iconType, (int)id);
}
