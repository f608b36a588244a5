using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the player can do for or with the person shown.</summary>
partial class RoleInfoView
{
    private void InitCommands()
    {
        positionDropdown.SelectionChanged += (_, _) => OnChangePositionClicked(positionDropdown.SelectedIndex);
        autoEquipToggle.IsCheckedChanged += (_, _) =>
            Send(new C2S_ActorChangeAutoEquip { actorId = actor.id, auto = autoEquipToggle.IsChecked == true });
        professionLvUpToggle.IsCheckedChanged += (_, _) =>
            Send(new C2S_ActorAutoProfessionLvUp { actorId = actor.id, auto = professionLvUpToggle.IsChecked == true });
        buffButton.Click += (_, _) => GameUI.OpenView("BuffView", actor);
        bagButton.Click += (_, _) => GameUI.OpenView(nameof(BagView), actor);
        equipButton.Click += (_, _) =>
        {
            (EquipView.actor, EquipView.isEquip) = (actor, true);
            GameUI.OpenView(nameof(EquipView), null);
        };

        btnKickOut.Click += (_, _) => OnKickOutClicked();
        medicineBtn.Click += (_, _) => OnUseMedicineClicked();
        islandBtn.Click += (_, _) => GameUI.OpenView("IslandDetailView", DataPool.Instance.TryGetIslandData(actor.islandId));
        warehouseButton.Click += (_, _) =>
        {
            WarehouseView.actorId = actor.id;
            GameUI.OpenView(nameof(WarehouseView), GSConstants.IT_Medicine);
        };
        lastButton.Click += (_, _) => Step(-1);
        nextButton.Click += (_, _) => Step(1);
    }

    private void Send(DataObject request)
    {
        if (!isFilling)
        {
            GameApp.Instance.Send(request);
        }
    }

    private void OnChangePositionClicked(int index)
    {
        if (index >= 0)
        {
            Send(new C2S_ActorChangePosition { actorId = actor.id, position = (byte)index });
        }
    }

    // Through the list that was open last.
    private void Step(int by)
    {
        var index = ActorListView.showActorList.FindIndex(it => it.id == actor.id);
        if (index >= 0 && ActorListView.showActorList.ElementAtOrDefault(index + by) is { } other)
        {
            SetActor(other);
        }
    }

    private void OnKickOutClicked()
    {
        if (actor.id == Family.actorLeaderId)
        {
            MessageBox.Show("家主无法踢出!");
            return;
        }

        MessageBox.Show($"你确定要逐出弟子[{RichText.Escape(actor.name)}]吗?", "确定", "取消", (result, _) =>
        {
            if (result == MessageBox.Confirmed)
            {
                GameApp.Instance.RequestKickOutActor(actor.id);
                Close();
            }
        });
    }

    private void OnUseMedicineClicked()
    {
        var medicines = Family.items
            .Where(it => ItemTmpl.Find(it.itemTmplId) is { type: GSConstants.IT_Medicine, state: [var lowest, var highest, ..] } && actor.realm >= lowest && actor.realm <= highest)
            .OrderByDescending(it => it.itemTmplId);
        SelectItemView.SetData([.. medicines], (_, _) =>
        {
            if (SelectItemView.selectItem is { } medicine)
            {
                ItemReceipt.Use(medicine, actor.id);
            }
        }, null);
        GameUI.OpenView(nameof(SelectItemView), null);
    }
}
