using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>Armies and travellers, and the red frame that warns of an attack.</summary>
partial class GameScene
{
    private const float WarWarningTime = 3;

    /// <summary>Periods for which an army stays after its arrival, unless the world takes it away.</summary>
    private const int WarLingerTime = 3;

    private readonly List<GameWar> wars = [];
    private readonly List<GameMoveActorEvent> moveActorActions = [];
    private float showRedBoxTime;

    public GameWar? GetWar(int id) => wars.FindLast(it => it.Id == id);

    public GameMoveActorEvent? GetMoveActorEvent(int id) => moveActorActions.FindLast(it => it.Id == id);

    /// <summary>None when nobody is left to come home.</summary>
    public GameWar? AddOrUpdateWar(FightTeamData data)
    {
        if (GetWar(data.id) is { } war)
        {
            if (data.isBack && data.actors.Count == 0)
            {
                Remove(wars, war);
                return null;
            }

            war.UpdateData(data);
            return war;
        }

        war = unitListNode.Add(new GameWar { Name = $"war-{data.id}" });
        war.InitData(this, data);
        if (war.IsAttackPlayerIsland)
        {
            ShowRedBox(WarWarningTime);
        }

        wars.Add(war);
        return war;
    }

    public bool RemoveWar(int id) => Remove(wars, GetWar(id));

    public GameMoveActorEvent AddOrUpdateMoveActorAction(AddActorMove data)
    {
        if (GetMoveActorEvent(data.actionId) is { } move)
        {
            move.UpdateData(this, data);
            return move;
        }

        move = unitListNode.Add(new GameMoveActorEvent { Name = $"MoveActor-{data.actionId}" });
        move.InitData(this, data);

        // People who travel together have a journey each, and would lie on top of each other.
        var boat = move.warActors[0];
        boat.Berth = GameActorMoveShow.FreeBerth(moveActorActions.SelectMany(it => it.warActors).Where(it => it.endPositon == boat.endPositon));
        moveActorActions.Add(move);
        return move;
    }

    public bool RemoveMoveActorEvent(int actionId) => Remove(moveActorActions, GetMoveActorEvent(actionId));

    /// <summary>Shows the red frame for so many more seconds of the world's pace.</summary>
    public void ShowRedBox(float showTime)
    {
        if (showTime > 0)
        {
            GameUI.Instance?.ShowRedBox();
            showRedBoxTime += showTime;
        }
    }

    private static void UpdateVoyages<T>(List<T> voyages, int now, float dt, int lingerTime) where T : GameVoyage
    {
        for (var i = voyages.Count - 1; i >= 0; i--)
        {
            voyages[i].OnSceneUpdate(now, dt);
            if (now >= voyages[i].EndTime + lingerTime)
            {
                Remove(voyages, voyages[i]);
            }
        }
    }

    private void UpdateWars(int now, float dt)
    {
        if (showRedBoxTime > 0 && (showRedBoxTime = Math.Max(showRedBoxTime - dt, 0)) == 0)
        {
            GameUI.Instance?.HideRedBox();
        }

        UpdateVoyages(wars, now, dt, WarLingerTime);
    }

    private void UpdateMoveActorEvents(int now, float dt) => UpdateVoyages(moveActorActions, now, dt, 0);
}
