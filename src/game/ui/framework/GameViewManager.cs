using Avalonia.Controls;
using Avalonia.Data;
using Avalonia.Media;
using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>Finds views by name, makes them when they are first wanted, and keeps the open ones in their order.</summary>
public sealed class GameViewManager(Panel viewRoot)
{
    private readonly Dictionary<string, GameView> viewCache = [];
    private bool isNeedAdjustAllViewsZPosition;

    /// <summary>The view of that name, open or not; its case does not matter.</summary>
    public GameView? FindView(string name)
    {
        var view = FindFromViewCache(name);
        if (view is null)
        {
            view = AllViews().FirstOrDefault(it => it.GetType().Name.Equals(name, StringComparison.OrdinalIgnoreCase));
            if (view is not null)
            {
                AddToViewCache(name, view);
            }
        }

        return view;
    }

    public GameView? FindFromViewCache(string name) => viewCache.GetValueOrDefault(name);

    public void AddToViewCache(string name, GameView view) => viewCache.Add(name, view);

    /// <summary>Opens a view; one that is open is closed first and opened anew.</summary>
    public void OpenView(string name, object? param)
    {
        if (FindView(name) is { } view)
        {
            view.Close();
            view.Open(param);
        }
        else
        {
            Load(name, template => OnViewAssetBundleLoaded(template, param));
        }
    }

    /// <summary>Makes a view and shows it for one frame, below a loading screen, so that its first opening is quick.</summary>
    public void Prepare(string name, Action done) => Load(name, template =>
    {
        if (template is not null && FindView(template.Name) is null)
        {
            // It is laid out and drawn, but not woken: it has no parameter.
            var view = Add(template);
            var asleep = view.SetValue(LiveControl.IsActiveProperty, false, BindingPriority.Animation);
            view.IsVisible = true;
            MainThread.Run(() =>
            {
                view.IsVisible = false;
                asleep?.Dispose();
            });
        }

        MainThread.Run(done);
    });

    public void OpenOrCloseView(string name, object? param)
    {
        switch (FindView(name))
        {
            case null:
                OpenView(name, param);
                break;
            case { IsOpened: true } view:
                view.Close();
                break;
            case var view:
                view.Open(param);
                break;
        }
    }

    public void CloseView(string name)
    {
        if (FindView(name) is { } view)
        {
            view.Close();
        }
        else
        {
            Log.Warning($"can't find view [{name}] in [gameui/Canvas]");
        }
    }

    /// <summary>Closes every view, the topmost first.</summary>
    public void CloseAll()
    {
        foreach (var view in AllViews().Where(it => it.IsOpened).Reverse().ToList())
        {
            view.Close();
        }
    }

    public bool IsViewOpened(string name) => FindView(name) is { IsOpened: true };

    public bool IsOpenedView() => GetOpenedTopView() is not null;

    /// <summary>Asked in every frame, so it looks into no view.</summary>
    public GameView? GetOpenedTopView() => viewRoot.Children.LastOrDefault(it => it is GameView { IsOpened: true }) as GameView;

    /// <summary>Asks the open views, the topmost first, until one takes the event.</summary>
    public bool SendViewEvent(string eventType, object? param) =>
        viewRoot.Children.OfType<GameView>().Reverse().Where(it => it.IsOpened).ToList().Exists(it => it.OnViewEvent(eventType, param));

    /// <summary>Has the views stacked anew with the next frame.</summary>
    public void RefreshAllViewsZPosition() => isNeedAdjustAllViewsZPosition = true;

    public void UpdateByGameUI(double dt)
    {
        if (isNeedAdjustAllViewsZPosition)
        {
            AdjustAllViewsZPosition();
        }
    }

    /// <summary>Lets all but the topmost view step back into the shade: parchment on parchment is hard to tell apart. The bar stays above the ground.</summary>
    public void AdjustAllViewsZPosition()
    {
        isNeedAdjustAllViewsZPosition = false;
        var depth = 0;
        foreach (var (index, view) in viewRoot.Children.OfType<GameView>().Where(it => it.IsOpened).Reverse().Index())
        {
            depth += view.IsGround ? 1 : 0;
            view.SortZPosition(depth, out var size);
            depth += size;
            ViewPanel.SetIsCovered(view, index > 0);
        }
    }

    internal bool SetTop(GameView view)
    {
        var views = viewRoot.Children;
        var index = views.IndexOf(view);
        if (index < 0 || index == views.Count - 1)
        {
            return false;
        }

        views.Move(index, views.Count - 1);

        // A new order alone is not drawn (Avalonia issue 21277); a step too small to be seen is.
        view.RenderTransform = view.RenderTransform is null ? new TranslateTransform(0, 0.001) : null;
        view.RefreshZPosition();
        return true;
    }

    private void OnViewAssetBundleLoaded(Template? loaded, object? param)
    {
        // Two requests can be under way for one view: the first makes it.
        if (loaded is ClassTemplate template && template.Makes<GameView>() && FindView(template.Name) is null)
        {
            Add(template).OpenAfterABLoaded(param);
        }
    }

    /// <summary>At once if the bundle is there and whole: it holds no more than the name of a class.</summary>
    private static void Load(string name, Action<Template?> loaded)
    {
        var (bundles, bundle) = (ABManager.UIInstance, "ui/" + name.ToLowerInvariant());
        Template? template = null;
        FrameClock.Guard(() => template = bundles.ExistABFile(bundle) ? bundles.Load(bundle)?.LoadTemplate(name) : null);
        if (template is not null)
        {
            loaded(template);
        }
        else
        {
            bundles.Load(bundle, name, ABLoadType.Template, (request, _) => loaded(request?.asset as Template));
        }
    }

    private GameView Add(Template template)
    {
        var view = (GameView)template.Instantiate();
        view.IsVisible = false;
        AddToViewCache(template.Name, view);
        viewRoot.Children.Add(view);
        return view;
    }

    private IEnumerable<GameView> AllViews() => viewRoot.Children.OfType<GameView>();
}
