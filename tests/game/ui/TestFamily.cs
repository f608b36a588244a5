using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.World;
using tovu.CoreModule;
using vrel.game;
using vrel.game.namepool;
using DataObject = tovu.CoreModule.DataObject;

namespace Cangming.Game.Tests.UI;

/// <summary>A small family in the whole interface, without a world: the test tells the window things, and hears what it asks for.</summary>
internal sealed class TestFamily : CustomChannel.IReciveHandler, IDisposable
{
    public const int Home = 3;

    public TestFamily()
    {
        AppInitialization.InitApplication();
        if (SceneTmpl.Find(1) is null || !ABManager.Instance.ExistAB("scenes/1"))
        {
            Photo.UseShippedBundles();
        }

        GameApp.Instance.ClearCurrentCustomWorld();
        DataCache.ClearInstance();
        DataPool.ClearInstance();
        GameApp.Instance.SendTo(this);
        Tell("GS.InitForceData", new ForceData { id = GSWorld.kCustomPlayerForceId, actorLeaderId = 1, homeCenterIslandId = Home, wareSize = 100 });

        Window = WindowTesting.Open(new Panel());
        // The map of an earlier test would take part, and what it left open would cover this one.
        SceneManager.LoadScene("none");
        Window.Top.Children.Add(new AppGUI());
        GameUI.DestoryInstance();
        GameUI.CreateInstance(new ClassTemplate("gameui", nameof(GameUI)));
        Pass();
    }

    public GameWindow Window { get; }

    /// <summary>What the window has asked for.</summary>
    public List<DataObject> Sent { get; } = [];

    public static ForceData Force => DataCache.Instance.playerForceData;

    /// <summary>The requests of one kind since the last call.</summary>
    public List<T> Asked<T>() where T : DataObject
    {
        List<T> asked = [.. Sent.OfType<T>()];
        Sent.Clear();
        return asked;
    }

    /// <summary>Makes something known to the window in the way of the world.</summary>
    public void Tell(string route, DataObject record)
    {
        GameApp.Instance.OnChannelRecived(route, record);
        GameApp.Instance.ProcCustomChannelMessageQueue();
    }

    /// <summary>Somebody at home, or as <paramref name="change"/> has it.</summary>
    public ActorData AddActor(int id, string name, Action<ActorData>? change = null)
    {
        var actor = new ActorData { id = id, name = name, forceId = Force.id, islandId = Home, type = GSConstants.EAT_Role, realm = 1, sex = 1, state = GSConstants.EAST_IDLE };
        actor.attr.AddRange(new int[54]);
        change?.Invoke(actor);
        Tell("GS.AddOrUpdateActor", Flagged(actor));
        return DataPool.Instance.TryGetActorData(id)!;
    }

    /// <summary>Tells of nothing but what <paramref name="change"/> sets.</summary>
    public void ChangeActor(int id, Action<ActorData> change) => TellChange("GS.AddOrUpdateActor", new ActorData { id = id }, change);

    /// <inheritdoc cref="ChangeActor"/>
    public void ChangeForce(Action<ForceData> change) => TellChange("GS.UpdateForceData", new ForceData { id = Force.id }, change);

    /// <inheritdoc cref="ChangeActor"/>
    public void ChangeIsland(int id, Action<IslandData> change) => TellChange("GS.AddOrUpdateIsland", new IslandData { id = id }, change);

    public ItemData AddItem(int id, int tmplId, int num = 1)
    {
        Tell("GS.AddItem", Flagged(new ItemData { id = id, itemTmplId = tmplId, num = num, forceId = Force.id }));
        return Force.items.Find(it => it.id == id)!;
    }

    /// <summary>Opens a view of the game as its own code does, without bundles.</summary>
    public T Open<T>(object? param = null) where T : GameView, new()
    {
        Prepare<T>();
        GameUI.OpenView(typeof(T).Name, param);
        Pass();
        return GameUI.FindView<T>()!;
    }

    /// <summary>Makes a view that others can open.</summary>
    public T Prepare<T>() where T : GameView, new()
    {
        if (GameUI.FindView<T>() is not { } view)
        {
            view = new T { IsVisible = false };
            GameUI.Instance!.viewRoot.Children.Add(view);
        }

        return view;
    }

    /// <summary>Clicks the button with that text, as soon as it is there.</summary>
    public void Click(string text)
    {
        Pass();
        Until(() => Find() is not null);
        Window.Click(Find()!);
        Pass();

        Button? Find() => Window.GetVisualDescendants().OfType<Button>().FirstOrDefault(it => it.IsEffectivelyVisible && it.Content as string == text);
    }

    public void Click(Control control)
    {
        Pass();
        Window.Click(control);
        Pass();
    }

    public void ClickAt(Point point)
    {
        Window.Click(point);
        Pass();
    }

    public static void Pass(double seconds = 0.02)
    {
        FrameClock.Advance(seconds);
        WindowTesting.Draw();
    }

    /// <summary>Lets frames pass until something has come about.</summary>
    public static void Until(Func<bool> isDone)
    {
        for (var waited = System.Diagnostics.Stopwatch.StartNew(); !isDone(); Pass())
        {
            Assert.True(waited.Elapsed.TotalSeconds < 60, "It never came about.");
        }
    }

    public void Dispose()
    {
        AppGUI.Instance.MessageBoxView.ClearAll();
        GameUI.DestoryInstance();
        Window.Close();
        DataCache.ClearInstance();
        DataPool.ClearInstance();
        GameApp.Instance.ClearCurrentCustomWorld();
    }

    void CustomChannel.IReciveHandler.OnChannelRecived(string route, DataObject? dataObject)
    {
        // Names are asked for whenever one is missing.
        if (dataObject is not null and not GetName)
        {
            Sent.Add(dataObject);
        }
    }

    private void TellChange<T>(string route, T record, Action<T> change) where T : MaskObject, DataObject
    {
        record.ClearAllMaskFlag();
        change(record);
        Tell(route, record);
        Pass();
    }

    // Setting a field flags it, except where it has that value already.
    public static T Flagged<T>(T record) where T : MaskObject, DataObject
    {
        record.SetMaskValue(-1);
        return record;
    }
}
