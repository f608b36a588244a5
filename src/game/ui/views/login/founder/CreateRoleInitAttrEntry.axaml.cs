using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Cangming.Game.UI.Views;

/// <summary>One attribute that takes points.</summary>
public sealed partial class CreateRoleInitAttrEntry : UserControl
{
    public enum AttrEntryShowType
    {
        none = 0,
        attr_yanzhi = 1,
        attr_zhili = 2,
        attr_tizhi = 3,
        attr_qiyun = 4,
        attr_wuli = 6,
        attr_exp_addition = 7,
        attr_breach_addition = 8,
        attr_wuli_addition = 9,
        attr_max = 10,
        role_merits = 100,
        role_exp = 101,
        role_age = 102,
        role_realm = 103,
        role_root = 104,
        role_life = 105,
        role_break_prob = 106,
        role_exp_age_add = 107,
        role_exp_info = 108,
        role_loop = 109,
        role_loop_merits = 110,
        role_sex = 201,
        role_name = 202,

        /// <summary>Points that are left to spread.</summary>
        role_last_point = 999,
    }

    public CreateRoleInitAttrEntry()
    {
        InitializeComponent();
        addBtn.Click += (_, _) => OnAddAttrPoint();
        reduceBtn.Click += (_, _) => OnReduceAttrPoint();
    }

    public AttrEntryShowType attrType { get; set; }

    public string? Title
    {
        get => nameText.Text;
        set => nameText.Text = value;
    }

    private CreateRoleInitAttrPanel mPanel => this.FindLogicalAncestorOfType<CreateRoleInitAttrPanel>()!;

    public int GetCurrentValue() => mPanel.GetInitAttrValue((int)attrType);

    public void Refresh()
    {
        var bonus = mPanel.GetTalentAttrValue((int)attrType);
        mText.Text = bonus >= 0 ? $"{GetCurrentValue()}+<color=green>{bonus}" : $"{GetCurrentValue()}<color=red>{bonus}";
    }

    public void OnAddAttrPoint() => mPanel.AddInitAttrPoint((int)attrType, 1);

    public void OnReduceAttrPoint() => mPanel.ReduceInitAttrPoint((int)attrType, 1);
}
