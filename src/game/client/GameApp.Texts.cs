using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>The world's news in words.</summary>
partial class GameApp
{
    private static void ShowResult(string key, int error) => Tip.Show(StringConfig.GetValue(key + error));

    private static void ShowError(string key, int error)
    {
        if (error >= 1)
        {
            ShowResult(key, error);
        }
    }

    private static void ShowEvent(int eventId, string? text, int defaultType)
    {
        var row = EventTmpl.Find(eventId);
        text = string.IsNullOrEmpty(text) ? row?.desc : text;
        if (row is not null || !string.IsNullOrEmpty(text))
        {
            GameUI.Instance?.PushMessage("", text, row?.messageType ?? defaultType);
        }
    }

    private static void ProduceResult(S2C_BuildTeamProduceResult data)
    {
        var name = NameOf(data.actorId);
        if (data.msgId < 1)
        {
            return;
        }

        var what = data.sucess
            ? string.Join("、", Goods(data.itemTypeId, data.itemNum).Prepend($"灵石*{data.money}").Skip(data.money >= 1 ? 0 : 1))
            : MakingItemInfo.Find(data.produceId)?.itemName;

        // A full warehouse takes nothing: that has its own warning.
        if (!string.IsNullOrEmpty(what))
        {
            var who = data.actorId >= 1 ? name : RichText.Escape(data.islandName);
            GameUI.Instance?.PushMessage("", StringConfig.GetFormatValue($"Making_{data.msgId}", who, what), GSConstants.SMT_Produce);
        }
    }

    private static void ExploreResult(S2C_ExploreResult recv) => GameUI.Instance?.PushMessage("", ExploreText(recv), GSConstants.SMT_Produce);

    private static string ExploreText(S2C_ExploreResult recv)
    {
        if (recv.fightStr < 1 && recv.rewardStr < 1)
        {
            return recv.otherStr < 1 ? "" : StringConfig.GetValue("Expedition", recv.otherStr);
        }

        var party = DataCache.Instance.playerForceData.exploreActors;
        var leader = party.Count > 0 ? NameOf(party[0]) : "";
        var items = string.Join("、", Goods(recv.itemTypeId, recv.itemNum));
        if (recv.fightStr < 1)
        {
            return StringConfig.GetFormatValue($"Expedition_{recv.rewardStr}", leader, items);
        }

        var text = StringConfig.GetFormatValue($"Expedition_{recv.fightStr}", leader, UnitCreateTmpl.Find(recv.actorId)?.mosterName ?? "");
        text += recv.bWin ? StringConfig.GetFormatValue("Expedition_2", items) : StringConfig.GetFormatValue("Expedition_1");
        if (recv.allDead)
        {
            return text + StringConfig.GetFormatValue("Expedition_105");
        }

        var dead = string.Join("、", recv.deadActor.Select(NameOf));
        return recv.deadActor.Count > 0 ? text + StringConfig.GetFormatValue("Expedition_104", dead) : text;
    }

    // Players name their own people.
    private static string NameOf(int actorId) => RichText.Escape(DataPool.Instance.RequestActorName(actorId));

    private static IEnumerable<string> Goods(List<int> types, List<int> counts)
    {
        foreach (var (type, count) in types.Zip(counts))
        {
            if (ItemTmpl.Find(type) is { } item)
            {
                yield return $"{item.name}*{count}";
            }
        }
    }
}
