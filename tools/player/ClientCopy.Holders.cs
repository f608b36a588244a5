/*
 * Applies records that live inside other records to the copy's collections. The table in merges
 * calls these methods while Merge() empties the queue, and they look up the holder by id, then
 * update the entry it has or add the new one. News of a team, item or skill whose building or
 * actor is not held is dropped, so the holder has to arrive first. Buildings are kept in Builds,
 * apart from their islands, and tied to them by islandId.
 */
using vrel.game.shop;

namespace Cangming.Player;

/// <summary>Records that live within others: the buildings of islands, their teams, people's items and skills.</summary>
partial class ClientCopy
{
    private void MergeActor(ActorData data)
    {
        // A forceId of 0 counts only when its flag is set; otherwise an update that leaves the
        // field out would remove the actor.
        var isGone = data.dead != 0 || (data.CheckMaskFlag(ActorData._FLAG_FORCEID) && data.forceId == 0);
        if (isGone)
        {
            Actors.Remove(data.id);
        }
        else
        {
            Merge(Actors, data.id, data, static (held, news) => held.Update(news));
        }
    }

    private void MergeIsland(IslandData data)
    {
        Merge(Islands, data.id, data, static (held, news) => held.Update(news));
        if (!data.CheckMaskFlag(IslandData._FLAG_BUILDS))
        {
            return;
        }

        // With the flag set the list is taken as complete, so this island's buildings that it
        // lacks go. Dictionary allows Remove while it is being enumerated.
        foreach (var build in Builds.Values)
        {
            if (build.islandId == data.id && !data.builds.Exists(it => it.buildId == build.buildId))
            {
                Builds.Remove(build.buildId);
            }
        }

        data.builds.ForEach(MergeBuild);
    }

    /// <summary>
    /// The island's record lists the same building objects, so Builds gets a clone that it can
    /// change on its own.
    /// </summary>
    private void MergeBuild(BuildData data) => Merge(Builds, data.buildId, data.Clone(), static (held, news) => held.Reset(news));

    private void MergeTeam(ProduceTeamData data)
    {
        // The building's id is the team's without its last digit: team 1234 belongs to building
        // 123.
        if (Builds.GetValueOrDefault(data.teamId / 10) is not { } build)
        {
            return;
        }

        if (build.produces.Find(it => it.teamId == data.teamId) is { } team)
        {
            team.Update(data);
        }
        else
        {
            build.produces.Add(data);
        }
    }

    /// <summary>
    /// A positive forceId decides alone, and actorId and pos are then ignored. Otherwise pos 0
    /// means the actor's bag and pos 1 or more the equipment; null means an unknown actor.
    /// </summary>
    private List<ItemData>? FindItems(int actorId, int forceId, int pos) =>
        forceId > 0 ? Force.items
        : Actors.GetValueOrDefault(actorId) is not { } holder ? null
        : pos < 1 ? holder.items : holder.equips;

    private void MergeItem(ItemData data)
    {
        if (FindItems(data.playerId, data.forceId, data.pos) is not { } items)
        {
            return;
        }

        if (items.Find(it => it.id == data.id) is { } item)
        {
            item.Update(data);
        }
        else
        {
            items.Add(data);
        }
    }

    private void MoveItem(S2C_ItemChangePos data)
    {
        if (FindItems(data.srcActorId, data.srcForceId, data.srcPos) is { } items && items.Find(it => it.id == data.itemId) is { } item)
        {
            // Removal comes before the new owner is written, because MergeItem picks the list by
            // these fields. If the new holder is unknown, the item leaves the copy.
            items.Remove(item);
            item.playerId = data.destActorId;
            item.forceId = data.destForceId;
            item.pos = data.destPos;
            MergeItem(item);
        }
    }

    private void MergeSkill(SkillData data)
    {
        if (Actors.GetValueOrDefault(data.actorId)?.skills is not { } skills)
        {
            return;
        }

        // Skills are matched without their last two digits, so 1203 replaces what was known of
        // 1202 instead of standing beside it.
        if (skills.Find(it => it.typeId / 100 == data.typeId / 100) is { } skill)
        {
            skill.Update(data);
        }
        else
        {
            skills.Add(data);
        }
    }

    private void SellUp(S2C_SellUpItem data)
    {
        if (Force.sellUpItems.Find(it => it.itemId == data.typeId) is not { } sale)
        {
            sale = new BuildShopSell { itemId = data.typeId };
            Force.sellUpItems.Add(sale);
        }

        sale.num = data.num;
    }

    private void MergeOffer(ShopItemData data)
    {
        // A new offer goes to the end whatever its index, so after a clearing offers must come in
        // the order 0, 1, 2 for later updates to hit the right one.
        if (data.index < Shop.Count)
        {
            Shop[data.index].Update(data);
        }
        else
        {
            Shop.Add(data);
        }
    }

    private void RemoveEntity(int id)
    {
        Entities.Remove(id);
        Relics.Remove(id);
    }
}
