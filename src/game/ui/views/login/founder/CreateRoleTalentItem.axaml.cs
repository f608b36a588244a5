using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>One talent on offer, with its price.</summary>
public sealed partial class CreateRoleTalentItem : UserControl
{
    private const float TipTime = 3;

    private readonly CreateRoleTalentPanel mCreateRoleTalentPanel;
    private RoleTalent? data;

    public CreateRoleTalentItem(CreateRoleTalentPanel panel)
    {
        mCreateRoleTalentPanel = panel;
        InitializeComponent();
        toggle.IsCheckedChanged += (_, _) => OnSelectChanged(toggle.IsChecked == true);
        SetData(null);
    }

    public void SetData(RoleTalent? row)
    {
        data = row;
        talentName.Text = row?.name;
        talentDescribe.Text = row?.describe;
        talentNeedMerits.Text = row is null ? "" : $"{row.costMerit}";
    }

    public void ShowSelect(bool isOn) => toggle.IsChecked = isOn;

    public void OnSelectChanged(bool isOn)
    {
        if (data is null)
        {
            return;
        }

        if (!isOn)
        {
            mCreateRoleTalentPanel.OnRemoveSelectTalent(data);
        }
        else if (mCreateRoleTalentPanel.OnAddSelectTalent(data) is { } refusal)
        {
            ShowSelect(false);
            Tip.Show(refusal, TipTime);
        }
    }
}
