using Avalonia;
using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>
/// The map of the running world. It shows what the world's records say and decides nothing. A cell of the world's grid
/// is <see cref="CellSize"/> wide; columns run along x, rows along y.
/// </summary>
public sealed partial class GameScene : Panel
{
    public const double CellSize = 0.48;

    private GameScene(SceneTmpl tmpl)
    {
        sceneTmpl = tmpl;
        gridData = new short[tmpl.width, tmpl.height];
        mSceneCamera = new SVR2DCamera(View.Camera);
        Ground = WorldResources.InitBackgroundRender(this, tmpl);
        Children.Add(View);
    }

    /// <summary>The map on the screen, or none outside a world.</summary>
    public static GameScene? Current => SceneManager.Current?.Children.OfType<GameScene>().FirstOrDefault();

    public SceneTmpl sceneTmpl { get; }

    public NodeView View { get; } = new();

    public SVR2DCamera mSceneCamera { get; }

    public GameWorldResources WorldResources { get; } = new();

    public SceneGroundTouch Ground { get; }

    public Node islandListNode { get; } = new() { Name = "islandsNode", Layer = MapLayer.Islands };

    public Node unitListNode { get; } = new() { Name = "unitsNode", Layer = MapLayer.Entities };

    private Size MapSize => new(sceneTmpl.width * CellSize, sceneTmpl.height * CellSize);

    /// <summary>Sets the map up in a scene that was just loaded, and joins the world.</summary>
    public static void InitSceneScript(Scene scene, object? context)
    {
        try
        {
            if (Current is not null)
            {
                Log.Error("GameScene 应该只有一个实例!");
            }

            var map = new GameScene((SceneTmpl)context!);
            scene.Children.Insert(0, map);
            map.Init();
            GameApp.Instance.ConnectToCustomGameWorld(1);
            GameUI.Instance?.RefreshPausingStateButton();
        }
        catch (Exception error)
        {
            Log.Error(error);
            LoginReturn.Fail(error.Message);
        }
    }

    public static Point GetCellPoint(int col, int row) => new(col * CellSize, row * CellSize);

    /// <summary>The world runs in this process: there is no link to lose.</summary>
    public void OnNetDisconnected()
    {
    }

    private void Init()
    {
        View.Root.Add(Ground);
        View.Root.Add(islandListNode);
        View.Root.Add(unitListNode);
        View.Root.Add(lookAtPoint);
        View.Root.Add(new HeadTextPool());
        InitCamera();
        InitMusic();

        // The interface outlives a world that was left during a warning.
        GameUI.Instance?.HideRedBox();
    }
}
