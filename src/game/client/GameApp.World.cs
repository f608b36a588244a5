using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Game.Client;

/// <summary>Worlds come and go.</summary>
partial class GameApp
{
    private CustomChannel? customChannel;

    /// <summary>Begins a new family's world in a save slot. False when that failed; the player was told.</summary>
    public bool StartCustomGameWorld(int sceneId, int recordIndex, CreateRoleData crd)
    {
        if (IsChangingScene)
        {
            return false;
        }

        if (SceneTmpl.Find((ushort)sceneId) is not { } scene)
        {
            MessageBox.Show($"未找到场景模板[{(ushort)sceneId}]");
            return false;
        }

        try
        {
            InitCustomGSWorld(scene, recordIndex, crd);
        }
        catch (Exception error)
        {
            Log.Error(error);
            ClearCurrentCustomWorld();
            MessageBox.Show(error.Message);
            return false;
        }

        ChangeScene(scene);
        return true;
    }

    /// <summary>Drops the running world, if any, unsaved.</summary>
    public void ClearCurrentCustomWorld()
    {
        CustomGSWorld?.Destory();
        DifficultyManager.Instance.TrySave();
        CustomGSWorld = null;
        IsGameOver = false;
        customChannel?.Disconnect();
        ForgetMessages();
    }

    /// <summary>Joins the window to the world as one of its forces, and lets the world run.</summary>
    public void ConnectToCustomGameWorld(int forceId)
    {
        if (CustomGSWorld is { } world)
        {
            Join(world, forceId);
            world.StartUpdateThread();
        }
    }

    /// <summary>Learns all that a world tells the player's family, without letting it run.</summary>
    internal void ListenTo(GSWorld world)
    {
        Join(world, GSWorld.kCustomPlayerForceId);
        ProcCustomChannelMessageQueue();
    }

    /// <summary>Hands what the window asks for to somebody else than a world.</summary>
    internal void SendTo(CustomChannel.IReciveHandler receiver) =>
        (customChannel ??= new CustomChannel(this)).Connect(new CustomChannel(receiver));

    private void Join(GSWorld world, int forceId)
    {
        customChannel?.Disconnect();
        customChannel ??= new CustomChannel(this);
        ForgetMessages();
        var force = world.GetForce(forceId) ?? throw new InvalidOperationException($"存档中没有势力[{forceId}]");
        world.BreakAllForceChannel();
        force.AcceptRemoteChannel(customChannel);
        customChannel.Connect(force.channel!);
    }

    /// <summary>A world is on its way: the second click of a double click must not ask for another.</summary>
    private static bool IsChangingScene => AppGUI.Instance.DefaultLoadingView.IsVisible;

    private void InitCustomGSWorld(SceneTmpl scene, int recordIndex, CreateRoleData crd)
    {
        ClearCurrentCustomWorld();
        autoSaveRecordTimeIndex = StoredSettings.Instance.GetInt(AutoSaveSetting);
        CustomGSWorld = GSWorld.Create(scene, recordIndex, crd);
        CustomGSWorld.defaultSaveRecordDirPath = save_world_data_path;
        SaveCustomGSWorld();
    }

    private static void ChangeScene(SceneTmpl scene)
    {
        DataCache.ClearInstance();
        DataPool.ClearInstance();
        ActorListView.showActorList.Clear();
        AppGUI.Instance.DefaultLoadingView.StartLoadingTask(new GameSceneLoader(scene, GameScene.InitSceneScript, scene));
    }
}
