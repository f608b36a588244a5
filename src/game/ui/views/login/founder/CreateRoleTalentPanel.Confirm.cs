using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

partial class CreateRoleTalentPanel
{
    public void OnNextClicked()
    {
        var need = Need;
        if (need > GetMerits())
        {
            MessageBox.Show("功德点不足");
            return;
        }

        var data = Host.createRoleData;
        data.talents.Clear();
        data.talents.AddRange(selectedTalent.Select(it => it.id));
        data.select.Clear();
        data.select.AddRange(selectedNode.Select(it => it.id));

        // Only a world that exists costs anything, and what everybody may spend is not taken from those who have less.
        if (Host.OnStartGame() && bringInMerits >= need)
        {
            bringInMerits = MeritsManager.Instance.ChangeMerits(-need);
        }
    }
}
