namespace Cangming.World;

/// <summary>What the window learns of an actor: everything at once, then what changes.</summary>
partial class GSActor
{
    private const string UpdateRoute = "GS.AddOrUpdateActor";

    /// <summary>The full record, the receiver's own.</summary>
    public ActorData GetSnapData()
    {
        var data = new ActorData
        {
            id = id,
            tmplId = tmplId,
            name = name,
            faceValue = faceValue,
            forceId = forceId,
            islandId = islandId,
            x = x,
            y = z,
            father = father,
            mother = mother,
            spouse = spouse,
            master = master,
            isAttention = isAttention,
            autoEquip = autoEquip,
            autoProfessionLvUp = autoProfessionLvUp,
            sex = sex,
            position = position,
            type = (byte)GetActorType(),
            rank = generation,
            fightLevel = fightLevel,
            flair = flair,
            merits = merits,
            exp = exp,
            age = age,
            realm = realm,
            root = root,
            state = state,
            money = money,
            fightExp = fightExp,
            learnSkillTypeId = learnSkillTypeId,
            learnExp = learnExp,
            loyalty = loyalty,
            adVideoBuffNum = adVideoBuffNum,
            familyBlood = force?.familyBlood ?? 0,
        };
        PutChildren(data);
        Put(data.GetPupils(true), pupils);
        PutBelongings(data);
        PutBuffs(data);
        Put(data.GetAttr(true), attValue);
        PutRoot(data);
        PutBloods(data);
        PutBloodTalents(data);
        PutTalents(data);
        PutCharacters(data);
        PutProfessions(data);
        PutCompleteEvents(data);
        return data;
    }

    /// <summary>Sends what has changed, if there is anybody to tell. The dead are told of once, by their death.</summary>
    public void SendSyncActorData()
    {
        if (syncData is not { MaskFlagEmpty: false } || IsDead || force?.channel is not { } channel)
        {
            return;
        }

        var changes = syncData;
        syncData = new ActorData();
        changes.id = id;
        channel.Send(UpdateRoute, changes);
    }

    /// <summary>Sends something else to the window of the actor's force.</summary>
    public void Send(string route, DataObject? record) => force?.channel?.Send(route, record);

    /// <summary>Puts the attributes into the change record.</summary>
    internal void RecordAttributes()
    {
        if (syncData != null)
        {
            Put(syncData.GetAttr(true), attValue);
        }
    }
}
