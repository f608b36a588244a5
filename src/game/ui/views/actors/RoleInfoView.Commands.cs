using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the player can do for or with the person shown.</summary>
partial class RoleInfoView
{
    private void InitCommands()
    {
        positionDropdown.SelectionChanged += (_, _) => OnChangePositionClicked(positionDropdown.SelectedIndex);
        autoEquipToggle.IsCheckedChanged += (_, _) => OnChangeAutoEquipClicked(autoEquipToggle.IsChecked == true);
        professionLvUpToggle.IsCheckedChanged += (_, _) => OnChangeAutoProfessionLvUpClicked(professionLvUpToggle.IsChecked == true);
        buffButton.Click += (_, _) => OnBuffClicked();
        bagButton.Click += (_, _) => OnOpenBag();
        equipButton.Click += (_, _) => OnOpenEquipView();
        btnKickOut.Click += (_, _) => OnKickOutClicked();
        medicineBtn.Click += (_, _) => OnUseMedicineClicked();
        islandBtn.Click += (_, _) => OnIslandClicked();
        warehouseButton.Click += (_, _) => OnOpenWarehouseView();
        lastButton.Click += (_, _) => OnLastClicked();
        nextButton.Click += (_, _) => OnNextClicked();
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

    private void OnChangeAutoEquipClicked(bool on) => Send(new C2S_ActorChangeAutoEquip { actorId = actor.id, auto = on });

    private void OnChangeAutoProfessionLvUpClicked(bool on) => Send(new C2S_ActorAutoProfessionLvUp { actorId = actor.id, auto = on });

    private void OnBuffClicked() => GameUI.Open<BuffView>(actor);

    private void OnOpenBag() => GameUI.Open<BagView>(actor);

    private void OnOpenEquipView()
    {
        (EquipView.actor, EquipView.isEquip) = (actor, true);
        GameUI.Open<EquipView>();
    }

    private void OnIslandClicked() => GameUI.Open<IslandDetailView>(DataPool.Instance.TryGetIslandData(actor.islandId));

    private void OnOpenWarehouseView()
    {
        WarehouseView.SetActorId(actor.id);
        GameUI.Open<WarehouseView>(GSConstants.IT_Medicine);
    }

    private void OnLastClicked() => Step(-1);

    private void OnNextClicked() => Step(1);

    // Through the list that was open last, past those who have died since. Of whom it has an old record, the pool has a new one.
    private void Step(int by)
    {
        var living = ActorListView.showActorList
            .Select(it => it.id == actor.id ? actor : DataPool.Instance.TryGetActorData(it.id)).OfType<ActorData>().ToList();
        var index = living.FindIndex(it => it.id == actor.id);
        if (index < 0 || living.ElementAtOrDefault(index + by) is not { } other)
        {
            return;
        }

        SetActor(other);
        if (DataCache.Instance.TryGetActor(other.id) is null)
        {
            // What is known of a stranger can be long out of date.
            GameApp.Instance.Send(new C2S_LookActor { actorId = other.id });
        }
    }

    private void OnKickOutClicked()
    {
        if (actor.id == Family.actorLeaderId)
        {
            MessageBox.Show("家主无法踢出!");
            return;
        }

        // A stranger whom the world was asked about can take the view meanwhile.
        var id = actor.id;
        var loss = actor.equips.Count + actor.items.Count > 0 ? "\n身上穿戴的、行囊里的，都会一并带走。" : "";
        MessageBox.Show($"你确定要逐出弟子[{RichText.Escape(actor.name)}]吗?{loss}", "确定", "取消", (result, _) =>
        {
            if (result == MessageBox.Confirmed)
            {
                GameApp.Instance.RequestKickOutActor(id);
                Close();
            }
        });
    }

    private void OnUseMedicineClicked()
    {
        // The view below the picker can be led on to somebody else.
        var id = actor.id;
        var medicines = Family.items
            .Where(it => ItemTmpl.Find(it.itemTmplId) is { type: GSConstants.IT_Medicine, state: [var lowest, var highest, ..] } && actor.realm >= lowest && actor.realm <= highest)
            .OrderByDescending(it => it.itemTmplId);
        SelectItemView.SetData([.. medicines], (_, _) =>
        {
            if (SelectItemView.selectItem is { } medicine)
            {
                ItemReceipt.Use(medicine, id);
            }
        }, actor);
        SelectItemView.SetTitle($"给{actor.name}服丹");
        GameUI.Open<SelectItemView>();
    }
}
