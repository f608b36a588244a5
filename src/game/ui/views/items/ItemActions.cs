/*
 * Carries out what the popup offers for one item, by sending requests and leaving the outcome to
 * the world. Run picks the action for a flag, after turning away those that would fill a full
 * store; Sell sells outright. Using, equipping and learning take the person from actorId, and ask
 * for one through SelectRoleListView when it is 0. Use, equipping, awards and learning register a
 * receipt just before their request, so that it can note how things stood beforehand.
 */
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>What the player can do with an item. Where it is the family's, some actions first ask who shall have it.</summary>
public sealed class ItemActions(ItemData item, ItemTmpl proto, int actorId)
{
    /// <summary>The world gives nothing to those who still wait at the gate.</summary>
    private static IEnumerable<ActorData> Residents => DataCache.Instance.GetActorList().Where(it => it.islandId != 0).OrderByDescending(it => it.realm);

    /// <summary>The whole stack goes at once, so the button says how much that is, and what it brings.</summary>
    public string SaleText => proto.superposition >= 2 && item.num > 1
        ? $"全部卖出{item.num}件，得{proto.salePrice * item.num}灵石"
        : $"卖出，得{proto.salePrice}灵石";

    /// <summary>The whole stack goes back, and all but the leader mind each unit of it: enough to make them leave.</summary>
    public string StoreText => LoyaltyLoss > 0 ? $"入库，失忠诚{LoyaltyLoss}" : "入库";

    /// <summary>
    /// The deductLoyalty of all the giver's talents is summed and weighed by GSItemMgr with the
    /// kind and the number of units. It is 0 for the leader, and when the item's playerId belongs
    /// to no known person.
    /// </summary>
    private int LoyaltyLoss =>
        DataPool.Instance.TryGetActorData(item.playerId) is { } giver && giver.id != DataCache.Instance.playerForceData.actorLeaderId
            ? GSItemMgr.LoyaltyFor(proto, item.num, giver.talent.Sum(it => RoleTalent.Find(it)?.deductLoyalty ?? 0))
            : 0;

    /// <summary>Runs the action of one of <see cref="GameItemPopupBox"/>'s flags.</summary>
    public void Run(int flag)
    {
        // Checked before anything else, so that nobody is asked to choose a person for an action
        // that a full store would stop.
        if (FillsStore(flag) && !Household.HasRoom)
        {
            Tip.Show(StringConfig.GetValue("Tip_3"));
            return;
        }

        switch (flag)
        {
            case GameItemPopupBox.kMenuFlagSell:
                OnSellUpClicked();
                break;
            // Using and eating differ only in their label and share one path.
            case GameItemPopupBox.kMenuFlagUse or GameItemPopupBox.kMenuFlagEat:
                SelectActorUse();
                break;
            case GameItemPopupBox.kMenuFlagPutToWare:
                MoveToWare();
                break;
            case GameItemPopupBox.kMenuFlagEquip:
                SelectActorEquip();
                break;
            case GameItemPopupBox.kMenuFlagPutToBag:
                OnUnEquipClicked();
                break;
            case GameItemPopupBox.kMenuFlagLearnSkill:
                ForSomebody("谁来研习", CheckLearnSkillActorList(), SendLearnSkill);
                break;
            case GameItemPopupBox.kMenuFlagAward:
                OnAwardClicked();
                break;
            case GameItemPopupBox.kMenuFlagAllUse:
                OnAllUseClicked();
                break;
        }
    }

    /// <summary>Sells the whole stack at once; what is dear is asked about first.</summary>
    public void Sell()
    {
        // A sellRemind below 1 skips the question and passes through SendSell as though the player
        // had agreed.
        if (proto.sellRemind < 1)
        {
            SendSell(MessageBox.Confirmed, null);
        }
        else
        {
            MessageBox.Show("是否出售此道具", "确认", "取消", SendSell, item);
        }
    }

    private void SendSell(byte result, object? context)
    {
        if (result == MessageBox.Confirmed)
        {
            GameApp.Instance.Send(new C2S_SellItem { itemId = item.id, actorId = item.playerId });
        }
    }

    /// <summary>What comes out of a chest goes into the store, and is gone when that is full.</summary>
    private bool FillsStore(int flag) => flag switch
    {
        GameItemPopupBox.kMenuFlagPutToWare => true,
        GameItemPopupBox.kMenuFlagUse or GameItemPopupBox.kMenuFlagEat or GameItemPopupBox.kMenuFlagAllUse => proto.rewardId >= 1,
        _ => false,
    };

