using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.World;

namespace Cangming.Game.Display;

/// <summary>The world's time, and what happens with it.</summary>
partial class GameScene
{
    private int worldPassedTime;
    private int worldStartTIme;
    private int lastWarehouseWarning = -1;

    /// <summary>In periods.</summary>
    public int nowWorldTime => worldStartTIme + worldPassedTime;

    public int difficulty { get; private set; }

    public void InitWorldData(WorldData data)
    {
        worldStartTIme = data.worldTime;
        difficulty = data.diffculty;
        GameUI.Instance?.mainUI.RefreshDifficultyShow();
    }

    /// <summary>One fixed step. <paramref name="dt"/> runs as fast as the world does, <paramref name="ct"/> is real time.</summary>
    public void DoUpdate(GameApp.UpdateContext context, float ct, float dt, int worldPassedTime)
    {
        this.worldPassedTime = worldPassedTime;
        UpdateFog(ct);
        UpdateIslands(context);
        UpdateEntities(nowWorldTime);
        UpdateWars(nowWorldTime, dt);
        UpdateMoveActorEvents(nowWorldTime, dt);
        MakeRoomForNames();
        UpdateWarehouseSpace();
    }

    /// <summary>Warns of a full warehouse, once a year.</summary>
    private void UpdateWarehouseSpace()
    {
        var family = DataCache.Instance.playerForceData;
        if (nowWorldTime % GSWorld.PeriodsOfYear == 0 && nowWorldTime != lastWarehouseWarning
            && !GameApp.Instance.IsGameOver && family.id != 0 && family.GetItemsCount() >= family.wareSize)
        {
            lastWarehouseWarning = nowWorldTime;
            GameUI.Instance?.PushMessage("", StringConfig.GetValue("Tip_8"), GSConstants.SMT_Produce);
        }
    }
}
