using vrel.game.quest;

namespace Cangming.Player;

/// <summary>Items: what they are worth to the family, who gets them, and what is bought and sold.</summary>
partial class ScriptedPlayer
{
    private const int StockOfMaterial = 90;
    private const int StockOfSeeds = 12;
    private const int HelpToRise = 1;

    private readonly HashSet<int> offers = [];

    private int Stock(int typeId) => copy.Force.items.Where(it => it.itemTmplId == typeId).Sum(static it => it.num);

    private ItemData? FindItem(int typeId) => copy.Force.items.Find(it => it.itemTmplId == typeId);

    /// <summary>How many the family likes to have.</summary>
    private int Wanted(ItemTmpl item) => item.type switch
    {
        GSConstants.IT_Medicine => Members.Count(it => it.realm >= item.state[0] && it.realm <= item.state[1]),
        GSConstants.IT_Material => StockOfMaterial,
        GSConstants.IT_Plant => StockOfSeeds,
        GSConstants.IT_Equip => 2,
        GSConstants.IT_Gongfu => copy.Force.skillLearnData.Exists(it => it.skills.Contains(item.skillId)) ? 0 : 1,
        GSConstants.IT_Symbol => 5,
        _ => 1,
    };

    private int KeptForQuest(int typeId) => needs.Where(it => it.Item == typeId).Sum(static it => it.Num);

    /// <summary>What one more of them saves, or brings.</summary>
    private double Worth(int typeId) => ItemTmpl.Find(typeId) is not { } item ? 0
        : Stock(typeId) < Wanted(item) ? item.price : item.salePrice;

    private void Trade()
    {
        foreach (var goods in copy.Force.items.ToArray())
        {
            var item = ItemTmpl.Find(goods.itemTmplId)!;
            var surplus = Stock(item.id) - (isThrifty ? 1 : 2) * Wanted(item) - KeptForQuest(item.id);
            if (surplus > 0 && surplus >= goods.num && item.type != GSConstants.IT_Gongfu)
            {
                window.Ask(new C2S_SellItem { itemId = goods.id });
            }
            else if (item is { superposition: >= 2, childType: not HelpToRise })
            {
                Offer(item.id, surplus);
            }
        }

        foreach (var offer in copy.Shop.ToArray())
        {
            if (ItemTmpl.Find(offer.typeId) is not { } item || (isThrifty && item.type != GSConstants.IT_Gongfu))
            {
                continue;
            }

            var missing = Math.Min(Wanted(item) - Stock(item.id), offer.buyNum);
            var affordable = Spare / 4 / Math.Max(item.price, 1);
            if (Math.Min(missing, affordable) is > 0 and int num && item.type != GSConstants.IT_Material)
            {
                window.Ask(new C2S_BuyShopItem { index = offer.index, typeId = item.id, buyNum = (short)num });
            }
        }

        if (copy.Force.items.Count > copy.Force.wareSize / 2)
        {
            window.Ask("C2S_ItemStack");
        }
    }

    /// <summary>The markets sell part of a stack, which the warehouse can't.</summary>
    private void Offer(int typeId, int surplus)
    {
        if (surplus > 0 && FindBuild(static it => BuildingKind.Of(it.typeId) == BuildingKind.Market) != null)
        {
            offers.Add(typeId);
            window.Ask(new C2S_SellUpItem { itemId = typeId, num = (short)Math.Min(surplus, short.MaxValue) });
        }
        else if (offers.Remove(typeId))
        {
            window.Ask(new C2S_SellDownItem { typeId = typeId });
        }
    }

    /// <summary>The strongest first, each part once.</summary>
    private void Equip()
    {
        foreach (var item in copy.Force.items.Where(static it => ItemTmpl.Find(it.itemTmplId)?.type == GSConstants.IT_Equip)
            .OrderByDescending(static it => it.score).ToArray())
        {
            var row = ItemTmpl.Find(item.itemTmplId)!;
            var wearer = Members.Where(it => it.realm >= row.state[0] && it.realm <= row.state[1]
                    && !it.equips.Exists(worn => worn.pos == row.equipmentParts && worn.score >= item.score))
                .MaxBy(static it => it.realm);
            if (wearer != null)
            {
                window.Ask(new C2S_EquipUp { itemId = item.id, actorId = wearer.id });
            }
        }
    }

    /// <summary>
    /// What helps to break through goes into the bag of the leader, then of whoever is nearest to it, and is used there
    /// at the right time. The rest is swallowed at once, by the most gifted whom it does any good.
    /// </summary>
    private void GivePills()
    {
        foreach (var pill in copy.Force.items.Where(it => ItemTmpl.Find(it.itemTmplId)?.type == GSConstants.IT_Medicine
            && Stock(it.itemTmplId) > KeptForQuest(it.itemTmplId)).ToArray())
        {
            var row = ItemTmpl.Find(pill.itemTmplId)!;
            var fit = Members.Where(it => it.realm >= row.state[0] && it.realm <= row.state[1] && it.type == GSConstants.EAT_Role);
            if (row.autoUesType > 0)
            {
                foreach (var actor in fit.Where(it => !it.items.Exists(held => held.itemTmplId == row.id))
                    .OrderByDescending(it => it.id == copy.Force.actorLeaderId).ThenByDescending(static it => it.exp / (float)Math.Max(RoleState.GetRealm(it.realm)?.exp ?? 0, 1)).Take(pill.num).ToArray())
                {
                    window.Ask(new C2S_ItemAward { itemId = pill.id, actorId = actor.id });
                }
            }
            else if (fit.Where(it => !it.buffs.Exists(buff => buff.tmplId == row.buffId)).MaxBy(static it => it.flair) is { } patient)
            {
                window.Ask(new C2S_UseItem { itemId = pill.id, actorId = patient.id, num = 1 });
            }
        }
    }
}
