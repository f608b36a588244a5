namespace Cangming.World;

/// <summary>The yearly trade of the family's markets.</summary>
partial class GSForce
{
    private const int Grades = 6;
    private const string GradeNames = "一二三四五六";

    public readonly OrderedDictionary<int, short> sellUpItemMap = [];   // most units sold a year, by template
    public bool autoSellSpriteEquip;

    public void SellUpItem(int itemId, short num)
    {
        if (ItemTmpl.Find(itemId) != null)
        {
            sellUpItemMap[itemId] = num;
            CheckAllQuestEvent(GSQuest.QET_ShopSellUp, 0, 0);
            Send(nameof(S2C_SellUpItem), new S2C_SellUpItem { typeId = itemId, num = num });
        }
    }

    public void SellDownItem(int typeId)
    {
        sellUpItemMap.Remove(typeId);
        Send(nameof(S2C_SellDownItem), new S2C_SellDownItem { typeId = typeId });
    }

    public void ChangeAutoSellSpriteEquip(bool auto)
    {
        autoSellSpriteEquip = auto;
        PushForceUpdateData(data => data.autoSellSpriteEquip = auto);
    }

    /// <summary>The markets sell what is up for sale, by chance among the items of a grade.</summary>
    public void UpdateAutoSell()
    {
        if (!isPlayerForce || sellUpItemMap.Count == 0)
        {
            return;
        }

        var quotas = DrawQuotas();
        var goods = SortGoods();
        var left = new Dictionary<int, short>(sellUpItemMap);
        var sold = new List<string>();
        long income = 0;
        for (var grade = 0; grade < Grades; grade++)
        {
            var units = 0;
            ConfigDataTools.RandomReorderList(GSWorld.ran, goods[grade]);
            foreach (var item in goods[grade])
            {
                var n = Math.Min(item.Units, left[item.itemTmplId]);
                if (units < quotas[grade] && n > 0)
                {
                    left[item.itemTmplId] -= (short)n;
                    units += n;
                    income += itemMgr.SellItem(item.id, n);
                }
            }

            if (units > 0)
            {
                sold.Add($"{GradeNames[grade]}阶道具卖出{units}件");
            }
        }

        if (income > 0)
        {
            PushShowMessage($"今年进行贸易共获得灵石*{income},其中{string.Join('、', sold)}", GSConstants.SMT_Produce);
        }
    }

    private int[] DrawQuotas()
    {
        var quotas = new int[Grades];
        foreach (var island in islands)
        {
            foreach (var (_, build) in island.buildMgr.buildMap)
            {
                if (build.GetBuildType() == BuildingKind.Market && BuildingInfo.Find(build.typeId) is { } row)
                {
                    AddQuotas(row, quotas);
                }
            }
        }

        return quotas;
    }

    private static void AddQuotas(BuildingInfo market, int[] quotas)
    {
        for (var i = 0; i < Math.Min(market.sellItemMin.Length, Grades); i++)
        {
            if (market.sellItemMin[i] > 0 && market.sellItemMax[i] > 0)
            {
                quotas[i] += GSWorld.ran.Next(market.sellItemMin[i], market.sellItemMax[i]);
            }
        }
    }

    /// <summary>What may be sold, by grade.</summary>
    private List<GSItem>[] SortGoods()
    {
        var goods = new List<GSItem>[Grades];
        for (var i = 0; i < Grades; i++)
        {
            goods[i] = [];
        }

        foreach (var (_, item) in itemMgr.mapBag)
        {
            if (sellUpItemMap.ContainsKey(item.itemTmplId) && item.proto.colorLv is >= 1 and <= Grades
                && (autoSellSpriteEquip || item.spriteLv == 0))
            {
                goods[item.proto.colorLv - 1].Add(item);
            }
        }

        return goods;
    }
}