    private void OnSellUpClicked()
    {
        // Putting up for sale needs a market on an island held by the player's own family; without
        // one there is only a tip.
        if (DataPool.Instance.GetBuildMap().Values.Any(it => BuildingKind.Of(it.typeId) == BuildingKind.Market
            && DataPool.Instance.TryGetIslandData(it.islandId)?.hostForce == DataCache.Instance.playerForceData.id))
        {
            // The request holds the number as a short, so a stack of 40000 is put up as 32767, and
            // the tip names that capped number. Unlike the outright sale, this request names the
            // kind of item and not the stack.
            var num = (short)Math.Min(item.num, short.MaxValue);
            GameApp.Instance.Send(new C2S_SellUpItem { itemId = item.itemTmplId, num = num });
            Tip.Show($"{proto.name}摆上了坊市，每年最多卖出{num}个；多卖少卖，去坊市「改数」。");
        }
        else
        {
            Tip.Show(StringConfig.GetValue("Tip_5"));
        }
    }

    private void SelectActorUse()
    {
        // A chest, with a rewardId of 1 or more, needs nobody to use it, so it is opened at once
        // even when actorId is 0.
        if (actorId > 0 || proto.rewardId >= 1)
        {
            ItemReceipt.Use(item, actorId);
        }
        else
        {
            Pick("谁来用", CheckActorList(), id => ItemReceipt.Use(item, id), isRepeated: true);
        }
    }

    /// <summary>
    /// The whole stack goes in one request for actorId as it stands, with no question and no
    /// receipt.
    /// </summary>
    private void OnAllUseClicked() => GameApp.Instance.SendUseItem(actorId, item.id, item.num);

    private void SelectActorEquip()
    {
        // ForSomebody does not look at the candidates when the person is already known, so whether
        // they can wear the piece is checked here first.
        if (actorId > 0 && !CheckActorList().Any(it => it.id == actorId))
        {
            Tip.Show(StringConfig.GetValue("Item_7"));
        }
        else
        {
            ForSomebody("谁来穿戴", CheckActorList(), OnSelectActorEquipCallBack);
        }
    }

    private void OnSelectActorEquipCallBack(int id)
    {
        // Registered first, because the receipt must count the stack before the request can change
        // it.
        ItemReceipt.Await(item, id, "换上了");
        GameApp.Instance.SendEquipUp(id, item.id);
    }

    private void OnUnEquipClicked() => GameApp.Instance.Send(new C2S_UnEquip { itemId = item.id, actorId = item.playerId });

    private void SendLearnSkill(int id)
    {
        StudyReceipt.Await(id, proto);
        GameApp.Instance.Send(new C2S_LearnSkill { actorId = id, itemId = item.id });
    }

    /// <summary>
    /// An award asks for the person even when actorId is set, and offers all residents whatever
    /// their realm.
    /// </summary>
    private void OnAwardClicked() => Pick("谁来领", Residents, OnAwardClickedCallBack, isRepeated: true);

    private void OnAwardClickedCallBack(int id)
    {
        ItemReceipt.Await(item, id, "领了");
        GameApp.Instance.Send(new C2S_ItemAward { itemId = item.id, actorId = id });
    }

    /// <summary>
    /// The source is given by person, force and place, the same three values by which the pool
    /// finds the item's list. The destination names only the family, as no person is to hold the
    /// item.
    /// </summary>
    private void MoveToWare() => GameApp.Instance.Send(new C2S_ItemChangePos
    {
        itemId = item.id,
        srcActorId = item.playerId,
        srcForceId = item.forceId,
        srcPos = item.pos,
        destForceId = DataCache.Instance.playerForceData.id,
    });

    /// <summary>
    /// Both ends of the realm range count: a state of [3, 5] admits realms 3, 4 and 5. A kind with
    /// fewer than two entries in state admits nobody.
    /// </summary>
    private IEnumerable<ActorData> CheckActorList() => Residents.Where(it =>
        it.forceId == DataCache.Instance.playerForceData.id && proto.state is [var lowest, var highest, ..] && it.realm >= lowest && it.realm <= highest);

    /// <summary>
    /// Only a result of 0 from SkillLearning.Check lets a person into the list.
    /// </summary>
    private IEnumerable<ActorData> CheckLearnSkillActorList() =>
        Residents.Where(it => SkillLearning.Check(proto.skillId, new ActorPupil(it), it.learnSkillTypeId > 0) == 0);

    /// <summary>
    /// With a known person the action runs at once. The candidates are lazy queries, so in that
    /// case they are not even evaluated.
    /// </summary>
    private void ForSomebody(string question, IEnumerable<ActorData> candidates, Action<int> action)
    {
        if (actorId > 0)
        {
            action(actorId);
        }
        else
        {
            Pick(question, candidates, action, isRepeated: false);
        }
    }

    /// <summary>With <paramref name="isRepeated"/> the list stays open for the next one.</summary>
    private void Pick(string question, IEnumerable<ActorData> candidates, Action<int> action, bool isRepeated)
    {
        // The question is completed with the item's name, so the callers pass only its beginning.
        var post = new SelectRolePost(question + ItemPopupTextBuilder.GetName(item, proto), $"眼下没有人用得上{proto.name}。", null);
        SelectRoleListView.Ask([.. candidates], post, 0, action, isRepeated, subject: item);
    }
}
