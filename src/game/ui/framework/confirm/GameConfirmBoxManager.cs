using Avalonia.Controls;
using Cangming.Engine.Bundles;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>Makes confirm boxes when they are first wanted, and keeps the pointer from all else while one is open.</summary>
public sealed class GameConfirmBoxManager : TouchIntercept
{
    private readonly List<GameConfirmBox> boxList = [];

    public GameConfirmBoxManager()
    {
        Content = mRect;
        IsVisible = false;
    }

    /// <summary>Holds the boxes, the topmost last.</summary>
    public Panel mRect { get; } = new();

    /// <summary>The open box that lies above all others.</summary>
    public GameConfirmBox? TopBox => boxList.Find(it => it.IsVisible);

    /// <summary>The predicate gets the box first, to fill it; false keeps it closed.</summary>
    public void OpenConfirmBox(string confirmBoxName, Predicate<GameConfirmBox>? confirmBoxBeforeOpend = null)
    {
        if (GetConfirmBox(confirmBoxName) is { } box)
        {
            TryOpen(box, confirmBoxBeforeOpend);
        }
        else
        {
            ABManager.UIInstance.Load("ui/" + confirmBoxName.ToLowerInvariant(), confirmBoxName, ABLoadType.Template, OnLoaded, confirmBoxBeforeOpend);
        }
    }

    public GameConfirmBox? GetConfirmBox(string cbName) => boxList.FindLast(it => cbName.Equals(it.Name, StringComparison.OrdinalIgnoreCase));

    public T? GetConfirmBox<T>() where T : GameConfirmBox => (T?)boxList.FindLast(it => it is T);

    public void CloseAll()
    {
        foreach (var box in Enumerable.Reverse(boxList))
        {
            box.Close();
        }
    }

    public void RefreshBoxList()
    {
        boxList.Clear();
        boxList.AddRange(mRect.Children.OfType<GameConfirmBox>().Reverse());
    }

    /// <summary>Whether it takes the pointer.</summary>
    public bool Raycast() => TopBox is not null;

    public void TryDeactive() => IsVisible &= Raycast();

    protected override void OnInitialized()
    {
        base.OnInitialized();
        RefreshBoxList();
    }

    protected override void OnPointerClick() => boxList.FindLast(it => it.IsVisible && it.closeOnClickOutArea)?.Close();

    private static void TryOpen(GameConfirmBox box, Predicate<GameConfirmBox>? beforeOpen)
    {
        if (beforeOpen?.Invoke(box) != false)
        {
            box.Open();
        }
    }

    private void OnLoaded(AssetBundleRequest? request, object? param)
    {
        // Two requests can be under way for one box: the first makes it.
        if (request?.asset is not Template template || GetConfirmBox(template.Name) is not null)
        {
            return;
        }

        var box = (GameConfirmBox)template.Instantiate();
        box.Name = template.Name;
        mRect.Children.Add(box);
        RefreshBoxList();
        TryOpen(box, param as Predicate<GameConfirmBox>);
    }
}
