using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>The interface of a running world: the bar of buttons, and the views above it.</summary>
[InBundles("ui")]
public sealed partial class GameUI : LiveControl
{
    public GameUI()
    {
        InitializeComponent();
        NeedsFrames = true;
        viewManager = new GameViewManager(viewRoot);
        InitButtons();
        InitLog();
    }

    /// <summary>None until a world's map has loaded, and on the start screen.</summary>
    public static GameUI? Instance { get; private set; }

    public GameViewManager viewManager { get; }

    public static void CreateInstance(Template? template)
    {
        if (Instance is not null)
        {
            Log.Error("GameUI CreateInstance failed! Instance Existed!");
            return;
        }

        Instance = template?.Instantiate() as GameUI;
        if (Instance is null)
        {
            Log.Error("GameUI CreateInstance failed! can't find component[GameUI]");
            return;
        }

        GameWindow.Current?.Interface.Children.Add(Instance);
        Instance.Refresh();
        if (HotFix.Current is { } host)
        {
            host.InvokeMainMethod("OnGameUILoaded");
        }
        else
        {
            Log.Warning("HotFix.Current is null!");
        }
    }

    public static void DestoryInstance()
    {
        if (Instance is not null)
        {
            GameWindow.Current?.Interface.Children.Remove(Instance);
            Instance = null;
        }
    }

    /// <summary>The control under a point of the window; none over the bare sea.</summary>
    public static Control? PointerTest(Point point) =>
        GameWindow.Current is { } window && window.InputHitTest(point) is Control hit && !window.Scene.IsVisualAncestorOf(hit)
            && window.Stage.IsVisualAncestorOf(hit) ? hit : null;

    public void Show() => IsVisible = true;

    public void Hide() => IsVisible = false;

    public static void Open<TView>(object? param = null) where TView : GameView => OpenView(typeof(TView).Name, param);

    public static void OpenView(string viewName, object? param) => Instance?.viewManager.OpenView(viewName, param);

    /// <summary>Opens the view that stands before the first colon, with the text behind it.</summary>
    public static void OpenView(string viewNameAndParam)
    {
        var (name, param) = Split(viewNameAndParam);
        OpenView(name, param);
    }

    public static void OpenOrCloseView(string viewName, object? param) => Instance?.viewManager.OpenOrCloseView(viewName, param);

    /// <inheritdoc cref="OpenView(string)"/>
    public static void OpenOrCloseView(string viewNameAndParam)
    {
        var (name, param) = Split(viewNameAndParam);
        OpenOrCloseView(name, param);
    }

    public static void CloseView(string viewName) => Instance?.viewManager.CloseView(viewName);

    /// <summary>Closes what lies above everything else here; false when only the bar is left.</summary>
    internal bool CloseTopmost()
    {
        if (menuPopup.IsVisible)
        {
            menuPopup.Hide();
        }
        else if (itemPopupBox.IsVisible)
        {
            itemPopupBox.Hide();
        }
        else if (confirmBoxManager.TopBox is { } box)
        {
            box.GoBack();
        }
        else if (viewManager.GetOpenedTopView() is { } view)
        {
            view.GoBack();
        }
        else
        {
            return false;
        }

        return true;
    }

    public static void CloseAllView() => Instance?.viewManager.CloseAll();

    public static GameView? FindView(string viewName) => Instance?.viewManager.FindView(viewName);

    public static T? FindView<T>(string? viewName = null) where T : GameView => FindView(viewName ?? typeof(T).Name) as T;

    public static T? FindOpenView<T>() where T : GameView => FindView<T>() is { IsOpened: true } view ? view : null;

    public static bool IsViewOpened(string viewName) => Instance?.viewManager.IsViewOpened(viewName) == true;

    private void Refresh()
    {
        ShowMailAnimator();
        ShowRecallBtn();
        ShowFightBtn();
        ShowQuest();
        ShowShopRedPoint();
        RefreshPausingStateButton();
    }

    private static (string Name, string? Param) Split(string nameAndParam)
    {
        var colon = nameAndParam.IndexOf(':');
        return colon < 0 ? (nameAndParam, null) : (nameAndParam[..colon], nameAndParam[(colon + 1)..]);
    }
}
