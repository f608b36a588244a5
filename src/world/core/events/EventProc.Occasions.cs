namespace Cangming.World;

/// <summary>The occasions that the world raises.</summary>
partial class EventProc
{
    public void OnPassTime(GSActor actor) => TrigEvents(kTrigType_Actor_PassTime, actor);
    public void OnPassTime10Y(GSActor actor) => TrigEvents(kTrigType_Actor_PassTime_10Y, actor);
    public void OnPassTime30Y(GSActor actor) => TrigEvents(kTrigType_Actor_PassTime_30Y, actor);
    public void OnBreakSuccess(GSActor actor) => TrigEvents(kTrigType_Actor_BreakSucess, actor);
    public void OnBreakFailed(GSActor actor) => TrigEvents(kTrigType_Actor_BreakFailed, actor);
    public void OnBattleWin(GSActor actor) => TrigEvents(kTrigType_Actor_Battle_Win, actor);
    public void OnBattleLose(GSActor actor) => TrigEvents(kTrigType_Actor_Battle_Lose, actor);
    public void OnLoyaltyChanged(GSActor actor) => TrigEvents(kTrigType_Actor_Loyalty_Change, actor);

    /// <summary>The cause of death is the number of the occasion.</summary>
    public void OnDying(int dyingTrigType, GSActor actor) => TrigEvents(dyingTrigType, actor);
    public void OnDead(GSActor actor) => TrigEvents(kTrigType_Actor_Dead, actor);

    /// <summary>What was raised last happens first, but the family hears of the death before it hears who is back.</summary>
    public void OnReborn(GSActor actor)
    {
        TrigEvents(kTrigType_Actor_Reborn, actor);
        eventExecutingStack.InsertRange(0, TakeOut(node => node.executor == actor));
    }

    public void OnDisasterStart(GSWorld world) => TrigEvents(kTrigType_World_Disaster_Start, world);
    public void OnDisasterEnd(GSWorld world) => TrigEvents(kTrigType_World_Disaster_End, world);

    public void OnForcePassTime(GSForce force) => TrigEvents(kTrigType_Force_PassTime, force);
    public void OnForcePassTime10Y(GSForce force) => TrigEvents(kTrigType_Force_PassTime_10Y, force);
    public void OnForcePassTime30Y(GSForce force) => TrigEvents(kTrigType_Force_PassTime_30Y, force);
    public void OnForceCreate(GSForce force) => TrigEvents(kTrigType_Force_Create, force);
    public void OnForceStart(GSForce force) => TrigEvents(kTrigType_Force_Create, force);
    public void OnForceMortalsCountChanged(GSForce force) => TrigEvents(kTrigType_Force_MortalsCount_Change, force);
    public void OnForceActorLeaderChanged(GSForce force) => TrigAfterItsDead(kTrigType_Force_Leader_Change, force);

    public void OnForceFinish(GSForce force)
    {
        TrigAfterItsDead(kTrigType_Force_Finish, force);
        if (force.isPlayerForce)
        {
            // The family hears nothing after its end: whatever else waits happens first.
            eventExecutingStack.InsertRange(0, TakeOut(node => IsOfItsDead(node, force) || IsOfItsEnd(node, force)));
        }
    }

    /// <summary>Whether the force has yet to hear of its end.</summary>
    public bool IsEndWaiting(GSForce force) => eventExecutingStack.Exists(node => IsOfItsEnd(node, force));

    /// <summary>The seat was taken by another force, or left to nobody; the force has moved to another island.</summary>
    public void OnForceHomeLost(GSForce force, GSIsland lost)
    {
        var context = EventNode.Create(force);
        context.SetOtherIsland(lost);
        TrigEvents(lost.force != null ? kTrigType_Force_Home_Taken : kTrigType_Force_Home_Overrun, force, context);
        EventNode.FreeToPool(context);
    }

    /// <summary>Occasions that the tables name: adverts and instant recipes.</summary>
    public void TriggerForceEvent(GSForce force, int trigType) => TrigEvents(trigType, force);

    public void OnForceFriendshipChanged(GSForce force, int otherForceId, int changedValue)
    {
        var context = EventNode.Create(force);
        context.SetOtherForce(gameWorld.GetForce(otherForceId));
        context.strDic["changedFriendshipValue"] = changedValue.ToString();
        TrigEvents(kTrigType_Force_Friendship_Changed, force, context);
        EventNode.FreeToPool(context);
    }

    public void OnIslandPassTime(GSIsland island) => TrigEvents(kTrigType_Island_PassTime, island);
    public void OnIslandPassTime10Y(GSIsland island) => TrigEvents(kTrigType_Island_PassTime_10Y, island);
    public void OnIslandPassTime30Y(GSIsland island) => TrigEvents(kTrigType_Island_PassTime_30Y, island);
    public void OnIslandStartInvade(GSIsland island) => TrigEvents(kTrigType_Island_Invade, island);
    public void OnIslandAttackedByMonster(GSIsland island) => TrigEvents(kTrigType_Island_Attacked_By_Monster, island);

    public void OnIslandAttackedByForce(GSIsland island, GSForce? otherForce)
    {
        var context = EventNode.Create(island);
        context.SetOtherForce(otherForce);
        TrigEvents(kTrigType_Island_Attacked_By_Force, island, context);
        EventNode.FreeToPool(context);
    }

    public void OnIslandAttackedByIsland(GSIsland island, GSIsland? otherIsland)
    {
        var context = EventNode.Create(island);
        context.SetOtherIsland(otherIsland);
        TrigEvents(kTrigType_Island_Attacked_By_Island, island, context);
        EventNode.FreeToPool(context);
    }

    /// <summary>What was raised last happens first, but the family hears how its dead lived and died before it hears who follows, if anybody.</summary>
    private void TrigAfterItsDead(int trigType, GSForce force)
    {
        TrigEvents(trigType, force);
        if (force.isPlayerForce)
        {
            var last = TakeOut(node => IsOfItsDead(node, force));
            last.Reverse();
            eventExecutingStack.AddRange(last);
        }
    }

    private List<EventNode> TakeOut(Predicate<EventNode> match)
    {
        var taken = eventExecutingStack.FindAll(match);
        eventExecutingStack.RemoveAll(match);
        return taken;
    }

    private static bool IsOfItsDead(EventNode node, GSForce force) => node.executor is GSActor { IsDead: true } actor && actor.force == force;

    private static bool IsOfItsEnd(EventNode node, GSForce force) => node.executor == force && node.eventTmpl?.trigType == kTrigType_Force_Finish;
}
