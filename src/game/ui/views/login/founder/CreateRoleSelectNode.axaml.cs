/*
 * Shows one starting gift of the family as a toggle and reports its changes to the
 * CreateRoleTalentPanel above it. SetData fills the texts and the state. After that
 * OnSelectChanged compares the toggle with isChosen, the state last agreed with the panel, so only
 * a real change gets through, and a refusal turns the toggle back.
 */
using Avalonia.VisualTree;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>One thing that a new family may bring along.</summary>
public sealed partial class CreateRoleSelectNode : ScrollItemsViewItem
{
    private FamilyStart? data;
    private bool isChosen;

    public CreateRoleSelectNode()
    {
        InitializeComponent();
        toggle.IsCheckedChanged += (_, _) => OnSelectChanged(toggle.IsChecked == true);
    }

    public void SetData(FamilyStart row, bool isSelect)
    {
        (data, isChosen) = (row, isSelect);
        desc.Text = row.describe;
        string[] parts = [row.disciple.Length > 0 ? $"族人×{row.disciple.Length}" : "", RewardText.Describe(row.item)];
        gifts.Text = "得：" + string.Join("、", parts.Where(it => it.Length > 0));
        needNum.Text = $"{row.costMerit}";
        // isChosen already equals isSelect here, so the event that this may raise stops at the
        // first test of OnSelectChanged.
        toggle.IsChecked = isSelect;
    }

    public void OnSelectChanged(bool isOn)
    {
        if (isOn == isChosen || data is null || this.FindAncestorOfType<CreateRoleTalentPanel>() is not { } panel)
        {
            return;
        }

        if (!isOn)
        {
            isChosen = false;
            panel.OnRemoveSelectNode(data);
        }
        else if (panel.OnAddSelectNode(data) is { } refusal)
        {
            // isChosen is still false, so the nested event returns before it reaches
            // OnRemoveSelectNode.
            toggle.IsChecked = false;
            Tip.Show(refusal);
        }
        else
        {
            isChosen = true;
        }
    }
}
