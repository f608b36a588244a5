/*
 * Maps the route of a message to the step that changes a ClientCopy. Merge() takes messages from
 * the queue in order, raises Merging and then looks up the route here; a route without an entry
 * changes nothing. On adapts a step that wants a typed record to the common signature, and the
 * generic Merge serves the dictionaries keyed by id. The steps get the copy as an argument, so one
 * static table serves all copies.
 */
using System.Collections.Frozen;
using vrel.game.contest;
using vrel.game.quest;

namespace Cangming.Player;

/// <summary>Where each message goes.</summary>
partial class ClientCopy
{
    /// <summary>
    /// The keys must match the routes exactly, since the lookup is case-sensitive. Entities, relics
    /// and contests are removed by id, and removing an id that is not held does nothing. A relic's
    /// progress is replaced whole and keyed by the entity it lies on, which is why removing an
    /// entity clears both. A quest is deleted only if its id is the current one, so a late deletion
    /// leaves a newer quest alone. S2C_RemoveSkill carries the id already divided by 100, so 12
    /// removes skill 1203.
    /// </summary>
    private static readonly FrozenDictionary<string, Action<ClientCopy, DataObject?>> merges =
        new Dictionary<string, Action<ClientCopy, DataObject?>>
        {
            ["GS.InitForceData"] = On<ForceData>(static (it, data) => it.Force.Reset(data)),
            ["GS.UpdateForceData"] = On<ForceData>(static (it, data) => it.Force.Update(data)),
            ["GS.AddOrUpdateActor"] = On<ActorData>(static (it, data) => it.MergeActor(data)),
            ["S2C_RemoveActor"] = On<S2C_RemoveActor>(static (it, data) => it.Actors.Remove(data.actorId)),
            ["GS.AddOrUpdateIsland"] = On<IslandData>(static (it, data) => it.MergeIsland(data)),
            ["GS.AddBuildData"] = On<BuildData>(static (it, data) => it.MergeBuild(data)),
            ["S2C_RemoveBuild"] = On<S2C_RemoveBuild>(static (it, data) => it.Builds.Remove(data.buildId)),
            ["S2C_SyncProduceTeamData"] = On<ProduceTeamData>(static (it, data) => it.MergeTeam(data)),
            ["GS.AddItem"] = On<ItemData>(static (it, data) => it.MergeItem(data)),
            ["S2C_ItemDelete"] = On<S2C_ItemDelete>(static (it, data) =>
                it.FindItems(data.actorId, data.forceId, data.pos)?.RemoveAll(item => item.id == data.itemId)),
            ["S2C_ItemChangePos"] = On<S2C_ItemChangePos>(static (it, data) => it.MoveItem(data)),
            ["GS.UpdateSkillData"] = On<SkillData>(static (it, data) => it.MergeSkill(data)),
            ["S2C_RemoveSkill"] = On<S2C_RemoveSkill>(static (it, data) =>
                it.Actors.GetValueOrDefault(data.actorId)?.skills.RemoveAll(skill => skill.typeId / 100 == data.skillId)),
            ["S2C_SellUpItem"] = On<S2C_SellUpItem>(static (it, data) => it.SellUp(data)),
            ["S2C_SellDownItem"] = On<S2C_SellDownItem>(static (it, data) =>
                it.Force.sellUpItems.RemoveAll(sale => sale.itemId == data.typeId)),
            ["S2C_ClearShopItem"] = static (it, _) => it.Shop.Clear(),
            ["GS.AddShopItemData"] = On<ShopItemData>(static (it, data) => it.MergeOffer(data)),
            ["GS.AddOrUpdateEntity"] = On<EntityData>(static (it, data) => Merge(it.Entities, data.id, data, static (held, news) => held.Update(news))),
            ["GS.RemoveEntity"] = On<EntityData>(static (it, data) => it.RemoveEntity(data.id)),
            ["GS.StartExploreRelicEntity"] = On<EntityRelicExploreProgress>(static (it, data) => it.Relics[data.relicEntityId] = data),
            ["GS.AddOrUpdateFightTeam"] = On<FightTeamData>(static (it, data) => Merge(it.Teams, data.id, data, static (held, news) => held.Update(news))),
            ["S2C_DeleteFightTeam"] = On<S2C_DeleteFightTeam>(static (it, data) => it.Teams.Remove(data.id)),
            ["S2C_AddContestData"] = On<S2C_AddContestData>(static (it, data) => it.Contests[data.data.id] = data.data),
            ["S2C_DelContestData"] = On<S2C_DelContestData>(static (it, data) => it.Contests.Remove(data.id)),
            ["S2C_AddQuest"] = On<S2C_AddQuest>(static (it, data) => it.Quest = data.quest),
            ["S2C_DeleteQuest"] = On<S2C_DeleteQuest>(static (it, data) => it.Quest = it.Quest?.id == data.id ? null : it.Quest),
            ["GS.GameOver"] = static (it, _) => it.IsOver = true,
        }.ToFrozenDictionary();

    /// <summary>
    /// The route has to determine the record's type: another type throws InvalidCastException here.
    /// Null passes the cast, so steps that can come without a record are entered in the table
    /// without On.
    /// </summary>
    private static Action<ClientCopy, DataObject?> On<T>(Action<ClientCopy, T> merge) where T : DataObject =>
        (copy, record) => merge(copy, (T)record!);

    /// <summary>
    /// The first record under an id is stored as the very object that arrived, and later ones are
    /// written into it. A caller that must not share it passes a clone, as MergeBuild does.
    /// </summary>
    private static void Merge<T>(Dictionary<int, T> held, int id, T news, Action<T, T> update)
    {
        if (held.TryGetValue(id, out var known))
        {
            // The held object stays in place, so others who refer to it see the change too.
            update(known, news);
        }
        else
        {
            held.Add(id, news);
        }
    }
}
