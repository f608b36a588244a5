using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.World;

namespace Cangming.Gallery;

/// <summary>How a view comes to be photographed. A view may have several; the first shows it as it mostly is.</summary>
public sealed record Shot(string View, string? Variant = null)
{
    public static IReadOnlyList<Shot> All => field ??=
    [
        .. from type in typeof(Shot).Assembly.GetTypes()
           where type.IsAssignableTo(typeof(IShots)) && !type.IsAbstract
           orderby type.Name
           from shot in ((IShots)Activator.CreateInstance(type)!).Shots
           select shot,
    ];

    /// <summary>Views that nobody would look at.</summary>
    public static IEnumerable<string> Missing =>
        from type in typeof(GameView).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(GameView)) && !type.IsAbstract && All.All(it => it.View != type.Name)
        select type.Name;

    public string Name => Variant is null ? View : $"{View}-{Variant}";

    /// <summary>Brings about in the world what the view needs and the family may lack.</summary>
    public Action<GSWorld>? Arrange { get; init; }

    /// <summary>What the view is opened with; some views are told beforehand instead.</summary>
    public Func<object?>? Param { get; init; }

    /// <summary>Shows what is not opened by name: a dialog, a menu, the bare sea.</summary>
    public Action? Show { get; init; }

    /// <summary>What the player does once it is open.</summary>
    public Action<GameWindow>? Then { get; init; }

    /// <summary>It belongs to the start screen, where there is no family.</summary>
    public bool IsBeforeWorld { get; init; }

    public void Open() => (Show ?? (() => GameUI.OpenView(View, Param?.Invoke())))();

    /// <summary>False when there was nothing to arrange.</summary>
    public bool ArrangeWorld()
    {
        if (Arrange is null)
        {
            return false;
        }

        var world = GameApp.Instance.CustomGSWorld!;
        lock (world.lockObject)
        {
            Arrange(world);
        }

        return true;
    }
}
