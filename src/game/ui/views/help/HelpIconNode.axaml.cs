namespace Cangming.Game.UI.Views;

/// <summary>An item, talent or skill that a topic speaks of. A click explains it.</summary>
public sealed partial class HelpIconNode : LiveControl
{
    public HelpIconNode()
    {
        InitializeComponent();
        button.Click += (_, _) => OnClicked();
    }

    /// <summary>1 an item, 2 a talent, 3 a skill.</summary>
    public int type { get; private set; }

    public int id { get; private set; }

    private ItemTmpl? Item => type == 1 ? ItemTmpl.Find(id) : null;

    private RoleTalent? Talent => type == 2 ? RoleTalent.Find(id) : null;

    private SkillInfo? Skill => type == 3 ? SkillInfo.Find(id) : null;

    public void SetData(int type, int id)
    {
        (this.type, this.id) = (type, id);
        itemName.Text = Item?.name ?? Talent?.name ?? Skill?.name ?? "";
        (icon.IsVisible, icon.iconId) = (Item is not null, Item?.iconId ?? -1);
    }

    public void OnClicked()
    {
        if (Item is { } item)
        {
            GameUI.Instance?.itemPopupBox.ShowItem(item, this);
        }
        else if ((Talent?.describe ?? Skill?.skillDescribe) is { } text)
        {
            DescView.Show(text);
        }
    }
}
