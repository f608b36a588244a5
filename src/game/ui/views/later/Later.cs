namespace Cangming.Game.UI.Views;

public abstract class WJForceView : GameView { public abstract void SetData(ForceFriendShip data); }
public abstract class FamilyLogView : GameView { public abstract void SetData(ForceLogData data); }
public abstract class RankListView : GameView
{
    public abstract void UpdateForceRankList(object rank);
    public abstract void UpdateActorRankList(object rank);
}
