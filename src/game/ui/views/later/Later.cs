namespace Cangming.Game.UI.Views;

public sealed class WJForceView : GameView { public void SetData(ForceFriendShip data) => throw new NotImplementedException($"{data}"); }
public sealed class FamilyLogView : GameView { public void SetData(ForceLogData data) => throw new NotImplementedException($"{data}"); }
public sealed class RankListView : GameView
{
    public void UpdateForceRankList(object rank) => throw new NotImplementedException($"{rank}");
    public void UpdateActorRankList(object rank) => throw new NotImplementedException($"{rank}");
}
